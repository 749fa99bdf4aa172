import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import {
  getXDiningAvailabilitySuccess,
  refreshRestaurantAvailabilityFailure,
  updateRestaurantAvailability,
  updateRestaurantAvailabilityPreCruiseSuccess,
} from '~/core/actions/dining';
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import { priceOf } from '~/core/helpers/priceTexts';
import type { DiningDay, DiningSlot, RestaurantAvailability } from '~/state/types/dining';

interface SentSlot extends Omit<DiningSlot, 'xDiningCapacity'> {
  diningCapacity?: readonly (number | string)[];
  xDiningCapacity?: readonly (number | string)[];
}

interface ShipDay extends Omit<DiningDay, 'diningAvailabilityList'> {
  diningAvailabilities?: readonly SentSlot[];
  diningAvailabilityList?: readonly SentSlot[];
}

/** The reply of the ship's classic catalog and of its extra-dining summary. */
interface ShipReply {
  diningRestaurants?: readonly (Omit<RestaurantAvailability, 'diningDays'> & {
    diningDays?: readonly ShipDay[];
  })[];
}

interface PreCruiseRecord extends Omit<RestaurantAvailability, 'diningDays'> {
  diningDayList?: readonly { diningDay: string; diningAvailabilities?: readonly DiningSlot[] }[];
}

/** The items that have a string in that field, sorted by it. */
const sortedBy = <Item extends object>(items: readonly Item[] | undefined, field: keyof Item) =>
  entriesOf(items)
    .filter(item => typeof item[field] === 'string')
    .sort((a, b) => Number(a[field] > b[field]) - Number(a[field] < b[field]));

const byDate = (days: readonly DiningDay[]) => Object.fromEntries(days.map(day => [day.diningDate, day]));

/** The extra-dining service sends the table sizes as strings, under either of two names. */
const toSlot = ({ diningCapacity, xDiningCapacity, ...fields }: SentSlot): DiningSlot => {
  const slot = { ...fields, mealPeriod: asText(fields.mealPeriod) };
  const capacity = diningCapacity ?? xDiningCapacity;
  return Array.isArray(capacity) ? { ...slot, xDiningCapacity: capacity.map(Number) } : slot;
};

const toShipDay = ({ diningAvailabilities, diningAvailabilityList, ...day }: ShipDay): DiningDay => ({
  ...day,
  diningAvailabilityList: sortedBy(diningAvailabilities ?? diningAvailabilityList, 'diningTime').map(toSlot),
});

/** A reply without restaurants keeps the stored list. */
const fromShip = (state: readonly RestaurantAvailability[], reply: unknown, isXDining: boolean) => {
  const records = entriesOf((reply as ShipReply | null)?.diningRestaurants).map(record => ({
    ...record,
    isXDining,
    diningDays: byDate(sortedBy(record.diningDays, 'diningDate').map(toShipDay)),
  }));
  return records.length > 0 ? records : state;
};

/** The shop writes morning times without a leading zero: "8:30". */
const toPreCruiseSlot = (slot: DiningSlot): DiningSlot => ({
  ...toSlot(slot),
  diningTime: String(slot.availableTime).padStart(5, '0'),
  price: priceOf(slot.price),
  isPreCruise: true,
});

const fromShop = (record: PreCruiseRecord): RestaurantAvailability => ({
  restaurantId: record.restaurantId,
  displayName: record.displayName,
  restaurantCode: record.restaurantCode,
  usingXDining: record.usingXDining ?? false,
  promoEligible: record.promoEligible,
  alaCarte: record.alaCarte,
  diningDays: byDate(
    entriesOf(record.diningDayList).map(({ diningDay, diningAvailabilities }) => ({
      eventCode: record.eventCode ?? '',
      diningDate: String(diningDay),
      diningAvailabilityList: entriesOf(diningAvailabilities).map(toPreCruiseSlot),
    })),
  ),
});

/** The free sittings of each restaurant, from whichever of the three services answered last. */
export const restaurantAvailability = createReducer<readonly RestaurantAvailability[]>([], builder =>
  builder
    .addCase(updateRestaurantAvailability, (state, { availability }) => fromShip(state, availability, false))
    .addCase(getXDiningAvailabilitySuccess, (state, { payload }) => fromShip(state, payload, true))
    .addCase(updateRestaurantAvailabilityPreCruiseSuccess, (state, { payload: { availability } }) =>
      Array.isArray(availability) ? entriesOf<PreCruiseRecord>(availability).map(fromShop) : state,
    ),
);

/** Whether the ship's last load of the sittings failed, which does not mean that none are free. */
export const hasAvailabilityFailed = createReducer(false, builder =>
  builder
    .addCase(refreshRestaurantAvailabilityFailure, () => true)
    .addMatcher(isAnyOf(updateRestaurantAvailability, getXDiningAvailabilitySuccess), () => false),
);
