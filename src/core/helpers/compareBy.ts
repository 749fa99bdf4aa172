interface Options {
  /** Largest first. */
  reverse?: boolean;
  /** Elements without a number come first instead of last. */
  preNaN?: boolean;
}

/**
 * Orders elements by a number that each of them has. Those whose number is not one (a date that does not parse)
 * stay together at the end, whatever the direction, in the order in which they came.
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
