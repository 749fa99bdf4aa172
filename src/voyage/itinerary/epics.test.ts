/*
 * Plays actions into a store and checks which itinerary requests go out and what their replies
 * leave in the state. The past handed to `startStore` puts the guest ashore, on board or in
 * between; a test then dispatches a trigger, answers the recorded requests by hand and reads the
 * state again. Timers are faked, so the throttles of two minutes and thirty seconds are crossed by
 * advancing the clock, and the order of advancing and dispatching decides the outcome. The last
 * group moves the ship's clock past midnight to see when the day pickers return to today.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import {
  applicationStart,
  precruiseToOnShipNoMatch,
  resetStateBookingsUpdate,
  resetStateKeepAuth,
  updateNetworkState,
} from '~/core/actions/app';
import {
  connectMissingBookingAction,
  getPartySuccess,
  getPreCruiseItineraryAction,
  getUserItinerarySuccess,
} from '~/core/actions/bookings';
import { startVoyageDay, updateSelectedDate } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import {
  refreshCruiseItinerary,
  updateActiveShip,
  updateCruiseItinerary,
  updateShipTime,
} from '~/core/actions/ship';
import { setSelectedShorexIndex } from '~/core/actions/shorex';
import { shorexSelectedIndex } from '~/state/purchase/shorex';
import { shipClockAt } from '~/state/testing';
import type { RootState } from '~/state/types/root';
import { shipItineraryPath } from './epics';

const WHOLE = '/shipinfo/v1.0.0/shipItinerary';
const GUESTS = '/guest/v1.0.0/user/1001/itinerary';
/**
 * Noon on the third day of the booking below, which sails on 30 May and ends on 6 June.
 */
const TODAY = Date.parse('2025-06-01T12:00:00Z');

/**
 * The slash in the booking number is there to be encoded: a path has to carry `B/1` as `B%2F1`, or
 * it would gain a segment.
 */
const booking = {
  bookingNumber: 'B/1',
  sailDate: '20250530',
  disembarkationDate: '20250606',
  shipCode: 'AV',
};
const guest = { token: 't1', details: { bookings: [booking] } };
/**
 * Differs from `guest` by the principal alone. The same 1001 stands in the path of `GUESTS`.
 */
const known = { ...guest, principal: '1001' };
const party = getPartySuccess([
  {
    userID: '1001',
    firstName: 'Ann',
    lastName: 'Lee',
    estimatedEmbarkationDate: '20250530',
    estimatedDisembarkationDate: '20250606',
  },
]);
const today = updateShipTime({ shipTimeMillis: TODAY, shipTimeZoneOffset: 0 });
/**
 * Comes first in a past, so that an `updateNetworkState('CLOUD')` later in the same list takes the
 * guest ashore again.
 */
const aboard = [updateNetworkState('SHIP'), today, updateActiveShip({ code: 'AV' })];

// `void` makes the hook return nothing, because Vitest would take a returned function for a
// cleanup.
beforeEach(() => void vi.useFakeTimers({ now: TODAY }));
// The columns are the case, the past, the action and the expected path. The fourth and fifth rows
// share one past and differ in the action alone: a refresh asks for the dates of the booking,
// while `precruiseToOnShipNoMatch` asks for the whole itinerary although the network is still
// `CLOUD`.
test.each([
  ['on board', [...aboard, loginSuccess(known)], refreshCruiseItinerary(), WHOLE],
  ['on board, unknown to the ship', [...aboard, loginSuccess(guest)], refreshCruiseItinerary(), WHOLE],
  [
    'ashore during the voyage',
    [...aboard, loginSuccess(known), party, updateNetworkState('CLOUD')],
    refreshCruiseItinerary(),
    '/shipinfo/shipItinerary/companyCode/QEL/bookingNumber/B%2F1',
  ],
  [
    'ashore, unknown to the ship',
    [updateNetworkState('CLOUD'), loginSuccess(guest)],
    refreshCruiseItinerary(),
    `${WHOLE}?from=20250530&to=20250606`,
  ],
  [
    'just boarded, unknown to the ship',
    [updateNetworkState('CLOUD'), loginSuccess(guest)],
    precruiseToOnShipNoMatch(),
    WHOLE,
  ],
  ['without a booking', [updateNetworkState('CLOUD')], refreshCruiseItinerary(), WHOLE],
])('a guest %s gets the itinerary of %s', (_where, past, action, path) => {
  const { read } = startStore({ past });
  expect(read(state => shipItineraryPath(action, state))).toBe(path);
});

test('a guest on board has the ship’s itinerary and their own, asked for every two minutes at most', () => {
  const { dispatch, request, requests, read } = startStore({ past: [...aboard, loginSuccess(known)] });
  const days = [{ date: '2025-06-01' }];
  dispatch(refreshCruiseItinerary());
  request(WHOLE).reply(days);
  request(GUESTS).reply(days);
  expect(read(state => state.cruise.itinerary)).toHaveLength(1);
  expect(read(state => state.account.itinerary)).toEqual(days);

  const asked = requests.length;
  // One millisecond short of two minutes the second refresh is dropped. At 120,000 ms the third
  // one passes and adds two requests, one for the ship's itinerary and one for the guest's own.
  vi.advanceTimersByTime(119_999);
  dispatch(refreshCruiseItinerary());
  expect(requests).toHaveLength(asked);
  vi.advanceTimersByTime(1);
  dispatch(refreshCruiseItinerary());
  expect(requests).toHaveLength(asked + 2);
});

test('a guest at home sends no request to a ship', () => {
  // No ship is active in this past, although the guest has a booking.
  const { dispatch, requests } = startStore({ past: [updateNetworkState('CLOUD'), loginSuccess(guest)] });
  dispatch(refreshCruiseItinerary());
  expect(requests.filter(({ type }) => type !== 'getContentJson')).toEqual([]);
});

const startAtHome = () => {
  const store = startStore({ past: [updateNetworkState('CLOUD'), today, loginSuccess(guest)] });
  return {
    ...store,
    open: () => store.dispatch(getPreCruiseItineraryAction()),
    // Filters anew on each call, so it sees requests made in the meantime. A request for another
    // booking, such as `B2`, is not counted.
    asked: () => store.requests.filter(({ path }) => path.endsWith('bookingNumber/B%2F1')),
  };
};

test('the screens that open before sailing share one slow request, and ask again at once after a failure', () => {
  const { open, asked, read } = startAtHome();
  open();
  // Twenty seconds lie within the throttle of thirty, and the first request is still unanswered,
  // so the second `open` adds none. The failure then lifts the throttle: the third `open` asks
  // again without any more time having passed.
  vi.advanceTimersByTime(20_000);
  open();
  expect(asked()).toHaveLength(1);
  asked()[0]?.fail({ message: 'Bad Gateway', status: 502 });
  open();
  asked()[1]?.reply([{ date: '2025-06-01' }]);
  expect(read(state => state.cruise.itinerary)).toHaveLength(1);
});

test('a change of ship empties the itinerary of the coming voyage, which then loads again at once', () => {
  const { dispatch, open, asked, read } = startAtHome();
  open();
  asked()[0]?.reply([{ date: '2025-06-01' }]);
  // A success, unlike a failure, keeps the throttle in force, so one second later there is still a
  // single request.
  vi.advanceTimersByTime(1000);
  open();
  expect(asked()).toHaveLength(1);

  // Lifts the throttle as well as emptying the itinerary. Without that, the next `open` would find
  // the thirty seconds still running and the itinerary would stay empty.
  dispatch(resetStateBookingsUpdate());
  open();
  asked()[1]?.reply([{ date: '2025-06-01' }]);
  expect(read(state => state.cruise.itinerary)).toHaveLength(1);
});

test('a guest who has just added a booking gets the itinerary of the voyage that is now the next', () => {
  const { dispatch, open, asked, request, read } = startAtHome();
  open();
  asked()[0]?.reply([{ date: '2025-06-01' }]);

  // Sails a day before the first booking, on 29 May, and so takes its place as the next voyage.
  const earlier = { ...booking, bookingNumber: 'B2', sailDate: '20250529' };
  dispatch(
    connectMissingBookingAction({ userID: '1001', firstName: 'Ann', lastName: 'Lee', bookingNumber: 'B2' }),
  );
  request('/registration/v2.0.0/companyCode/QEL/mycruise/linkBooking').reply({
    ...guest,
    details: { bookings: [earlier, booking] },
  });
  // The clock has not moved since the first answer, so the request for `B2` shows that the new
  // booking does not wait for the old throttle.
  open();
  request('/shipinfo/shipItinerary/companyCode/QEL/bookingNumber/B2').reply([{ date: '2025-05-29' }]);
  expect(read(state => state.cruise.itinerary)).toMatchObject([{ date: '2025-05-29' }]);
});

describe('on each new day of the voyage', () => {
  const days = ['01', '02', '03'].map(day => ({ date: `2025-06-${day}`, shipDay: true }));
  const clockAt = (wallClock: string) => updateShipTime(shipClockAt(wallClock));
  // Read together, because a new day has to reset both: the selected date to today and the
  // excursion index to 0.
  const shown = (state: RootState) => [state.app.itinerary.selectedDate, shorexSelectedIndex(state)];
  const choose = (date: string, index: number) => [updateSelectedDate(date), setSelectedShorexIndex(index)];

  test('the day pickers open on today, and then keep what the guest chooses', () => {
    const { dispatch, read } = startStore({
      past: [clockAt('2025-05-20T12:00'), ...choose('2025-06-03', 2)],
    });
    // At 23:59 on 31 May the clock is not yet on a day of the itinerary, so the early choice
    // stands. One minute later 1 June starts and replaces it. The choice made after that survives
    // the evening of the same day and falls at the next date, 2 June.
    dispatch(updateCruiseItinerary(days));
    dispatch(clockAt('2025-05-31T23:59'));
    expect(read(shown)).toEqual(['2025-06-03', 2]);
    dispatch(clockAt('2025-06-01T00:00'));
    expect(read(shown)).toEqual(['2025-06-01', 0]);

    for (const choice of choose('2025-06-03', 2)) dispatch(choice);
    dispatch(clockAt('2025-06-01T20:00'));
    expect(read(shown)).toEqual(['2025-06-03', 2]);
    dispatch(clockAt('2025-06-02T07:00'));
    expect(read(shown)).toEqual(['2025-06-02', 0]);
  });

  test('a restart keeps the choice, and after an update of the app they open on today again', () => {
    // Hides the outer `today` and is a list of actions. `startVoyageDay` belongs to it, so the
    // restart finds 1 June already started and leaves the later choice alone. `resetStateKeepAuth`
    // drops that mark too, and the day starts a second time.
    const today = [getUserItinerarySuccess(days), clockAt('2025-06-01T20:00'), startVoyageDay('2025-06-01')];
    const { dispatch, read } = startStore({ past: [...today, ...choose('2025-06-03', 2)] });
    dispatch(applicationStart());
    expect(read(shown)).toEqual(['2025-06-03', 2]);
    dispatch(resetStateKeepAuth());
    expect(read(shown)).toEqual(['2025-06-01', 0]);
  });
});
