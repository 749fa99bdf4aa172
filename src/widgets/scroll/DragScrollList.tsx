import { type ReactNode, type UIEvent, useRef } from 'react';
import { styled } from '~/theme/styled';
import { scrollToFocus } from './scrollToFocus';
import { useMouseDrag } from './useMouseDrag';

const HorizontalScrollContainer = styled('ul')({
  display: 'flex',
  listStyle: 'none',
  margin: 0,
  overflowX: 'auto',
  padding: 0,
  scrollbarWidth: 'none',
  userSelect: 'none',
});

interface Spacing {
  $between: string;
  $ends: string;
}

const HorizontalScrollItem = styled('li')<Spacing>(({ $between, $ends }) => ({
  flexShrink: 0,
  paddingRight: $between,
  '&:first-of-type': { paddingLeft: $ends },
  '&:last-of-type': { paddingRight: $ends },
}));

/** More items are requested when fewer than this many are still hidden. */
const ITEMS_AHEAD = 2.3;

export interface DragScrollListProps<Item> {
  items: readonly Item[];
  renderItem(entry: { item: Item; index: number }): ReactNode;
  /** The field to use as each item's key. The default is the index. */
  uniqueProp?: keyof Item;
  spaceBetweenItems?: string;
  /** The space before the first item and after the last, and beside an item that the keyboard has reached. */
  defaultSpace?: string;
  /** How far the list moves for each pixel of a mouse drag. */
  moveSpeed?: number;
  /**
   * Called near the end of the list with the page number, from 1. It is called again only after more items have
   * arrived.
   */
  onLastItemReached?(page: number): void;
}

/** A row that scrolls sideways by touch, by wheel or by dragging it with the mouse. */
export const DragScrollList = <Item,>({
  items,
  renderItem,
  uniqueProp,
  spaceBetweenItems = '1rem',
  defaultSpace = '1.5rem',
  moveSpeed = 1,
  onLastItemReached,
}: DragScrollListProps<Item>) => {
  const dragHandlers = useMouseDrag(moveSpeed);
  const requests = useRef({ page: 1, itemCount: -1 });

  const askForMore = ({ currentTarget: list }: UIEvent<HTMLElement>) => {
    const { page, itemCount } = requests.current;
    const hidden = list.scrollWidth - list.scrollLeft - list.clientWidth;
    const itemWidth = (list.firstElementChild as HTMLElement | null)?.offsetWidth ?? 0;
    if (itemCount === items.length || hidden >= ITEMS_AHEAD * itemWidth) return;
    requests.current = { page: page + 1, itemCount: items.length };
    onLastItemReached?.(page);
  };

  return (
    <HorizontalScrollContainer
      {...dragHandlers}
      onFocus={event => scrollToFocus(event, 'nearest')}
      onScroll={askForMore}
      style={{ scrollPaddingInline: defaultSpace }}
    >
      {items.map((item, index) => (
        <HorizontalScrollItem
          key={String((uniqueProp && item[uniqueProp]) || index)}
          $between={spaceBetweenItems}
          $ends={defaultSpace}
        >
          {renderItem({ item, index })}
        </HorizontalScrollItem>
      ))}
    </HorizontalScrollContainer>
  );
};
