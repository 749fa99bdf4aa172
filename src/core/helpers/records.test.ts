import { expect, test } from 'vitest';
import { flattenObject } from './records';

test('lifts nested members, and leaves lists and null as they are', () => {
  const record = { a: 1, b: { a: 2, c: { d: [{ e: 3 }], f: null } }, g: {} };
  expect(flattenObject(record)).toEqual({ a: 2, d: [{ e: 3 }], f: null });
});
