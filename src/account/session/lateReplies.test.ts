/*
 * Checks that replies to the requests of a guest who has left cannot disturb whoever uses the
 * phone next. The first test signs out with requests still open and answers them afterwards; the
 * second leaves one action unfinished and starts another sign-in over it. Both hold on to the old
 * requests, answer them late and then look at what the store contains. Ann's data mark the former
 * guest, and the token `t2` marks the next.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { syncUserDataAction, verifyMyCruiseConnectionAction } from '~/core/actions/account';
import { applicationResume, updateNetworkState } from '~/core/actions/app';
import { biometricsRetrievePassword } from '~/core/actions/biometrics';
import {
  chooseResetOptions,
  resetNewPassword,
  sendAnswer,
  verifyAccountEmail,
} from '~/core/actions/passwordReset';
import { keycardScan, registerUserAction, registerUserMultiAuthAction } from '~/core/actions/registration';
import {
  loginSuccess,
  logout,
  refreshToken,
  simpleLoginAction,
  startLogin,
  startOwnIdLogin,
} from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { userInfoToken } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const ann = { token: 't1', principal: 'ANNS', details: { corvelId: 'C1', userName: 'ANNS' } };

test('late replies for the previous guest never reach the store', () => {
  const { dispatch, requests, request, read } = startStore({
    past: [updateNetworkState('SHIP'), updateActiveShip({ code: 'AV' }), loginSuccess(ann)],
  });
  for (const ask of [
    applicationResume(),
    loginSuccess(ann),
    syncUserDataAction(),
    refreshToken('ANNS'),
    verifyMyCruiseConnectionAction(),
  ]) {
    dispatch(ask);
  }
  const late = requests.filter(({ type }) => type !== 'getContentJson');
  // Guards the loops below, which would pass without checking anything if the actions had sent no
  // requests.
  expect(late.length).toBeGreaterThan(5);

  dispatch(logout());
  request(`${SIGN_IN}/t1`).reply(204);
  const empty = read(state => state.account);
  // This first round of late replies falls while nobody is signed in; the second, below, falls
  // while Bob's sign-in still waits for its answer.
  for (const { reply } of late) reply([ann]);
  expect(read(state => state.account)).toEqual(empty);

  dispatch(startLogin({ email: 'bob@example.com', password: 'x' }));
  for (const { reply } of late) reply([ann]);
  request(SIGN_IN).reply({ token: 't2' });
  expect(read(userInfoToken)).toBe('t2');
  expect(JSON.stringify(read(state => state.account))).not.toContain('ANNS');
});

const EMAIL = 'ann@example.com';
const newPassword = resetNewPassword({
  email: EMAIL,
  form: 'RESET_PASSWORD_FROM_CODE',
  newPassword: 'New&Pass7',
  resetCode: '2468',
});
const account = { username: EMAIL, password: 'SetSail7!' };
const passkey = { jwtId: 'j1', token: 'p1', metadata: { loginId: EMAIL } };

const byPassword = startLogin({ email: 'bob@example.com', password: 'x' });
const byKeycard = simpleLoginAction({ form: 'SIMPLE_LOGIN_VERIFY_DETAILS', key: '7042', secret: 'x' });
const byPasskey = startOwnIdLogin('LOGIN', passkey, 'login');
/**
 * Alone, a second `startLogin` over an open one would be dropped as a second tap.
 * `biometricsRetrievePassword` makes the open one outdated, so it has to come first.
 */
const byFingerprint = [biometricsRetrievePassword('Bob?'), byPassword];
const byRegistration = registerUserAction('REGISTRATION', { username: 'bob@example.com', password: 'x' });
const bob = { token: 't2' };
const crew = { token: 't2', roles: ['CREW'] };

describe.each(['before', 'after'])('%s the next guest is signed in, a late reply changes nothing', order => {
  // Each row names what the previous guest left running, the reply it gets late, the next sign-in
  // and the reply to that. The new password is tried against several kinds of sign-in because a
  // finished reset signs in by itself.
  test.each([
    ['an address to reset', verifyAccountEmail(EMAIL), { verified: true }, byPassword, bob],
    ['a way to reset', chooseResetOptions('0'), { data: { emailOption: EMAIL } }, byPassword, bob],
    ['a security answer', sendAnswer('Rex', '1', EMAIL), { data: {} }, byPassword, bob],
    ['a new password', newPassword, 204, byPassword, bob],
    ['a new password, for the crew', newPassword, 204, byPassword, crew],
    ['a new password, after a keycard', newPassword, 204, byKeycard, bob],
    ['a new password, after a passkey', newPassword, 204, byPasskey, bob],
    ['a new password, after a registration', newPassword, 204, byRegistration, bob],
    ['a password, after a fingerprint', byPassword, ann, byFingerprint, bob],
    ['a password, after a passkey', byPassword, ann, byPasskey, bob],
    ['a keycard, after a password', byKeycard, ann, byPassword, bob],
    ['a passkey', startOwnIdLogin('GET_EMAIL', passkey, 'recover'), ann, byKeycard, bob],
    ['a scanned keycard', keycardScan('7042'), { id: '1001' }, byPassword, bob],
    ['a registration', registerUserAction('REGISTRATION', account), ann, byPassword, bob],
    ['a registration by passkey', registerUserMultiAuthAction('REGISTRATION', account), ann, byPassword, bob],
  ])('to %s', (_what, left, lateReply, signIn, next) => {
    const { dispatch, requests, read, history } = startStore({ past: [updateNetworkState('SHIP')] });
    dispatch(left);
    // Has to be read straight after the dispatch, while the last request is still the one that the
    // former guest caused.
    const late = requests.at(-1);
    for (const action of [signIn].flat()) dispatch(action);
    const current = requests.at(-1);
    // The count includes the next guest's own sign-in, so a request to `SIGN_IN` beyond it would
    // be an extra one, such as a finished password reset starts.
    const sent = requests.length;
    vi.advanceTimersByTime(10_000);
    if (order === 'before') late?.reply(lateReply);
    expect(read(userIsAuthenticated)).toBe(false);
    current?.reply(next);
    if (order === 'after') late?.reply(lateReply);

    expect(requests.slice(sent).map(({ path }) => path)).not.toContain(SIGN_IN);
    expect(read(userInfoToken)).toBe('t2');
    // `next` is compared by identity, so a row for the crew has to use the shared `crew` object,
    // not a copy of it.
    expect(history.location.pathname).toBe(next === crew ? '/crew' : '/');
  });
});
