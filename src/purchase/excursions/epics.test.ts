/*
 * Drives the excursion, refund and offer flows through a store with a fake server, and checks the
 * requests that go out and the state that results. Each test starts its own store, dispatches an
 * action, answers or fails the recorded request, and then reads selectors or the browser path.
 * Actions given as the store's past set up state before the test acts. Replies arrive only when a
 * test gives them, so the order of dispatch, reply and timer advance is part of what is tested.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { fetchOfferData } from '~/core/actions/offers';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import {
  fetchShorexByDateRangeSuccess,
  getPreCruiseExcursionsAction,
  getShorexByDepartureId,
  refreshShorexByDate,
  refreshShorexByDateSuccess,
  rereadShorexPrices,
  shorexImagesActions,
  shorexReservationFailure,
  shorexReservationSuccessOffShip,
  startShorexBookingCancellation,
  startShorexReservation,
} from '~/core/actions/shorex';
import { messages } from '~/messages/messages';
import { offerDetails } from '~/state/account/account';
import {
  refreshShorexFailure,
  shorexErrors,
  shorexImagesFallbacks,
  shorexPendingReservations,
} from '~/state/purchase/shorex';
import { shipClockAt } from '~/state/testing';
import type { RootState } from '~/state/types/root';
import type { ServerTour } from '~/state/types/shorex';
import { isScheduleOutdated } from '~/state/voyage/schedule';

const [MAY_1, MAY_2] = ['2031-05-01', '2031-05-02'];
const stored = (state: RootState) => state.cruise.allCruiseShorex;

/**
 * Without an idBlockMgmt the departure is stored under idTourDprt itself, so tour(2) appears as
 * key '2' of its day.
 */
const tour = (idTourDprt: number, dateDprt = MAY_1, adultPrice?: number): ServerTour => ({
  nbrTour: `T${idTourDprt}`,
  excursionDepartures: [{ idTourDprt, dateDprt, timeDprt: '09:30', adultPrice }],
});

describe('tours', () => {
  // On 2 May the guest is inside the voyage of 1 to 8 May, yet the booking's tours are dropped
  // only when the login also has a principal. Without one they are still asked for.
  test.each([
    { today: '2031-04-20', principal: '1001', asks: true },
    { today: MAY_2, principal: undefined, asks: true },
    { today: MAY_2, principal: '1001', asks: false },
  ])('of the booking are not asked for once the guest is on its voyage: %o', ({ today, principal, asks }) => {
    const bookings = [{ bookingNumber: 'B1', sailDate: '20310501', disembarkationDate: '20310508' }];
    const app = startStore({
      past: [
        updateNetworkState('CLOUD'),
        updateShipTime(shipClockAt(`${today}T12:00`)),
        loginSuccess({ token: 't1', principal, details: { bookings } }),
      ],
    });
    app.dispatch(getPreCruiseExcursionsAction());
    expect(app.requests.some(({ path }) => path.includes('/booking/B1'))).toBe(asks);
  });

  test('are stored by block id, with their times and selling points, and a broken one costs only itself', () => {
    const app = startStore();
    app.dispatch(refreshShorexByDate({ date: MAY_1 }));
    // The null entry and the tour whose departures are text must not stop the third tour from
    // being stored.
    app.request('/excursions/v1.0.0/tour?serviceDate=20310501').reply([
      null,
      { nbrTour: 'none', excursionDepartures: 'none' },
      {
        nbrTour: 4100,
        topSellingPoint1: 'Turtles',
        topSellingPoint3: 'Lunch',
        excursionDepartures: [
          { idTourDprt: 1, idBlockMgmt: 71, dateDprt: MAY_1, timeDprt: '00:07', childPrice: null },
          { idTourDprt: 2, dateDprt: MAY_2, timeDprt: '14:00', meetingPoint: {} },
          { idTourDprt: 3, dateDprt: MAY_1, timeDprt: 930 },
        ],
      },
    ]);

    const day = app.read(stored)[MAY_1] ?? {};
    // Departure 71 took its key from idBlockMgmt, which wins over idTourDprt 1. It comes last
    // because integer-like keys are listed in ascending order. Departure 2 is dated 2 May but sits
    // under 1 May, the day of the tour's first departure.
    expect(Object.keys(day)).toEqual(['2', '3', '71']);
    // A meeting point that is an object and a time that is a number are not text, so both become
    // undefined while their departures stay.
    expect([day[2]?.departure.meetingPoint, day[3]?.departure.timeDprt]).toEqual([undefined, undefined]);
    // The list of selling points ends at the missing second one, so 'Lunch' does not enter it. The
    // time 00:07 is shown as at leisure and not as a clock time.
    expect(day[71]).toMatchObject({
      sellingPoints: ['Turtles'],
      departure: { uiTextTime: messages.atYourLeisure },
    });
    expect(day[71]?.departure).not.toHaveProperty('childPrice');
    // The pattern accepts whichever white space the time formatter puts before PM.
    expect(day[2]?.departure.uiTextTime).toMatch(/^2:00\sPM$/);
    // Pictures are asked for every record of the reply, even the tour that had no usable
    // departure. The null entry is gone by then.
    expect(app.requests.at(-1)?.path).toContain('q=(name:none,name:4100)');
  });

  test("a day's reply replaces that day, a range adds to it, and a failure keeps it", () => {
    const app = startStore({ past: [refreshShorexByDateSuccess({ date: MAY_1, shorex: [tour(1)] })] });
    // A day that was never loaded reads as ['missing'], which keeps it apart from a day that was
    // loaded and is empty.
    const ids = (date: string) => Object.keys(app.read(stored)[date] ?? { missing: true });
    app.dispatch(fetchShorexByDateRangeSuccess([tour(2)]));
    app.dispatch(refreshShorexByDate({ date: MAY_1 }));
    app.request('/excursions/v1.0.0/tour?serviceDate=20310501').reply('<html>');
    expect([ids(MAY_1), app.read(refreshShorexFailure)]).toEqual([['1', '2'], true]);

    // The reply for 1 May holds only a tour dated 2 May. The asked day is emptied all the same,
    // and the tour goes to its own day.
    app.dispatch(refreshShorexByDateSuccess({ date: MAY_1, shorex: [tour(3, MAY_2)] }));
    expect([ids(MAY_1), ids(MAY_2), app.read(refreshShorexFailure)]).toEqual([[], ['3'], false]);
  });

  test('a form reads its day again at once, and keeps a tour that a reply lacks', () => {
    const path = '/excursions/v1.0.0/tour?serviceDate=20310501';
    const app = startStore();
    const prices = () => Object.values(app.read(stored)[MAY_1] ?? {}).map(one => one.departure.adultPrice);
    app.dispatch(refreshShorexByDate({ date: MAY_1 }));
    // The empty second reply must leave 60 on show, because a reread merges into the day. The
    // third reply overwrites the same departure with 95.
    for (const [reply, shown] of [
      [[tour(1, MAY_1, 60)], 60],
      [[], 60],
      [[tour(1, MAY_1, 95)], 95],
    ] as const) {
      app.request(path).reply(reply);
      expect(prices()).toEqual([shown]);
      // No time passes between the reply and this reread, so any throttle on it would leave the
      // next turn without a request.
      app.dispatch(rereadShorexPrices({ date: MAY_1 }));
    }
    // One first load and three rereads make four, the last of which is never answered.
    expect(app.requests.filter(request => request.path === path)).toHaveLength(4);
  });

  test('a reply that changes nothing leaves the stored record as it is', () => {
    const load = () => refreshShorexByDateSuccess({ date: MAY_1, shorex: [tour(1)] });
    const app = startStore({ past: [load()] });
    const before = app.read(stored);
    app.dispatch(load());
    app.dispatch(fetchShorexByDateRangeSuccess([tour(1)]));
    // Identity is compared, not content: an equal copy would already make the selectors see a
    // change.
    expect(app.read(stored)).toBe(before);
  });

  test('a departure is looked up, and then its day is loaded', () => {
    const app = startStore();
    // The slash in the id has to be encoded, or the id would alter the path of the request.
    app.dispatch(getShorexByDepartureId('../7'));
    app.request('/excursions/v1.0.0/departure/..%2F7').reply(tour(7, MAY_2));
    expect(app.requests.at(-1)?.path).toBe('/excursions/v1.0.0/tour?serviceDate=20310502');
  });

  test.each([
    ['numbers', Number],
    ['text', String],
  ])('the general pictures are read page by page, with offsets as %s', (_form, written) => {
    const app = startStore();
    app.dispatch(shorexImagesActions.fetchFallbackShorexImageUrls());
    vi.advanceTimersByTime(1);
    // With a total of 2500, the page at 2000 would be followed by 3000, so the reading ends after
    // three pages.
    for (const offset of [0, 1000, 2000]) {
      // The first page carries an empty offset in its address, not a 0.
      expect(app.requests.at(-1)?.path).toContain(`&o=${offset || ''}&`);
      const results = [
        { name: 'n', data: { image: { ref: 'a' } }, files: { a: { path: `p${offset}` } } },
        { data: {} },
      ];
      const page = { offset: written(offset), pageSize: written(1000), total: written(2500) };
      app.requests.at(-1)?.reply({ results, page });
      // The next page is asked for by a delayed action, which needs the clock to move on.
      vi.advanceTimersByTime(5);
    }
    expect([app.read(shorexImagesFallbacks), app.requests.length]).toEqual([['p0', 'p1000', 'p2000'], 3]);
  });

  test.each([
    ['general pictures', shorexImagesActions.fetchFallbackShorexImageUrls()],
    ['pictures of tours', shorexImagesActions.fetchShorexImageUrls({ tourIds: ['7'] })],
  ])('a cache that repeats the first page of the %s is asked only once more', (_what, load) => {
    const app = startStore();
    app.dispatch(load);
    // The first reply leads to a request for offset 1000. The second reply says offset 0 again,
    // which is below the 1000 asked for, so no third request follows.
    for (let replies = 0; replies < 5; replies++) {
      vi.advanceTimersByTime(5);
      app.requests.at(-1)?.reply({ results: [], page: { offset: 0, pageSize: 1000, total: 2500 } });
    }
    expect(app.requests).toHaveLength(2);
  });
});

describe('a booking', () => {
  const book = (reply: unknown) => {
    const app = startStore();
    app.dispatch(startShorexReservation({ departureID: 7, selectedGuests: [{ userId: 1, weight: null }] }));
    app.requests[0]?.reply(reply);
    return app;
  };

  // A transaction id settles the booking at once, whereas a ticket leaves it pending until an
  // outcome arrives. An answer with neither keeps the guest off the confirmation page.
  test.each([
    [{ lastTransactionId: '1' }, false, '/shorex/7/confirm'],
    [{ id: 'T1', type: 'EXCURSIONS' }, true, '/shorex/7/confirm'],
    [{}, undefined, '/'],
  ])('answered with %j is pending: %s', (reply, pending, pathname) => {
    const app = book(reply);
    expect([app.read(shorexPendingReservations)?.pending, app.history.location.pathname]).toEqual([
      pending,
      pathname,
    ]);
  });

  // The first case differs in departure and ticket, the second in the ticket alone. Either
  // difference is enough to make it another booking.
  test.each([
    { departureID: '8', ticketId: 'T0' },
    { departureID: '7', ticketId: 'T0' },
  ])('is left alone by the outcome of %j', other => {
    const app = book({ id: 'T1', type: 'EXCURSIONS' });
    app.dispatch({ ...shorexReservationSuccessOffShip(other) });
    app.dispatch(
      shorexReservationFailure({ ...other, error: { status: 409, data: { secondaryStatusCode: '11201' } } }),
    );
    expect(app.read(shorexPendingReservations)?.pending).toBe(true);
    // The message of the other booking's refusal is still shown, although the pending booking is
    // kept.
    expect(app.read(shorexErrors)).toEqual([messages.excursionAlreadyBooked]);

    // The departure was booked as the number 7 and matches the text '7' here, because ids are
    // compared as text.
    app.dispatch(shorexReservationFailure({ departureID: '7', ticketId: 'T1', error: {} }));
    expect(app.read(shorexPendingReservations)).toBeNull();
  });
});

test('a refund is never sent for nobody, and is confirmed under its own departure', () => {
  const app = startStore({ path: '/itinerary' });
  const refund = { excursion: { departureID: 7 }, cancelledGuests: [], totalRefund: 0 };
  app.dispatch(startShorexBookingCancellation({ ...refund, guestItemIds: [] }));
  expect(app.requests).toEqual([]);
  // The item ids decide whether a request goes out; the empty list of cancelled guests does not
  // hold it back.
  app.dispatch(startShorexBookingCancellation({ ...refund, guestItemIds: ['71'] }));
  app.requests[0]?.reply({});
  expect(app.history.location.pathname).toBe('/shorex/7/cancel/confirmation');
});

// A failure without a status leaves open whether the refund was carried out, so the stored
// schedule can no longer be relied on. A 409 is a definite answer and leaves it valid.
test.each([
  ['a lost answer', { message: 'Timeout' }, true],
  ['a refusal', { message: 'Conflict', status: 409 }, false],
])('after %s to a refund, the schedule is in doubt: %s', (_what, failure, isInDoubt) => {
  const app = startStore();
  app.dispatch(
    startShorexBookingCancellation({
      excursion: { departureID: 7 },
      cancelledGuests: [],
      totalRefund: 0,
      guestItemIds: ['71'],
    }),
  );
  app.requests[0]?.fail(failure);
  expect(app.read(isScheduleOutdated)).toBe(isInDoubt);
});

test('a second offer loads at once, a failed one only after the throttle, and a loaded one never again', () => {
  const app = startStore();
  app.dispatch(fetchOfferData('a'));
  app.dispatch(fetchOfferData('b'));
  app.request('/guest/v1.0.0/offer/a').fail({ message: '' });
  app.request('/guest/v1.0.0/offer/b').reply({ offerTitle: 'B', terms: { text: 'None' } });
  // Offers keep the order in which they were asked for, so 'b' is second although 'a' failed
  // first. Its terms, which came as an object, are not stored.
  expect(app.read(offerDetails)?.[1]).toEqual({ offerId: 'b', offerTitle: 'B' });
  app.dispatch(fetchOfferData('a'));
  expect([app.requests.length, app.read(offerDetails)?.[0]]).toEqual([2, { offerId: 'a', error: '' }]);

  // This moves the clock past the throttle, after which only the failed offer is asked for again.
  vi.advanceTimersByTime(5001);
  app.dispatch(fetchOfferData('a'));
  app.dispatch(fetchOfferData('b'));
  expect(app.requests.map(({ path }) => path.at(-1))).toEqual(['a', 'b', 'a']);
});
