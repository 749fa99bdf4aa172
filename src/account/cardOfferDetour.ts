import { barclaysRerouteActions } from '~/core/actions/cardOffer';
import { navigatePush } from '~/core/actions/navigation';
import { path } from '~/core/api/path';
import type { ActionList } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';
import { barclaysReroute } from '~/state/voyage/home';

/** Opens the route, unless the guest registered or linked a booking for a card offer; then it opens that offer. */
export const resumeCardOfferOr = (route: string, state: RootState): ActionList => {
  const { redirect, offer } = barclaysReroute(state) ?? {};
  return redirect
    ? [navigatePush(path`/barclays-card/${offer ?? ''}`), barclaysRerouteActions.reset()]
    : navigatePush(route);
};
