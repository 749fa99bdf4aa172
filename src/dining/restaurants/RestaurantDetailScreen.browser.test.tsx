/*
 * Opens restaurant pages in a real browser and checks what a guest can read or press there. Each
 * page starts from a list of past actions, mostly the shared ones in open, to which a test adds
 * its own restaurant and flags. The table of cases compares the two layouts, and the later tests
 * cover loading, links by code and unknown paths.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { updateRestaurantAvailability, updateShipsForRestaurant } from '~/core/actions/dining';
import type { AppAction } from '~/core/epics/types';
import { aboard, flags, party, withGrill } from '../testing/fixtures';
import { showDining } from '../testing/showDining';

const slot = { diningTime: '19:00', mealPeriod: 'DINNER', numberAvailable: 2 };
const diningDays = [{ diningDate: '2031-06-02', available: true, diningAvailabilityList: [slot] }];
/**
 * The free table is filed under the event code GR, which is also the code that the notification
 * test opens as a path.
 */
const freeTable = updateRestaurantAvailability({ diningRestaurants: [{ eventCode: 'GR', diningDays }] });
const defaults = flags({ DINING_PURCHASE: true, X_DINING: false });

/**
 * The actions of a test come after the shared ones, so a flag that it sets follows the defaults.
 */
const open = (path: string, ...past: readonly AppAction[]) =>
  showDining(path, [...aboard, party, freeTable, ...defaults, ...past]);

/**
 * The extra fields are spread last and can therefore override the defaults, such as showMeal.
 */
const meal = (name: string, more: object) => ({ meal: name, showMeal: true, isFixedPrice: true, ...more });
const paid = [meal('lunch', { pricing: 45 })];
/**
 * Tells the layouts apart: the classic one drops the lunch price along with dinner's, the venue
 * one still shows $45.00 for lunch.
 */
const hiddenDinner = [...paid, meal('dinner', { pricing: 95, hidePrice: true })];
/**
 * Both meals cost the same, so the venue layout merges them into one item named "breakfast,
 * lunch".
 */
const free = [meal('breakfast', { pricing: 0 }), meal('lunch', { pricing: 0 })];
const diningRoom = { additionalLocationCodes: ['GR', 'UPPER'] };

// The expected strings run together, as in "LunchDinner", because textContent puts no space
// between neighbouring elements.
test.each([
  { venueLayout: false, data: { meals: paid }, shows: '$45 per person', hides: 'service charge' },
  { venueLayout: true, data: { meals: paid }, shows: '$45.00+18% service charge', hides: 'per person' },
  { venueLayout: false, data: { meals: hiddenDinner }, shows: 'LunchDinner', hides: '$' },
  { venueLayout: true, data: { meals: hiddenDinner }, shows: '$45.00', hides: '$95' },
  { venueLayout: true, data: { meals: free }, shows: 'breakfast, lunchComplimentary', hides: 'Menu' },
  { venueLayout: false, data: {}, shows: 'for the current dinner menu', hides: 'Sample' },
  { venueLayout: false, data: {}, shows: 'Location', hides: 'About' },
  { venueLayout: true, data: {}, shows: 'About', hides: 'Location' },
  { venueLayout: false, data: diningRoom, shows: 'Reserve Now', hides: 'Ships Featuring' },
  { venueLayout: true, data: diningRoom, shows: 'please dial', hides: 'Reserve Now' },
  {
    venueLayout: true,
    data: { longDescription: '<b>Fine</b><script>alert</script>' },
    shows: 'Fine',
    hides: 'alert',
  },
])(
  'the venue layout being $venueLayout, it shows "$shows" and not "$hides"',
  ({ venueLayout, data, shows, hides }) => {
    open('/dining/grill', withGrill(data), ...flags({ DINING_PURCHASE_PRECRUISE: venueLayout }));
    expect(document.body.textContent).toContain(shows);
    // The text inside a script element counts as textContent too, so this also proves that the
    // element was dropped from the description.
    expect(document.body.textContent).not.toContain(hides);
  },
);

test('without a cruise, the first visit is covered until the ships that have the restaurant are known', () => {
  const { type } = updateShipsForRestaurant;
  // Stands in for the search: the action passes on first, and then the wait for it begins, which
  // lasts until the test ends it.
  const search: Middleware = store => next => action => {
    next(action);
    if (updateShipsForRestaurant.match(action)) store.dispatch(startWaitingFor(type));
  };
  // Without the aboard actions there is no cruise, so the screen asks for the ships as it mounts.
  const { dispatch } = showDining('/dining/grill', [withGrill()], [search]);
  const name = page.getByRole('heading', { name: 'The grill' });
  expect(name.query()).toBeNull();
  dispatch(doneWaitingFor(type));
  expect(name.query()).not.toBeNull();
});

test('a restaurant that a notification names by its code links on by its key', async () => {
  const { history } = open('/dining/GR', withGrill());
  await page.getByRole('button', { name: /^Reserve Now/ }).click();
  // The link is built from the restaurant's own key, not from the code in the address.
  expect(history.location.pathname).toBe('/dining/grill/reserve');
});

// The name "constructor" is inherited by every plain object, so a careless lookup by key would
// find something there.
test.each(['/dining/nowhere', '/dining/constructor/reserve', '/diningAndDrinks/winelist/w404'])(
  '%s is unavailable',
  path => {
    open(path, withGrill());
    expect(document.body.textContent.trim()).toBe(
      'This feature is currently unavailable. Please try again later.',
    );
  },
);
