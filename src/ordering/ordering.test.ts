/*
 * Checks ordering from the basket to the order lists by running actions through a store and
 * answering its requests by hand. A test starts from a list of past actions, dispatches more, and
 * settles each request with a reply or a failure, so it decides the order in which things happen.
 * Waiting is done by advancing the fake timers. Results are read through the selectors that the
 * screens use, while the helpers for notes and order details are called directly.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { getParty, getPartySuccess } from '~/core/actions/bookings';
import * as actions from '~/core/actions/ordering';
import { anchorSearch } from '~/core/epics/anchorSearch';
import type { SentRequest } from '~/core/epics/testing/scriptedServer';
import { aboard, ann, ben, withGrill } from '~/dining/testing/fixtures';
import { messages } from '~/messages/messages';
import { addedEntries, venueBasket, venueById, venueOrders } from '~/state/ordering/ordering';
import type { Amenity, MenuItem } from '~/state/types/ordering';
import { buildAmenityNote, parseServiceRequest, quantityField, tickField } from './amenities/amenityNote';
import { toOrderDetails, totalsOf } from './basket/entries';
import { orderLists } from './orders/orderEntries';
import { normaliseVenues } from './venues/normaliseVenues';
import { isVenueStatusUnknown, refreshVenues } from './venues/openStatus';

/**
 * These are the paths by which the tests find a request in order to answer or count it.
 */
const VENUES = anchorSearch({ type: 'venues' });
const TOGGLES = '/order/v1.0.0/orderToggles';
const CREATE = '/order/v1.0.0/companyCode/QEL/create';
const ORDERS = '/order/v1.0.0/companyCode/QEL?fidelioId=1001';
const CONFIRMATION = '/content/main/venues/grill/order/confirmation';

const venueId = 'grill';
const address = { venueId, itemId: 'tea' };
/**
 * The positions matter here. Category 0 is hidden and holds a default add-on of 9, and category 1
 * starts with a default add-on that is switched off. Oat and soy, the two that can be chosen,
 * therefore stand at positions 1 and 2. Neither default may be charged, so a plain tea costs 4.1.
 * Soy has its price as text with three decimals.
 */
const tea: MenuItem = {
  id: 'tea',
  name: 'Tea',
  price: 4.1,
  addOnCategory: [
    { id: 'hidden', active: false, addons: [{ id: 'gold', price: 9, default: true, active: true }] },
    {
      id: 'milk',
      active: true,
      selectableAddOns: true,
      addons: [
        { id: 'yak', price: 5, default: true, active: false },
        { id: 'oat', name: 'Oat', price: 1.15, active: true },
        { id: 'soy', price: '1.999', active: true },
      ],
    },
  ],
};
const open = (item = tea) => actions.setInitialGuestOrder({ venueId, item });
const step = (quantity: 1 | -1 | 0) => actions.addRemoveItem({ venueId, item: tea, quantity });
/**
 * The category is fixed to the visible one, so `choose(1)` is oat and `choose(2)` is soy.
 */
const choose = (addOnIndex: number) => actions.addRemoveAddon({ ...address, categoryIndex: 1, addOnIndex });
const write = (length: number) => actions.updateNotes({ ...address, value: 'x'.repeat(length) });
/**
 * The same tea with a default add-on that is visible, so it opens at 4.1 + 1 = 5.1.
 */
const withDefault = {
  ...tea,
  addOnCategory: [{ id: 'c', active: true, addons: [{ id: 'a', price: 1, default: true, active: true }] }],
};

// Each row gives a name, the actions to run and the fields expected afterwards. Three teas must
// cost 12.3, although 4.1 * 3 falls just short of that in floating point. Twelve steps up from 1
// would give 13 but end at 9, which costs 36.9. Two teas with oat cost 2 * (4.1 + 1.15) = 10.5.
// Soy at 1.999 counts as 1.99, so prices are cut and not rounded.
test.each([
  ['hidden default add-ons are not charged', [open()], { addOnTotal: 0, totalPrice: 4.1 }],
  ['a shown default add-on is charged from the start', [open(withDefault)], { totalPrice: 5.1 }],
  ['totals are whole cents', [open(), step(1), step(1)], { totalPrice: 12.3 }],
  ['the quantity ends at 9', [open(), ...Array(12).fill(step(1))], { quantity: 9, totalPrice: 36.9 }],
  ['the quantity ends at 1', [open(), step(-1)], { quantity: 1 }],
  ['0 empties the entry', [open(), step(1), step(0)], { quantity: 0, totalPrice: 0 }],
  ['1.15 stays 1.15', [open(), choose(1), step(1)], { addOnTotal: 1.15, totalPrice: 10.5 }],
  ['a second choice replaces the first, cut to cents', [open(), choose(1), choose(2)], { addOnTotal: 1.99 }],
  ['a choice can be cleared', [open(), choose(1), choose(1)], { addOnTotal: 0 }],
  ['notes end at 140 characters', [open(), write(140), write(141)], { notes: 'x'.repeat(140) }],
  [
    'actions before the opening change nothing',
    [step(1), choose(1), write(3), open()],
    { quantity: 1, notes: '' },
  ],
])('basket: %s', (_name, past, entry) => {
  // Compares just the fields that a row names. A basket that was never created gives `undefined`,
  // which fails the match.
  expect(startStore({ past }).read(state => venueBasket(state, venueId)?.tea)).toMatchObject(entry);
});

test('toggles come back after a second venue reply, and what they do not list is off', () => {
  const { dispatch, request, requests, read } = startStore({ past: aboard });
  // Holds a price without a number, an empty place and an item without an id. The expectation
  // below shows the outcome: the price becomes 0, `null` is dropped, and the nameless id is filled
  // in with some string.
  const items = [{ ...tea, price: 'free' }, null, { name: 'No id', active: true }];
  for (const _reload of [1, 2]) {
    dispatch(actions.fetchOrderingStatus({ force: true }));
    // The stray 7 among the results must not keep the venue after it from being read.
    request(VENUES).reply({ results: [7, { id: venueId, data: { menus: [{ id: 'all', items }] } }] });
    vi.advanceTimersByTime(1);
  }
  vi.advanceTimersByTime(5000);
  // One request for toggles per venue reply, so the second load did not go without them.
  expect(requests.filter(({ path }) => path === TOGGLES)).toHaveLength(2);
  // The venue's toggle is matched by `deptId`, since its `id` differs from the venue's and the
  // venue still becomes active. The milk category is not listed.
  request(TOGGLES).reply([
    { type: 'venue', deptId: venueId, id: 'other', active: true },
    { id: 'tea', active: true },
    { id: 'oat', active: true },
  ]);
  dispatch(actions.fetchOrderingStatus({ force: true }));
  // A reply without results must leave the venues from the earlier load in place.
  request(VENUES).reply({ message: 'Maintenance' });

  // Just oat was listed, so the category and its other two add-ons are off, although the fixture
  // has both the category and soy switched on.
  const milk = { active: false, addons: [{ active: false }, { active: true }, { active: false }] };
  expect(read(state => venueById(state, venueId))).toMatchObject({
    active: true,
    menus: [
      {
        items: [
          { active: true, price: 0, addOnCategory: [{}, milk] },
          { id: expect.any(String), active: false },
        ],
      },
    ],
  });
});

test('an item is ordered at the prices that an editor has typed, and none with an unclear price is on offer', () => {
  // The first text reads as 1.15 and the second as 0. The third holds two numbers, so its price is
  // unclear and the add-on is left out, even though it is selected.
  const addons = ['$1.15 each', 'free', '2 for $3'].map(price => ({ id: price, price, selected: true }));
  // The thousands separator is understood, giving 1012.5. The second item names a range, so it has
  // no single price and must not be on offer.
  const items = ['$1,012.50 per pot', '$4 - $6'].map(price => ({
    id: price,
    price,
    addOnCategory: [{ id: 'milk', addons }],
  }));
  const { grill } = normaliseVenues([{ id: venueId, name: 'Grill', data: { menus: [{ items }] } }], String);
  // Turns the items on offer into basket entries, with the fields of the tea filling in whatever
  // an item lacks.
  const entries = grill?.menus?.[0]?.items.map(item => ({ ...tea, ...item, quantity: 1, notes: '' })) ?? [];
  // The total is 1012.5 + 1.15 + 0 = 1013.65. Arrays must match in length, so this also proves
  // that the range-priced item and the third add-on are gone.
  expect(toOrderDetails(entries.map(entry => ({ ...entry, ...totalsOf(entry) })))).toMatchObject({
    items: [{ price: 1012.5, addOns: [{ itemAddOnPrice: 1.15 }, { itemAddOnPrice: 0 }] }],
    totalPrice: 1013.65,
  });
});

test('a venue stays open when its toggles fail later, and without any answer it is unknown aboard only', () => {
  const { dispatch, request, requests, read } = startStore({ past: aboard });
  // Waits five seconds, then loads the venue again. The new reply carries no `active` flag for the
  // venue, so whether it is open depends on the toggles.
  const load = () => {
    vi.advanceTimersByTime(5000);
    dispatch(actions.fetchOrderingStatus({ force: true }));
    const menus = [{ id: 'all', startTime: '08:00', endTime: '20:00', items: [tea] }];
    request(VENUES).reply({ results: [{ id: venueId, data: { menus } }] });
  };
  const asked = () => requests.filter(({ path }) => path === TOGGLES).length;
  const isUnknown = () => read(state => isVenueStatusUnknown(state, venueId));
  const isOpen = () => read(state => venueById(state, venueId)?.active);

  load();
  // With no earlier toggles to fall back on, the first failure leaves the status unknown.
  request(TOGGLES).fail({ message: 'Down', status: 500 });
  expect(isUnknown()).toBe(true);
  // Two refreshes in a row lead to one new request, as the count goes from 1 to 2.
  dispatch(refreshVenues());
  dispatch(refreshVenues());
  expect(asked()).toBe(2);
  request(TOGGLES).reply([{ type: 'venue', deptId: venueId, active: true }]);
  expect([isUnknown(), isOpen()]).toEqual([false, true]);

  load();
  // This time an answer from before exists, and it outlives both the new venue reply and the
  // failure.
  request(TOGGLES).fail({ message: 'Down', status: 500 });
  expect([asked(), isUnknown(), isOpen()]).toEqual([3, false, true]);

  // Off the ship's network the missing toggles do not count as unknown, so no retry is called for,
  // and the venue has no open flag at all.
  dispatch(updateNetworkState('CLOUD'));
  load();
  expect([isUnknown(), isOpen()]).toEqual([false, undefined]);
});

describe('sending', () => {
  // Ben comes first, yet the order below goes out in Ann's name with her cabin, 7042. The sender
  // is thus not simply the first of the party.
  const party = getPartySuccess([
    { ...ben, cabin: '7044' },
    { ...ann, cabin: '7042' },
  ]);
  // Leaves the basket with one tea with oat that was added and a second item that was merely
  // opened, which must not reach the order. A test can pass a past without the party.
  const start = (past = [...aboard, party]) => {
    const store = startStore({
      past: [...past, open(), choose(1), actions.addRemoveToOrder(address), open({ id: 'unadded' })],
    });
    // Reads the store on each call, so the same helper shows the basket both before and after the
    // order is taken.
    const entries = () => store.read(state => addedEntries(state, venueId));
    const submit = () =>
      store.dispatch(actions.createVenueOrder({ deptId: venueId }, toOrderDetails(entries()), CONFIRMATION));
    return { ...store, entries, submit };
  };

  test('an order goes out once, survives a failure, and empties the basket when it is taken', () => {
    const { submit, request, requests, entries, history } = start();
    submit();
    // The first order has no answer yet, so this second submit must not send another.
    submit();
    request(CREATE).fail({ message: 'Failed to fetch' });
    // A minute passes without a retry. An order whose answer was lost may have been taken, so
    // sending it again is left to the guest.
    vi.advanceTimersByTime(60_000);
    expect(requests.filter(({ path }) => path === CREATE)).toHaveLength(1);

    // The failure has released the guard and kept the basket, so the same order can go out again.
    submit();
    // The total is 4.1 + 1.15 = 5.25. The item that was opened but not added is missing from the
    // list, which is compared in full.
    expect(JSON.parse(request(CREATE).options.body ?? '')).toEqual({
      fidelioId: '1001',
      cabin: '7042',
      firstName: 'Ann',
      lastName: 'Lee',
      items: [
        expect.objectContaining({
          id: 'tea',
          addOns: [{ itemAddOnId: 'oat', itemAddOnName: 'Oat', itemAddOnPrice: 1.15 }],
        }),
      ],
      totalPrice: 5.25,
      deptId: venueId,
    });
    // The reply travels to the confirmation page as navigation state, and the id keeps its leading
    // zeros because it stays a string.
    request(CREATE).reply({ id: '000123' });
    expect(history.location).toMatchObject({ pathname: CONFIRMATION, state: { response: { id: '000123' } } });
    expect(entries()).toEqual([]);
  });

  // Both outcomes must behave alike, because a lost answer does not tell whether the order was
  // taken.
  test.each([
    ['taken', (order: SentRequest) => order.reply(204)],
    [
      'perhaps taken, as its answer was lost',
      (order: SentRequest) => order.fail({ message: 'Failed to fetch' }),
    ],
  ])('the orders are read again at once after one was %s', (_outcome, answer) => {
    const { submit, dispatch, request, read } = start();
    submit();
    dispatch(actions.fetchGuestOrders());
    // This request went out before the order was answered, so its list cannot be relied on to
    // contain the order. It is kept here to be answered late.
    const readTooEarly = request(ORDERS);
    answer(request(CREATE));
    // Must send a new request although the earlier one is still open.
    dispatch(actions.fetchGuestOrders());
    // The outdated empty list arrives after the new request has gone out and must not take the
    // place of that request's answer.
    readTooEarly.reply([]);
    request(ORDERS).reply([{ id: '123', deptId: venueId }]);
    expect(read(venueOrders)).toMatchObject([{ id: '123' }]);
  });

  test('without the party nothing is sent: both forms say so, and the party is loaded', () => {
    const { submit, dispatch, requests, read, actions: seen } = start(aboard);
    // The past has no party here, so there is no name or cabin to order with. The basket itself is
    // filled as in the other tests.
    submit();
    const kinds = { deliveryBool: false, pickupBool: true, serviceRequestBool: false };
    dispatch(actions.requestAmenities('Pick up:\nRobe', '/inRoomOrdering/confirmation', kinds));
    const failed = { error: messages.orderAmenitiesError };
    // The venue order reports its failure on the first form and the amenity request on the second.
    expect(read(state => state.form)).toMatchObject({ VENUE_ORDER_DETAILS: failed, ORDERING: failed });
    expect(requests.filter(({ type }) => type === 'postJson')).toEqual([]);
    // Loading the party is what lets a later attempt succeed.
    expect(seen.some(getParty.match)).toBe(true);
  });
});

test('a note holds the listed, ticked amenities, with the quantity that the select shows', () => {
  const amenity = (name: string, maxQuantity?: number) =>
    ({ id: name, name, data: { maxQuantity } }) as Amenity;
  // The maximum decides which quantities the select can show: up to 6 for water and up to 2 for
  // soap. The robe has none.
  const [water, soap, robe, gone] = [
    amenity('Water 1.5 l', 6),
    amenity('Soap', 2),
    amenity('Robe'),
    amenity('Gone'),
  ];
  // Ticks water, soap and an amenity that is no longer listed, and asks for 3 of water, soap and
  // robe. The robe has a quantity but no tick.
  const values = {
    ...Object.fromEntries([water, soap, gone].map(one => [tickField(one), true])),
    ...Object.fromEntries([water, soap, robe].map(one => [quantityField(one), '3'])),
  };
  // Water keeps its 3. Soap falls back to 1, since 3 is above its maximum of 2. The robe is not
  // ticked and the fourth amenity is not in the list passed in, so both are left out.
  expect(buildAmenityNote('delivery', [water, soap, robe], values)).toBe(
    'Delivery:\nWater 1.5 l: 3, Soap: 1\n\n',
  );
  // With nothing ticked the note is empty, without even its heading.
  expect(buildAmenityNote('pickup', [robe], values)).toBe('');
});

// In a delivery note the number after the colon is the quantity, and an item without one is read
// back without a quantity. In a pick-up note each item counts as 1. An empty note gives an empty
// list.
test.each([
  ['Delivery:\nTowels: 2, Soap\n\n', [{ name: 'Towels', quantity: '2' }, { name: 'Soap' }]],
  [
    'Pick up:\nRobe, Tray',
    [
      { name: 'Robe', quantity: '1' },
      { name: 'Tray', quantity: '1' },
    ],
  ],
  ['', []],
])('the note %j is read back', (note, items) => {
  expect(parseServiceRequest(note).items).toEqual(items);
});

test('orders of both kinds are merged, newest first, and split into current and past', () => {
  const { dispatch, request, read } = startStore({ past: [...aboard, withGrill()] });
  // Gives a time relative to now, so the split by age does not depend on the day the test runs.
  const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
  dispatch(actions.fetchGuestOrders());
  // Mixes usable orders with broken parts: an empty add-on, a name that is an object, items that
  // are text and an empty order. None of these may spoil the rest. The completed orders were
  // modified 61 and 59 minutes ago, which puts them on either side of the split. The order for the
  // kiosk ends up in neither list.
  request(ORDERS).reply([
    {
      id: 'old',
      items: [{ addOns: [null, { itemAddOnName: {} }, { itemAddOnName: 'Oat' }] }],
      deptId: 'grill',
      created: '1',
      statusDesc: 'COMPLETE',
      modified: ago(61),
    },
    { id: 'recent', deptId: 'GRILL', created: '2', statusDesc: 'COMPLETE', modified: ago(59) },
    { id: 7, deptId: 'GR', created: '5', items: 'none' },
    { id: 'homeless', deptId: 'kiosk', created: '6' },
    null,
  ]);
  dispatch(actions.getOrderStatus());
  // Service requests use other field names and statuses than venue orders, yet must be sorted in
  // among them.
  request('/servicerequest/v1.0.0/status').reply({
    serviceOrders: [
      { serviceOrderId: 'voided', dateCreated: '3', statusDescription: 'Voided' },
      {
        serviceOrderId: 'done',
        dateCreated: '4',
        statusDescription: 'Closed',
        serviceRequest: 'Service Request:\nSafe',
      },
    ],
  });
  vi.advanceTimersByTime(5000);
  dispatch(actions.getOrderStatus());
  // A later reply without any orders must not wipe out the ones already read.
  request('/servicerequest/v1.0.0/status').reply({});

  const { current, past } = read(orderLists);
  // Sorted by creation, 5 before 3 before 2, across both kinds. The order completed 59 minutes ago
  // still counts as current, with its progress at 100, and so does the voided one.
  expect(current.map(({ id, statusInfo }) => `${id} ${statusInfo.progress}`)).toEqual([
    '7 33',
    'voided 0',
    'recent 100',
  ]);
  // The closed service request, created at 4, comes before the old venue order, created at 1. Of
  // that order's three add-ons just the one with a readable name is left.
  expect(past).toMatchObject([
    { statusInfo: { text: 'This order has been completed.' } },
    { id: 'old', items: [{ addOns: [{ itemAddOnName: 'Oat' }] }] },
  ]);
});

test('polling asks every five minutes until it is stopped', () => {
  const { dispatch, actions: seen } = startStore({ past: aboard });
  dispatch(actions.startOrderStatusPolling());
  // A second start must not add a second timer, which would double the count below.
  dispatch(actions.startOrderStatusPolling());
  // Eleven minutes cover the ticks at 5 and 10 minutes. The count of 2 also shows that starting
  // does not ask at once, and that the eleven minutes after the stop add nothing.
  vi.advanceTimersByTime(11 * 60_000);
  dispatch(actions.stopOrderStatusPolling());
  vi.advanceTimersByTime(11 * 60_000);
  expect(seen.filter(actions.getOrderStatus.match)).toHaveLength(2);
});
