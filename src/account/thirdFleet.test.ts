import { beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { verifyAccountEmail } from '~/core/actions/passwordReset';
import { loginSuccess } from '~/core/actions/session';
import { userEmail } from '~/state/account/accountForms';
import { validTokenCheck } from './tokenRenewal/validTokenCheck';

vi.mock('~/settings', async importOriginal => ({
  ...(await importOriginal<typeof import('~/settings')>()),
  FLEET_CODE: 'JEX',
  byFleetCode: <Value>(values: Record<string, Value>) => values.JEX,
}));

beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2025-06-01T12:00:00Z') }));
test('accepts the e-mail address for a password reset without checking it', () => {
  const { dispatch, requests, read, history } = startStore();
  dispatch(verifyAccountEmail('ann@example.com'));
  expect(requests).toEqual([]);
  expect(read(userEmail)).toBe('ann@example.com');
  expect(history.location.pathname).toBe('/forgotPassword/resetOptions');
});

test.each([
  ['2025-06-01T12:00:01Z', true],
  ['2025-06-01T12:00:00Z', false],
  [undefined, false],
])('has one token only, which holds until %s: %s', async (registeredGuestTokenExpiration, isGood) => {
  const { dispatch } = startStore({ past: [loginSuccess({ token: 't1', registeredGuestTokenExpiration })] });
  expect(validTokenCheck.fulfilled.match(await dispatch(validTokenCheck()))).toBe(isGood);
});
