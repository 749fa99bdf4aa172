/** Both kinds of order name the guest, so neither can be sent before the party has been loaded. */
import { isAnyOf } from '@reduxjs/toolkit';
import { filter, mergeMap } from 'rxjs';
import { getParty } from '~/core/actions/bookings';
import { formFailed } from '~/core/actions/forms';
import { createVenueOrder, requestAmenities } from '~/core/actions/ordering';
import { FORM_NAMES } from '~/core/constants/forms';
import type { AppEpic } from '~/core/epics/types';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import type { RootState } from '~/state/types/root';

export const hasGuest = (_action: unknown, state: RootState) => Boolean(currentUser(state));

/** The first fields of an order's body. */
export const guestFields = (state: RootState) => {
  const { cabin, firstName, lastName } = currentUser(state) ?? {};
  return { fidelioId: userInfoPrincipal(state) ?? undefined, cabin, firstName, lastName };
};

/** Tells the guest that the order was not sent, and loads the party so that the next try can work. */
export const missingGuestEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(createVenueOrder, requestAmenities)),
    filter(action => !hasGuest(action, state$.value)),
    mergeMap(action => [
      formFailed(
        createVenueOrder.match(action) ? FORM_NAMES.VENUE_ORDER_DETAILS : FORM_NAMES.ORDERING,
        messages.orderAmenitiesError,
      ),
      getParty(),
    ]),
  );
