/*
 * Renders the items in keyed fragments, so no element comes between them and the parent. A
 * separator goes before each item but the first, so three items get two, and empty data yields
 * ListEmptyComponent instead.
 */
import { Fragment, type ReactElement, type ReactNode } from 'react';

interface ListProps<Item> {
  data: readonly Item[];
  renderItem(item: Item, index: number): ReactNode;
  /** Rendered between the items. */
  ItemSeparatorComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
  /** The key of an item that has no `key` of its own. */
  keyExtractor?(item: Item, index: number): string | number;
}

/**
 * The optional chaining covers null and undefined items. Plain strings and numbers have no key
 * either, so they fall through to keyExtractor and then to the index.
 */
const ownKey = (item: unknown) => (item as { key?: string | number } | null)?.key;

export const List = <Item,>({
  data,
  renderItem,
  ItemSeparatorComponent,
  ListEmptyComponent,
  keyExtractor,
}: ListProps<Item>) =>
  data.length === 0
    ? ListEmptyComponent
    : data.map((item, index) => (
        <Fragment key={ownKey(item) ?? keyExtractor?.(item, index) ?? index}>
          {index > 0 && ItemSeparatorComponent}
          {renderItem(item, index)}
        </Fragment>
      ));
