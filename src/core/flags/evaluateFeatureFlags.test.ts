/*
 * Checks which of the real built-in flags are on for sample guests of three fleets, and how single
 * conditions match. The first table goes through flagsOn, so a change to the flag definitions
 * shows up here, while the second calls flagConditionMatches directly.
 */
import { expect, test } from 'vitest';
import type { FlagCondition } from '~/state/types/flags';
import { builtInFlags } from './builtInFlags';
import { evaluateFeatureFlags, flagConditionMatches } from './evaluateFeatureFlags';

/**
 * Returns the keys of the flags that are on, so a flag that is on unexpectedly fails a test just
 * as a missing one does.
 */
const flagsOn = (context: Parameters<typeof flagConditionMatches>[1]) =>
  Object.entries(evaluateFeatureFlags({ featureFlags: builtInFlags, ...context }))
    .filter(([, isOn]) => isOn)
    .map(([key]) => key);

const QEL_FLAGS = [
  'CHAT DAILY_PLANNER DINING_PURCHASE FCM_PUSH_NOTIFICATION FEEDBACK FOOD_DRINK INVOICE_SHOW_NONREFUNDABLE',
  'ORDERING ORDER_STATUS PAST_STATEMENTS SMART_BANNER SURVEY WALLET X_DINING',
].flatMap(line => line.split(' '));
/**
 * The other rows are written as differences from the first fleet's list.
 */
const without = (...keys: string[]) => QEL_FLAGS.filter(key => !keys.includes(key));

test.each([
  ['a guest of the first fleet', { fleetID: 'QEL' }, QEL_FLAGS],
  [
    'its crew',
    { fleetID: 'QEL', roles: ['CREW'] },
    [...without('SURVEY'), 'CREW_HELMCAST', 'CREW_REDIRECT_TO_OLD'],
  ],
  ['a ship with photos', { fleetID: 'QEL', shipCode: 'AV' }, [...QEL_FLAGS, 'PHOTOS']],
  [
    'the second fleet',
    { fleetID: 'VOQ' },
    [...without('DAILY_PLANNER', 'DINING_PURCHASE', 'ORDER_STATUS', 'X_DINING'), 'CRUISE_MAP'],
  ],
  [
    'the third fleet',
    { fleetID: 'JEX' },
    [...without('CHAT', 'DAILY_PLANNER', 'SMART_BANNER', 'X_DINING'), 'CRUISE_MAP'],
  ],
])('the built-in flags for %s', (_name, context, expected) => {
  expect(flagsOn(context).sort()).toEqual([...expected].sort());
});

// An empty record matches because no field can fail it, but an empty list of values has none that
// could match. In the first row the brand fits, yet the unknown field makes the whole record fail.
test.each<[string, FlagCondition, boolean]>([
  ['names something unknown', { brand: 'QEL', deck: '4' }, false],
  ['names nothing', {}, true],
  ['offers no value', { brand: [] }, false],
  ['is a list of which one matches', [{ brand: 'VOQ' }, { role: 'CREW' }], true],
  ['names a ship while none is known', { ship: 'AV' }, false],
])('a condition that %s', (_name, condition, expected) => {
  expect(flagConditionMatches(condition, { fleetID: 'QEL', roles: ['CREW'] })).toBe(expected);
});
