import type { DateTime } from 'luxon';
import { NO_ITEMS } from '../empty';
import type { DiningSlot } from '../types/dining';

type Slot = DiningSlot<DateTime>;
type SlotTest = (slot: Slot, guestCount: number) => boolean;

/** During the voyage, a table must be reserved at least this long before its time. */
const LEAD = { minutes: 30 };

/** Each service counts its room differently: the shop in places, the classic one in seats, extra dining in tables. */
const hasPlaces: SlotTest = ({ availablePlaces = -1, mealPeriod }, guestCount) =>
  Boolean(mealPeriod) && guestCount <= availablePlaces;
const hasSeats: SlotTest = ({ numberAvailable = -1, mealPeriod, available }, guestCount) =>
  Boolean(mealPeriod) && available !== false && guestCount <= numberAvailable;
export const hasTable: SlotTest = ({ xDiningCapacity = NO_ITEMS }, guestCount) =>
  guestCount <= Math.max(...xDiningCapacity);

interface Clock {
  isSailing?: boolean;
  /** The ship's clock. */
  now?: DateTime | null;
}

const isInTime = ({ isSailing, now }: Clock) => {
  const earliest = isSailing && now ? now.plus(LEAD) : null;
  return ({ diningTime }: Slot) => !earliest || diningTime > earliest;
};

interface DiningTimes extends Clock {
  diningAvailabilityList?: readonly Slot[];
  guestCount?: number;
}

/** The slots of the reservation form that have room for the party. */
export const availableDiningTimes = ({
  diningAvailabilityList = NO_ITEMS,
  guestCount = 1,
  xDiningEnabled,
  ...clock
}: DiningTimes & { xDiningEnabled?: boolean }) => {
  const inTime = isInTime(clock);
  const hasRoom = xDiningEnabled ? hasTable : hasSeats;
  return diningAvailabilityList.filter(slot =>
    slot.isPreCruise && !xDiningEnabled
      ? hasPlaces(slot, guestCount)
      : hasRoom(slot, guestCount) && inTime(slot),
  );
};

interface AnyDiningTimes extends DiningTimes {
  userIsPreCruise?: boolean;
  /** Whether the restaurant's own availability comes from the extra-dining service. */
  usingXDining?: boolean;
  /** Whether the ship takes its reservations through the extra-dining service. */
  xDiningShipEnabled?: boolean;
}

/** The slots that have room for the party, before the voyage or on board. */
export const PreCruiseAvailableDiningTimes = ({
  diningAvailabilityList = NO_ITEMS,
  guestCount = 1,
  userIsPreCruise,
  usingXDining,
  xDiningShipEnabled,
  ...clock
}: AnyDiningTimes) => {
  if (userIsPreCruise) {
    const hasRoom = usingXDining ? hasTable : hasPlaces;
    return diningAvailabilityList.filter(slot => hasRoom(slot, guestCount));
  }
  const inTime = isInTime(clock);
  const hasRoom = xDiningShipEnabled ? hasTable : hasSeats;
  return diningAvailabilityList.filter(slot => hasRoom(slot, guestCount) && inTime(slot));
};

/** How many guests are ticked in a form. */
export const getSeatCount = (guests: readonly ({ checked?: boolean } | null | undefined)[] = NO_ITEMS) =>
  guests.filter(guest => guest?.checked).length;
