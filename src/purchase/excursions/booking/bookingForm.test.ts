/*
 * Tests the booking rules on one shared party and tour, from the rows through the total and the
 * validation to the three actions that send a booking. The fourth guest is booked already, and
 * many cases tick that guest or add a weight to show that neither has an effect. A change to the
 * shared party, prices or weights therefore shifts the expected numbers in several tests.
 */
import { expect, test } from 'vitest';
import { normalizeDeparture } from '~/core/helpers/shorexDepartures';
import { messages } from '~/messages/messages';
import type { DatedShorex, ShorexDeparture } from '~/state/types/shorex';
import { getExcursionPricing } from '../../excursionPricing';
import {
  addToCart,
  bookOnBoard,
  calculateShorexTotal,
  chosenGuests,
  departureOptions,
  firstEntries,
  followingEntries,
  type GuestEntry,
  guestRows,
  openCardForm,
  validateShorexBookingForm,
} from './bookingForm';

const dateDprt = '2031-05-01';
/**
 * The codes A and AD both pay the adult price and C the child price, which makes guest 3 the one
 * child.
 */
const party = ['A', 'AD', 'C', 'A'].map((ageCode, index) => ({
  userID: String(index + 1),
  sequenceNumber: index + 1,
  ageCode,
  firstName: `G${index + 1}`,
  lastName: 'Lee',
}));

/**
 * The second departure has an earlier time than the first, and the third is on the next day, so
 * that sorting and filtering by day both show in the options.
 */
const tourWith = (departure: Partial<ShorexDeparture> = {}, priceIsWeightDependent = true): DatedShorex => ({
  nbrTour: 'A1',
  sellingPoints: [],
  context: {},
  pricingImpactors: { priceIsWeightDependent, surchargeWeightLimit: 300, surchargeAmount: 25 },
  departure: normalizeDeparture({
    idTourDprt: 5,
    dateDprt,
    timeDprt: '14:00',
    uiTextTime: '2 PM',
    meetingPoint: 'Pier 2',
    adultPrice: 100,
    childPrice: 40,
    ...departure,
  }),
  excursionDepartures: [
    { idTourDprt: 5, dateDprt, timeDprt: '14:00', uiTextTime: '2 PM', okToBook: true, countForSale: 3 },
    { idTourDprt: 4, dateDprt, timeDprt: '09:00', uiTextTime: '9 AM', okToBook: false, countForSale: 0 },
    { idTourDprt: 6, dateDprt: '2031-05-02', timeDprt: '09:00', okToBook: true, countForSale: 7 },
  ],
});

const excursion = tourWith();
/** The fourth guest holds the departure already, under the ship's id. */
const booked = [{ type: 'SHOREX', idTourDprt: '5', bookedUsers: ['ship-4'] }] as const;
/**
 * The booking carries "5" and "ship-4", so the match depends on every id of a guest being
 * compared. Guests 1 to 3 stay free.
 */
const rows = guestRows(party, excursion, booked, {}, ({ userID = '' }) => [userID, `ship-${userID}`]);
/**
 * Only 310 brings a surcharge: it is above the limit of 300 and its guest can come. The 400
 * belongs to the booked guest, and the empty text becomes null.
 */
const everybody = ['310', '', '150', '400'].map(weight => ({ checked: true, weight }));
/**
 * 265 is 100 + 100 + 40 for the three free guests plus a surcharge of 25. The actions pass this
 * total on as given.
 */
const booking = { excursion, party, chosen: chosenGuests(rows, everybody), totalPrice: 265 };

// Without the surcharge the three free guests make 240. With guest 1 unticked, 100 + 40 is left.
// Equal prices give a single entry, so the child pays 100 too and the sum is 300. A missing child
// price is NaN, counts as 0 and leaves 200.
test.each<[string, DatedShorex, GuestEntry[], number]>([
  ['adults, children and the surcharge of a heavy guest who can come', excursion, everybody, 265],
  ['no surcharge where the weight does not matter', tourWith({}, false), everybody, 240],
  ['no surcharge for a guest who stays aboard', excursion, [{ weight: '310' }, ...everybody.slice(1)], 140],
  ['the only price for a child too', tourWith({ childPrice: 100 }, false), everybody, 300],
  ['nothing for a missing child price', tourWith({ childPrice: undefined }, false), everybody, 200],
])('the total counts %s', (_, tour, guests, total) => {
  expect(
    calculateShorexTotal(chosenGuests(rows, guests), tour, getExcursionPricing({ excursion: tour })),
  ).toBe(total);
});

// Ticking just the booked guest chooses nobody. "1e2" would pass as a number in JavaScript, but
// the rule takes digits with an optional decimal part. The limit itself is allowed: 240 passes and
// 241 fails. In the last case the 900 is not ticked and the booked guest's missing weight is not
// judged.
test.each<[GuestEntry[], unknown]>([
  [[{}, {}, {}, { checked: true }], { _error: messages.selectAtLeastOneGuest }],
  [[{ checked: true }], [{ weight: messages.guestWeightRequired }]],
  [[{ checked: true, weight: '1e2' }], [{ weight: messages.mustEnterNumber }]],
  [[{ checked: true, weight: '241' }], [{ weight: messages.excursionWeightLimitExceeded }]],
  [[{ checked: true, weight: '240' }, { weight: '900' }, {}, { checked: true }], undefined],
])('the guests %j are judged as %j', (guests, errors) => {
  expect(
    validateShorexBookingForm({ guests }, rows, { maxWeightAllowed: 240, asksForTerms: false }).guests,
  ).toEqual(errors);
});

// In the last case the signed-in guest is the booked one, so the payer falls back to guest 1, the
// first who can come.
test.each([
  { isPartyPrice: false, ownId: '2', ticked: [1, 2, 3] },
  { isPartyPrice: true, ownId: '2', ticked: [2] },
  { isPartyPrice: true, ownId: '4', ticked: [1] },
])(
  'at first $ticked are ticked (party price: $isPartyPrice, signed in: $ownId)',
  ({ isPartyPrice, ownId, ticked }) => {
    const chosen = chosenGuests(rows, firstEntries(rows, isPartyPrice, [ownId]));
    expect(chosen.map(({ member }) => Number(member.userID))).toEqual(ticked);
  },
);

// In the first case guest 1 keeps a tick and guest 2 gets one from the first entries. Two would
// pay, so the ticks start again with guest 2. In the last case guest 1 is the single payer and
// stays so, although guest 2 is signed in.
test.each<{ change: string; before: GuestEntry[]; isNewKind: boolean; ticked: number[] }>([
  { change: 'the signed-in guest joins', before: [{ checked: true }], isNewKind: false, ticked: [2] },
  { change: 'another guest joins', before: [{}, { checked: true }], isNewKind: false, ticked: [2] },
  { change: 'the price becomes one for the party', before: everybody, isNewKind: true, ticked: [2] },
  { change: 'the payer is another', before: [{ checked: true }, {}, {}], isNewKind: false, ticked: [1] },
])('a price for the party is charged once after $change', ({ before, isNewKind, ticked }) => {
  const first = firstEntries(rows, true, ['2']);
  const entries = followingEntries(rows, before, first, { isPartyPrice: true, isNewKind });
  expect(chosenGuests(rows, entries).map(({ member }) => Number(member.userID))).toEqual(ticked);
  // A restart of the ticks must not lose a typed weight. First entries carry none, so laying them
  // over the kept ones replaces `checked` alone.
  expect(entries.map(({ weight }) => weight)).toEqual(rows.map((_, index) => before[index]?.weight));
});

test("the options are the same day's departures, by time", () => {
  // Departure 6 is missing because it leaves on the next day. `disabled` follows `okToBook`, while
  // the note comes from the count for sale.
  expect(departureOptions(excursion)).toEqual([
    { value: 4, label: '9 AM (Sold Out)', disabled: true },
    { value: 5, label: '2 PM (3 Spaces Left)', disabled: false },
  ]);
});

const selectedGuests = [
  { userId: 1, weight: '310' },
  { userId: 2, weight: null },
  { userId: 3, weight: '150' },
];

test('the ship and the purchase screen get only the guests who can come', () => {
  const priced = { selectedGuests, surchargeAmount: 25, totalPrice: 265 };
  expect(bookOnBoard(booking)).toMatchObject({ ...priced, departureID: 5, meetingPoint: 'Pier 2' });
  // The departure's date has become ISO text in UTC, because a route state cannot carry a date
  // object.
  const payload = { ...priced, excursion: { departure: { dateDprt: '2031-05-01T00:00:00.000Z' } } };
  expect(openCardForm(booking)).toMatchObject({
    payload: { args: ['/purchase', { type: 'shorex', payload }] },
  });
});

test('a cart item of the last 72 hours names the chosen departure twice, and the guest as the ship knows them', () => {
  // The sequence number is text here and a number in the party, so the match has to compare them
  // as numbers. Guests 2 and 3 have no ship record and get null.
  const shipGuests = [{ userID: '901', sequenceNumber: '1', firstName: 'G1', lastName: 'Lee' }];
  const item = { type: 'EXCURSION_CUTOFF', blockId: 5, idTourDprt: 5 };
  // toMatchObject also compares the length of an array, so three items prove that the booked guest
  // is left out.
  expect(addToCart(booking, shipGuests).payload.data).toMatchObject([
    { ...item, fidelioId: '901', priceCode: 'A' },
    { ...item, fidelioId: null, priceCode: 'A' },
    { ...item, fidelioId: null, priceCode: 'C' },
  ]);
});
