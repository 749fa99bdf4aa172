/*
 * Checks when a refused booking makes the app read the guest's schedule again. A helper starts a
 * store whose first schedule load has already been answered. The tests then dispatch an action,
 * fail or decline its request, and count the further requests to the path that the schedule comes
 * from. A refusal is expected to cause one new read, and a booking that failed for want of a
 * network none.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { cartActions } from '~/core/actions/cart';
import { cancelXDiningReservation, startDiningReservation } from '~/core/actions/dining';
import { addUserEvent, cancelXDiningEvent, updateUserEvent } from '~/core/actions/events';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { throttledScheduleRefresh } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import { startShorexBookingCancellation, startShorexReservation } from '~/core/actions/shorex';
import { makeReservationPending } from '~/core/actions/tickets';
import { VOYAGE_DAY_LOADS } from '../itinerary/useVoyageDayLoad';
import { ABOARD, ASHORE, SCHEDULE_PATH, TODAY } from '../testing/voyageDay';

const bookings = [{ bookingNumber: 'B1', sailDate: '20250901', disembarkationDate: '20250908' }];
/**
 * Pairs a starting state with the action that loads the schedule and the path which that load
 * requests. Aboard and ashore share one path and differ in their past actions. Before sailing,
 * purchases are read instead, so the booking number in that path has to match bookings.
 */
const PLACES = {
  aboard: { past: ABOARD, path: SCHEDULE_PATH, load: throttledScheduleRefresh() },
  ashore: { past: ASHORE, path: SCHEDULE_PATH, load: throttledScheduleRefresh() },
  'before sailing': {
    past: [updateNetworkState('CLOUD'), loginSuccess({ token: 't', details: { bookings } })],
    path: '/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/B1',
    load: fetchPurchasesAction(),
  },
};

const time = '2025-06-02T18:30:00.000Z';
const table = startDiningReservation({
  date: time,
  time,
  form: 'RESERVE_DINING',
  mealPeriod: 'DINNER',
  restaurantCode: 'GR',
  restaurantKey: 'grill',
  selectedGuests: [],
  selectedParty: [],
});
const tour = startShorexReservation({ departureID: 7, selectedGuests: [] });
const refund = startShorexBookingCancellation({
  excursion: { departureID: 7 },
  cancelledGuests: [],
  totalRefund: 0,
  guestItemIds: ['71'],
});

const start = (place: keyof typeof PLACES) => {
  vi.useFakeTimers({ now: TODAY });
  const { past, path, load } = PLACES[place];
  const app = startStore({ past, path: '/itinerary' });
  app.dispatch(load);
  app.request(path).reply([]);
  // The load answered above is subtracted, so 0 means that nothing has been read since, and 1 a
  // single new read.
  return { ...app, reads: () => app.requests.filter(request => request.path === path).length - 1 };
};

const FAILURES: readonly (readonly [string, keyof typeof PLACES, UnknownAction])[] = [
  ['table', 'aboard', table],
  ['cancelled table', 'aboard', cancelXDiningReservation({ bookingId: 'A' })],
  ['tour', 'ashore', tour],
  ['event', 'ashore', addUserEvent('E1')],
  ['changed event', 'aboard', updateUserEvent({ eventId: 'E1', userEventId: 'U1' })],
  ['cancelled dinner', 'ashore', cancelXDiningEvent({ bookingId: 7 })],
  ['refund', 'before sailing', refund],
  [
    'cart item',
    'before sailing',
    cartActions.addItemToCart({ data: [], form: 'BOOK_NOW', redirectUrl: '/spa' }),
  ],
];

test.each(FAILURES)('a refused %s %s reads the schedule again once, without a loading state', (...row) => {
  const [, place, action] = row;
  const { dispatch, request, requests, reads, read } = start(place);
  dispatch(action);
  requests.at(-1)?.fail({ message: 'Conflict', status: 409 });
  expect(reads()).toBe(1);
  // Checked while the new read is still unanswered, since a loading state could be gone after the
  // reply.
  expect(read(state => state.app.waiting.filter(name => VOYAGE_DAY_LOADS.includes(name)))).toEqual([]);
  request(PLACES[place].path).reply([]);
  // A repeat within these ten minutes would raise the count to 2.
  vi.advanceTimersByTime(600_000);
  expect(reads()).toBe(1);
});

test('a ticket that the ship has declined reads the schedule again once', () => {
  const { dispatch, request, reads } = start('ashore');
  dispatch(makeReservationPending({ reservationTicket: { id: 'T1', type: 'DINING' } }));
  // The request itself succeeds here, and the refusal is in its body.
  request('/ticket/v1.0.0/ticket/T1').reply({ responseStatus: { requestStatus: 'DECLINED' } });
  expect(reads()).toBe(1);
});

test('a booking that was never sent reads nothing', () => {
  const { dispatch, requests, reads } = start('aboard');
  dispatch(updateNetworkState('OFFLINE'));
  dispatch(tour);
  // Unlike the 409 above, this failure has no status, and the count must stay at 0.
  requests.at(-1)?.fail({ message: 'No Network' });
  expect(reads()).toBe(0);
});
