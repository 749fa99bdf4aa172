import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Accordion, type AccordionProps } from './Accordion';
import { type OpenKeys, useOpenKeys } from './useOpenKeys';

interface AccordionGroupProps extends Omit<AccordionProps, 'id' | 'summary' | 'details' | 'defaultExpanded'> {
  /** `AccordionGroup.Accordion`s. */
  children: ReactNode;
  /** The ids of the members that are open at first. */
  defaultExpanded?: OpenKeys;
  /** Several members can be open at a time. */
  multiSelect?: boolean;
}

/** A group of accordions, which may hold further groups. Other props are passed to every member. */
export const AccordionGroup = Object.assign(
  ({ children, defaultExpanded = [], multiSelect = false, ...memberProps }: AccordionGroupProps) => {
    const { isOpen, toggle } = useOpenKeys(defaultExpanded, !multiSelect);
    return Children.map(children, child => {
      if (!isValidElement(child)) return null;
      const member = child as ReactElement<AccordionProps>;
      const { id } = member.props;
      return cloneElement(member, { ...memberProps, expanded: isOpen(id), onChange: () => toggle(id) });
    });
  },
  { Accordion },
);
