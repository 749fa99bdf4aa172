/*
 * Checks the price total and the two ways a submitted booking can go, on board and before sailing.
 * All cases share one party of four, whose members, form entries and rows match by index. The
 * submit handler runs with a dispatch that only records, so the tests compare actions and need no
 * store.
 */
import { expect, test } from 'vitest';
import { startShorexReservation } from '~/core/actions/shorex';
import { getGuestShorexPrice } from '../../excursionPricing';
import { calculateShorexTotal, createShorexSubmitHandler } from './shorexBooking';

const member = (userID: string, ageCode: string) => ({ userID, ageCode, firstName: userID, lastName: 'Lee' });
const party = [member('1', 'A'), member('2', 'AD'), member('3', 'C'), member('4', 'A')];
/**
 * The fourth row is disabled although its guest is checked and the heaviest. Any result that
 * includes this guest is therefore wrong.
 */
const rows = party.map(({ firstName }, index) => ({ label: firstName, disabled: index === 3 }));
const guests = [
  { checked: true, weight: '310' },
  { checked: true, weight: '' },
  { checked: true, weight: '150' },
  { checked: true, weight: '400' },
];
const pricing = { pricingInfoArray: [{ finalPrice: 100 }, { finalPrice: 40 }] };
const impactors = { priceIsWeightDependent: true, surchargeWeightLimit: 300, surchargeAmount: 25 };

// The first case is 100 + 100 + 40 for the three who can go, plus 25 because 310 is over 300,
// which makes 265. An empty weight adds nothing. Without the first guest, 140 remains. The last
// case also shows that the entries may be shorter than the party.
test.each([
  ['adults and children, and a surcharge for a heavy guest', guests, impactors, 265],
  [
    'no surcharge where the weight does not matter',
    guests,
    { ...impactors, priceIsWeightDependent: false },
    240,
  ],
  ['no surcharge for guests who stay aboard', [{ weight: '310' }, ...guests.slice(1)], impactors, 140],
  ['nothing for nobody', [], impactors, 0],
])('the total counts %s', (_, entries, pricingImpactors, total) => {
  expect(calculateShorexTotal({ party, guests: entries, rows }, pricing, pricingImpactors)).toBe(total);
});

// With one price in the list, a child pays that price instead of a second one.
test('children pay the only price there is', () => {
  expect(getGuestShorexPrice({ ageCode: 'C' }, { pricingInfoArray: [{ finalPrice: 70 }] })).toBe(70);
});

const departure = { idTourDprt: 5, dateDprt: '2024-03-01', meetingPoint: 'Pier 2', uiTextTime: '9:45' };
const excursion = {
  nbrTour: 'A1',
  sellingPoints: [],
  context: {},
  departure,
  excursionDepartures: [departure],
  pricingImpactors: impactors,
};

/**
 * The form gives the departure as the text '5' while the excursion holds the number 5, so these
 * tests also cover that conversion. The total is handed in, not calculated.
 */
const submit = (isPreCruise: boolean) => {
  const dispatched: unknown[] = [];
  const onSubmit = createShorexSubmitHandler(excursion, party, isPreCruise);
  onSubmit(
    { departure: '5', guests },
    action => {
      dispatched.push(action);
      return action;
    },
    {
      partyCheckboxValues: rows,
      totalPrice: 265,
    },
  );
  return dispatched;
};

const selectedGuests = [
  { userId: 1, weight: '310' },
  { userId: 2, weight: null },
  { userId: 3, weight: '150' },
];

// The whole list is compared, so a second action, such as a navigation, would fail the test.
test('books on board for the guests who can go', () => {
  expect(submit(false)).toEqual([
    startShorexReservation({
      departureID: '5',
      departureTime: '9:45',
      guestNames: ['1', '2', '3'],
      meetingPoint: 'Pier 2',
      selectedGuests,
      surchargeAmount: 25,
      totalPrice: 265,
    }),
  ]);
});

test('leads to the purchase screen before sailing', () => {
  const [navigation] = submit(true);
  expect(navigation).toMatchObject({
    payload: {
      method: 'push',
      args: [
        '/purchase',
        {
          type: 'shorex',
          payload: {
            selectedGuests,
            excursion: { departure: { dateDprt: '2024-03-01T00:00:00.000Z' } },
            party,
            totalPrice: 265,
          },
        },
      ],
    },
  });
});
