/*
 * Checks that compareBy keeps NaN at one end of the list, whatever the direction of the sort.
 */
import { expect, test } from 'vitest';
import { compareBy } from './compareBy';

test.each([
  [{}, [1, 3, Number.NaN]],
  [{ reverse: true }, [3, 1, Number.NaN]],
  [{ preNaN: true }, [Number.NaN, 1, 3]],
])('keeps elements without a number together: %o', (options, sorted) => {
  // Reversing swaps 1 and 3 but leaves NaN last; only preNaN moves it to the front.
  expect([3, Number.NaN, 1].sort(compareBy(value => value, options))).toEqual(sorted);
});
