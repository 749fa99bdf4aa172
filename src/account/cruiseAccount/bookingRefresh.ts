import { updateUserData } from '~/core/actions/account';
import { applicationStart, resetStateBookingsUpdate } from '~/core/actions/app';
import { type UserRecord, verifyTokenAndRefetchUserData } from '~/core/actions/session';
import { type ShipIdentity, updateActiveShip } from '~/core/actions/ship';
import type { ActionList } from '~/core/epics/types';
import { bookedShip, shipOfBooking } from '~/core/helpers/bookings';
import { getShipName } from '~/data/ships';
import { userInfoToken } from '~/state/account/account';
import { endedBookings, isEndedBooking, nextUpcomingBooking } from '~/state/account/bookings';
import { isOnCloud } from '~/state/app';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';

/** Clears the stored voyage and loads that of the new ship. */
const restartOn = (ship: ShipIdentity): ActionList => [
  resetStateBookingsUpdate(),
  Boolean(ship.code) && updateActiveShip(ship),
  applicationStart(),
];

/** Between two voyages the cloud names no ship, and the app may still hold the ship of the last one. */
const holdsLastShip = (next: Partial<ShipIdentity>, state: RootState) => {
  const last = endedBookings(state).at(-1);
  const isLastShip = last !== undefined && shipOfBooking(last).code === shipCode(state);
  return isLastShip && Boolean(next.code) && next.code !== shipCode(state);
};

const restart = (user: UserRecord, state: RootState): ActionList => {
  if (user.shipCode && user.shipCode !== shipCode(state)) {
    return restartOn({ code: user.shipCode, name: getShipName(user.shipCode) });
  }
  const isAshore = isOnCloud(state);
  // `bookedShip` goes by the phone's clock, by which the last voyage may still be under way.
  const booked = bookedShip(
    user.details?.bookings?.filter(
      ({ bookingNumber }) => !(isAshore && isEndedBooking(state, bookingNumber)),
    ),
  );
  const isOtherShip = booked.name !== shipOfBooking(nextUpcomingBooking(state) ?? {}).name;
  if (booked.name && (isOtherShip || (isAshore && !user.shipCode && holdsLastShip(booked, state)))) {
    return restartOn(booked);
  }
  if (user.shipCode || booked.name) return [];
  return [
    resetStateBookingsUpdate(),
    verifyTokenAndRefetchUserData(userInfoToken(state) ?? ''),
    applicationStart(),
  ];
};

/** Stores the refreshed user record, and restarts the voyage data if its bookings name another ship. */
export const bookingRefreshSuccessActions = (user: UserRecord, state: RootState): ActionList => [
  restart(user, state),
  updateUserData(user),
];
