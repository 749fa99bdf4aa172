/*
 * Requests the editors' layout for the dining landing page. App start, app resume, a change of
 * ship or an explicit fetch action triggers the search, whose page id comes from the guest's
 * state. The records of the reply go out in the success action, from which the reducer builds the
 * layout.
 */
import { applicationResume, applicationStart } from '~/core/actions/app';
import { diningAndDrinksActions } from '~/core/actions/dining';
import { updateActiveShip } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userFeatureState } from '~/state/featureState';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

const { fetchDiningAndDrinks, fetchDiningAndDrinksSuccess } = diningAndDrinksActions;

/** Guests who have a booking or are aboard see their ship's page, once the ship is known. */
const pageIdOf = (state: RootState) => {
  // Either a coming booking or one of the two aboard states is enough. Without them a known ship
  // code is ignored.
  const hasShip =
    nextUpcomingBooking(state) || ['ON_SHIP_NO_MATCH', 'ON_SHIP_UNAUTH'].includes(userFeatureState(state));
  // The code is lowercased for the id: a ship code `AB` searches for `id:ab`. A missing or empty
  // code falls through to `default`, just as having no ship does.
  return (hasShip && shipCode(state)?.toLowerCase()) || 'default';
};

export const fetchDiningAndDrinksEpic = createContentRequestEpic({
  name: 'fetchDiningAndDrinks',
  triggeringActions: [applicationResume, applicationStart, fetchDiningAndDrinks, updateActiveShip],
  contentPath: (_action, state, { anchorSearch }) =>
    anchorSearch({ type: 'dininganddrinks', query: `id:${pageIdOf(state)},data.active:true` }),
  options: {
    filter: (_action, state) => userFeatureState(state) !== 'NO_NETWORK_AUTH',
    // True once no refresh of the ship's identity is pending. The page id is built from the ship
    // code, so a search made earlier could ask for the wrong page.
    delayWhen: (_action, state) => !appWaitingV2(state, [WAITING_KEYS.SHIP_IDENTITY_REFRESH]),
  },
  successActionCreator: (reply: SearchReply) => fetchDiningAndDrinksSuccess(resultsOf(reply)),
});
