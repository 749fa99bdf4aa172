/*
 * Runs the reset flow through a store with simulated requests: a test dispatches an action, finds
 * the request by its path, answers it with `reply` or `fail`, and then reads the state and the
 * location. `past` puts the store where it stands after the first step. `enterNewPassword` takes
 * the reset code from the route state that the step before it left, so a broken hand-over between
 * steps fails the test.
 */
import { describe, expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import {
  chooseResetOptions,
  resetNewPassword,
  saveEmail,
  sendAnswer,
  verifyAccountEmail,
} from '~/core/actions/passwordReset';
import { startOwnIdLogin } from '~/core/actions/session';
import { messages } from '~/messages/messages';
import { currentQuestion, userEmail } from '~/state/account/accountForms';
import { userIsAuthenticated } from '~/state/account/session';
import { type ResetPermission, resetCodeOf } from './resetCode';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const RESET = '/registration/v2.0.0/companyCode/QEL/mycruise';
/**
 * Contains a plus sign, which a form-encoded body must write as %2B, because a bare plus reads as
 * a space there.
 */
const EMAIL = 'ann+sea@example.com';
/**
 * The order matters: `past.slice(0, 1)` keeps the network state alone, for tests that begin before
 * an address is saved.
 */
const past = [updateNetworkState('SHIP'), saveEmail(EMAIL)];
/**
 * Status 400 lies in the range that `isRefused` takes for a rejected answer.
 */
const refusal = (secondaryStatusCode: string) => ({
  message: 'Refused',
  status: 400,
  data: { secondaryStatusCode },
});

type Store = ReturnType<typeof startStore>;

/**
 * Fits the JSON requests only. The sign-in body is form-encoded and is compared as plain text.
 */
const bodyOf = ({ request }: Store, path: string) => JSON.parse(request(path).options.body ?? '');

/** Submits the last step with the route state from the step before it. */
const enterNewPassword = (store: Store) => {
  // Checked first, because the state read next belongs to whatever location is current.
  expect(store.history.location.pathname).toBe('/forgotPassword/reset');
  const permission = store.history.location.state as ResetPermission;
  // Names the form that receives a failure. A typed code carries `fromResetCode`, and a code from
  // a correct answer does not.
  const form = permission.fromResetCode ? 'RESET_PASSWORD_FROM_CODE' : 'RESET_PASSWORD_FROM_SECURITY';
  const resetCode = resetCodeOf(permission);
  store.dispatch(resetNewPassword({ email: EMAIL, form, newPassword: 'New&Pass7', resetCode }));
};

describe('the e-mail address', () => {
  test('opens the next step when it has an account', () => {
    const { dispatch, request, read, history } = startStore({ past: past.slice(0, 1) });
    dispatch(verifyAccountEmail(EMAIL));
    expect(request(`${RESET}/verify`).options.searchParams).toEqual({ email: EMAIL });
    request(`${RESET}/verify`).reply({ verified: true });
    // The store began without an address, so this one can only have been saved by the
    // verification.
    expect(read(userEmail)).toBe(EMAIL);
    expect(history.location.pathname).toBe('/forgotPassword/resetOptions');
  });

  test('may be corrected at once when it has no account', () => {
    const { dispatch, request, read, history } = startStore({ past: past.slice(0, 1) });
    dispatch(verifyAccountEmail('an@example.com'));
    request(`${RESET}/verify`).reply({ verified: false });
    expect(read(state => state.form.GET_EMAIL)).toMatchObject({ error: messages.unverifiedEmailEntered });
    // The second try follows without a pause. If a time window dropped it, there would be no new
    // request to answer.
    dispatch(verifyAccountEmail(EMAIL));
    request(`${RESET}/verify`).reply({ verified: true });
    expect(history.location.pathname).toBe('/forgotPassword/resetOptions');
  });
});

// Sends the same action twice with a reply in between, and expects two requests on the path. The
// rows cover one epic from `createRequestEpic` and two from `createWriteEpic`.
test.each([
  ['address', verifyAccountEmail('an@example.com'), 'verify', { verified: false }],
  ['choice', chooseResetOptions('0'), 'resetPasswordOption', { data: { emailOption: EMAIL } }],
  [
    'answer',
    sendAnswer('Rex', '1', EMAIL),
    'verifySecurityQuestion',
    { data: { confirmationResetCode: 'c1' } },
  ],
])('the same %s may be sent again as soon as it is answered', (_step, send, path, reply) => {
  const { dispatch, request, requests } = startStore({ past });
  dispatch(send);
  request(`${RESET}/${path}`).reply(reply);
  dispatch(send);
  expect(requests.filter(sent => sent.path === `${RESET}/${path}`)).toHaveLength(2);
});

// The form starts with the number and holds the string after a click. Both become 0, the value of
// `RESET_OPTIONS.EMAIL`.
test.each([0, '0'])('sends instructions by e-mail when the form holds %o', choice => {
  const store = startStore({ past });
  store.dispatch(chooseResetOptions(choice));
  expect(bodyOf(store, `${RESET}/resetPasswordOption`)).toEqual({
    email: EMAIL,
    useEmail: true,
    useSecurityQuestion: false,
  });
  // The `emailOption` in this reply decides the next page, not the choice that was sent.
  store.request(`${RESET}/resetPasswordOption`).reply({ data: { emailOption: EMAIL } });
  expect(store.history.location.pathname).toBe('/forgotPassword/requestReceived');
});

// Two questions give the indexes 0 and 1. The 502 leaves the index at 0, and the first refusal
// moves it to 1. The second would make it 2, but `atQuestion` limits it to the length minus one,
// which is 1.
test('asks the security questions one after the other, and stays at the last', () => {
  const store = startStore({ past });
  const { dispatch, request, read, history } = store;
  dispatch(chooseResetOptions('1'));
  expect(bodyOf(store, `${RESET}/resetPasswordOption`)).toMatchObject({ useEmail: false });
  const securityQuestions = [
    { code: '1', description: 'First pet?' },
    { code: '2', description: 'Place of birth?' },
  ];
  // With no `emailOption` in the reply, the epic stores the questions and opens their screen.
  request(`${RESET}/resetPasswordOption`).reply({ data: { securityOption: { securityQuestions } } });
  expect(history.location.pathname).toBe('/forgotPassword/questions');

  const answers = `${RESET}/verifySecurityQuestion`;
  const answer = (text: string, code: string) => {
    dispatch(sendAnswer(text, code, EMAIL));
    return request(answers);
  };
  // 502 is outside 400 to 499, so it says nothing about the answer and the guest keeps the same
  // question.
  answer('Rex', '1').fail({ message: 'Bad Gateway', status: 502 });
  expect(read(currentQuestion)).toBe(0);
  answer('Max', '1').fail(refusal('PORTA-5005'));
  expect(read(currentQuestion)).toBe(1);
  answer('Portland', '2').fail(refusal('PORTA-5005'));
  expect(read(currentQuestion)).toBe(1);
  // The error still reaches the form at the last question, where the index cannot move on.
  expect(read(state => state.form.SECURITY_QUESTIONS)).toMatchObject({ error: refusal('PORTA-5005') });
  answer('Seattle', '2').reply({ data: { confirmationResetCode: 'c/1' } });
  // Four answers went to this path, and the lookup gives the last of them.
  expect(bodyOf(store, answers)).toEqual({ answer: 'Seattle', code: '2', email: EMAIL });

  enterNewPassword(store);
  expect(bodyOf(store, `${RESET}/resetPassword`)).toEqual({
    email: EMAIL,
    newPassword: 'New&Pass7',
    resetCode: 'c/1',
  });
  // The failure lands on the form named in the action, here the one for a code earned by an
  // answer.
  request(`${RESET}/resetPassword`).fail(refusal('PORTA-5006'));
  expect(read(state => state.form.RESET_PASSWORD_FROM_SECURITY)).toMatchObject({
    error: refusal('PORTA-5006'),
  });
});

describe('with a code from Guest Services', () => {
  // Goes as far as the automatic sign-in and leaves that request open, so each test can decide how
  // it ends.
  const resetByCode = () => {
    const store = startStore({ past });
    const state = { confirmationResetCode: { code: '2468' }, fromResetCode: true };
    // Puts in the route state that `ResetCodeForm` would pass, since no screen is rendered here.
    store.history.push('/forgotPassword/reset', state);
    enterNewPassword(store);
    expect(bodyOf(store, `${RESET}/resetPassword`)).toMatchObject({ resetCode: '2468' });
    // An empty reply is enough, because the epic takes the address and the password for the
    // sign-in from its own action.
    store.request(`${RESET}/resetPassword`).reply(204);
    // The ampersand in the password has to become %26, or the secret would end after 'New'.
    expect(store.request(SIGN_IN).options.body).toBe('key=ann%2Bsea%40example.com&secret=New%26Pass7');
    return store;
  };

  test('the guest is signed in with the new password', () => {
    const { request, read, history } = resetByCode();
    request(SIGN_IN).reply({ token: 't1' });
    expect(read(userIsAuthenticated)).toBe(true);
    expect(history.location.pathname).toBe('/forgotPassword/success');
  });

  test('the guest signs in manually when the automatic sign-in fails', () => {
    const { request, history } = resetByCode();
    // The password is already changed at this point, so the failure leads to the sign-in page and
    // not back to the reset form.
    request(SIGN_IN).fail(refusal('PORTA-9001'));
    expect(history.location.pathname).toBe('/login');
  });
});

test('a passkey makes the reset unnecessary', () => {
  const { dispatch, request, read, history } = startStore({ past });
  const passkey = { jwtId: 'j1', token: 'p1', metadata: { loginId: EMAIL } };
  // The same arguments as in `PasskeyRecovery`, apart from the login itself, which the widget
  // supplies there.
  dispatch(startOwnIdLogin('GET_EMAIL', passkey, 'recover', { fromPasswordReset: true, isOwnId: true }));
  request(SIGN_IN).reply({ token: 't1' });
  expect(history.location.pathname).toBe('/forgotPassword/success');
  expect(read(state => state.account.ownid.promptEnrollment.ownIdLogInSuccess)).toBe(true);
});
