/*
 * Builds the reservation action for a chosen table and, for the onboard forms, decides whether it
 * is dispatched. `reservationOf` has no side effects and also serves the form before sailing,
 * which does not pass through the network check in `submitReservation`.
 */
import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { startDiningReservation } from '~/core/actions/dining';
import { formFailed } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { NETWORK_STATES } from '~/core/constants/states';
import { messages } from '~/messages/messages';
import { network } from '~/state/app';
import { usesXDiningService } from '~/state/dining/diningAvailability';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import type { Sitting } from './useSittingChoice';

interface Table {
  restaurantKey: string;
  restaurantCode: string | undefined;
  slot: Sitting;
  guests: readonly PartyMember[];
  /**
   * When left out, it is passed on as undefined, not as zero.
   */
  wheelchairs?: number;
}

export const reservationOf = ({ restaurantKey, restaurantCode, slot, guests, wheelchairs }: Table) => {
  // One string serves as both `date` and `time`, and a null from `toISO()` becomes an empty one.
  const time = slot.diningTime.toISO() ?? '';
  return startDiningReservation({
    date: time,
    form: FORM_NAMES.RESERVE_DINING,
    mealPeriod: slot.mealPeriod ?? '',
    restaurantCode,
    restaurantKey,
    selectedGuests: guests.map(({ userID }) => userID),
    selectedParty: guests,
    time,
    wheelchairs,
  });
};

/**
 * Submits an onboard form. The extra-dining service answers only on the ship's network, so elsewhere it says why not.
 * This is a thunk because screens do not see that the network is being checked.
 */
export const submitReservation =
  (table: Table): ThunkAction<void, RootState, unknown, UnknownAction> =>
  (dispatch, getState) => {
    // Read at the moment of submitting, so a change of network since the last render counts.
    const where = network(getState());
    if (where === NETWORK_STATES.SHIP || !usesXDiningService(getState())) {
      dispatch(reservationOf(table));
    } else {
      // Any state besides SHIP and CLOUD, such as OFFLINE or PENDING, is reported as a network
      // problem.
      const reason =
        where === NETWORK_STATES.CLOUD ? messages.actionUnavailableOffShip : messages.networkProblem;
      dispatch(formFailed(FORM_NAMES.RESERVE_DINING, reason));
    }
  };
