/*
 * Checks both ways of keeping secrets out of data: masking for logs and removal for storage. The
 * table feeds `maskSecrets` records, paths, form-encoded text and JSON bodies, and compares whole
 * results, so a field masked by mistake fails as well as one that was missed. Separate tests cover
 * errors and circular references, where the identity or the prototype of an object matters.
 */
import { TimeoutError } from 'rxjs';
import { describe, expect, test } from 'vitest';
import { maskSecrets, omitSecrets } from './mask';

describe('masking', () => {
  // Each row holds a title, the input and the expected copy. Text that starts with a brace or
  // bracket is parsed and masked by field name, while other text goes through the patterns for
  // token paths and `name=value` pairs.
  test.each<[string, unknown, unknown]>([
    [
      'fields at any depth',
      { user: { token: 't1', ssoRefreshToken: 's', expires: '2031' }, list: [{ newPassword: 'p' }] },
      { user: { token: '***', ssoRefreshToken: '***', expires: '2031' }, list: [{ newPassword: '***' }] },
    ],
    [
      'whole records',
      { ownIdData: { jwtId: 'j' }, secretAnswer2: 'a' },
      { ownIdData: '***', secretAnswer2: '***' },
    ],
    [
      'passports, cards and the payment session',
      {
        documentNumber: 'X1',
        data: { status: 'ok', session: { id: 's1' } },
        body: '{"masterCardSessionId":"s1"}',
      },
      {
        documentNumber: '***',
        data: { status: 'ok', session: '***' },
        body: '{"masterCardSessionId":"***"}',
      },
    ],
    ['nothing where nothing is', { token: undefined, password: null }, { token: undefined, password: null }],
    [
      'what a guest types into a form',
      { type: 'CHANGE', meta: { form: 'LOGIN', field: 'password' }, payload: 'hunt' },
      { type: 'CHANGE', meta: { form: 'LOGIN', field: 'password' }, payload: '***' },
    ],
    [
      'other typed texts are shown',
      { type: 'CHANGE', meta: { form: 'LOGIN', field: 'email' }, payload: 'ann' },
      { type: 'CHANGE', meta: { form: 'LOGIN', field: 'email' }, payload: 'ann' },
    ],
    [
      'the token of a session in a path',
      '/authentication/v2.0.0/companyCode/QEL/t1?x=1',
      '/authentication/v2.0.0/companyCode/QEL/***?x=1',
    ],
    [
      'the token to renew',
      'https://ship/api/authentication/v2.0.0/refresh/t1',
      'https://ship/api/authentication/v2.0.0/refresh/***',
    ],
    [
      'the token of the contact data',
      '/registration/v2.0.0/companyCode/QEL/contact/token/t1',
      '/registration/v2.0.0/companyCode/QEL/contact/token/***',
    ],
    [
      'no other request',
      '/authentication/v2.0.0/companyCode/QEL/keyCard/validate/77',
      '/authentication/v2.0.0/companyCode/QEL/keyCard/validate/77',
    ],
    ['form-encoded bodies', 'key=ann%40example.com&secret=hunter22', 'key=ann%40example.com&secret=***'],
    [
      'JSON bodies',
      { body: '{"email":"ann","resetCode":"123"}' },
      { body: '{"email":"ann","resetCode":"***"}' },
    ],
  ])('hides %s', (_case, value, masked) => {
    // `toEqual` treats an undefined field like an absent one, so the row with `token: undefined`
    // proves that no mask appears there, not that the key is kept.
    expect(maskSecrets(value)).toEqual(masked);
  });

  test('keeps an error an Error, and does not change the original', () => {
    // The secret sits in two places that are masked differently: the message as a `name=value`
    // pair, and `data` as a field of its own on the error.
    const error = Object.assign(new Error('token=t1'), { data: { token: 't1' } });
    const masked = maskSecrets({ error });
    expect(masked.error).toBeInstanceOf(Error);
    expect(masked.error).toMatchObject({ message: 'token=***', data: { token: '***' } });
    expect(error).toMatchObject({ message: 'token=t1', data: { token: 't1' } });
  });

  test('keeps the error of a request that timed out', () => {
    // RxJS sets the error's name as an ordinary enumerable field, so `maskSecrets` assigns it
    // again onto its copy. That assignment would throw if the copy's properties were not writable.
    expect(maskSecrets(new TimeoutError())).toMatchObject({ message: 'Timeout has occurred' });
  });

  test('handles circular references', () => {
    const store: Record<string, unknown> = { token: 't1' };
    // Each copy is registered before its fields are visited, so `self` resolves to the copy in
    // progress instead of recursing without end.
    store.self = store;
    expect(maskSecrets(store)).toMatchObject({ token: '***', self: { token: '***' } });
  });
});

test('leaves secrets out of what is stored', () => {
  const form = { LOGIN: { values: { email: 'ann', password: 'p' }, fields: [{ answer: 'a', name: 'b' }] } };
  // Removal follows the names at every depth: `answer` goes from the record inside the array,
  // while its neighbour `name` stays.
  expect(omitSecrets(form)).toEqual({ LOGIN: { values: { email: 'ann' }, fields: [{ name: 'b' }] } });
});
