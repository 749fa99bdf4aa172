/*
 * Tests the token check, both renewals by password and the renewal by data sync against a store
 * with a faked clock. Each test starts from past actions and dispatches the action that sets
 * things going. Where requests result, the test answers them itself with reply or fail, so it can
 * look at the state between two steps. The assertions read selectors, recorded actions and the
 * requests sent.
 */
import { Settings } from 'luxon';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import {
  loginSuccess,
  logout,
  refreshMyCruiseTokenAction,
  refreshRegisteredGuestTokenAction,
  registeredGuestTokenRefreshRequired,
  syncUserDataAndVerifyTokenAction,
  syncUserDataAndVerifyTokenFailure,
  syncUserDataAndVerifyTokenSuccess,
} from '~/core/actions/session';
import { openErrorToast, openSuccessToast } from '~/core/actions/toasts';
import { messages } from '~/messages/messages';
import { myCruiseTokenExpired, tokenRefreshRequiredSelector } from '~/state/account/session';
import { isWaitingFor } from '~/state/waiting';
import { validTokenCheck } from './validTokenCheck';

const RENEWAL = '/authentication/v2.0.0/companyCode/QEL/myCruiseRefresh';
/**
 * Ends in ann's token, as SYNC ends in her corvelId, so these paths have to change together with
 * her record below.
 */
const TOKEN = '/authentication/v2.0.0/companyCode/QEL/t1';
const SYNC = '/registration/v2.0.0/companyCode/QEL/syncUserData/corvelId/C1';

/**
 * PAST and FUTURE lie one second either side of the faked clock, which keeps the comparison close
 * to its limit.
 */
const PAST = '2025-06-01T11:59:59Z';
const FUTURE = '2025-06-01T12:00:01Z';
const ann = {
  token: 't1',
  roles: ['MOBILE_GUEST_LOGGED_IN'],
  details: { userName: 'ann@example.com', corvelId: 'C1' },
};
const signedIn = [updateNetworkState('CLOUD'), loginSuccess(ann)];

// Sets the clock to noon UTC before each test, the instant between PAST and FUTURE.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2025-06-01T12:00:00Z') }));
describe('the check of the tokens', () => {
  // The columns are the guest token's expiration, the refresh token's expiration, whether the
  // check passes and whether it starts a data sync. An expired refresh token fails the check even
  // while the guest token is still good.
  test.each([
    ['both are good', FUTURE, FUTURE, true, false],
    ["both are good in the phone's time zone", '2025-06-01T08:00:01', '2025-06-01T08:00:01', true, false],
    ['the refresh token can renew the other', PAST, FUTURE, true, true],
    ['the refresh token has expired', FUTURE, PAST, false, false],
    ['the refresh token is missing', FUTURE, undefined, false, false],
    ['the guest token is missing', undefined, FUTURE, false, false],
  ])('when %s', async (_case, guestToken, refreshToken, passes, renews) => {
    // New York is four hours behind UTC in June, so 08:00:01 without an offset means 12:00:01Z,
    // one second from now. Read as UTC it would be almost four hours old, and the second case
    // would fail. The setting is global to luxon and outlasts this test; the later dates carry a Z
    // and do not depend on it.
    Settings.defaultZone = 'America/New_York';
    const tokens = {
      registeredGuestTokenExpiration: guestToken,
      ssoRefreshTokenExpiration: refreshToken,
    };
    const { dispatch, actions } = startStore({
      past: [updateNetworkState('CLOUD'), loginSuccess({ ...ann, ...tokens })],
    });
    // Dispatching a thunk resolves even when the thunk throws, so the outcome has to be matched
    // instead of caught.
    const outcome = await dispatch(validTokenCheck());
    expect(validTokenCheck.fulfilled.match(outcome)).toBe(passes);
    expect(actions.some(syncUserDataAndVerifyTokenAction.match)).toBe(renews);
  });
});

describe('a renewal by password', () => {
  test('sends the current token, stores the new ones, and tells the guest', () => {
    const { dispatch, request, read, actions } = startStore({
      past: [...signedIn, registeredGuestTokenRefreshRequired()],
    });
    expect(read(tokenRefreshRequiredSelector)).toBe(true);
    // The blanks and the ampersand must reach the server unchanged, neither trimmed nor encoded.
    dispatch(refreshRegisteredGuestTokenAction({ password: ' a&b ' }));
    expect(JSON.parse(request(RENEWAL).options.body ?? '')).toEqual({
      key: 'ann@example.com',
      secret: ' a&b ',
      priorToken: 't1',
    });
    // The reply omits the roles, which shows below that a renewal merges into the stored user
    // instead of replacing it.
    request(RENEWAL).reply({ token: 't1', ssoRefreshToken: 's2' });
    expect(read(tokenRefreshRequiredSelector)).toBe(false);
    expect(read(state => state.account.user)).toMatchObject({ ssoRefreshToken: 's2', roles: ann.roles });
    expect(actions).toContainEqual(openSuccessToast(messages.tokenRefreshSuccess));
  });

  test('keeps the dialog open after a wrong password, which may be corrected at once', () => {
    const { dispatch, request, requests, read } = startStore({
      past: [...signedIn, registeredGuestTokenRefreshRequired()],
    });
    const refusal = { message: 'Unauthorized', status: 401 };
    dispatch(refreshRegisteredGuestTokenAction({ password: 'wrong' }));
    request(RENEWAL).fail(refusal);
    expect(read(tokenRefreshRequiredSelector)).toBe(true);
    expect(read(state => state.form.SECURITY_PASSWORD)).toMatchObject({ error: refusal });
    // A second request goes out only if the epic still listens after the failure.
    dispatch(refreshRegisteredGuestTokenAction({ password: 'right' }));
    expect(requests.filter(({ path }) => path === RENEWAL)).toHaveLength(2);
  });

  test('opens the booking site again', () => {
    const { dispatch, request, read, actions } = startStore({ past: signedIn });
    // No expiration for the booking site has been stored yet, which counts as expired before and
    // after the refusal.
    dispatch(refreshMyCruiseTokenAction({ password: 'wrong' }));
    request(RENEWAL).fail({ message: 'Unauthorized', status: 401 });
    expect(actions).toContainEqual(openErrorToast(messages.unableToVerifyAccount));
    expect(read(myCruiseTokenExpired)).toBe(true);

    dispatch(refreshMyCruiseTokenAction({ password: 'right' }));
    request(RENEWAL).reply({ myCruiseTokenExpiration: FUTURE });
    expect(read(myCruiseTokenExpired)).toBe(false);
  });
});

describe('a renewal by data sync', () => {
  const isRenewing = isWaitingFor(syncUserDataAndVerifyTokenAction.type);

  test('brings the data first and the tokens afterwards', () => {
    const { dispatch, request, requests, read, actions } = startStore({ past: signedIn });
    dispatch(syncUserDataAndVerifyTokenAction());
    // The token request must not go out yet, because it has to wait for the synced data.
    expect(requests.map(({ path }) => path)).toEqual([SYNC]);
    request(SYNC).reply(ann);
    // The wait spans both requests, so the first reply must not end it.
    expect(read(isRenewing)).toBe(true);
    request(TOKEN).reply({ ...ann, registeredGuestTokenExpiration: FUTURE });
    expect(actions).toContainEqual(syncUserDataAndVerifyTokenSuccess());
    expect(read(isRenewing)).toBe(false);
  });

  test.each([
    ['the data do not come', [SYNC]],
    ['the tokens do not come', [SYNC, TOKEN]],
  ])('ends when %s', (_case, paths) => {
    const { dispatch, request, read, actions } = startStore({ past: signedIn });
    dispatch(syncUserDataAndVerifyTokenAction());
    for (const path of paths) {
      // The last path listed is the one that fails, and those before it succeed. For [SYNC, TOKEN]
      // the sync is answered with ann and the token request gets the 500.
      if (path === paths.at(-1)) request(path).fail({ message: 'Oops', status: 500 });
      else request(path).reply(ann);
    }
    expect(actions).toContainEqual(syncUserDataAndVerifyTokenFailure());
    expect(read(isRenewing)).toBe(false);
  });

  test('ends with the session', () => {
    const { dispatch, read } = startStore({ past: signedIn });
    dispatch(syncUserDataAndVerifyTokenAction());
    // The sync is still unanswered here, so only the logout can end the wait.
    dispatch(logout());
    expect(read(isRenewing)).toBe(false);
  });
});
