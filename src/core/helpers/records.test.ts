/*
 * Checks that flattening descends into records but not arrays, and that a malformed server reply
 * throws instead of passing for an empty list.
 */
import { expect, test } from 'vitest';
import { flattenObject, recordsOf } from './records';

test('flattens nested records, and leaves arrays and null as they are', () => {
  const record = { a: 1, b: { a: 2, c: { d: [{ e: 3 }], f: null } }, g: {} };
  // The nested `a` comes later, so 2 replaces 1; the empty `g` adds nothing.
  expect(flattenObject(record)).toEqual({ a: 2, d: [{ e: 3 }], f: null });
});

test('keeps only the records of an array', () => {
  expect(recordsOf([{ a: 1 }, null, 'x', []] as object[])).toEqual([{ a: 1 }]);
  for (const reply of [null, {}, 'x']) expect(() => recordsOf(reply as never)).toThrow(TypeError);
});
