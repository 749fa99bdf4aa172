/*
 * Runs the ordering screens in a real browser against a store that has been brought to a known
 * state. Actions under "past" set up that state before the screen appears; those dispatched
 * afterwards play the part of replies arriving while it is open. The tests then look at the page
 * or at the recorded actions. Several hold on to one DOM element across updates, because keeping
 * elements, and not just their text, is what they check.
 */
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { fetchAtYourServiceConfigAction, fetchAtYourServiceConfigSuccess } from '~/core/actions/content';
import {
  addRemoveToOrder,
  fetchGuestOrders,
  fetchOpenStatusSuccess,
  fetchOrderingStatus,
  fetchOrderingVenueSuccess,
  saveError,
  setInitialGuestOrder,
  updateOrderStatus,
} from '~/core/actions/ordering';
import { refreshShip, updateShipTime } from '~/core/actions/ship';
import { aboard } from '~/dining/testing/fixtures';
import { addedEntries } from '~/state/ordering/ordering';
import type { ContentRecord } from '~/state/types/content';
import { AtYourServiceScreen } from './atYourService/AtYourServiceScreen';
import { YourOrdersScreen } from './orders/YourOrdersScreen';
import { VenueOrderingRoutes } from './VenueOrderingRoutes';

/**
 * The refused items travel as one string such as "[B2, A1]", not as an array.
 */
const refusal = (items: string) =>
  saveError({ _error: { message: '', data: { secondaryStatusCode: 'CM-7009', optionalData: { items } } } });

/** The tea has been added, but is on no menu. */
const showWithTea = (path: string) =>
  showInApp(
    <div style={{ height: '100vh' }}>
      <VenueOrderingRoutes />
    </div>,
    {
      path: `/content/main/venues/cafe/${path}`,
      past: [
        ...aboard,
        setInitialGuestOrder({ venueId: 'cafe', item: { id: 'A1', name: 'Tea' } }),
        addRemoveToOrder({ venueId: 'cafe', itemId: 'A1' }),
        refusal('[A1]'),
      ],
    },
  );

// The item page has to work from the basket alone here, as no venue reply has supplied a menu with
// the tea.
test('an added item that has left the menus can be removed', async () => {
  const { read } = showWithTea('A1');
  await page.getByRole('button', { name: 'Remove From Order' }).click();
  expect(read(state => addedEntries(state, 'cafe'))).toEqual([]);
});

// The setup already contains a refusal, so the first check proves that an old one does not open
// the dialog; the second refusal arrives live and must.
test('only a refusal that arrives while the summary is open shows the dialog, with a line for each item', async () => {
  const { dispatch } = showWithTea('order');
  await expect.element(page.getByRole('heading', { name: 'Order Summary' })).toBeVisible();
  expect(page.getByRole('dialog').query()).toBeNull();

  // B2 was not added to the basket, and the expected text goes straight from the sentence to
  // "Tea", so it gets no line of its own.
  dispatch(refusal('[B2, A1]'));
  const message = page.getByText(/no longer available/);
  await expect.element(message).toBeVisible();
  // biome-ignore lint/performance/useDomNodeTextContent: the rendered line breaks are what is tested
  expect((message.element() as HTMLElement).innerText).toMatch(/to continue\.\nTea\s*$/);
});

test('the hub forces its loads only when it opens', () => {
  const { dispatch, actions } = showInApp(<AtYourServiceScreen />, { past: aboard });
  dispatch(fetchAtYourServiceConfigSuccess([]));
  dispatch(fetchOrderingVenueSuccess({}));
  for (const load of [fetchAtYourServiceConfigAction, fetchOrderingStatus]) {
    // The first load of each kind comes from opening the hub, the other two from the two replies
    // dispatched above. Forcing those as well would make every reply lead to another forced
    // request.
    expect(actions.filter(load.match).map(({ payload }) => payload?.force)).toEqual([true, false, false]);
  }
});

test('the hub reloads when the ship has reached the next minute, and not when its time arrives', () => {
  const { dispatch, actions } = showInApp(<AtYourServiceScreen />, { past: aboard });
  // Counts just the reloads caused by this one time update, so the results depend on the order of
  // the calls.
  const reloadsAfter = (seconds: number) => {
    const before = actions.filter(refreshShip.match).length;
    const shipTimeMillis = Date.UTC(2031, 4, 1, 15, 0, seconds);
    dispatch(updateShipTime({ shipTimeMillis, shipTimeZoneOffset: 0 }));
    return actions.filter(refreshShip.match).length - before;
  };
  // Seconds 0, 3 and 59 lie in the minute 15:00 and give one reload between them. Date.UTC carries
  // second 60 over to 15:01:00, which gives the next, and second 61 adds none.
  expect([0, 3, 59, 60, 61].map(reloadsAfter)).toEqual([1, 0, 0, 1, 0]);
});

test('the hub keeps its tiles and their focus while the venues and toggles reload', () => {
  const sectionItems = [
    { label: 'Closed bar', link: '/content/main/venues/bar' },
    { label: 'Stateroom', link: '/inRoomOrdering' },
  ];
  const layout = { id: 'hub', data: { active: true, sectionContent: [{ sectionItems }] } } as ContentRecord;
  const toggles = fetchOpenStatusSuccess([{ id: 'inRoomOrdering', active: true }]);
  const { dispatch } = showInApp(<AtYourServiceScreen />, {
    past: [...aboard, fetchAtYourServiceConfigSuccess([layout]), toggles],
  });
  const tile = page.getByRole('link', { name: 'Stateroom' }).element();
  tile.focus();

  // These are the stages of one reload in the order in which they happen, with the venues arriving
  // before their toggles.
  for (const step of [
    startWaitingFor(fetchOrderingStatus.type),
    fetchOrderingVenueSuccess({}),
    toggles,
    doneWaitingFor(fetchOrderingStatus.type),
  ]) {
    dispatch(step);
    // Checked after each stage, since a tile that changes or is rebuilt for a single stage would
    // be missed at the end. A rebuilt tile would also have lost the focus.
    expect(tile.ariaLabel).toBe('Stateroom');
    expect(tile).toHaveFocus();
  }
});

test('a menu stays on view until its venue and the toggles have both loaded again', () => {
  const items = [{ id: 'A1', name: 'Tea' }];
  // The menu runs from 00:00 to 23:59, so that the hour at which the test runs does not close it.
  // The id "7" is what the venue's toggle refers to as deptId.
  const venues = { cafe: { id: '7', menus: [{ id: 'M', items, startTime: '00:00', endTime: '23:59' }] } };
  const toggles = (cafeIsOpen: boolean) =>
    fetchOpenStatusSuccess([
      { type: 'venue', deptId: '7', active: cafeIsOpen },
      { id: 'A1', active: true },
    ]);
  const { dispatch } = showInApp(<VenueOrderingRoutes />, {
    path: '/content/main/venues/cafe',
    past: [...aboard, fetchOrderingVenueSuccess(venues), toggles(true)],
  });
  const tea = page.getByRole('link', { name: 'Tea' });
  const item = tea.element();
  dispatch(startWaitingFor(fetchOrderingStatus.type));
  dispatch(fetchOrderingVenueSuccess(venues));
  // The venues are new but the toggles are still awaited; the link must be the very same element,
  // not an equal one drawn again.
  expect(tea.element()).toBe(item);
  // Only the cafe closes while the tea stays active, so it is the venue's toggle that takes the
  // menu away.
  dispatch(toggles(false));
  dispatch(doneWaitingFor(fetchOrderingStatus.type));
  expect(tea.query()).toBeNull();
  const closed = page.getByText('This venue is now closed');
  expect(closed.query()).not.toBeNull();

  // What is not orderable is no menu to keep.
  dispatch(startWaitingFor(fetchOrderingStatus.type));
  expect(closed.query()).toBeNull();
});

test('two tiles of one venue stay two when it closes and opens', () => {
  // Towels and Laundry share one link, so the link alone cannot tell the two tiles apart.
  const sectionItems = [
    { label: 'Closed bar', link: '/content/main/venues/bar' },
    { label: 'Towels', link: '/inRoomOrdering' },
    { label: 'Laundry', link: '/inRoomOrdering' },
  ];
  const layout = { id: 'hub', data: { active: true, sectionContent: [{ sectionItems }] } } as ContentRecord;
  const { dispatch } = showInApp(<AtYourServiceScreen />, {
    past: [...aboard, fetchAtYourServiceConfigSuccess([layout])],
  });
  // The note on closed tiles is cut out, which leaves the names and their order to compare.
  const tiles = () =>
    page
      .getByRole('listitem')
      .elements()
      .map(tile => tile.textContent?.replace('Closed For Mobile Ordering', ''));

  for (const active of [true, false, true]) {
    dispatch(fetchOpenStatusSuccess([{ id: 'inRoomOrdering', active }]));
    // Open tiles move ahead of closed ones. The bar has no toggle and stays closed, so when the
    // stateroom closes too, all three return to the order of the layout.
    expect(tiles()).toEqual(
      active ? ['Towels', 'Laundry', 'Closed bar'] : ['Closed bar', 'Towels', 'Laundry'],
    );
  }
});

test('"Your Orders" shows a reply at its next tick, keeps its rows, and stops when it is left', () => {
  vi.useFakeTimers();
  const order = (statusDescription: string) =>
    updateOrderStatus([{ serviceOrderId: '123', serviceRequest: 'Pick up:\nRobe', statusDescription }]);
  // "Open" is not among the room statuses, so the row begins with the message for a new order.
  const { dispatch, actions, leave } = showInApp(<YourOrdersScreen />, { past: [...aboard, order('Open')] });
  // React has to render before the next step, because the longer interval takes effect only then.
  // The first pass therefore ends exactly at the first tick.
  const pass = (seconds: number) => flushSync(() => vi.advanceTimersByTime(seconds * 1000));
  const row = page.getByRole('article').element();

  pass(3);
  dispatch(order('Assigned'));
  // This reaches 17 seconds, one short of the second tick at 3 + 15 = 18, so the reply is in the
  // store but not yet on view.
  pass(14);
  expect(row).toHaveTextContent('Thank you for your order.');
  pass(1);
  expect(row).toHaveTextContent('currently in progress');
  expect(row).toBeInTheDocument();

  leave();
  pass(60);
  // The three loads are those at opening, at 3 seconds and at 18. Had the timer survived leaving,
  // the further 60 seconds would have added four.
  expect(actions.filter(fetchGuestOrders.match)).toHaveLength(3);
});
