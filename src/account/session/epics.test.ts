import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { startLogin, startOwnIdLogin } from '~/core/actions/session';
import { userInfoDetails } from '~/state/account';
import { userCruiseBookingsUnsorted } from '~/state/bookings';
import { userAuthType, userIsAuthenticated } from '~/state/session';
import { isWaitingFor } from '~/state/waiting';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const ann = {
  token: 't1',
  principal: '1001',
  roles: ['MOBILE_GUEST_LOGGED_IN'],
  details: { userName: 'ann@example.com', bookings: [{ bookingNumber: 'B1' }] },
};
const past = [updateNetworkState('CLOUD')];

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('signs in with the trimmed address and the password as typed, both encoded', () => {
  const { dispatch, request, read } = startStore({ past });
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
  expect(read(userInfoDetails)).toEqual({ userName: 'ann@example.com' });
  expect(read(userCruiseBookingsUnsorted)).toEqual([{ bookingNumber: 'B1' }]);
  expect(read(isWaitingFor('LOGIN'))).toBe(false);
});

test('signs in with the user name that the keychain has kept', () => {
  const { dispatch, request } = startStore({ past });
  dispatch(startLogin({ username: '123456789', password: 'x' }));
  expect(request(SIGN_IN).options.body).toBe('key=123456789&secret=x');
});

test('a wrong password shows on the form and changes nothing else', () => {
  const { dispatch, request, read } = startStore({ past });
  dispatch(startLogin({ email: 'ann@example.com', password: 'x' }));
  const refusal = { message: 'Unauthorized', status: 401, data: { secondaryStatusCode: 'PORTA-5150' } };
  request(SIGN_IN).fail(refusal);
  expect(read(userIsAuthenticated)).toBe(false);
  expect(read(isWaitingFor('LOGIN'))).toBe(false);
  expect(read(state => state.form.LOGIN)).toMatchObject({ error: refusal, submitFailed: true });
});

test('a crew member lands in the crew’s own part of the app', () => {
  const { dispatch, request, history, cookies } = startStore({ past });
  dispatch(startLogin({ email: 'crew@example.com', password: 'x' }));
  request(SIGN_IN).reply({ ...ann, roles: ['CREW'] });
  expect(history.location.pathname).toBe('/crew');
  expect(cookies).toHaveLength(3);
});

test('a passkey signs in without a password; after a failure its button is drawn anew', () => {
  const { dispatch, request, read, logEvent } = startStore({ past });
  const redrawWidget = vi.fn();
  window.passkeyProvider = { showWidget: vi.fn(), redrawWidget };
  const passkey = { jwtId: 'j/1', token: 'p1', metadata: { loginId: 'ann@example.com' } };
  dispatch(startOwnIdLogin('GET_EMAIL', passkey, 'recover', { fromPasswordReset: true, isOwnId: true }));
  request(SIGN_IN).fail({ message: 'Bad Request', status: 400, data: { secondaryStatusCode: 'PORTA-1000' } });
  expect(redrawWidget).toHaveBeenCalledWith('recover');
  expect(read(state => state.form.GET_EMAIL)).toMatchObject({ error: { status: 400 } });
  expect(logEvent).toHaveBeenCalledWith(
    'OWNID_LOGIN_FAILURE',
    expect.objectContaining({ status: 400, secondaryStatusCode: 'PORTA-1000' }),
  );

  vi.advanceTimersByTime(5000);
  dispatch(startOwnIdLogin('GET_EMAIL', passkey, 'recover', { fromPasswordReset: true, isOwnId: true }));
  expect(request(SIGN_IN).options.body).toBe('key=ann%40example.com&ownIdJwtId=j%2F1&ownIdToken=p1');
  request(SIGN_IN).reply(ann);
  expect(read(state => state.account.ownid.promptEnrollment.ownIdLogInSuccess)).toBe(true);
});
