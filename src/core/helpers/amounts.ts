/**
 * Rounds to whole cents but stays in dollars: 12.346 gives 12.35.
 */
export const toCents = (dollars: number) => Math.round(dollars * 100) / 100;

/**
 * A missing list gives 0, and a missing amount adds 0.
 */
export const sumOf = <Item>(items: readonly Item[] = [], amountOf: (item: Item) => number | undefined) =>
  items.reduce((sum, item) => sum + (amountOf(item) ?? 0), 0);
