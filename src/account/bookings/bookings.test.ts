/*
 * Tests the rules for countdown, survey and statement, and then how the store loads and drops what
 * belongs to the next booking. The store tests replay past actions, dispatch new ones and compare
 * the requests that follow, answering some by hand. Most of them start from signInWith, which
 * leaves one party member in the store; whether that member is still there shows if a change was
 * noticed.
 */
import { DateTime } from 'luxon';
import { expect, onTestFinished, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateUserData } from '~/core/actions/account';
import { resetStateBookingsUpdate } from '~/core/actions/app';
import {
  fetchBookingVoyageAction,
  fetchBookingVoyageActionSuccess,
  getSurveyUrlAction,
  getSurveyUrlSuccess,
} from '~/core/actions/bookings';
import { refreshRestaurantAvailability } from '~/core/actions/dining';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { getPreCruiseExcursionsAction } from '~/core/actions/shorex';
import { bookingVoyage, surveyURLs } from '~/state/account/account';
import { shipClockAt } from '~/state/testing';
import type { CruiseBooking } from '~/state/types/booking';
import { ANN_DETAILS, annSignedIn, bookingOf } from '../testing/guest';
import { cruiseCountdown, mayHaveStatement, mayHaveSurvey } from './bookingRules';

const CRUISE = bookingOf('QX1', '20240601', '20240608');

/**
 * The real clock returns when the test ends, even if it fails.
 */
const setNow = (now: DateTime) => {
  vi.useFakeTimers({ now: now.toMillis() });
  onTestFinished(() => void vi.useRealTimers());
};

// From 23:30 on 30 May to the start of 1 June there are 1470 minutes: one day of 1440, no full
// hour and 30 minutes. Five hours into the sail day the difference is -300, which is held at zero.
test.each([
  ['2024-05-30T23:30', { days: 1, hours: 0, minutes: 30 }],
  ['2024-06-01T05:00', { days: 0, hours: 0, minutes: 0 }],
])('the countdown at %s by the phone', (now, left) => {
  setNow(DateTime.fromISO(now));
  expect(cruiseCountdown(CRUISE)).toEqual(left);
});

// The cruise lasts to the end of 8 June. At 23:00 on 19 June, 10 days and 23 hours have passed; an
// hour later it is 11 days, which no longer counts.
test.each([
  ['2024-06-19T23:00Z', true],
  ['2024-06-20T00:00Z', false],
])('at %s the survey may be open: %s', (now, isOpen) => {
  setNow(DateTime.fromISO(now));
  expect(mayHaveSurvey(CRUISE)).toBe(isOpen);
});

// The comparison is strict, so a cruise that ends on the cutoff day itself has no statement.
test('statements begin after 1 January 2012', () => {
  expect(
    ['20120101', '20120102'].map(disembarkationDate => mayHaveStatement({ disembarkationDate })),
  ).toEqual([false, true]);
});

// All four bookings start with the old link. The 502 leaves its link alone because a failure
// stores nothing, whereas the javascript: address is turned into undefined, and the reducer then
// removes the key.
test('surveys load side by side; only a 404 or an unsafe address removes a stored link', () => {
  const bookings = ['new', 'closed', 'down', 'unsafe'];
  const stored = bookings.map(booking => getSurveyUrlSuccess('https://old.example', booking));
  const { dispatch, request, read } = startStore({ past: [...annSignedIn(), ...stored] });
  for (const booking of bookings) dispatch(getSurveyUrlAction('55', 'V1', booking));
  const survey = (booking: string) =>
    request(`/guest/v1.0.0/survey/corvelId/55/voyageId/V1/bookingNumber/${booking}`);
  survey('new').reply({ url: 'https://new.example' });
  survey('closed').fail({ message: 'Not Found', status: 404 });
  survey('down').fail({ message: 'Bad Gateway', status: 502 });
  survey('unsafe').reply({ url: 'javascript:alert(1)' });
  expect(read(surveyURLs)).toEqual({ new: 'https://new.example', down: 'https://old.example' });
});

// Aboard, the filter of fetchBookingVoyage sends no request, so find() gives undefined and the
// reply is skipped.
test.each([
  ['CLOUD', 1],
  ['SHIP', 0],
] as const)("the next booking's party on %s has %i guests", (network, count) => {
  const { dispatch, requests, read } = startStore({ past: annSignedIn({ network, bookings: [CRUISE] }) });
  dispatch(fetchBookingVoyageAction());
  requests.find(({ path }) => path === '/guest/v1.0.0/QX1/V-QX1/bookingVoyage')?.reply([{ userID: '1001' }]);
  expect(read(bookingVoyage)).toHaveLength(count);
});

const EARLIER = bookingOf('QX0', '20240501', '20240508');
/**
 * The paths must stay in sorted order, because `ask` sorts what it returns. Capitals sort before
 * small letters, so the path with the booking number precedes "companyCode".
 */
const ofNextBooking = ({ bookingNumber, voyageId }: CruiseBooking) => [
  `/guest/v1.0.0/${bookingNumber}/${voyageId}/bookingVoyage`,
  `/guest/v1.0.0/companyCode/QEL/bookingNumber/${bookingNumber}`,
  `/shipinfo/shipItinerary/companyCode/QEL/bookingNumber/${bookingNumber}`,
  `/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/${bookingNumber}`,
];

/** Signs in, and loads what belongs to the next booking. `ask` gives what the app asks for during a step. */
const signInWith = (...bookings: CruiseBooking[]) => {
  const app = startStore({ past: annSignedIn() });
  const ask = (step: () => void) => {
    const before = app.requests.length;
    step();
    return app.requests
      .slice(before)
      .map(({ path }) => path)
      .filter(path => /booking/i.test(path) && !path.startsWith('/registration'))
      .sort();
  };
  // The token is the one from the sign-in, so that the bookings are what changes.
  const receive = (...received: CruiseBooking[]) =>
    ask(() => app.dispatch(updateUserData({ token: 't1', details: { bookings: received } })));
  const signIn = loginSuccess({ token: 't1', details: { ...ANN_DETAILS, bookings } });
  expect(ask(() => app.dispatch(signIn))).toEqual(ofNextBooking(CRUISE));
  // This reply puts one member into bookingVoyage. Later tests expect a length of 1 while the
  // party is kept and 0 once it is dropped.
  app.request(ofNextBooking(CRUISE)[0] ?? '').reply([{ userID: '1001' }]);
  return { ...app, ask, receive };
};

// Without a third value, the next booking counts as the same voyage. "2024-06-01T00:00:00" is
// compared as "20240601", "v-qx1" and "V-QX1" both as "VQX1", and a missing voyageId is passed
// over.
test.each<[string, CruiseBooking[], CruiseBooking | undefined]>([
  ['an earlier one is added', [CRUISE, EARLIER], EARLIER],
  ['another one replaces it', [EARLIER], EARLIER],
  ['its voyage moves', [{ ...CRUISE, sailDate: '20240603', disembarkationDate: '20240610' }], CRUISE],
  ['it moves to another ship', [{ ...CRUISE, voyageId: 'V2' }], { ...CRUISE, voyageId: 'V2' }],
  ['a later one is added', [CRUISE, bookingOf('QX2', '20240901', '20240908')], undefined],
  ['it is only written differently', [{ ...CRUISE, sailDate: '2024-06-01', voyageId: undefined }], undefined],
  [
    'it comes from another server',
    [{ ...CRUISE, sailDate: '2024-06-01T00:00:00', voyageId: 'v-qx1' }],
    undefined,
  ],
])('what belongs to the next booking loads again at once when %s', (_when, received, next) => {
  const { receive, read } = signInWith(CRUISE);
  expect(receive(...received)).toEqual(next ? ofNextBooking(next) : []);
  expect(read(bookingVoyage)).toHaveLength(next ? 0 : 1);
  // The same record again is compared with the one just received, so nothing loads twice.
  expect(receive(...received)).toEqual([]);
});

// Records without bookings are filtered out before the pairs are formed. EARLIER is therefore
// compared with CRUISE across the gap, and the change is still found.
test('a record without bookings is no change, and neither is the next one that has them again', () => {
  const { receive, read } = signInWith(CRUISE);
  expect([receive(), receive(CRUISE)]).toEqual([[], []]);
  expect(read(bookingVoyage)).toHaveLength(1);
  receive();
  expect(receive(EARLIER)).toEqual(ofNextBooking(EARLIER));
});

// Unlike an empty record, this one has bookings but no next one, which counts as a change. The
// party is emptied, and no request follows, since there is no next booking to ask about.
test('a record that lists only past cruises ends the next booking', () => {
  const { receive, read } = signInWith(CRUISE);
  expect(receive(bookingOf('QX9', '20230101', '20230108'))).toEqual([]);
  expect(read(bookingVoyage)).toHaveLength(0);
});

// The stored member has a bookingNumber but no voyage or dates, so the number alone decides: QX1
// matches CRUISE, and QX0 does not. On the ship's network no new party is requested that could
// hide the result.
test.each([
  ['stays with its own booking', CRUISE, 1],
  ['goes with another one', EARLIER, 0],
])('after a restart on such a record, the party %s', (_rule, booking, count) => {
  const party = [{ userID: '1001', firstName: 'Ann', bookingNumber: CRUISE.bookingNumber }];
  const { dispatch, read } = startStore({
    past: [...annSignedIn({ network: 'SHIP' }), fetchBookingVoyageActionSuccess(party)],
  });
  dispatch(updateUserData({ details: { bookings: [booking] } }));
  expect(read(bookingVoyage)).toHaveLength(count);
});

test('tables and tours load again at once after a change of ship, which empties them', () => {
  const { dispatch, ask, request } = signInWith(CRUISE);
  const [, party = '', itinerary = ''] = ofNextBooking(CRUISE);
  // The replies for the party and the itinerary set off two further requests, which are kept as
  // the expected ones.
  const loads = ask(() => {
    request(party).reply([{ userID: '5001', firstName: 'Ann' }]);
    request(itinerary).reply([{ date: '2024-06-01' }]);
  });
  // Opening the pages asks for nothing while their data is there. After the reset it must send the
  // same two requests, however recent the former ones are.
  const open = () =>
    ask(() => {
      dispatch(refreshRestaurantAvailability());
      dispatch(getPreCruiseExcursionsAction());
    });
  expect([loads.length, open()]).toEqual([2, []]);
  dispatch(resetStateBookingsUpdate());
  expect(open()).toEqual(loads);
});

test('when a voyage ends, the phones do not all ask at midnight, but when their bookings arrive next', () => {
  const later = bookingOf('QX2', '20240901', '20240908');
  const { dispatch, ask, receive } = signInWith(CRUISE, later);
  // The new ship time makes `later` the next booking, but a change of time is not among the
  // actions that lead to a comparison.
  expect(ask(() => dispatch(updateShipTime(shipClockAt('2024-06-09T00:00'))))).toEqual([]);
  expect(receive(CRUISE, later)).toEqual(ofNextBooking(later));
});

test('a guest who is signed in again, as after an update of the app, gets what belongs to a new next booking', () => {
  const { dispatch, ask } = signInWith(CRUISE);
  const signIn = (...bookings: CruiseBooking[]) =>
    ask(() => dispatch(loginSuccess({ token: 't2', details: { ...ANN_DETAILS, bookings } })));
  // A sign-in also loads things by itself, so the list is checked for the paths it must contain,
  // not for equality.
  expect(signIn(CRUISE, EARLIER)).toEqual(expect.arrayContaining(ofNextBooking(EARLIER)));
  dispatch(logoutComplete());
  // A session change counts as a new next booking only if there is a booking both before and after
  // it. Here the sign-in's own loads suffice, and each path appears once.
  expect(signIn(CRUISE)).toEqual(ofNextBooking(CRUISE));
});
