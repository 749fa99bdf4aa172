/*
 * Takes one session through the store, from login over the token check to logout, with spies in
 * place of the phone's plugins, and compares what each plugin was told, in order.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { loginSuccess, logout, tokenVerifySuccess } from '~/core/actions/session';

test('the phone’s messaging services learn who is signed in', () => {
  const [setUserData, setEnabled, registerUserId] = [vi.fn(), vi.fn(), vi.fn()];
  const phone = { shipMessages: { setUserData, setEnabled }, marketingPush: { registerUserId } };
  const { dispatch } = startStore({ phone: phone as object });

  dispatch(loginSuccess({ token: 't1' }));
  dispatch(tokenVerifySuccess({ token: 't1', principal: '1001', details: { corvelId: 'C1' } }));
  dispatch(logout());
  // The login carries no principal, so an empty text is sent for it. The sign-out calls
  // setUserData without arguments, which is recorded as an empty list.
  expect(setUserData.mock.calls).toEqual([
    [{ token: 't1', principal: '' }],
    [{ token: 't1', principal: '1001' }],
    [],
  ]);
  expect(setEnabled.mock.calls).toEqual([[true], [true], [false]]);
  expect(registerUserId.mock.calls.map(([id]) => id)).toEqual(['unknown', 'C1', '']);
});
