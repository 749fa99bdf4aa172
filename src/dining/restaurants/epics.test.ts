/*
 * Runs the restaurant epics in a started store and answers their searches by hand, then reads the
 * result through selectors. The first tests follow a reload: the ship's list comes first, the
 * menus second, and the links must survive in between. Others cover waiting flags, failed replies,
 * the cleaning of records as editors typed them, and the race between the fleet's list and a
 * ship's. Time is faked, so a test moves the clock on itself wherever a timer matters.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import {
  refreshRestaurants,
  rereadRestaurants,
  updateShipsForRestaurant,
  updateWineList,
} from '~/core/actions/dining';
import { updateActiveShip } from '~/core/actions/ship';
import { anchorSearch } from '~/core/epics/anchorSearch';
import { appWinelist } from '~/state/app';
import { isRestaurantDataLoading, isRestaurantListLoading } from '~/state/dining/diningScreens';
import { cruiseRestaurants, cruiseShipsForRestaurant } from '~/state/dining/restaurants';
import { aboard, restaurantRecord, withGrill } from '../testing/fixtures';
import { winePrice } from '../wine/winePrice';

/**
 * These paths are built by the same helper that the epics use, so a request is found by the exact
 * search it sends.
 */
const SHIP_LIST = anchorSearch({ type: 'location', query: 'name:AV' });
const FLEET_LIST = anchorSearch({ type: 'dining' });
const MENUS = anchorSearch({ type: 'menu', root: 'av' });
const pathOf = (key: string) => `content/main/dining/${key}`;

/**
 * A ship lists its restaurants by path, and the records lie apart under references. The keys of
 * the argument fill both, so an undefined value makes an entry whose record is missing.
 */
const shipWith = (records: Record<string, object | undefined>) => ({
  results: [
    {
      id: 'av',
      name: 'AV',
      data: {
        restaurants: Object.keys(records).map(pathRef => ({ location: 'Deck 2', restaurant: { pathRef } })),
      },
      references: records,
    },
  ],
});

/**
 * The menu names its file by the reference "m", which leads to the path in files. Its meal is in
 * capitals, yet it has to find the stored meal "dinner".
 */
const menuOf = (key: string) => ({
  id: key,
  data: { restaurant: { pathRef: pathOf(key) }, meal: 'DINNER', menu: { ref: 'm' } },
  files: { m: { path: `files/${key}.pdf` } },
});

test('a broken entry costs only itself, and every reload gets its menu links back', () => {
  const { dispatch, request, read } = startStore({ past: aboard });
  // The second round shows that a reload, which replaces the restaurants, fetches their links
  // anew.
  for (const _reload of [1, 2]) {
    dispatch(refreshRestaurants({ force: true }));
    // Only the grill is whole. The others lack a record, a meal's name or the file of their logo,
    // or lie outside the dining folder, and each must vanish without taking the grill along.
    request(SHIP_LIST).reply(
      shipWith({
        [pathOf('grill')]: restaurantRecord('grill'),
        [pathOf('unpublished')]: undefined,
        [pathOf('namelessMeal')]: restaurantRecord('x', { meals: [{}] }),
        [pathOf('lostLogo')]: restaurantRecord('x', { logo: { ref: 'gone' } }),
        'content/main/shops/kiosk': restaurantRecord('kiosk'),
      }),
    );
    // The good menu stands last, so it is reached only if the unknown restaurant, the null and the
    // entry without data are passed over.
    request(MENUS).reply({ results: [menuOf('unknown'), null, { id: 'empty' }, menuOf('grill')] });
    expect(read(cruiseRestaurants)).toEqual({
      grill: expect.objectContaining({
        location: 'Deck 2',
        meals: [expect.objectContaining({ meal: 'dinner', menuUrl: 'files/grill.pdf' })],
      }),
    });
    // Lets timers that are due run out before the next reload.
    vi.advanceTimersByTime(1);
  }
});

test('a reload keeps the menu links until the menus have been read, and then only those that are left', () => {
  const { dispatch, request, read } = startStore({ past: aboard });
  // Gives one value for each meal, so a meal without a link reads as [undefined] and not as an
  // empty list.
  const links = () => read(cruiseRestaurants).grill?.meals?.map(({ menuUrl }) => menuUrl);
  // The rows share one store and depend on their order: the first sets the link, the failed reply
  // must leave it, and the empty list must remove it.
  for (const { menus, shown } of [
    { menus: { results: [menuOf('grill')] }, shown: ['files/grill.pdf'] },
    { menus: { message: 'Maintenance' }, shown: ['files/grill.pdf'] },
    { menus: { results: [] }, shown: [undefined] },
  ]) {
    dispatch(refreshRestaurants({ force: true }));
    request(SHIP_LIST).reply(shipWith({ [pathOf('grill')]: restaurantRecord('grill') }));
    request(MENUS).reply(menus);
    expect(links()).toEqual(shown);
    vi.advanceTimersByTime(1);
  }
});

test('a form reads the restaurants again at once, and covers no page meanwhile', () => {
  // The grill is already in the store, so these are repeat reads and not a first load.
  const { dispatch, requests, read } = startStore({ past: [...aboard, withGrill()] });
  for (const _visit of [1, 2]) {
    dispatch(rereadRestaurants());
    expect(read(isRestaurantDataLoading)).toBe(false);
    // Both visits use the same path, so the latest request is taken to answer the current one.
    requests.at(-1)?.reply(shipWith({ [pathOf('grill')]: restaurantRecord('grill') }));
    vi.advanceTimersByTime(1);
  }
  // Two requests prove that the second visit was not throttled away.
  expect(requests.filter(({ path }) => path === SHIP_LIST)).toHaveLength(2);
});

test('a form that opens during the first load still waits for the restaurants', () => {
  const { dispatch, request, read } = startStore({ past: aboard });
  dispatch(refreshRestaurants());
  // The quiet reread comes while the first load is still open, and must not end the wait that the
  // load began.
  dispatch(rereadRestaurants());
  expect(read(isRestaurantListLoading)).toBe(true);
  request(SHIP_LIST).reply(shipWith({ [pathOf('grill')]: restaurantRecord('grill') }));
  expect(read(isRestaurantListLoading)).toBe(false);
});

// A reply without results is a failure and keeps the old list, whereas an empty list of results is
// an answer and clears it.
test.each([
  { reply: { message: 'Maintenance' }, keys: ['grill'] },
  { reply: { results: [] }, keys: [] },
])('after the reply $reply the restaurants are $keys', ({ reply, keys }) => {
  const { dispatch, request, read } = startStore({ past: [...aboard, withGrill()] });
  dispatch(refreshRestaurants());
  request(SHIP_LIST).reply(reply);
  expect(Object.keys(read(cruiseRestaurants))).toEqual(keys);
});

// Dinner owns the sample menu if it is shown, else lunch does, and with neither shown no meal has
// it.
test.each([
  { shown: ['lunch', 'dinner'], owners: ['dinner'] },
  { shown: ['lunch'], owners: ['lunch'] },
  { shown: [], owners: [] },
])('with $shown shown, the sample menu belongs to $owners', ({ shown, owners }) => {
  // The meals are given as an object with dinner first, so the order of lunch before dinner,
  // expected below, cannot come from the input.
  const meals = Object.fromEntries(
    ['dinner', 'lunch'].map(meal => [meal, { showMeal: shown.some(one => one === meal) }]),
  );
  const { read } = startStore({ past: [withGrill({ meals, sampleMenu: { ref: 'menu' } })] });
  const stored = read(cruiseRestaurants).grill?.meals ?? [];
  expect(stored.map(({ meal }) => meal)).toEqual(['lunch', 'dinner']);
  expect(stored.filter(meal => meal.sampleMenuUrl).map(({ meal }) => meal)).toEqual(owners);
});

// React throws when it is given a plain object to render as text, so a title such as { en:
// 'Dinner' } has to be dropped.
test("a meal's title, which the schedule renders, is kept only as a string", () => {
  const { read } = startStore({
    past: [withGrill({ meals: [{ meal: 'dinner', title: { en: 'Dinner' } }] })],
  });
  expect(read(cruiseRestaurants).grill?.meals).toMatchObject([{ meal: 'dinner', title: undefined }]);
});

// The first price loses its comma and words and becomes 1200. "Free" leaves no amount, and two
// amounts make the price not fixed, although the record says that it is. The wine list keeps such
// a pair as typed and must not call it complimentary.
test.each([
  { typed: '$1,200 per guest', meal: { isFixedPrice: true, pricing: 1200 }, wine: '$1,200.00' },
  { typed: 'Free', meal: { isFixedPrice: true, pricing: undefined }, wine: 'Complimentary' },
  { typed: '$12 / $48', meal: { isFixedPrice: false, pricing: undefined }, wine: '$12 / $48' },
])('an editor’s price "$typed" is read, and nothing that costs money is free', ({ typed, meal, wine }) => {
  const { read } = startStore({
    past: [
      withGrill({ meals: [{ meal: 'dinner', isFixedPrice: true, pricing: typed }] }),
      updateWineList([{ id: 'w', name: 'Wine', data: { price: typed } }]),
    ],
  });
  expect(read(cruiseRestaurants).grill?.meals).toMatchObject([meal]);
  expect(read(appWinelist)?.map(winePrice)).toEqual([wine]);
});

test("the fleet's list does not replace that of a ship that has become known", () => {
  // No ship is known at first, so the refresh asks for the whole fleet.
  const { dispatch, request, requests, read } = startStore({ past: [updateNetworkState('CLOUD')] });
  dispatch(refreshRestaurants());
  vi.advanceTimersByTime(1);
  dispatch(updateActiveShip({ code: 'AV' }));
  // The lounges read the same record, so both searches are answered.
  for (const sent of requests.filter(({ path }) => path === SHIP_LIST))
    sent.reply(shipWith({ [pathOf('grill')]: restaurantRecord('grill') }));
  // The fleet's reply arrives last, after the ship's own list, and has to be ignored.
  request(FLEET_LIST).reply({ results: [restaurantRecord('elsewhere')] });
  expect(Object.keys(read(cruiseRestaurants))).toEqual(['grill']);
});

test('lists each known ship with a restaurant once, in order', () => {
  const { dispatch, requests, read } = startStore();
  dispatch(updateShipsForRestaurant('grill', []));
  expect(requests[0]?.path).toContain('q=(references(content/main/dining/grill))');
  // EL comes twice and ZZ is no known ship, so four results leave two names, sorted and not in the
  // order of the reply.
  requests[0]?.reply({ results: ['EL', 'ZZ', 'AV', 'EL'].map(name => ({ name })) });
  expect(read(cruiseShipsForRestaurant)).toEqual({ grill: ['ms Averyn', 'ms Elsmere'] });
});
