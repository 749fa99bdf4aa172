/*
 * Checks which options and wines `filterWines` gives for several choices, including one that the
 * chain no longer allows.
 */
import { expect, test } from 'vitest';
import { filterWines, NO_FILTERS } from './wineFilters';

/**
 * `Red` and `RED` must merge into one option. `house` has no fields to filter by, so it adds no
 * option and is shown only while nothing is chosen.
 */
const wines = [
  { id: 'loire', name: '', category: 'Red', wineType: 'France', wineLocation: 'Loire' },
  { id: 'rioja', name: '', category: 'RED', wineType: 'Spain', wineLocation: 'Rioja' },
  { id: 'mosel', name: '', category: 'White', wineType: 'Germany', wineLocation: 'Mosel' },
  { id: 'house', name: '' },
];

test.each([
  { wanted: {}, country: [], region: [], shown: ['loire', 'rioja', 'mosel', 'house'] },
  { wanted: { category: ['red'] }, country: ['france', 'spain'], region: [], shown: ['loire', 'rioja'] },
  {
    wanted: { category: ['red'], country: ['spain'] },
    country: ['france', 'spain'],
    region: ['rioja'],
    shown: ['rioja'],
  },
  // Spain is no longer offered, so it is dropped together with its region.
  {
    wanted: { category: ['white'], country: ['spain'], region: ['rioja'] },
    country: ['germany'],
    region: [],
    shown: ['mosel'],
  },
])('$wanted shows $shown', ({ wanted, country, region, shown }) => {
  const result = filterWines(wines, { ...NO_FILTERS, ...wanted });
  // The categories are the same in each case, because they come from all the wines whatever is
  // chosen.
  expect(result.options).toEqual({ category: ['red', 'white'], country, region });
  expect(result.shown.map(({ id }) => id)).toEqual(shown);
});
