/*
 * Carries a reset from the e-mail address to a signed-in guest. A step's action becomes a request,
 * and its success opens the next screen: a verified address leads to the options, an option to the
 * inbox notice or the questions, and a right answer to the new password. The new password then
 * starts a login, whose outcome `resetPasswordNavigation` turns into the last page. Failed
 * requests report to the form they came from, and a starting sign-in or registration cancels those
 * still pending.
 */
import { filter, map, mergeMap } from 'rxjs';
import { clearFormField, formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import {
  chooseResetOptions,
  clearCurrentQuestion,
  populateSecurityQuestions,
  resetNewPassword,
  saveEmail,
  sendAnswer,
  updateCurrentQuestion,
  verifyAccountEmail,
  verifyAccountEmailJex,
  verifyAccountEmailNormal,
} from '~/core/actions/passwordReset';
import { loginFail, loginSuccess, startLogin } from '~/core/actions/session';
import { asClient, jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { messages } from '~/messages/messages';
import { byFleetCode, FLEET_CODE } from '~/settings';
import { userEmail } from '~/state/account/accountForms';
import type { SecurityQuestion } from '~/state/types/app';
import { REGISTRATION_PATH } from '../servicePaths';
import { SIGN_IN_OR_REGISTRATION_STARTS } from '../session/signIns';
import { RESET_OPTIONS } from './resetOptions';

/**
 * The address must be in the store before the navigation, or `ResetStepRoute` would find none and
 * send the guest back to the first step.
 */
const resetFor = (email: string) => [saveEmail(email), navigatePush('/forgotPassword/resetOptions')];

/**
 * Chosen once, when the module loads. QEL and VOQ ask the server about the address, and JEX does
 * not.
 */
const verifyForFleet = byFleetCode({
  QEL: verifyAccountEmailNormal,
  VOQ: verifyAccountEmailNormal,
  JEX: verifyAccountEmailJex,
});

/**
 * Turns the general action into the fleet's own, so the screens can dispatch one action whatever
 * the fleet.
 */
export const verifyEmail: AppEpic = action$ =>
  action$.pipe(
    filter(verifyAccountEmail.match),
    map(({ payload }) => verifyForFleet(payload)),
  );

export const verifyEmailEpic = createRequestEpic({
  name: 'verifyEmailEpic',
  triggeringActions: [verifyAccountEmailNormal],
  cancellingActions: SIGN_IN_OR_REGISTRATION_STARTS,
  apiPath: `${REGISTRATION_PATH}/mycruise/verify`,
  apiOptions: ({ payload }) => asClient('mobile', { searchParams: { email: payload } }),
  // The form blocks a second tap. A time window would also drop the next try after an unknown address.
  options: { filter: () => FLEET_CODE !== 'JEX', throttle: { time: 0 } },
  // An address without an account is still a successful reply, with `verified` false or absent.
  // Its error therefore has to be made here, as the failure handler never sees it.
  successActionCreator: ({ verified }: { verified?: boolean }, _state, { payload }) =>
    verified ? resetFor(payload) : formFailed(FORM_NAMES.GET_EMAIL, messages.unverifiedEmailEntered),
  failureActionCreator: error => formFailed(FORM_NAMES.GET_EMAIL, error),
  waitingIdentifier: WAITING_KEYS.GET_EMAIL,
});

/**
 * Takes the address as given, without a request, so an unknown address raises no error at this
 * step. `mergeMap` emits the two actions of `resetFor` one by one, where `map` would emit the
 * array itself.
 */
export const verifyEmailJEXEpic: AppEpic = action$ =>
  action$.pipe(
    filter(verifyAccountEmailJex.match),
    filter(() => FLEET_CODE === 'JEX'),
    mergeMap(({ payload }) => resetFor(payload)),
  );

interface ResetOptionReply {
  data: {
    /** The address to which the instructions went. */
    emailOption?: string;
    /**
     * Read only when `emailOption` is missing or empty.
     */
    securityOption: { securityQuestions: readonly SecurityQuestion[] };
  };
}

export const choosePasswordResetOption = createWriteEpic({
  name: 'choosePasswordResetOption',
  triggeringActions: [chooseResetOptions],
  cancellingActions: SIGN_IN_OR_REGISTRATION_STARTS,
  type: 'postJson',
  apiPath: `${REGISTRATION_PATH}/mycruise/resetPasswordOption`,
  apiOptions: ({ valueIndex }, state) => {
    // 0 and '0' both mean e-mail, and every other value counts as the security questions.
    // `ResetOptionsForm` therefore has to deal with the reset code before it dispatches.
    const useEmail = Number(valueIndex) === RESET_OPTIONS.EMAIL;
    return jsonBody('mobile', { email: userEmail(state), useEmail, useSecurityQuestion: !useEmail });
  },
  // The questions are stored before the navigation, because `SecurityQuestionScreen` redirects to
  // the first step when it finds none. Storing them also sets the index to the first question.
  successActionCreator: ({ data: { emailOption, securityOption } }: ResetOptionReply) =>
    emailOption
      ? navigatePush('/forgotPassword/requestReceived')
      : [
          clearCurrentQuestion(),
          populateSecurityQuestions(
            recordsOf(securityOption.securityQuestions).map(question => withTexts(question, ['description'])),
          ),
          navigatePush('/forgotPassword/questions'),
        ],
  failureActionCreator: error => formFailed(FORM_NAMES.PASSWORD_RESET_OPTIONS, error),
  waitingIdentifier: WAITING_KEYS.SEND_RESET_PREFERENCES,
});

/** Whether the server rejected the answer (a 4xx status), as opposed to a network or server failure. */
const isRefused = ({ status = 0 }: RequestFailure) => status >= 400 && status < 500;

export const sendSecurityAnswer = createWriteEpic({
  name: 'sendSecurityAnswer',
  triggeringActions: [sendAnswer],
  cancellingActions: SIGN_IN_OR_REGISTRATION_STARTS,
  type: 'postJson',
  apiPath: `${REGISTRATION_PATH}/mycruise/verifySecurityQuestion`,
  apiOptions: ({ answer, code, email }) => jsonBody('mobile', { answer, code, email }),
  // `data` keeps its shape in the route state, because `resetCodeOf` looks for
  // `data.confirmationResetCode` there.
  successActionCreator: ({ data }: { data: { confirmationResetCode: string } }) =>
    navigatePush({ pathname: '/forgotPassword/reset', state: { data } }),
  // A 400 moves on to the next question and empties the field for it. A 502 puts `false` in place
  // of those two actions, so the guest can send the same answer again. The error is shown in both
  // cases.
  failureActionCreator: error => [
    isRefused(error) && [updateCurrentQuestion(), clearFormField(FORM_NAMES.SECURITY_QUESTIONS, 'answer')],
    formFailed(FORM_NAMES.SECURITY_QUESTIONS, error),
  ],
  waitingIdentifier: WAITING_KEYS.SEND_SECURITY_ANSWER,
});

export const resetPassword = createWriteEpic({
  name: 'resetPassword',
  triggeringActions: [resetNewPassword],
  cancellingActions: SIGN_IN_OR_REGISTRATION_STARTS,
  type: 'postJson',
  apiPath: `${REGISTRATION_PATH}/mycruise/resetPassword`,
  apiOptions: ({ resetPasswordInfo: { email, resetCode, newPassword } }) =>
    jsonBody('mobile', { email, resetCode, newPassword }),
  // The reply holds nothing that is needed, so the login uses the address and password that were
  // just sent. `fromPasswordReset` has to go with them, or `resetPasswordNavigation` would ignore
  // the outcome of the login.
  successActionCreator: (_reply, _state, { resetPasswordInfo: { email, newPassword } }) => [
    startLogin({ email, password: newPassword, fromPasswordReset: true }),
    clearCurrentQuestion(),
  ],
  // Typed codes and codes earned by an answer both end in this request, so the action itself names
  // the form that shows the error.
  failureActionCreator: (error, _state, { resetPasswordInfo: { form } }) => formFailed(form, error),
  waitingIdentifier: WAITING_KEYS.RESET_PASSWORD,
});

/** Navigates after the sign-in that ends a password reset. */
export const resetPasswordNavigation: AppEpic = action$ =>
  action$.pipe(
    filter(action => loginSuccess.match(action) || loginFail.match(action)),
    filter(({ fromPasswordReset }) => Boolean(fromPasswordReset)),
    map(({ type }) => navigatePush(type === loginSuccess.type ? '/forgotPassword/success' : '/login')),
  );
