import type { DateTime } from 'luxon';
import { FORM_NAMES } from '~/core/constants/forms';
import { compareBy } from '~/core/helpers/compareBy';
import { isSameDay } from '~/core/helpers/dates';
import { createSelector, STEADY_RESULT } from './createSelector';
import { cruiseSelectedRestaurantAvailability, hasXDining } from './diningAvailability';
import { availableDiningTimes, getSeatCount } from './diningSlots';
import { NO_ENTRIES, NO_ITEMS } from './empty';
import { userIsSailing } from './featureState';
import { cruiseItineraryStartingFromToday } from './itinerary';
import { shipDateTime } from './ship';
import type { DiningDay, DiningSlot } from './types/dining';
import type { RootState } from './types/root';

/** What the guest has entered in the reservation form. */
interface ReservationValues {
  /** Index among the days on which the restaurant is open. */
  date?: number | string;
  guests?: readonly { checked?: boolean }[];
}

const formValues = (state: RootState): ReservationValues =>
  state.form?.[FORM_NAMES.RESERVE_DINING]?.values ?? NO_ENTRIES;

/** The days of the voyage, from today on, on which the restaurant of the open screen takes reservations. */
export const cruiseDaysRestaurantIsOpen = createSelector(
  [cruiseItineraryStartingFromToday, cruiseSelectedRestaurantAvailability],
  (days, availability) =>
    days.filter(({ date }) => availability?.diningDays?.[date.toISODate() ?? '']?.available),
);

/** The slots of the day that is chosen in the form. */
export const cruiseDiningAvailabilityListForSpecificDate = createSelector(
  [cruiseDaysRestaurantIsOpen, cruiseSelectedRestaurantAvailability, state => formValues(state).date],
  (openDays, availability, index): readonly DiningSlot<DateTime>[] => {
    const chosen = openDays[Number.parseInt(`${index}`, 10)]?.date;
    const days = Object.values<DiningDay<DateTime>>(availability?.diningDays ?? NO_ENTRIES);
    return days.find(({ diningDate }) => isSameDay(diningDate, chosen))?.diningAvailabilityList ?? NO_ITEMS;
  },
);

/** Those of them that the ticked guests can still book, earliest first. */
export const specificRestaurantAvailabilityForUserParty = createSelector(
  [
    cruiseDiningAvailabilityListForSpecificDate,
    state => getSeatCount(formValues(state).guests),
    userIsSailing,
    shipDateTime,
    hasXDining,
  ],
  (diningAvailabilityList, guestCount, isSailing, now, xDiningEnabled) =>
    availableDiningTimes({ diningAvailabilityList, guestCount, isSailing, now, xDiningEnabled }).sort(
      compareBy(({ diningTime }) => diningTime.toMillis()),
    ),
  STEADY_RESULT,
);
