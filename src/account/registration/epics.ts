/*
 * Turns registration actions into requests and each outcome into a list of actions for the store.
 * A keycard scan stores the guest id and opens the account step, and the secret questions are
 * loaded for the form to offer. The two submitting epics post the form to different addresses but
 * share their success and failure handlers. The request body draws on state that the first two
 * epics filled: the guest id and the question texts. An action in SIGN_IN_STARTS cancels the scan
 * and both submissions, but not the loading of the questions.
 */
import { getJsonError } from '~/core/actions/errors';
import { clearFormError, destroyForm, formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import {
  getSecretQuestions,
  keycardScan,
  registerUserAction,
  registerUserError,
  registerUserMultiAuthAction,
  registerUserSuccess,
  saveFidelioId,
  updateSecretQuestions,
} from '~/core/actions/registration';
import { loginFail, type UserRecord } from '~/core/actions/session';
import { refreshShip } from '~/core/actions/ship';
import { errorReply, flattenFailure } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { FORM_NAMES } from '~/core/constants/forms';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { ActionList, EpicDependencies } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { messages } from '~/messages/messages';
import { secretQuestions } from '~/state/account/accountForms';
import type { SecretQuestion } from '~/state/types/app';
import type { RootState } from '~/state/types/root';
import { resumeCardOfferOr } from '../cardOfferDetour';
import { checkedUser } from '../replies';
import { REGISTRATION_PATH } from '../servicePaths';
import { SIGN_IN_STARTS } from '../session/signIns';
import { multiAuthBody, registrationBody, userNameOf } from './requestBody';

const FORM = FORM_NAMES.REGISTRATION;

const toAccountStep = () => navigatePush('/registration/onboard/step/0');

/**
 * The form opens on success and on failure. A guest whom the keycard does not identify enters name and date
 * of birth.
 */
export const getFidelioIdFromCard = createRequestEpic({
  name: 'getFidelioIdFromCard',
  triggeringActions: [keycardScan],
  cancellingActions: SIGN_IN_STARTS,
  // There is no throttle, because the guest may scan again at once after a failed scan.
  options: { throttle: { time: 0 } },
  apiPath: ({ code }) => path`/guest/v1.0.0/user/id/${code}`,
  // If the reply yields no id, null is stored, and registrationBody then takes name and date of
  // birth from the form. The form error is cleared because an earlier failed scan may have left
  // its message there.
  successActionCreator: (reply: { id?: string }) => [
    saveFidelioId(withTexts(reply, ['id']).id ?? null),
    clearFormError(FORM),
    toAccountStep(),
  ],
  // The navigation comes before the error, because registrationFormEpic clears the form's error
  // when the guest arrives from outside registration.
  failureActionCreator: () => [toAccountStep(), formFailed(FORM, messages.keycardScanError)],
});

/**
 * The success handler below compares the form's error with this same constant, so both places have
 * to use it.
 */
const NO_QUESTIONS = messages.somethingWentWrongWaitFiveMinutes;

export const getSecretQuestionsEpic = createRequestEpic({
  name: 'getSecretQuestions',
  triggeringActions: [getSecretQuestions, refreshShip],
  apiPath: `${REGISTRATION_PATH}/mycruise/questions`,
  // The throw on an empty list comes before any action is built, so questions that are already
  // stored are not replaced by nothing.
  successActionCreator: (reply: readonly SecretQuestion[], state) => {
    const questions = recordsOf(reply).map(entry => withTexts(entry, ['question']));
    // Nobody can register without a question.
    if (questions.length === 0) throw new TypeError('The server has sent no questions');
    // Only this epic's own message is cleared. An error from a keycard scan or a failed submission
    // stays visible when the questions arrive.
    return [
      updateSecretQuestions(questions),
      state.form[FORM]?.error === NO_QUESTIONS && clearFormError(FORM),
    ];
  },
  failureActionCreator: (error, state) => [
    getJsonError(error),
    // The failure is shown only when no questions are stored to choose from.
    !secretQuestions(state)?.length && formFailed(FORM, NO_QUESTIONS),
  ],
  waitingIdentifier: getSecretQuestions.type,
});

/**
 * Both actions carry the form's name and its values, which is what lets them share the handlers
 * below.
 */
type Registration = ReturnType<typeof registerUserAction | typeof registerUserMultiAuthAction>;

/**
 * The list is built in full before it is returned. If checkedUser throws on a malformed reply, the
 * form is therefore not destroyed and no success is reported.
 */
const registered =
  (isOwnId: (action: Registration) => boolean) =>
  (user: UserRecord, state: RootState, action: Registration, dependencies: EpicDependencies): ActionList => [
    dependencies.authSuccessProcessor(action, state, dependencies, { isOwnId: isOwnId(action) })(
      checkedUser(user),
    ),
    destroyForm(action.form),
    registerUserSuccess(isOwnId(action)),
    resumeCardOfferOr('/', state),
  ];

/** With these codes the account exists, but the guest has to sign in manually. */
const LOGIN_NEEDED: readonly (string | undefined)[] = ['PORTA-5151', 'PORTA-5001', 'PORTA-5014'];

const registrationFailureActions = (
  error: RequestFailure,
  _state: RootState,
  { form, values }: Registration,
  { logEvent }: EpicDependencies,
): ActionList => {
  // A reply without a secondary code gives undefined, which is not in the list, so it is handled
  // as an ordinary failure and the form keeps its values.
  if (LOGIN_NEEDED.includes(errorReply(error).secondaryStatusCode)) {
    const state = { emailAddress: userNameOf(values), error: messages.loginToComplete };
    return [destroyForm(form), loginFail(error, false), navigatePush({ pathname: '/login', state })];
  }
  // Reached only when the account was not created under one of the codes above, so those cases are
  // not logged as passkey failures.
  if (values.ownIdData) logEvent(ANALYTICS_EVENTS.OWNID_USER_REGISTER_FAILURE, flattenFailure(error));
  return [formFailed(form, error), registerUserError(error)];
};

export const registerUser = createWriteEpic({
  name: 'registerUser',
  triggeringActions: [registerUserAction],
  cancellingActions: SIGN_IN_STARTS,
  type: 'postJson',
  apiPath: REGISTRATION_PATH,
  // The year 1980, month 05 and day 04 are joined as text to 19800504. With a stored guest id, the
  // birth date is null and the names are left undefined.
  apiOptions: ({ values }, state) => jsonBody('mobile', registrationBody(values, state)),
  successActionCreator: registered(() => false),
  failureActionCreator: registrationFailureActions,
});

/**
 * With ownIdData in the values, the body carries it and omits the password; otherwise it carries
 * the password. The success handler judges by the same field, so what is reported agrees with what
 * was sent.
 */
export const registerUserMultiAuth = createWriteEpic({
  name: 'registerUserMultiAuth',
  triggeringActions: [registerUserMultiAuthAction],
  cancellingActions: SIGN_IN_STARTS,
  type: 'postJson',
  apiPath: `${REGISTRATION_PATH}/multiAuth`,
  apiOptions: ({ values }, state) => jsonBody('mobile', multiAuthBody(values, state)),
  successActionCreator: registered(({ values }) => Boolean(values.ownIdData)),
  failureActionCreator: registrationFailureActions,
});
