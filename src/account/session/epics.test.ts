/*
 * Runs the sign-in epics inside a store from `startStore` and checks both ends: the request that
 * an action causes, and the state, cookies, events or form error that follow its answer. A test
 * dispatches a sign-in, looks the request up by its path, calls `reply` or `fail` on it and reads
 * the store through selectors. Time passes only by advancing the timers. Password, keycard and
 * passkey share the path `SIGN_IN` and differ in the body and, for the keycard, in `Client-Id`.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import {
  loginSuccess,
  simpleLoginAction,
  startLogin,
  startOwnIdLogin,
  validateKeyCardAction,
} from '~/core/actions/session';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { userInfoDetails, userInfoParty, userInfoToken } from '~/state/account/account';
import { userCruiseBookingsUnsorted } from '~/state/account/bookings';
import { userAuthType, userIsAuthenticated } from '~/state/account/session';
import { isWaitingFor } from '~/state/waiting';
import { describeFormError, type FormLevelError } from '~/widgets/forms/describeFormError';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const ann = {
  token: 't1',
  principal: '1001',
  roles: ['MOBILE_GUEST_LOGGED_IN'],
  details: { userName: 'ann@example.com', birthDate: '1970-03-05', bookings: [{ bookingNumber: 'B1' }] },
};
const past = [updateNetworkState('CLOUD')];
const aboard = [updateNetworkState('SHIP')];
const refusal = (status: number, secondaryStatusCode: string) => ({
  message: 'Refused',
  status,
  data: { secondaryStatusCode },
});

describe('with a password', () => {
  test('sends the trimmed address and the password as typed, both encoded', () => {
    const { dispatch, request, read } = startStore({ past });
    // The spaces around the address go, but those around the password stay. Form encoding writes a
    // space as `+`, so the real plus in `ann+sea` has to become `%2B`, and `&` and `=` become
    // `%26` and `%3D` lest they split the password into further fields.
    dispatch(startLogin({ email: ' ann+sea@example.com ', password: ' a&b=c ' }));
    expect(read(isWaitingFor('LOGIN'))).toBe(true);
    const { type, options, reply } = request(SIGN_IN);
    expect(type).toBe('postJson');
    expect(options).toMatchObject({
      headers: {
        'Client-Id': 'mobile',
        'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8',
      },
      body: 'key=ann%2Bsea%40example.com&secret=+a%26b%3Dc+',
    });
    reply(ann);
    expect(read(userAuthType)).toBe('AUTHENTICATED_FULL');
    expect(read(userInfoDetails)).toEqual({ userName: 'ann@example.com', birthDate: '1970-03-05' });
    // Bookings arrive inside `details` but are read through a selector of their own, which is why
    // the details above lack them.
    expect(read(userCruiseBookingsUnsorted)).toEqual([{ bookingNumber: 'B1' }]);
    expect(read(isWaitingFor('LOGIN'))).toBe(false);
  });

  test('takes the user name that the keychain has kept', () => {
    const { dispatch, request } = startStore({ past });
    dispatch(startLogin({ username: '123456789', password: 'x' }));
    expect(request(SIGN_IN).options.body).toBe('key=123456789&secret=x');
  });

  test('sends nothing for a second tap', () => {
    const { dispatch, requests } = startStore({ past });
    dispatch(startLogin({ email: 'ann@example.com', password: 'x' }));
    // The first request is still unanswered after three seconds, so the second tap is dropped
    // instead of replacing it.
    vi.advanceTimersByTime(3000);
    dispatch(startLogin({ email: 'ann@example.com', password: 'x' }));
    expect(requests.filter(({ path }) => path === SIGN_IN)).toHaveLength(1);
  });

  test('sends a crew member to crew mode', () => {
    const { dispatch, request, history, cookies } = startStore({ past });
    dispatch(startLogin({ email: 'crew@example.com', password: 'x' }));
    request(SIGN_IN).reply({ ...ann, roles: ['CREW'] });
    expect(history.location.pathname).toBe('/crew');
    // One cookie each for the roles, the principal and the whole user.
    expect(cookies).toHaveLength(3);
  });
});

describe('with the keycard', () => {
  const secret = '7042:1970-03-05';

  test('looks up its owner, on the ship only', () => {
    // The slash in the number shows that it is encoded: as `70%2F42` it stays one segment of the
    // path instead of starting another.
    const scanned = validateKeyCardAction({ resBoardCC: '70/42', form: 'SIMPLE_LOGIN_VERIFY_DETAILS' });
    const ashore = startStore({ past });
    ashore.dispatch(scanned);
    expect(ashore.requests.some(({ path }) => path.includes('keyCard'))).toBe(false);

    const { dispatch, request, read } = startStore({ past: aboard });
    dispatch(scanned);
    request(`${SIGN_IN}/keyCard/validate/70%2F42`).reply({ guestName: 'Ann Lee' });
    expect(read(state => state.form.SIMPLE_LOGIN_VERIFY_DETAILS)).toMatchObject({
      values: { guestName: 'Ann Lee' },
    });
  });

  test('grants limited access, and reports neither token nor credentials', () => {
    const { dispatch, request, read, logEvent } = startStore({ past: aboard });
    dispatch(simpleLoginAction({ form: 'SIMPLE_LOGIN_VERIFY_DETAILS', key: '7042010010', secret }));
    expect(request(SIGN_IN).options).toMatchObject({
      headers: { 'Client-Id': 'keyCard' },
      body: 'key=7042010010&secret=7042%3A1970-03-05',
    });
    // Here the user name is the keycard number that served as the key, so it must reach the log
    // only as `***`. The event is compared as a whole: a `token`, `ssoRefreshToken` or `birthDate`
    // in it would fail the test.
    const details = { ...ann.details, userName: '7042010010' };
    request(SIGN_IN).reply({ ...ann, details, ssoRefreshToken: 's1', roles: ['KEYCARD_GUEST_LOGGED_IN'] });
    expect(read(userAuthType)).toBe('AUTHENTICATED_SIMPLE');
    expect(logEvent).toHaveBeenCalledWith('SIMPLE_LOGIN_SUCCESS', {
      principal: '1001',
      roles: ['KEYCARD_GUEST_LOGGED_IN'],
      userName: '***',
      bookings: ann.details.bookings,
    });
  });
});

const family = [{ userID: '1001', firstName: 'Ann', lastName: 'Lee' }];
// Each row gives the identity in the second guest's reply and the party expected afterwards.
// Either a `principal` or a `userName` equal to Ann's is enough to keep her party; the address
// typed at sign-in matches neither and does not count.
test.each([
  ['the ship’s id, is the same guest', { principal: '1001' }, family],
  ['the user name, is the same guest', { details: { userName: 'ann@example.com' } }, family],
  ['nothing, is another guest, who learns nothing of the first', {}, []],
])('whoever signs in on top of another session, and shares %s', (_case, identity, party) => {
  const { dispatch, request, read } = startStore({
    past: [...aboard, loginSuccess(ann), getPartySuccess(family)],
  });
  dispatch(startLogin({ email: 'somebody@example.com', password: 'x' }));
  request(SIGN_IN).reply({ token: 't2', ...identity });
  expect(read(userInfoToken)).toBe('t2');
  expect(read(userInfoParty)).toEqual(party);
});

test('a passkey signs in without a password, and its button is rendered again after a failure', () => {
  const { dispatch, request, read, logEvent } = startStore({ past });
  const redrawWidget = vi.fn();
  window.passkeyProvider = { init: vi.fn(), showWidget: vi.fn(), redrawWidget };
  const passkey = { jwtId: 'j/1', token: 'p1', metadata: { loginId: 'ann@example.com' } };
  dispatch(startOwnIdLogin('LOGIN', passkey, 'login', { isOwnId: true }));
  request(SIGN_IN).fail(refusal(400, 'PORTA-1000'));
  // The third argument of the action, `login`, comes back as the argument of `redrawWidget`. The
  // event below carries the status and the code side by side, although the refusal nests the code
  // in `data`.
  expect(redrawWidget).toHaveBeenCalledWith('login');
  expect(logEvent).toHaveBeenCalledWith(
    'OWNID_LOGIN_FAILURE',
    expect.objectContaining({ status: 400, secondaryStatusCode: 'PORTA-1000' }),
  );

  vi.advanceTimersByTime(5000);
  dispatch(startOwnIdLogin('LOGIN', passkey, 'login', { isOwnId: true }));
  // The key is the passkey's `loginId`, and the two passkey values stand where the password's
  // `secret` would be.
  expect(request(SIGN_IN).options.body).toBe('key=ann%40example.com&ownIdJwtId=j%2F1&ownIdToken=p1');
  request(SIGN_IN).reply(ann);
  expect(read(state => state.account.ownid.promptEnrollment.ownIdLogInSuccess)).toBe(true);
});

const byPassword = startLogin({ email: 'ann@example.com', password: 'x' });
const byKeycard = simpleLoginAction({ form: 'SIMPLE_LOGIN_VERIFY_DETAILS', key: '7042', secret: 'x' });
/**
 * Names a form other than `LOGIN`, to show that a passkey's error lands on the form given in the
 * action.
 */
const byPasskey = startOwnIdLogin(
  'SECURITY_PASSWORD',
  { jwtId: 'j1', token: 'p1', metadata: { loginId: 'ann@example.com' } },
  'login',
);

// The columns are the sign-in, the form that must show the error, the failure, and the key of the
// expected message. The same refusal, 401 with `PORTA-5150`, reads `invalidLogin` on `LOGIN` but
// `tokenRefreshFailure` on `SECURITY_PASSWORD`, so the text depends on the form as well as on the
// code.
test.each([
  [byPassword, 'LOGIN', refusal(401, 'PORTA-5150'), 'invalidLogin'],
  [byPassword, 'LOGIN', refusal(403, 'PORTA-9001'), 'lockedOut'],
  [byPassword, 'LOGIN', refusal(404, 'PORTA-1000'), 'guestNotFoundLogin'],
  [byPassword, 'LOGIN', refusal(500, 'PORTA-9999'), 'genericLoginError'],
  [byPassword, 'LOGIN', new Error('No Network'), 'networkProblem'],
  [byPassword, 'LOGIN', 'no answer', 'networkProblem'],
  [byKeycard, 'SIMPLE_LOGIN_VERIFY_DETAILS', refusal(401, 'PORTA-3006'), 'simpleLoginDetailsMismatch'],
  [byPasskey, 'SECURITY_PASSWORD', refusal(401, 'PORTA-5150'), 'tokenRefreshFailure'],
] satisfies [object, FormName, object | string, keyof typeof messages][])(
  '%o fails on the form %s with %o, and changes nothing else',
  (signIn, form, failure, message) => {
    const { dispatch, request, read } = startStore({ past });
    dispatch(signIn);
    // A string in the failure column means that no answer comes: half a minute passes and the
    // request times out, which gives the same message as having no network.
    if (typeof failure === 'string') vi.advanceTimersByTime(30_000);
    else request(SIGN_IN).fail(failure);
    const { error, submitFailed } = read(state => state.form[form]) as {
      error?: FormLevelError;
      submitFailed?: boolean;
    };
    expect(submitFailed).toBe(true);
    expect(describeFormError(error, form, true)?.text).toBe(messages[message]);
    expect(read(userIsAuthenticated)).toBe(false);
    // The waiting key set at the start has to go after a failure too, not just after a success.
    expect(read(state => state.app.waiting)).toEqual([]);
  },
);
