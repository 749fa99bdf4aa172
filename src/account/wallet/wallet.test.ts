/*
 * Checks what the wallet and the voyage's other data show as the date moves on, and how the
 * keycard's look is chosen. The date cases build a store from past actions with a given `now` and
 * read it through selectors. One test works on live requests instead: it fails them and counts
 * when the tickets are asked for again.
 */
import { expect, test } from 'vitest';
import { createRecordedStore } from '~/app/testing/recordedStore';
import { startStore } from '~/app/testing/startStore';
import { fetchDigitalKeycardSuccess } from '~/core/actions/account';
import { applicationResume, updateNetworkState } from '~/core/actions/app';
import {
  fetchBookingVoyageActionSuccess,
  getBoardingPassFailure,
  getBoardingPassSuccess,
  getPrecruisePartySuccess,
  getUserItinerarySuccess,
} from '~/core/actions/bookings';
import { getOlciDataSuccess } from '~/core/actions/checkin';
import { getShorexTicket, getShorexTicketSuccess } from '~/core/actions/shorex';
import {
  boardingPasses,
  bookingVoyage,
  digitalKeycard,
  userCruiseItineraryInput,
  userInfoPartyPrecruise,
  userOlci,
} from '~/state/account/account';
import { walletContents } from '~/state/account/wallet';
import { annSignedIn, bookingOf } from '../testing/guest';
import { firstPackage, keycardBackgroundType } from './keycardLook';

/**
 * The tours are listed in the reverse of the order the wallet is expected to show, so a list that
 * is not sorted would fail the test.
 */
const TICKETS = getShorexTicketSuccess([
  { idTourDprt: 3, tourName: 'last day', departDateString: '20240308', departTimeString: '0007' },
  { idTourDprt: 2, tourName: 'morning', departDateString: '20240304', departTimeString: '0930' },
  { idTourDprt: 1, tourName: 'leisure', departDateString: '20240304', departTimeString: 'At your leisure' },
]);

const walletAt = (now: string) => {
  const past = [...annSignedIn({ now, bookings: [bookingOf('QX1', '20240301', '20240308')] }), TICKETS];
  return walletContents(createRecordedStore({ past }).store.getState());
};

// The rows sit at the edges of the voyage of 1 to 8 March. One minute before it starts, the stored
// tickets are still held back. Tickets go by day and not by hour: the 9:30 tour is still listed at
// 23:00 on 4 March. On the last day the cruise pass is gone, but that day's tour stays until
// midnight.
test.each([
  ['2024-02-29T23:59', true, false, []],
  ['2024-03-01T00:00', true, true, ['leisure', 'morning', 'last day']],
  ['2024-03-04T23:00', false, true, ['leisure', 'morning', 'last day']],
  ['2024-03-08T09:00', false, false, ['last day']],
  ['2024-03-09T00:00', false, false, []],
])('at %s: boarding pass %s, cruise pass %s, tickets %j', (now, hasBoardingPass, hasCruisePass, titles) => {
  // After the tickets are taken out, `passes` holds the rest, so a further field with a value in
  // the wallet's contents would fail the comparison.
  const { tickets, ...passes } = walletAt(now);
  expect(passes).toEqual({ hasBoardingPass, hasCruisePass });
  expect(tickets.map(({ title }) => title)).toEqual(titles);
});

// The last line belongs to the tour with the time '0007'. It shows the note and not 12:07 AM.
test('a ticket names its time, or the note that stands in its place', () => {
  expect(walletAt('2024-03-04T08:00').tickets.map(({ when }) => when)).toEqual([
    'Monday, Mar 4, 2024, At your leisure',
    'Monday, Mar 4, 2024, 9:30 AM',
    'Friday, Mar 8, 2024, At your leisure',
  ]);
});

test('an open ticket that could not be read on a resume is read once the ship is reached', () => {
  const { dispatch, requests } = startStore({ past: annSignedIn({ principal: '1001' }) });
  const path = '/excursions/v1.0.0/user/1001/tickets';
  // Each step dispatches an action, fails the newest ticket request and notes how many were sent
  // so far. The resume sends none, getShorexTicket the first, and reaching the ship the second.
  // The repeated SHIP update adds none although the second request failed too.
  const counts = [
    applicationResume(),
    getShorexTicket(),
    updateNetworkState('SHIP'),
    updateNetworkState('SHIP'),
  ].map(action => {
    dispatch(action);
    const sent = requests.filter(one => one.path === path);
    // After the first step nothing has been sent, so there may be no request to fail.
    sent.at(-1)?.fail({ message: 'No Network' });
    return sent.length;
  });
  expect(counts).toEqual([0, 1, 2, 2]);
});

/**
 * The cruise ends on 8 March but the itinerary on 10 March. The gap shows which of the two dates a
 * rule follows.
 */
const TOUR = { ...bookingOf('QX1', '20240301', '20240308'), itineraryEndDate: '20240310' };
const NEXT = bookingOf('QX2', '20240501', '20240508');

/** The phone's clock is long past all these voyages. */
const signedInOn = (now: string, bookings = [TOUR, NEXT]) => annSignedIn({ now, bookings });

// QX1 is dropped at midnight after the itinerary's last day, even when the latest load failed.
// With no bookings or no known date there is nothing to judge a pass by, so all stay. The pass
// without a booking number is kept in every row.
test.each([
  ['on the last day ashore', signedInOn('2024-03-10T23:59'), ['QX1', 'QX2', undefined]],
  ['on the day after', signedInOn('2024-03-11T00:00'), ['QX2', undefined]],
  [
    'after a failed load and an added booking',
    [
      ...signedInOn('2024-03-11T00:00', [TOUR, NEXT, bookingOf('QX3', '20240401', '20240405')]),
      getBoardingPassFailure({ message: 'Down' }),
    ],
    ['QX2', undefined],
  ],
  ['while the account lists no bookings', signedInOn('2024-03-11T00:00', []), ['QX1', 'QX2', undefined]],
  ["while the ship's date is unknown", signedInOn('unknown'), ['QX1', 'QX2', undefined]],
])('the boarding passes %s', (_when, situation, expected) => {
  const passes = ['QX1', 'QX2', undefined].map(bookingNumber => ({ bookingNumber, checkinComplete: true }));
  // The passes go in before the situation, so the failed load in the third row happens while
  // passes are already stored.
  const { store } = createRecordedStore({ past: [getBoardingPassSuccess(passes), ...situation] });
  expect(boardingPasses(store.getState()).map(({ bookingNumber }) => bookingNumber)).toEqual(expected);
});

// The keycard lasts through its disembarkDate, 8 March, and the rest through the itinerary's end,
// 10 March.
test.each([
  ['2024-03-08T23:59', ['keycard', 'check-in', 'party', 'photos', 'itinerary']],
  ['2024-03-10T23:59', ['check-in', 'party', 'photos', 'itinerary']],
  ['2024-03-11T00:00', []],
])('at %s the app still shows %j of the voyage', (now, expected) => {
  const party = [{ userID: '1', firstName: 'Ann', lastName: 'Lee', bookingNumber: 'QX1' }];
  const past = [
    ...signedInOn(now),
    fetchDigitalKeycardSuccess({ disembarkDate: '2024-03-08' }),
    getOlciDataSuccess({ checkin: { bookingNumber: 'QX1' } }),
    getPrecruisePartySuccess(party),
    fetchBookingVoyageActionSuccess(party),
    getUserItinerarySuccess([{ date: '2024-03-08' }, { date: '2024-03-10', shipDay: false }]),
  ];
  const state = createRecordedStore({ past }).store.getState();
  const shown = {
    keycard: digitalKeycard(state),
    'check-in': userOlci(state),
    party: userInfoPartyPrecruise(state)[0],
    photos: bookingVoyage(state)[0],
    itinerary: userCruiseItineraryInput(state)?.[0],
  };
  // Keeps only the names that have a value, so a failed comparison tells which part was wrongly
  // shown or hidden.
  expect(Object.entries(shown).flatMap(([name, value]) => (value ? [name] : []))).toEqual(expected);
});

// The QEL rows go down in rank. With all three properties set 'oberans' wins, and taking away one
// at a time gives the next. VOQ and JEX ignore the suite.
test.each([
  ['QEL', { loyaltyCode: 'P1', clubVantor: true, suite: true }, 'oberans'],
  ['QEL', { clubVantor: true, suite: true }, 'clubVantor'],
  ['QEL', { suite: true }, 'suite'],
  ['QEL', {}, 'standard'],
  ['VOQ', { suite: true }, 'voq'],
  ['JEX', { minor: true }, 'child'],
  ['JEX', { suite: true }, 'adult'],
] as const)('in %s the keycard %o is "%s"', (fleet, keycard, background) => {
  expect(keycardBackgroundType(keycard, fleet)).toBe(background);
});

test('the keycard shows the first package that has a name', () => {
  // The nested list flattens to '', 'Drinks', 'Wifi', and the empty name is passed over.
  expect(firstPackage({ packages: [['', 'Drinks'], 'Wifi'] })).toBe('Drinks');
  expect(firstPackage({})).toBeUndefined();
});
