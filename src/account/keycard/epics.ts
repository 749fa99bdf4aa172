/*
 * Sends the two requests of the keycard sign-in: one signs the guest in, the other looks up the
 * owner of a card. Each takes its form's name from the triggering action, so that a failure shows
 * on the form that asked. A successful sign-in goes on to the shared `authSuccessProcessor`, and a
 * successful lookup fills in the guest's name.
 */
import { changeFormField, formFailed } from '~/core/actions/forms';
import {
  simpleLoginAction,
  startLogin,
  startOwnIdLogin,
  type UserRecord,
  validateKeyCardAction,
} from '~/core/actions/session';
import { flattenFailure } from '~/core/api/failures';
import { formBody } from '~/core/api/requests';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { flattenObject, withoutKey } from '~/core/helpers/records';
import { MASK, omitSecrets } from '~/core/mask';
import { isOnShipNetwork } from '~/state/app';
import { checkedUser } from '../replies';
import { AUTHENTICATION_PATH } from '../servicePaths';
import { checkedOwner, type KeycardOwner, keycardPath } from './keycardPath';

/** The date of birth and the keycard's number, which is the user name, are credentials of this sign-in. */
const reportable = (user: UserRecord) => ({
  ...withoutKey(flattenObject(omitSecrets(user)), 'birthDate'),
  userName: MASK,
});

/**
 * Starting a password or OwnID sign-in cancels a pending keycard request, so its late reply cannot
 * sign the guest in over the newer attempt.
 */
export const simpleLogin = createRequestEpic({
  name: 'simpleLogin',
  triggeringActions: [simpleLoginAction],
  cancellingActions: [startLogin, startOwnIdLogin],
  type: 'postJson',
  apiPath: AUTHENTICATION_PATH,
  apiOptions: ({ payload: { key, secret } }) => formBody('keyCard', { key, secret }),
  successActionCreator: (reply: UserRecord, state, action, dependencies) => {
    // The reply is checked first, so both the analytics event and the sign-in work with the
    // checked user.
    const user = checkedUser(reply);
    dependencies.logEvent(ANALYTICS_EVENTS.SIMPLE_LOGIN_SUCCESS, reportable(user));
    return dependencies.authSuccessProcessor(action, state, dependencies)(user);
  },
  // The event gets a flattened failure, while the form gets the error as it came.
  failureActionCreator: (error, _state, { payload: { form } }, { logEvent }) => {
    logEvent(ANALYTICS_EVENTS.SIMPLE_LOGIN_ERROR, flattenFailure(error));
    return formFailed(form, error);
  },
  waitingIdentifier: WAITING_KEYS.LOGIN,
});

export const validateKeyCard = createRequestEpic({
  name: 'validateKeyCard',
  triggeringActions: [validateKeyCardAction],
  apiPath: ({ payload: { resBoardCC } }) => keycardPath(resBoardCC),
  options: {
    // An empty card number, or a device that is off the ship's network, sends no request and so
    // produces neither a name nor an error.
    filter: ({ payload: { resBoardCC } }, state) => resBoardCC !== '' && isOnShipNetwork(state),
  },
  // Writes the name into the form field that the details step reads with `useFormValues`.
  successActionCreator: (owner: KeycardOwner, _state, { payload: { form } }) =>
    changeFormField(form, 'guestName', checkedOwner(owner).guestName),
  failureActionCreator: (error, _state, { payload: { form } }) => formFailed(form, error),
});
