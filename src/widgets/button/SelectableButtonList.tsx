import type { ComponentProps, MouseEvent, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import type { DragScrollListProps } from '../scroll/DragScrollList';
import { HorizontalScroll } from '../scroll/HorizontalScroll';
import { Button } from './Button';
import { BUTTON_KINDS } from './kinds';

/** The padding leaves room for the badge and the focus outline, which the scrolling list would cut off. */
const Cell = styled('div')({ position: 'relative', padding: '4px 0 8px' });

const CheckBadge = styled(Icons.Checkmark)({
  position: 'absolute',
  right: '-6px',
  bottom: '1px',
  width: '20px',
  height: '20px',
  padding: '2px',
  border: `2px solid ${theme.white}`,
  borderRadius: '50%',
  background: theme.primary,
  color: theme.white,
  pointerEvents: 'none',
});

interface Entry<Item> {
  item: Item;
  index: number;
}

interface SelectableButtonListProps<Item> extends Omit<DragScrollListProps<Item>, 'items'> {
  data: readonly Item[];
  isSelected(entry: Entry<Item>): boolean;
  isDisabled?(entry: Entry<Item>): boolean;
  onSelection(event: MouseEvent, entry: Entry<Item>): void;
  /** Gives the content of an entry's button. */
  renderItem(entry: Entry<Item>): ReactNode;
  /** Passed to every button, such as `{ buttonWidth: '150px' }`. */
  buttonProps?: ComponentProps<typeof Button>;
}

/** A sideways-scrolling row of toggle buttons, for guests or times. The caller keeps the selection. */
export const SelectableButtonList = <Item,>({
  isSelected,
  isDisabled,
  onSelection,
  renderItem,
  buttonProps,
  ...listProps
}: SelectableButtonListProps<Item>) => (
  <HorizontalScroll
    {...listProps}
    renderItem={entry => {
      const selected = isSelected(entry);
      return (
        <Cell>
          <Button
            type="button"
            kind={BUTTON_KINDS.SELECTABLE}
            normalCase
            active={selected}
            aria-pressed={selected}
            disabled={isDisabled?.(entry)}
            onClick={event => onSelection(event, entry)}
            {...buttonProps}
          >
            {renderItem(entry)}
          </Button>
          {selected && <CheckBadge />}
        </Cell>
      );
    }}
  />
);
