import { styled } from '~/theme/styled';
import { DragScrollList, type DragScrollListProps } from './DragScrollList';

/** The frame does not grow with its content, which would widen the page. */
const Frame = styled('div')({ contain: 'inline-size', width: '100%' });

interface HorizontalScrollProps<Item> extends Omit<DragScrollListProps<Item>, 'items'> {
  data: readonly Item[];
}

/** A `DragScrollList` from one edge of the page to the other. */
export const HorizontalScroll = <Item,>({ data, ...listProps }: HorizontalScrollProps<Item>) => (
  <Frame>
    <DragScrollList items={data} {...listProps} />
  </Frame>
);
