import { updateUserData } from '~/core/actions/account';
import { applicationStart, resetStateBookingsUpdate } from '~/core/actions/app';
import { type UserRecord, verifyTokenAndRefetchUserData } from '~/core/actions/session';
import { type ShipIdentity, updateActiveShip } from '~/core/actions/ship';
import type { ActionList } from '~/core/epics/types';
import { bookedShip, shipOfBooking } from '~/core/helpers/bookings';
import { getShipName } from '~/data/ships';
import { userInfoToken } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';

/** Clears the stored voyage and loads that of the new ship. */
const restartOn = (ship: ShipIdentity): ActionList => [
  resetStateBookingsUpdate(),
  Boolean(ship.code) && updateActiveShip(ship),
  applicationStart(),
];

const restart = (user: UserRecord, state: RootState): ActionList => {
  if (user.shipCode && user.shipCode !== shipCode(state)) {
    return restartOn({ code: user.shipCode, name: getShipName(user.shipCode) });
  }
  const booked = bookedShip(user.details?.bookings);
  if (booked.name && booked.name !== shipOfBooking(nextUpcomingBooking(state) ?? {}).name) {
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
