interface Options {
  /** Largest first. */
  reverse?: boolean;
  /** Elements without a number come first instead of last. */
  preNaN?: boolean;
}

/**
 * Creates a comparator that sorts by a number. Elements whose number is NaN, such as an invalid date, go last in
 * their original order, in either direction.
 */
export const compareBy =
  <Element>(numberOf: (element: Element) => number, { reverse = false, preNaN = false }: Options = {}) =>
  (first: Element, second: Element): number => {
    const [a, b] = [numberOf(first), numberOf(second)];
    if (Number.isNaN(a) || Number.isNaN(b)) {
      return (Number(Number.isNaN(a)) - Number(Number.isNaN(b))) * (preNaN ? -1 : 1);
    }
    return reverse ? b - a : a - b;
  };
