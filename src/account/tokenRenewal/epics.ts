/*
 * Sends the re-entered password to the server and turns the reply into actions, once for the web
 * account and once for the booking site. Both epics spread the same request description and differ
 * in their name, their trigger and what they do with the outcome.
 */
import { formFailed } from '~/core/actions/forms';
import {
  refreshMyCruiseTokenAction,
  refreshMyCruiseTokenSuccess,
  refreshRegisteredGuestTokenAction,
  registeredGuestTokenRefreshSuccess,
  type UserRecord,
} from '~/core/actions/session';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { messages } from '~/messages/messages';
import { userInfoDetails, userInfoToken } from '~/state/account/account';
import type { RootState } from '~/state/types/root';
import { checkedUser } from '../replies';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** Both renewals send the re-entered password and receive all tokens of the guest's web account. */
const renewal = {
  type: 'postJson',
  apiPath: `${AUTHENTICATION_PATH}/myCruiseRefresh`,
  // Only the password comes from the action. The user name and the prior token are read from the
  // state.
  apiOptions: ({ payload: { password } }: { payload: { password: string } }, state: RootState) =>
    jsonBody('mobile', {
      key: userInfoDetails(state)?.userName,
      secret: password,
      priorToken: userInfoToken(state),
    }),
} as const;

export const refreshRegisteredGuestToken = createRequestEpic({
  ...renewal,
  name: 'refreshRegisteredGuestToken',
  triggeringActions: [refreshRegisteredGuestTokenAction],
  // The first action stores the tokens and clears the flag that keeps the dialog open, and the
  // second tells the guest.
  successActionCreator: (user: UserRecord) => [
    registeredGuestTokenRefreshSuccess(checkedUser(user)),
    openSuccessToast(messages.tokenRefreshSuccess),
  ],
  // Goes to the form instead of a toast, since the dialog stays open for another try.
  failureActionCreator: error => formFailed(FORM_NAMES.SECURITY_PASSWORD, error),
});

/** Renews the booking site's token before the guest changes something there. */
export const refreshMyCruiseToken = createRequestEpic({
  ...renewal,
  name: 'refreshMyCruiseToken',
  triggeringActions: [refreshMyCruiseTokenAction],
  successActionCreator: (user: UserRecord) => refreshMyCruiseTokenSuccess(checkedUser(user)),
  // No form is open any more at this point, so a toast has to report the refusal.
  failureActionCreator: () => openErrorToast(messages.unableToVerifyAccount),
});
