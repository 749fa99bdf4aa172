import { barclaysRerouteActions } from '~/core/actions/cardOffer';
import { navigatePush } from '~/core/actions/navigation';
import { path } from '~/core/api/path';
import type { ActionList } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';
import { barclaysReroute } from '~/state/voyage/home';
import { belongsToRegistration } from './registration/formLifetime';

/**
 * Whether guests sign in, register, reset the password or add a booking on this page. The tab "Bookings" belongs to them,
 * because it leads back to the search. The landing does not, because every start of the app opens it.
 */
export const isOnDetour = (path: string) =>
  belongsToRegistration(path) || /^\/(login|forgotPassword|account\/bookings)(\/|$)/i.test(path);

/** Opens the route, unless the guest registered or linked a booking for a card offer; then it opens that offer. */
export const resumeCardOfferOr = (route: string, state: RootState): ActionList => {
  const { redirect, offer } = barclaysReroute(state) ?? {};
  return redirect
    ? [navigatePush(path`/barclays-card/${offer ?? ''}`), barclaysRerouteActions.reset()]
    : navigatePush(route);
};
