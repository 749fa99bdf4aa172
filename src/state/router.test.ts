/*
 * Checks that the location history is read newest first, with an empty string for an entry that
 * does not exist. Of '/dining', '/', '/spa' the first is current, the second previous, and the
 * third is ignored.
 */
import { expect, test } from 'vitest';
import { currentLocation, previousLocation } from './router';
import { stateWith } from './testing';

test.each([
  { visited: [], current: '', previous: '' },
  { visited: ['/dining'], current: '/dining', previous: '' },
  { visited: ['/dining', '/', '/spa'], current: '/dining', previous: '/' },
])('knows where the guest was before $visited', ({ visited, current, previous }) => {
  const previousLocations = visited.map(pathname => ({
    location: { pathname, search: '', hash: '', key: '', state: null },
  }));
  const state = stateWith({ router: { previousLocations } });
  expect([currentLocation(state), previousLocation(state)]).toEqual([current, previous]);
});
