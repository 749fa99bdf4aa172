/** A small ship for the dining tests: one grill, a party of two, and a voyage from 1 to 3 June 2031. */
import { updateNetworkState } from '~/core/actions/app';
import { getPartySuccess, getUserItinerarySuccess } from '~/core/actions/bookings';
import { populateRestaurants } from '~/core/actions/dining';
import { updateFeatureFlag } from '~/core/actions/flags';
import { loginSuccess } from '~/core/actions/session';
import { updateActiveShip, updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import type { FeatureFlag } from '~/core/constants/flags';
import { shipClockAt } from '~/state/testing';

/**
 * The same two days appear without dashes in `booking` and as the first and last of `days`, so a
 * change of dates has to touch all three.
 */
const voyage = { estimatedEmbarkationDate: '2031-06-01', estimatedDisembarkationDate: '2031-06-03' };
/**
 * Both ids are needed: `aboard` logs Ann in with `userID` as the principal, `atHome` with
 * `corvelId` in the details.
 */
export const ann = { userID: '1001', firstName: 'Ann', lastName: 'Lee', corvelId: 'C1', ...voyage };
export const ben = { userID: '1002', firstName: 'Ben', lastName: 'Lee', ...voyage };

const days = ['2031-06-01', '2031-06-02', '2031-06-03'].map(date => ({
  date,
  dayDescription: 'At Sea',
  atSea: true,
  shipDay: true,
}));
export const booking = {
  bookingNumber: 'B1',
  sailDate: '20310601',
  disembarkationDate: '20310603',
  shipCode: 'AV',
};

/**
 * A flag that is left out gets no action and so keeps the value it has.
 */
export const flags = (values: Partial<Record<FeatureFlag, boolean>>) =>
  Object.entries(values).map(([flag, value]) => updateFeatureFlag(flag, value));

export const clockAt = (wallClock: string) => updateShipTime(shipClockAt(wallClock));

/**
 * `data` is spread last and only one level deep, so a given field replaces the default as a whole:
 * passing `meals` drops the dinner instead of adding to it. The default data does not point to the
 * file `menu`, so a test that needs it has to refer to it.
 */
export const restaurantRecord = (id: string, data: object = {}) => ({
  id,
  name: `The ${id}`,
  data: {
    additionalLocationCodes: ['GR'],
    secondaryFlowId: '21',
    bookable: true,
    meals: [{ meal: 'Dinner', showMeal: true, showMenu: true, isFixedPrice: true, pricing: 29.5 }],
    ...data,
  },
  files: { menu: { path: 'files/menu.pdf' } },
});

/**
 * The `true` marks a list without a cruise, so the reducer reads the array as plain records and
 * takes the record's id, `grill`, as the key.
 */
export const withGrill = (data?: object) => populateRestaurants([restaurantRecord('grill', data)], true);

/**
 * Kept out of `aboard` and `atHome`, so that a test decides whether and when the party arrives.
 */
export const party = getPartySuccess([ann, ben]);

/** Ann at noon on her first day, before her party has arrived. */
export const aboard = [
  updateNetworkState('SHIP'),
  loginSuccess({ token: 't', principal: ann.userID, details: { bookings: [booking] } }),
  updateActiveShip({ code: 'AV' }),
  clockAt('2031-06-01T12:00'),
  updateCruiseItinerary(days),
  getUserItinerarySuccess(days),
];

/** Ann at home, a month before sailing and before her party has arrived. */
export const atHome = [
  updateNetworkState('CLOUD'),
  loginSuccess({ token: 't', details: { corvelId: ann.corvelId, bookings: [booking] } }),
  clockAt('2031-05-01T12:00'),
  updateCruiseItinerary(days),
];
