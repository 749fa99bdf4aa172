/*
 * Runs a table of entries through one matcher and checks whether each entry is shown.
 */
import { expect, test } from 'vitest';
import { createConditionMatcher } from './conditions';

/**
 * Only the flag `CHAT` and the state `ON_SHIP_AUTH` pass, so `WALLET` stands for a failing field.
 * In the last case it keeps the `every` of `off` from holding, and the entry stays shown.
 */
const isShown = createConditionMatcher({
  featureFlag: (flag: string) => flag === 'CHAT',
  featureState: (state: string) => state === 'ON_SHIP_AUTH',
});

test.each([
  [{}, true],
  [{ on: {}, off: { condition: 'every' } }, true],
  [{ on: { featureFlag: 'CHAT' } }, true],
  [{ on: { featureFlag: 'WALLET' } }, false],
  [{ on: { featureFlag: ['WALLET', 'CHAT'] } }, true],
  [{ on: { featureFlag: 'WALLET', featureState: 'ON_SHIP_AUTH' } }, true],
  [{ on: { condition: 'every', featureFlag: 'WALLET', featureState: 'ON_SHIP_AUTH' } }, false],
  [{ on: { condition: 'every', featureFlag: 'CHAT', featureState: 'ON_SHIP_AUTH' } }, true],
  [{ on: { featureFlag: 'CHAT' }, off: { featureState: 'ON_SHIP_AUTH' } }, false],
  [{ off: { condition: 'every', featureFlag: 'WALLET', featureState: 'ON_SHIP_AUTH' } }, true],
] as const)('%o shows: %s', (entry, shown) => {
  expect(isShown(entry)).toBe(shown);
});
