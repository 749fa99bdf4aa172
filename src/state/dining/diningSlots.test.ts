/*
 * Tests which sittings stay bookable for a party when room is counted in seats, in places or by
 * table capacity. Small helpers build the slots at fixed UTC times on one day. Each case passes a
 * list with one slot to a filter and checks whether that slot is kept.
 */
import { expect, test } from 'vitest';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { DiningSlot } from '../types/dining';
import { availableDiningTimes, PreCruiseAvailableDiningTimes } from './diningSlots';

const at = (time: string) => parseIsoUtc(`2024-03-05T${time}`);
const now = at('18:00');

/**
 * The default of 20:00 is two hours after `now`, so such a slot clears the lead time and only its
 * room decides.
 */
const slot = (fields: Omit<DiningSlot, 'diningTime'>, time = '20:00') => ({
  ...fields,
  diningTime: at(time),
});
const seats = (numberAvailable: number) => slot({ numberAvailable, mealPeriod: 'DINNER' });
/**
 * 09:00 lies before `now`, so these slots pass only where no lead time is applied.
 */
const places = (availablePlaces: number) =>
  slot({ availablePlaces, mealPeriod: 'DINNER', isPreCruise: true }, '09:00');

test.each([
  { case: 'enough seats', slot: seats(3), guestCount: 3, hasRoom: true },
  { case: 'too few seats', slot: seats(2), guestCount: 3, hasRoom: false },
  { case: 'no seats for nobody', slot: seats(0), guestCount: 0, hasRoom: true },
  { case: 'no meal', slot: slot({ numberAvailable: 3 }), guestCount: 3, hasRoom: false },
  { case: 'closed', slot: { ...seats(3), available: false }, guestCount: 3, hasRoom: false },
  {
    case: 'half an hour ahead',
    slot: { ...seats(3), diningTime: at('18:30') },
    guestCount: 1,
    hasRoom: false,
  },
  { case: 'a minute later', slot: { ...seats(3), diningTime: at('18:31') }, guestCount: 1, hasRoom: true },
  { case: 'sold before sailing, early', slot: places(2), guestCount: 2, hasRoom: true },
  { case: 'sold before sailing, full', slot: places(2), guestCount: 3, hasRoom: false },
])('reserves a slot on board: $case', ({ slot: diningSlot, guestCount, hasRoom }) => {
  // The lead time needs both `isSailing` and `now`. From 18:00 the earliest time is 18:30 and the
  // comparison is strict, so 18:30 fails and 18:31 passes.
  const options = { diningAvailabilityList: [diningSlot], guestCount, isSailing: true, now };
  expect(availableDiningTimes(options)).toHaveLength(hasRoom ? 1 : 0);
});

test.each([
  { xDiningCapacity: [2, 4], guestCount: 4, hasRoom: true },
  { xDiningCapacity: [2, 4], guestCount: 5, hasRoom: false },
  { xDiningCapacity: undefined, guestCount: 1, hasRoom: false },
])('seats $guestCount at tables for $xDiningCapacity', ({ xDiningCapacity, guestCount, hasRoom }) => {
  const options = { diningAvailabilityList: [slot({ xDiningCapacity })], guestCount };
  // The largest table decides: 4 guests fit [2, 4], 5 do not. With no capacities the maximum is
  // -Infinity, so even one guest fails.
  const count = hasRoom ? 1 : 0;
  expect(availableDiningTimes({ ...options, xDiningEnabled: true })).toHaveLength(count);
  expect(PreCruiseAvailableDiningTimes({ ...options, xDiningShipEnabled: true })).toHaveLength(count);
  const preCruise = { ...options, userIsPreCruise: true, usingXDining: true };
  expect(PreCruiseAvailableDiningTimes(preCruise)).toHaveLength(count);
});

test('requires the lead time on board only', () => {
  // The slot has room in seats as well as in places, so the two results below differ by time
  // alone.
  const early = { ...places(2), numberAvailable: 2 };
  const options = { diningAvailabilityList: [early], isSailing: true, now };
  expect(PreCruiseAvailableDiningTimes({ ...options, userIsPreCruise: true })).toEqual([early]);
  expect(PreCruiseAvailableDiningTimes(options)).toEqual([]);
});
