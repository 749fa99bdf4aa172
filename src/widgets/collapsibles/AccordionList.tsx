import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { AccordionItemProps } from './AccordionItem';
import { type OpenKeys, useOpenKeys } from './useOpenKeys';

interface AccordionListProps {
  /** `AccordionItem`s; the list opens and closes them. */
  children: ReactNode;
  /** The indexes of the items that are open at first. */
  defaultSelectedIndex?: OpenKeys;
  /** One item open at a time. */
  singleSelect?: boolean;
}

export const AccordionList = ({
  children,
  defaultSelectedIndex = [],
  singleSelect = false,
}: AccordionListProps) => {
  const { isOpen, toggle } = useOpenKeys(defaultSelectedIndex, singleSelect);
  return Children.map(
    children,
    (child, index) =>
      isValidElement(child) &&
      cloneElement(child as ReactElement<AccordionItemProps>, {
        expanded: isOpen(index),
        onLabelClick: () => toggle(index),
      }),
  );
};
