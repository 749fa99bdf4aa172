import { biometricsRetrievePassword } from '~/core/actions/biometrics';
import { formFailed } from '~/core/actions/forms';
import {
  loginFail,
  simpleLoginAction,
  startLogin,
  startOwnIdLogin,
  type UserRecord,
} from '~/core/actions/session';
import { flattenFailure } from '~/core/api/failures';
import { formBody } from '~/core/api/requests';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { passkeyProvider } from '~/core/passkeyProvider';
import { checkedUser } from '../replies';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** The password is sent untrimmed, because leading or trailing spaces may be part of it. */
export const loginEpic = createRequestEpic({
  name: 'loginEpic',
  triggeringActions: [startLogin],
  // The biometric prompt opens over a sign-in that the last guest has left, for example at the end of a password reset.
  outdatedBy: [biometricsRetrievePassword, startOwnIdLogin, simpleLoginAction],
  type: 'postJson',
  apiPath: AUTHENTICATION_PATH,
  apiOptions: ({ values: { email, username = '', password } }) =>
    formBody('mobile', { key: email?.trim() || username, secret: password }),
  successActionCreator: (user: UserRecord, state, action, dependencies) =>
    dependencies.authSuccessProcessor(action, state, dependencies, action.values)(checkedUser(user)),
  failureActionCreator: (error, _state, { values }) => [
    loginFail(error, values.fromPasswordReset),
    formFailed(FORM_NAMES.LOGIN, error),
  ],
  waitingIdentifier: WAITING_KEYS.LOGIN,
});

export const ownIdLoginEpic = createRequestEpic({
  name: 'ownIdLoginEpic',
  triggeringActions: [startOwnIdLogin],
  // The keycard form and the biometric prompt do not wait for this request, so the next guest may overtake it.
  cancellingActions: [startLogin, simpleLoginAction],
  type: 'postJson',
  apiPath: AUTHENTICATION_PATH,
  apiOptions: ({ payload: { ownIdData } }) =>
    formBody('mobile', {
      key: ownIdData.metadata.loginId,
      ownIdJwtId: ownIdData.jwtId,
      ownIdToken: ownIdData.token,
    }),
  successActionCreator: (user: UserRecord, state, action, dependencies) =>
    dependencies.authSuccessProcessor(action, state, dependencies, action.payload.options)(checkedUser(user)),
  failureActionCreator: (error, _state, { payload: { form, type } }, { logEvent }) => {
    logEvent(ANALYTICS_EVENTS.OWNID_LOGIN_FAILURE, flattenFailure(error));
    passkeyProvider()?.redrawWidget(type);
    return formFailed(form, error);
  },
});
