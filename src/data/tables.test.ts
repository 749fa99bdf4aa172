/*
 * Checks the lookup tables of the data folder: exact or case-blind matching, unique names and
 * labels, and the number of rows. The counts are fixed, so adding or removing a row means changing
 * the number here too.
 */
import { expect, test } from 'vitest';
import { AIRLINE_OPTIONS } from './airlines';
import { AIRPORT_OPTIONS } from './airports';
import { getPortDescription, PORTS } from './ports';
import { getShipCodeByName, getShipName, SHIP_NAMES } from './ships';
import { isTaxedPort } from './taxedPorts';

const values = <T>(table: Readonly<Record<string, T>>) => Object.values(table);

test('finds a ship by its code in any case and by its exact name', () => {
  const name = getShipName('AV');

  expect(getShipName('av')).toBe(name);
  expect(getShipCodeByName(name)).toBe('AV');
  // Names are matched whole, so a trailing space or another case finds nothing.
  expect(getShipCodeByName(`${name} `)).toBeUndefined();
  expect(getShipCodeByName(name?.toLowerCase())).toBeUndefined();
  expect(getShipName(null)).toBeUndefined();
});

test('gives every ship a name of its own', () => {
  // 12 + 7 + 3 ships. A code used by two fleets would be merged into one entry and lower the
  // count.
  expect(values(SHIP_NAMES)).toHaveLength(22);
  // The lookup by name keeps one code per name, so a shared name would hide a ship.
  expect(new Set(values(SHIP_NAMES)).size).toBe(22);
});

test('describes ports by their exact code', () => {
  expect(getPortDescription('AUADL')).toContain('Adelaide');
  expect(getPortDescription('CNSHA')).not.toBe(getPortDescription('CNSHG'));
  // 'constructor' checks that properties inherited from Object.prototype do not pass for ports.
  expect(['auadl', 'AUADL ', 'constructor', '', null].map(getPortDescription)).toEqual(['', '', '', '', '']);
});

test('has a description of a readable length for every port', () => {
  expect(values(PORTS.ports)).toHaveLength(343);
  for (const [code, { description }] of Object.entries(PORTS.ports)) {
    expect(code).toMatch(/^[A-Z]{2}[A-Z0-9]{3}$/);
    expect(description.length, code).toBeGreaterThanOrEqual(312);
    expect(description.length, code).toBeLessThanOrEqual(1262);
  }
});

test('knows taxed ports by their exact code', () => {
  expect(['SEA', 'sea', 'SEA ', undefined].map(isTaxedPort)).toEqual([true, false, false, false]);
});

test.each([
  ['airlines', AIRLINE_OPTIONS, 316],
  ['airports', AIRPORT_OPTIONS, 1277],
])('offers %s with unique labels, after a placeholder option', (_, options, count) => {
  const [first, ...rows] = options;

  // The count includes the placeholder: 316 options are 315 airlines.
  expect(options).toHaveLength(count);
  expect(new Set(options.map(({ label }) => label)).size).toBe(count);
  expect(first).toMatchObject({ value: '', disabled: true });
  expect(rows.every(({ value, disabled }) => /^[A-Z0-9]{2,3}$/.test(value) && !disabled)).toBe(true);
});
