import { resetStateBookingsUpdate } from '~/core/actions/app';
import {
  getPartySuccess,
  getPreCruiseItineraryAction,
  getPrecruisePartySuccess,
  nextBookingChanged,
} from '~/core/actions/bookings';
import {
  getXDiningAvailability,
  getXDiningAvailabilitySuccess,
  refreshRestaurantAvailability,
  refreshRestaurantAvailabilityFailure,
  rereadTablePrices,
  updateRestaurantAvailability,
  updateRestaurantAvailabilityPreCruiseSuccess,
} from '~/core/actions/dining';
import { path } from '~/core/api/path';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { FLEET_CODE } from '~/settings';
import { userInfoPartyPrecruise, userInfoPrincipal } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { guestOfBooking } from '~/state/account/people';
import { isOnShipNetwork } from '~/state/app';
import { hasXDining, usesXDiningService } from '~/state/dining/diningAvailability';
import { isOnBookedVoyage, userIsPreCruise, userIsSailing } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryFullShipOnly } from '~/state/voyage/itinerary';
import { appWaitingV2 } from '~/state/waiting';

const throttle = { time: TIME_CONSTANTS.THIRTY_SECONDS_MS };

const getRestaurantAvailability = createRequestEpic({
  name: 'getRestaurantAvailability',
  triggeringActions: [refreshRestaurantAvailability, getPartySuccess],
  apiPath: '/dining/v1.0.0/catalog',
  options: {
    filter: (_action, state) => FLEET_CODE !== 'VOQ' && !hasXDining(state),
    throttle,
    delayWhen: shipCodeIsKnown,
  },
  // The catalog holds the voyage under way, which must not replace the sittings of the guest's coming one.
  successActionCreator: (reply, state) => (userIsPreCruise(state) ? [] : updateRestaurantAvailability(reply)),
  failureActionCreator: () => refreshRestaurantAvailabilityFailure(),
  waitingIdentifier: refreshRestaurantAvailability.type,
});

const isBeforeSailing = (state: RootState) =>
  Boolean(nextUpcomingBooking(state)) && !userIsSailing(state) && !isOnBookedVoyage(state);

/**
 * The ship's id of the guest, or the booking's while the ship does not know them. Who cannot be found in the booking's
 * party gets the tables of its first member.
 */
const guestIdOf = (state: RootState) =>
  userInfoPrincipal(state) || (guestOfBooking(state) ?? userInfoPartyPrecruise(state)[0])?.userID;

const getRestaurantAvailabilityPreCruiseEpic = createRequestEpic({
  name: 'getRestaurantAvailabilityPreCruise',
  triggeringActions: [refreshRestaurantAvailability, rereadTablePrices, getPrecruisePartySuccess],
  // A form's read passes the throttle, which then drops the section's own load. A change of ship empties the tables.
  outdatedBy: [rereadTablePrices, resetStateBookingsUpdate, nextBookingChanged],
  quietTriggers: [rereadTablePrices],
  apiPath: (_action, state) => {
    const bookingNumber = nextUpcomingBooking(state)?.bookingNumber ?? '';
    return path`/dining/v1.0.0/availability/companyCode/${FLEET_CODE}/bookingNumber/${bookingNumber}/guestId/${guestIdOf(state) ?? ''}`;
  },
  options: {
    filter: (_action, state) => isBeforeSailing(state),
    throttle,
    // Until the party has arrived, a guest on the voyage looks like one before it, so the test is made again.
    delayWhen: (_action, state) =>
      Boolean(guestIdOf(state)) &&
      isBeforeSailing(state) &&
      !appWaitingV2(state, [getPreCruiseItineraryAction.type]),
  },
  successActionCreator: reply => updateRestaurantAvailabilityPreCruiseSuccess(reply),
  waitingIdentifier: refreshRestaurantAvailability.type,
});

const voyageSpan = (state: RootState) => {
  const dates = cruiseItineraryFullShipOnly(state).map(({ date }) => date.toFormat('yyyyMMdd'));
  return { startDate: dates[0] ?? '', endDate: dates.at(-1) ?? '' };
};

const getXDiningAvailabilityEpic = createRequestEpic({
  name: 'getXDiningAvailability',
  triggeringActions: [
    getXDiningAvailability,
    refreshRestaurantAvailability,
    getPartySuccess,
    getPrecruisePartySuccess,
  ],
  apiPath: (action, state) => {
    const asked = getXDiningAvailability.match(action) ? action.payload : undefined;
    const { startDate, endDate } = asked?.startDate && asked.endDate ? asked : voyageSpan(state);
    return path`/dining/v2.0.0/summary/startDate/${startDate}/endDate/${endDate}`;
  },
  options: {
    filter: (_action, state) => usesXDiningService(state) && isOnShipNetwork(state),
    throttle,
    // After a sign-in the itinerary may arrive later than the party, and nothing would ask again.
    delayWhen: (_action, state) => cruiseItineraryFullShipOnly(state).length > 0,
  },
  successActionCreator: reply => getXDiningAvailabilitySuccess(reply),
  failureActionCreator: () => refreshRestaurantAvailabilityFailure(),
  waitingIdentifier: getXDiningAvailability.type,
});

export const availabilityEpics: readonly AppEpic[] = [
  getRestaurantAvailability,
  getRestaurantAvailabilityPreCruiseEpic,
  getXDiningAvailabilityEpic,
];
