import { type ContactReply, getContactInfoSuccess, refreshContactInfo } from '~/core/actions/account';
import { barclaysApplicationActions } from '~/core/actions/cardOffer';
import { loginSuccess } from '~/core/actions/session';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordOf } from '~/core/helpers/records';
import { userIsAuthenticated } from '~/state/session';
import { REGISTRATION_PATH } from '../servicePaths';

const { setFetchedContact } = barclaysApplicationActions;

/** The card offer waits for the end of this request, whatever its outcome. */
export const getContactInfo = createRequestEpic({
  name: 'getContactInfo',
  triggeringActions: [loginSuccess, refreshContactInfo],
  apiPath: `${REGISTRATION_PATH}/contact`,
  options: { filter: (_action, state) => userIsAuthenticated(state), throttle: { untilFailure: true } },
  successActionCreator: (reply: ContactReply) => [
    getContactInfoSuccess(recordOf(reply)),
    setFetchedContact(true),
  ],
  failureActionCreator: () => setFetchedContact(true),
  waitingIdentifier: 'GET_CONTACT_INFO',
});
