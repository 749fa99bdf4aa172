/*
 * Joins the restaurants with the availability records and works out what can still be booked. Raw
 * records first get their dates and times parsed, then each restaurant is paired with the first
 * record that matches it, and from these pairs come the coming slots and finally a yes or no per
 * restaurant. The matching rules depend on whether the guest is still before the cruise, and the
 * choice of days on whether the ship is sailing and on its clock.
 */
import type { DateTime } from 'luxon';
import { parseIsoUtc } from '~/core/helpers/dates';
import { FLEET_CODE } from '~/settings';
import { isFeatureOn } from '../app';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { userIsPreCruise, userIsSailing } from '../featureState';
import { shipDate, shipDateTime } from '../ship';
import type {
  DatedRestaurantAvailability,
  DiningDay,
  DiningSlot,
  Restaurant,
  RestaurantAvailability,
} from '../types/dining';
import type { RootState } from '../types/root';
import { PreCruiseAvailableDiningTimes } from './diningSlots';
import { cruiseRestaurants, cruiseSelectedRestaurant, inSortOrder } from './restaurants';

/** Whether the ship takes its reservations through the extra-dining service. */
export const hasXDining = isFeatureOn('X_DINING');

/** Only two of the fleets have the extra-dining service. */
export const usesXDiningService = (state: RootState) => FLEET_CODE !== 'VOQ' && hasXDining(state);

/**
 * A slot holds only a time of day, so the day's date is put in front: 5 March 2024 and '18:00'
 * become '2024-03-05T18:00', read as UTC. Missing slots give an empty list.
 */
export const convertAvailabilityTimeToDateTime = (
  slots: readonly DiningSlot[] = NO_ITEMS,
  date: DateTime,
): readonly DiningSlot<DateTime>[] =>
  slots.map(slot => ({ ...slot, diningTime: parseIsoUtc(`${date.toISODate()}T${slot.diningTime}`) }));

export const convertAvailabilityDaysToDateTime = (
  days: Readonly<Record<string, DiningDay>> = NO_ENTRIES,
): Readonly<Record<string, DiningDay<DateTime>>> =>
  Object.fromEntries(
    Object.entries(days).map(([key, day]) => {
      // The date has to be parsed before the slots, which need it to become full moments.
      const diningDate = parseIsoUtc(day.diningDate);
      const slots = convertAvailabilityTimeToDateTime(day.diningAvailabilityList, diningDate);
      return [key, { ...day, diningDate, diningAvailabilityList: slots }];
    }),
  );

export const cruiseRestaurantAvailabilityInput = (state: RootState): readonly RestaurantAvailability[] =>
  cruise(state)?.restaurantAvailability ?? NO_ITEMS;

/** The availability records, one for each restaurant or dining event, with their dates and times parsed. */
export const cruiseRestaurantAvailability = createSelector(
  [cruiseRestaurantAvailabilityInput],
  (records): readonly DatedRestaurantAvailability[] =>
    records.map(record => ({
      ...record,
      diningDays: convertAvailabilityDaysToDateTime(record.diningDays),
    })),
);

/**
 * When records share an event code the last one wins, whereas the `find` calls below take the
 * first. Records without an event code all land under one key, so only one of them survives.
 */
export const cruiseRestaurantAvailabilityByEventCode = createSelector(
  [cruiseRestaurantAvailability],
  (records): Readonly<Record<string, DatedRestaurantAvailability>> =>
    Object.fromEntries(records.map(record => [record.eventCode ?? '', record])),
);

export const matchEvent = (eventCode: string) => (record: RestaurantAvailability<unknown>) =>
  record.eventCode === eventCode;

type Id = string | number | undefined;
/** Two missing ids are no match. */
const isSameId = (first: Id, second: Id) => Boolean(first) && first === second;

/** On board, a record names its restaurant by an event code. Before sailing, the restaurant's ids count too. */
export const matchesRestaurantAvailability =
  (
    {
      additionalLocationCodes = NO_ITEMS,
      restaurantKey,
      secondaryFlowId,
      silverwhereId,
    }: Partial<Restaurant>,
    isPreCruise: boolean,
  ) =>
  ({
    diningDays = NO_ENTRIES,
    usingXDining,
    restaurantCode,
    restaurantId,
    eventCode = '',
  }: RestaurantAvailability<unknown>) => {
    // Before sailing, a ticketed record is judged by the event codes of its days alone. The early
    // return keeps the restaurant's ids and the record's own event code out of it.
    if (isPreCruise && usingXDining) {
      return Object.values<DiningDay<unknown>>(diningDays).some(day =>
        additionalLocationCodes.includes(day.eventCode ?? ''),
      );
    }
    // The comparison is strict, so a `restaurantId` of '7' does not match a `secondaryFlowId` of
    // 7.
    const hasSameId =
      isSameId(restaurantCode, restaurantKey) ||
      isSameId(restaurantCode, silverwhereId) ||
      isSameId(restaurantId, secondaryFlowId);
    return (isPreCruise && hasSameId) || additionalLocationCodes.includes(eventCode);
  };

/** The restaurants that have something to book. */
export const availableRestaurants = createSelector(
  [cruiseRestaurants, cruiseRestaurantAvailabilityInput],
  (restaurants, records) => {
    // The raw records suffice here, since no date is looked at. This also spares a new result when
    // only the parsed copies would differ.
    const codes = records.filter(record => record.okToDisplay).map(record => record.restaurantCode);
    // One shared code is enough: a record with the code GR1 makes the grill available through its
    // location codes GR1 and GR2, although its key is GRILL.
    return inSortOrder(restaurants).filter(({ restaurantKey, additionalLocationCodes = NO_ITEMS }) =>
      [restaurantKey, ...additionalLocationCodes].some(code => codes.includes(code)),
    );
  },
);

/**
 * Undefined when no record matches, unlike `restaurantsWithAvailabilities`, which then supplies an
 * empty record.
 */
export const cruiseSelectedRestaurantAvailability = createSelector(
  [cruiseRestaurantAvailability, cruiseSelectedRestaurant, userIsPreCruise],
  (records, restaurant, isPreCruise) => records.find(matchesRestaurantAvailability(restaurant, isPreCruise)),
);

export interface RestaurantWithAvailability extends Restaurant {
  /**
   * Set even when nothing matched, but then empty, so `diningDays` still has to be checked before
   * use.
   */
  availability: DatedRestaurantAvailability;
}

export const restaurantsWithAvailabilities = createSelector(
  [cruiseRestaurants, cruiseRestaurantAvailability, userIsPreCruise],
  (restaurants, records, isPreCruise): Readonly<Record<string, RestaurantWithAvailability>> =>
    Object.fromEntries(
      Object.entries(restaurants).map(([key, restaurant]) => {
        // Later records for the same restaurant are ignored, so the order in which they arrive
        // matters.
        const availability = records.find(matchesRestaurantAvailability(restaurant, isPreCruise));
        return [key, { ...restaurant, availability: availability ?? NO_ENTRIES }];
      }),
    ),
);

/** Each restaurant's slots from today on; before the voyage every slot there is. */
const comingSlots = createSelector(
  [restaurantsWithAvailabilities, userIsSailing, shipDate],
  (restaurants, isSailing, today) =>
    Object.entries(restaurants).map(([key, { availability }]) => {
      const days = Object.values<DiningDay<DateTime>>(availability.diningDays ?? NO_ENTRIES);
      // Today itself counts; slots of today that are already too late are sorted out by the next
      // selector. While the ship's date is unknown, no day counts as coming.
      const isComing = (day: DiningDay<DateTime>) =>
        Boolean(day.available) && today !== null && day.diningDate >= today;
      const slots = days
        .filter(day => !isSailing || isComing(day))
        .flatMap(day => day.diningAvailabilityList ?? NO_ITEMS);
      return { key, slots, usingXDining: availability.usingXDining };
    }),
);

/** Whether a table for one is still available, by restaurant key. */
export const restaurantsHaveFutureAvailabilities = createSelector(
  [comingSlots, userIsSailing, shipDateTime, hasXDining, userIsPreCruise],
  (restaurants, isSailing, now, xDiningShipEnabled, isPreCruise): Readonly<Record<string, boolean>> =>
    Object.fromEntries(
      restaurants.map(({ key, slots, usingXDining }) => {
        // All of a restaurant's days are passed as one flat list, which works because each slot's
        // time already carries its date.
        const times = PreCruiseAvailableDiningTimes({
          diningAvailabilityList: slots,
          isSailing,
          now,
          xDiningShipEnabled,
          userIsPreCruise: isPreCruise,
          usingXDining,
        });
        // Only a boolean is kept. The entries therefore stay equal as the clock moves on, until a
        // restaurant's answer really changes, and `STEADY_RESULT` can hand back the same object.
        return [key, times.length > 0];
      }),
    ),
  STEADY_RESULT,
);
