/*
 * Checks that a position needs an active ship record: BR is inactive and CY has no record, leaving
 * AV.
 */
import { expect, test } from 'vitest';
import { stateWith } from '../testing';
import { fleetData } from './fleet';

test('shows the ships that are known to be in service', () => {
  const map = { fleetData: ['AV', 'BR', 'CY'].map(shipCode => ({ shipCode })) };
  const state = stateWith({ fleet: { map, shipData: { AV: { active: true }, BR: { active: false } } } });
  expect(fleetData(state)).toEqual([{ shipCode: 'AV' }]);
});
