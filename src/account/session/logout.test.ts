/*
 * Signs Ann out in each way the request can end and checks that nothing of her is left in the
 * store, the stored state or the notifications. The actions in `signedIn` fill the store, `logout`
 * is dispatched, and the request for `SESSION` is answered, failed or left to time out. Further
 * tests cover the target page, a sign-in that overtakes the sign-out, and a sign-out without a
 * token.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateNetworkState } from '~/core/actions/app';
import { setBiometricsEnabled } from '~/core/actions/biometrics';
import { getPartySuccess } from '~/core/actions/bookings';
import { changeFormField } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, logout, startLogin } from '~/core/actions/session';
import { userInfoToken } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { biometrics } from '~/state/device';
import type { RootState } from '~/state/types/root';

const SESSION = '/authentication/v2.0.0/companyCode/QEL/ANNS%2FTOKEN';
/**
 * Each value here contains `ANNS`, and the party, form and route below carry it too, so one text
 * search over a slice finds what is left of her. The slash in the token must arrive as `%2F` in
 * `SESSION`, or the path would gain a segment.
 */
const ann = {
  token: 'ANNS/TOKEN',
  principal: 'ANNS-PRINCIPAL',
  details: { userName: 'ANNS@EXAMPLE.COM', bookings: [{ bookingNumber: 'ANNS-BOOKING' }] },
};
const signedIn = [
  updateNetworkState('CLOUD'),
  loginSuccess(ann),
  getPartySuccess([{ userID: 'ANNS-PRINCIPAL', firstName: 'ANNS-NAME', lastName: 'Lee' }]),
  setBiometricsEnabled(true),
  changeFormField('EDIT_CONTACT_INFO', 'city', 'ANNS-CITY'),
  navigatePush({
    pathname: '/account/statement/ANNS-BOOKING/7',
    search: '',
    hash: '',
    key: '',
    state: { from: 'ANNS-HOME' },
  }),
];

/** Returns the slices that still hold any of the guest's data. */
const tracesOf = (state: RootState) =>
  Object.entries(state).flatMap(([slice, value]) => (JSON.stringify(value).includes('ANNS') ? [slice] : []));

describe('signing out', () => {
  test.each([
    ['the server agrees', session => session.reply(204)],
    ['the server fails', session => session.fail({ message: 'Oops', status: 500 })],
    ['the phone is offline', session => session.fail(new Error('No Network'))],
    ['nobody answers', () => vi.advanceTimersByTime(5_000)],
  ] satisfies [string, (session: ReturnType<ReturnType<typeof startStore>['request']>) => void][])(
    'leaves nothing of the guest behind when %s',
    (_case, answer) => {
      const cancelAll = vi.fn();
      const phone = { localNotifications: { cancelAll, hasPermission: () => {} } as never };
      const { dispatch, request, read, history, stored, cookies } = startStore({ past: signedIn, phone });
      // Puts a copy of the state into storage first, so that the empty storage at the end proves a
      // purge.
      stored.set('persist:root', JSON.stringify(read(state => state)));
      dispatch(logout());
      // The guest stays signed in until the request has ended, whichever way it ends.
      expect(read(userIsAuthenticated)).toBe(true);
      answer(request(SESSION));

      expect(read(tracesOf)).toEqual([]);
      expect(stored.size).toBe(0);
      // These are the three deletions, written although Ann is no crew member, because the cookies
      // go at each completed sign-out.
      expect(cookies).toHaveLength(3);
      expect(cancelAll).toHaveBeenCalled();
      expect(history.location).toMatchObject({ pathname: '/landing' });
      // `signedIn` has switched this setting on, and it has to outlive the sign-out.
      expect(read(biometrics).enabled).toBe(true);
    },
  );

  test('does not wait for a check of the network', () => {
    const { dispatch, read } = startStore({ past: [...signedIn, updateNetworkState('PENDING')] });
    dispatch(logout());
    // Five seconds is the timeout of the sign-out request, so by then the guest must be out even
    // though the network state is still `PENDING`.
    vi.advanceTimersByTime(5_000);
    expect(read(userIsAuthenticated)).toBe(false);
  });

  test('navigates to the caller’s target, with the other fields as the route state', () => {
    const { dispatch, request, history } = startStore({ past: signedIn });
    dispatch(logout({ target: '/login', emailAddress: 'new@example.com' }));
    request(SESSION).reply(204);
    expect(history.location).toMatchObject({
      pathname: '/login',
      state: { emailAddress: 'new@example.com' },
    });
  });

  test.each([
    ['guest', { token: 't2' }, '/login', []],
    ['crew member', { token: 't2', roles: ['CREW'] }, '/crew', ['crewRoles', 'crewPrincipal', 'crewUser']],
  ])('ends at the latest when another %s signs in', (_who, next, pathname, newCookies) => {
    const cancelAll = vi.fn();
    const phone = { localNotifications: { cancelAll, hasPermission: () => {} } as never };
    const { dispatch, request, read, history, stored, cookies } = startStore({ past: signedIn, phone });
    stored.set('persist:root', JSON.stringify(read(state => state)));
    dispatch(logout());
    const late = request(SESSION);
    dispatch(navigatePush('/login'));
    dispatch(startLogin({ email: 'bob@example.com', password: 'x' }));
    request('/authentication/v2.0.0/companyCode/QEL').reply(next);
    // The server still has to end the former session.
    expect(late.options.controller?.signal.aborted).toBe(false);
    late.reply(204);
    // Runs past the five-second timeout as well. Neither the late reply nor the timeout may
    // complete the sign-out again, which would remove `t2` and call `cancelAll` twice.
    vi.advanceTimersByTime(30_000);

    expect(read(userInfoToken)).toBe('t2');
    expect(read(tracesOf)).toEqual([]);
    expect(stored.size).toBe(0);
    expect(cancelAll).toHaveBeenCalledOnce();
    // The order matters: Ann's three deletions come before the crew member's cookies. Deleting
    // afterwards would wipe the new ones, since the names are the same.
    const [deleted, written] = [cookies.slice(0, 3), cookies.slice(3)];
    expect(deleted.every(cookie => cookie.includes('max-age=0'))).toBe(true);
    expect(written.map(cookie => cookie.split('=')[0])).toEqual(newCookies);
    expect(history.location.pathname).toBe(pathname);
  });

  test('needs no request when there is no token', () => {
    // Without a `loginSuccess` in the past there is no token, so `endWithoutSession` handles the
    // action and no `deleteJson` request goes out.
    const { dispatch, requests, history, read } = startStore({ past: [navigatePush('/logout')] });
    dispatch(logout({ target: '/landing' }));
    expect(requests.filter(({ type }) => type === 'deleteJson')).toEqual([]);
    expect(history.location.pathname).toBe('/landing');
    expect(read(state => state.app.waiting)).toEqual([]);
  });
});
