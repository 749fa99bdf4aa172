/** The days and sittings that the three reservation forms offer. */
import type { DateTime } from 'luxon';
import { FORM_NAMES } from '~/core/constants/forms';
import { compareBy } from '~/core/helpers/compareBy';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import { userIsSailing } from '../featureState';
import type { ScreenRoute } from '../router';
import { shipDateTime } from '../ship';
import type { DatedRestaurantAvailability, DiningDay, DiningSlot } from '../types/dining';
import type { DatedItineraryDay } from '../types/itinerary';
import type { RootState } from '../types/root';
import {
  cruiseItineraryFullShipOnly,
  cruiseItineraryStartingFromToday,
  userCruiseItineraryShipOnly,
} from '../voyage/itinerary';
import {
  cruiseRestaurantAvailabilityByEventCode,
  cruiseSelectedRestaurantAvailability,
  hasXDining,
} from './diningAvailability';
import { availableDiningTimes, getSeatCount, hasTable } from './diningSlots';
import { cruiseSelectedRestaurant } from './restaurants';

type Slot = DiningSlot<DateTime>;

export interface OfferedDay extends DatedItineraryDay {
  timeSlots: readonly Slot[];
  isDisabled: boolean;
}

/** A key that identifies a sitting across reloads. The shop may sell two blocks for the same time. */
export const slotKey = ({ diningTime, diningBlockId = '' }: Slot) =>
  `${diningTime.toMillis()} ${diningBlockId}`;

const firstOfEach = <Item>(items: readonly Item[], keyOf: (item: Item) => unknown) => {
  const seen = new Set<unknown>();
  return items.filter(item => !seen.has(keyOf(item)) && seen.add(keyOf(item)));
};

const onePerDate = (days: readonly DatedItineraryDay[]) => firstOfEach(days, ({ date }) => date.toISODate());

const diningDayOn = (availability: DatedRestaurantAvailability | undefined, date: DateTime) =>
  Object.values<DiningDay<DateTime>>(availability?.diningDays ?? {}).find(
    ({ diningDate }) => diningDate.toISODate() === date.toISODate(),
  );

/**
 * The sittings that pass the filter, without duplicate times. Those without a readable time or a known meal are
 * left out.
 */
const offeredSlots = (day: DiningDay<DateTime> | undefined, isOffered: (slot: Slot) => unknown) =>
  firstOfEach(
    (day?.diningAvailabilityList ?? NO_ITEMS).filter(
      (slot: Slot) => slot.diningTime.isValid && slot.mealPeriod !== 'UNKNOWN' && isOffered(slot),
    ),
    slotKey,
  );

const hasComingTable = (slot: Slot, guestCount: number, now: DateTime | null) =>
  slot.available && (!now || slot.diningTime > now) && hasTable(slot, guestCount);

const isOver = ({ date }: DatedItineraryDay, now: DateTime | null) =>
  now !== null && date < now.startOf('day');

const seatsAskedFor = (_state: RootState, _route: ScreenRoute, seats: number) => seats;

/** The days of the voyage, from today on, on which the restaurant of the open screen takes reservations. */
export const cruiseDaysRestaurantIsOpen = createSelector(
  [cruiseItineraryStartingFromToday, cruiseSelectedRestaurantAvailability],
  (days, availability) => onePerDate(days).filter(({ date }) => diningDayOn(availability, date)?.available),
);

const tickedGuests = (state: RootState) =>
  getSeatCount(state.form?.[FORM_NAMES.RESERVE_DINING]?.values?.guests);

/** The classic form: each open day with the sittings that the ticked guests can still book, earliest first. */
export const specificRestaurantAvailabilityForUserParty = createSelector(
  [
    cruiseDaysRestaurantIsOpen,
    cruiseSelectedRestaurantAvailability,
    tickedGuests,
    userIsSailing,
    shipDateTime,
    hasXDining,
  ],
  (days, availability, guestCount, isSailing, now, xDiningEnabled): readonly OfferedDay[] =>
    days.map(day => {
      const { diningAvailabilityList } = diningDayOn(availability, day.date) ?? {};
      const slots = availableDiningTimes({
        diningAvailabilityList,
        guestCount,
        isSailing,
        now,
        xDiningEnabled,
      })
        .filter(({ diningTime }) => diningTime.isValid)
        .sort(compareBy(({ diningTime }) => diningTime.toMillis()));
      return { ...day, timeSlots: firstOfEach(slots, slotKey), isDisabled: false };
    }),
);

const mergeAvailability = (first: DatedRestaurantAvailability, second: DatedRestaurantAvailability) => {
  const diningDays = { ...first.diningDays };
  for (const [date, day] of Object.entries(second.diningDays ?? {})) {
    const slots = [diningDays[date], day].flatMap(one => one?.diningAvailabilityList ?? []);
    const diningAvailabilityList = slots.sort(compareBy(({ availabilityId }) => Number(availabilityId)));
    diningDays[date] = { ...day, diningAvailabilityList };
  }
  return { ...first, diningDays };
};

/** The records of all location codes of the open screen's restaurant as one. */
export const mergedRestaurantAvailability = createSelector(
  [cruiseRestaurantAvailabilityByEventCode, cruiseSelectedRestaurant],
  (byEventCode, { additionalLocationCodes = NO_ITEMS }): DatedRestaurantAvailability | undefined => {
    const records = additionalLocationCodes.flatMap(code => byEventCode[code] ?? []);
    return records.length > 0 ? records.reduce(mergeAvailability) : undefined;
  },
);

/** The day-picker form: every day of the guest's voyage with the sittings that seat that many guests. */
export const dayPickerDiningDays = createSelector(
  [userCruiseItineraryShipOnly, mergedRestaurantAvailability, shipDateTime, seatsAskedFor],
  (days, availability, now, guestCount): readonly OfferedDay[] =>
    onePerDate(days ?? NO_ITEMS).map(day => {
      const diningDay = diningDayOn(availability, day.date);
      const timeSlots = offeredSlots(diningDay, slot =>
        availability?.isXDining
          ? hasComingTable(slot, guestCount, now)
          : slot.available && slot.mealPeriod && (slot.numberAvailable ?? -1) >= guestCount,
      );
      const isDisabled = timeSlots.length === 0 || !diningDay?.available || isOver(day, now);
      return { ...day, timeSlots, isDisabled };
    }),
);

/**
 * The form before sailing: every day of the coming voyage with the sittings that are on sale. Until its days have
 * loaded, the store may still hold those of the last voyage.
 */
export const preCruiseDiningDays = createSelector(
  [
    cruiseItineraryFullShipOnly,
    cruiseSelectedRestaurantAvailability,
    cruiseSelectedRestaurant,
    shipDateTime,
    seatsAskedFor,
  ],
  (days, availability, { additionalLocationCodes }, now, seatCount): readonly OfferedDay[] =>
    onePerDate(days).map(day => {
      const diningDay = diningDayOn(availability, day.date);
      const timeSlots = offeredSlots(diningDay, slot =>
        availability?.usingXDining
          ? additionalLocationCodes?.includes(diningDay?.eventCode ?? '') &&
            hasComingTable(slot, seatCount, now)
          : (slot.availablePlaces ?? 0) > 0,
      );
      return { ...day, timeSlots, isDisabled: timeSlots.length === 0 || isOver(day, now) };
    }),
);
