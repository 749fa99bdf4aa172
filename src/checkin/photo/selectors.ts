import { fetchBookingVoyageAction } from '~/core/actions/bookings';
import { account } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { isCheckingNetwork, isOnShipNetwork } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';

/** Only the cloud knows the party of the next booking. */
const canLoadParty = (state: RootState) => nextUpcomingBooking(state) !== null && !isOnShipNetwork(state);

/** The load waits while the network is checked. */
export const isPartyLoading = (state: RootState) =>
  isWaitingFor(fetchBookingVoyageAction.type)(state) || (canLoadParty(state) && isCheckingNetwork(state));

export const isPartyUnknown = (state: RootState) =>
  canLoadParty(state) && !account(state)?.hasLoadedBookingVoyage;
