import { account } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { isOnShipNetwork } from '~/state/app';
import type { RootState } from '~/state/types/root';

/** Only the cloud knows the party of the next booking. */
const canLoadParty = (state: RootState) => nextUpcomingBooking(state) !== null && !isOnShipNetwork(state);

export const isPartyUnknown = (state: RootState) =>
  canLoadParty(state) && !account(state)?.hasLoadedBookingVoyage;
