import { getParty, getPartyFail, getPartySuccess } from '~/core/actions/bookings';
import { loginSuccess, refreshToken } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordsOf } from '~/core/helpers/records';
import { userInfoPrincipal } from '~/state/account';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';

type Asker = ReturnType<typeof loginSuccess | typeof getParty>;

const askedFor = (action: Asker) => (getParty.match(action) ? action.principal : undefined);
const principalOf = (action: Asker, state: RootState) => askedFor(action) ?? userInfoPrincipal(state) ?? '';

/** A guest without a party, not even themselves, may be known to the ship by another principal by now. */
export const guestPartyEpic = createRequestEpic({
  name: 'guestPartyEpic',
  triggeringActions: [loginSuccess, getParty],
  apiPath: (action, state) => path`/guest/v1.0.0/user/${principalOf(action, state)}/party`,
  apiOptions: asClient('ship'),
  options: {
    filter: (_action, state) => Boolean(userInfoPrincipal(state)),
    // The last of several askers may be the one who knows the new principal.
    throttle: { trailing: true },
  },
  successActionCreator: (reply: readonly PartyMember[], state, action) => {
    const party = recordsOf(reply);
    return party.length > 0
      ? getPartySuccess(party, askedFor(action))
      : refreshToken(principalOf(action, state));
  },
  failureActionCreator: error => getPartyFail(error),
  waitingIdentifier: WAITING_KEYS.GET_BOOKING_PARTY,
});
