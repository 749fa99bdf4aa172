/*
 * Runs the biometrics epics in a store from `startStore`, against a keychain plugin that is faked
 * in memory. Tests dispatch actions, answer requests by hand, let the promises settle and then
 * read the state or the keychain entries. They cover signing in again, failed checks, detection at
 * start-up and deletion of the stored password.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import {
  biometricsKeyDelete,
  biometricsRetrievePassword,
  storeBiometricPassword,
} from '~/core/actions/biometrics';
import { loginSuccess, logout, startLogin } from '~/core/actions/session';
import type { KeychainPlugin } from '~/core/phone/bridge';
import { biometrics } from '~/state/device';
import { describeFormError, type FormLevelError } from '~/widgets/forms/describeFormError';
import { BIOMETRICS_PASSWORD_KEY } from './epics';

const SIGN_IN = '/authentication/v2.0.0/companyCode/QEL';
const ann = { token: 't1', details: { userName: 'ann@example.com' } };
const past = [updateNetworkState('CLOUD')];

/**
 * The fake writes into the `entries` object it is given, so a test that keeps a reference can
 * inspect what was stored or deleted.
 */
const keychainWith = (
  entries: Record<string, string> = {},
  isRightFinger = true,
  refusal: unknown = 'cancelled',
): KeychainPlugin => ({
  isAvailable: done => done('finger'),
  has: (key, done, failed) => (key in entries ? done() : failed('nothing stored')),
  save: (key, text, done) => {
    entries[key] = text;
    done();
  },
  // A wrong finger and a missing entry fail alike, with `refusal` as the error.
  verify: (key, _message, done, failed) =>
    key in entries && isRightFinger ? done(entries[key] ?? '') : failed(refusal),
  delete: (key, done) => {
    delete entries[key];
    done();
  },
  didFingerprintDatabaseChange: done => done(false),
});

/** The plugin wrappers return promises, which have to settle before a test goes on. */
const settle = () => vi.advanceTimersByTimeAsync(0);

test('biometrics sign the guest in again, also after a sign-out', async () => {
  const entries: Record<string, string> = {};
  const { dispatch, request, read } = startStore({ past, phone: { keychain: keychainWith(entries) } });
  // The spaces and the ampersand show that the password survives storage and form encoding
  // unchanged: ` a&b ` must come back as `+a%26b+`.
  dispatch(startLogin({ email: 'ann@example.com', password: ' a&b ', enableBiometrics: true }));
  request(SIGN_IN).reply(ann);
  await settle();
  expect(read(biometrics).enabled).toBe(true);

  dispatch(logout());
  request(`${SIGN_IN}/t1`).reply(204);
  // Signing out must keep the entry, or the next step would have no credentials to read.
  expect(Object.keys(entries)).toEqual([BIOMETRICS_PASSWORD_KEY]);
  expect(read(biometrics).enabled).toBe(true);

  dispatch(biometricsRetrievePassword('Please authenticate to proceed.'));
  await settle();
  expect(request(SIGN_IN).options.body).toBe('key=ann%40example.com&secret=+a%26b+');
});

// The first case fails before its `{}` is read. In the last one the check succeeds, but `hunter22`
// is not JSON, so reading the login fails.
test.each([
  ['the wrong finger', { [BIOMETRICS_PASSWORD_KEY]: '{}' }, false],
  ['nothing stored', {}, true],
  ['an entry that cannot be read', { [BIOMETRICS_PASSWORD_KEY]: 'hunter22' }, true],
])('%s shows on the login form', async (_case, entries, isRightFinger) => {
  const keychain = keychainWith(entries, isRightFinger);
  const { dispatch, read, requests } = startStore({ past, phone: { keychain } });
  dispatch(biometricsRetrievePassword('Please authenticate to proceed.'));
  await settle();
  const { error } = read(state => state.form.LOGIN) as { error?: unknown };
  expect(error).toBeDefined();
  // A parser's message can quote its input, so the error on the form must not contain the stored
  // text.
  expect(String(error)).not.toContain('hunter22');
  // A failed check sends no sign-in request and leaves no name on the waiting list.
  expect(requests).toEqual([]);
  expect(read(state => state.app.waiting)).toEqual([]);
});

// A plugin may refuse with a number, a string, an `Error` or nothing at all. Falsy values such as
// 0, null and undefined must still produce a readable message.
test.each([-128, 0, null, undefined, 'cancelled', new Error('cancelled')])(
  'a biometric check that fails with %o leaves a message on the login form',
  async refusal => {
    const keychain = keychainWith({ [BIOMETRICS_PASSWORD_KEY]: '{}' }, false, refusal);
    const { dispatch, read } = startStore({ past, phone: { keychain } });
    dispatch(biometricsRetrievePassword('Please authenticate to proceed.'));
    await settle();
    const { error } = read(state => state.form.LOGIN) as { error?: FormLevelError };
    expect(describeFormError(error, 'LOGIN', true)?.text).toBeTruthy();
  },
);

// The last two columns are the expected `available` and `enabled`. Only a stored entry makes
// `enabled` true, and without a phone both are false.
test.each([
  [
    'a phone that knows the guest',
    { keychain: keychainWith({ [BIOMETRICS_PASSWORD_KEY]: '{}' }) },
    true,
    true,
  ],
  ['a phone that does not', { keychain: keychainWith() }, true, false],
  ['a browser', undefined, false, false],
])('start-up detects the biometrics support of %s', async (_case, phone, available, enabled) => {
  const { dispatch, read } = startStore({ phone });
  dispatch(applicationStart());
  await settle();
  expect(read(biometrics)).toEqual({ available, enabled });
});

test('switching biometrics off deletes the stored password', async () => {
  const entries: Record<string, string> = {};
  const { dispatch } = startStore({ past: [loginSuccess(ann)], phone: { keychain: keychainWith(entries) } });
  dispatch(storeBiometricPassword('BIOMETRICS_PASSWORD_SAVE')('x'));
  await settle();
  // The user name comes from the earlier `loginSuccess`, as the dispatched action brings only the
  // form name and the password.
  expect(entries).toEqual({ [BIOMETRICS_PASSWORD_KEY]: '{"username":"ann@example.com","password":"x"}' });
  dispatch(biometricsKeyDelete(BIOMETRICS_PASSWORD_KEY));
  await settle();
  expect(entries).toEqual({});
});
