/*
 * Checks that star tiers are found in any letter case and that new or unknown members get none.
 */
import { expect, test } from 'vitest';
import { normalizeLoyaltyTier } from './loyalty';

test.each([
  ['FOUR STAR CORVEL member', '4 Star Corvel'],
  ['New Member', ''],
  ['Unknown', ''],
  ["Oberan's Club", "Oberan's Club"],
])('shortens %s', (tier, short) => {
  expect(normalizeLoyaltyTier(tier)).toBe(short);
});
