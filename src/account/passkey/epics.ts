/*
 * Requests the passkey provider's data after a sign-in and stores the reply or the error through
 * the matching action, which the passkey reducer picks up.
 */
import {
  getPostLoginEnrollment,
  postLoginEnrollmentFailure,
  postLoginEnrollmentSuccess,
} from '~/core/actions/passkey';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { withTexts } from '~/core/helpers/shape';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** Fetches what the passkey provider needs to know about the guest who has just signed in. */
export const postLoginEnrollment = createRequestEpic({
  name: 'postLoginEnrollment',
  triggeringActions: [getPostLoginEnrollment],
  apiPath: `${AUTHENTICATION_PATH}/ownId`,
  // The token is taken from the action, so the request does not depend on the session already
  // being in the state. An empty token sends no request at all.
  apiOptions: ({ payload: { token } }) => asClient('mobile', { headers: { authToken: token } }),
  options: { filter: ({ payload: { token } }) => Boolean(token) },
  successActionCreator: (reply: { email?: string; token?: string }) =>
    postLoginEnrollmentSuccess(withTexts(reply, ['email', 'token'])),
  failureActionCreator: error => postLoginEnrollmentFailure(error),
});
