/*
 * Checks what reaches the phone's push plugin when the app reports events, errors, user properties
 * and the push token. Before each test a stubbed window gets a phone whose plugin records its
 * calls, and after each test those records are cleared. The reporting tests call a function and
 * read the mocks' arguments at once, without waiting, because the wrapper around each report
 * starts it synchronously. The text helpers and the action log are tested by their return values
 * alone.
 */
import { TimeoutError } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { PhoneBridge, PushPlugin } from '../phone/bridge';
import { formatLastActions } from './lastActions';
import {
  getMessagingToken,
  logError,
  logEvent,
  setCrashReportingUserId,
  setScreenName,
  setTokenUserProperties,
  setUserId,
  setUserProperties,
} from './report';
import { stringifyAndTruncate } from './text';

const push = {
  logEvent: vi.fn(),
  logError: vi.fn(),
  setUserProperty: vi.fn(),
  // Answers at once through the callback, which getMessagingToken turns into a promise.
  getToken: (done: (token: string) => void) => done('push-token'),
};
/**
 * Reports go through the plugin only if the phone has both a device and a push plugin. Without the
 * device they would take the browser's way and the mocks would stay unused.
 */
const phone = { isReady: true, device: { platform: 'iOS' }, push: push as unknown as PushPlugin } as const;

// Set anew each time, because some tests replace the window and nothing else puts it back.
beforeEach(() => void vi.stubGlobal('window', { phone: phone satisfies PhoneBridge }));
// Tests read the first recorded call, which would otherwise be one left by an earlier test.
afterEach(() => {
  vi.clearAllMocks();
});

describe('an event', () => {
  test('truncates names and strings, and keeps amounts as numbers', () => {
    logEvent('E'.repeat(45), {
      ['P'.repeat(45)]: 'v'.repeat(250),
      list: [1, { a: 2 }],
      quantity: 3,
      value: null,
      absent: undefined,
      unknown: null,
    });
    // The list is no string, so it becomes JSON. A null amount is kept, since only undefined is
    // dropped from amounts, whereas the null under another name is omitted.
    expect(push.logEvent).toHaveBeenCalledWith('E'.repeat(40), {
      ['P'.repeat(40)]: 'v'.repeat(100),
      list: '[1,{"a":2}]',
      quantity: 3,
      value: null,
    });
  });

  test('never includes a secret', () => {
    logEvent('SIMPLE_LOGIN_ERROR', { message: 'token=t1', password: 'hunter22' });
    expect(push.logEvent.mock.calls[0]?.[1]).toEqual({ message: 'token=***', password: '***' });
  });

  // Ids count whether they lie beside the type or in the payload. The last two cases hold listed
  // fields with an address or a space in them, which do not look like codes, and an action that is
  // no record, which leaves no parameter.
  test.each([
    [{ type: 'START_LOGIN', values: { email: 'ann@example.com' } }, { type: 'START_LOGIN' }],
    [{ type: 'SEARCH', payload: 'Ann Lee' }, { type: 'SEARCH' }],
    [
      { type: 'BOOK', departureID: 7, guests: ['Ann'] },
      { type: 'BOOK', departureID: 7 },
    ],
    [
      { type: 'ADD', payload: { eventId: 'E-7', note: 'nuts' } },
      { type: 'ADD', eventId: 'E-7' },
    ],
    [{ type: 'OPEN', departureID: 'ann@example.com', restaurantKey: 'nut allergy' }, { type: 'OPEN' }],
    ['nut allergy', undefined],
  ])('reports of the action %j only its type and harmless ids', (action, reported) => {
    logEvent('HANDLED_EPIC_ERROR', { action });
    const text = push.logEvent.mock.calls[0]?.[1].action;
    // An omitted parameter stays undefined instead of failing in JSON.parse.
    expect(text && JSON.parse(text)).toEqual(reported);
  });

  // QEL survives because it equals the fleet code, while LEE, also in capitals, is masked. A
  // version such as v2.0.0 counts as a word, and the query is cut off rather than masked.
  test.each([
    ['/authentication/v2.0.0/companyCode/QEL', '/authentication/v2.0.0/companyCode/QEL'],
    [
      '/authentication/v2.0.0/companyCode/QEL/keyCard/validate/7042010010',
      '/authentication/v2.0.0/companyCode/QEL/keyCard/validate/***',
    ],
    [
      '/guest/v1.0.0/companyCode/QEL/booking/LEE/birthdate/19700305',
      '/guest/v1.0.0/companyCode/QEL/booking/***/birthdate/***',
    ],
    ['/guest/v1.0.0/user/id/ann%40example.com', '/guest/v1.0.0/user/id/***'],
    ['/chat/v1.0.0/users?match=ann', '/chat/v1.0.0/users'],
    [undefined, undefined],
  ])('reports the path %s as %s', (apiPath, reported) => {
    logEvent('HANDLED_EPIC_ERROR', { apiPath });
    expect(push.logEvent.mock.calls[0]?.[1].apiPath).toBe(reported);
  });
});

test('names the status of a refusal whose answer is a long page', () => {
  // The page has 300 characters and is assigned before the status, so plain JSON cut at 100
  // characters would lose the status.
  const failure = Object.assign(new Error('Bad Gateway'), { data: '<html>'.repeat(50), status: 502 });
  logEvent('HANDLED_EPIC_ERROR', { error: failure });
  expect(push.logEvent.mock.calls[0]?.[1].error).toContain('"status":502');
});

const refusal = Object.assign(new Error('Not Found'), { data: { token: 't1' }, status: 404 });
const endless: Record<string, unknown> = {};
// JSON.stringify throws on a cycle, which stringifyAndTruncate turns into undefined.
endless.self = endless;

test.each([
  [refusal, '{"status":404,"data":{"token":"***"}}'],
  [new TypeError('Failed to fetch'), 'TypeError: Failed to fetch'],
  [new DOMException('The user aborted a request.', 'AbortError'), 'AbortError: The user aborted a request.'],
  [new TimeoutError(), 'TimeoutError: Timeout has occurred'],
  [new SyntaxError('Unexpected token in "Ann Lee"'), 'SyntaxError'],
  [{ cause: new SyntaxError('Unexpected token in "Ann Lee"') }, '{"cause":"SyntaxError"}'],
  [endless, undefined],
])('reports the error %s as %s', (error, text) => {
  logEvent('HANDLED_EPIC_ERROR', { error });
  logError(error);
  expect(push.logEvent.mock.calls[0]?.[1].error).toBe(text);
  // An event can omit its parameter, but the plugin's logError needs a string and so gets an empty
  // one.
  expect(push.logError).toHaveBeenCalledWith(text ?? '');
});

test.each([
  ['throws', () => vi.fn().mockThrow(new Error('Broken'))],
  ['rejects', () => vi.fn().mockRejectedValue(new Error('Broken'))],
  ['lacks the operation', () => undefined],
])('a plugin that %s fails no caller', async (_case, operation) => {
  // Only the names in the push stub are replaced. The screen name and user id operations are
  // absent from it, so those calls meet a missing operation in all three cases.
  const broken = Object.fromEntries(Object.keys(push).map(name => [name, operation()]));
  vi.stubGlobal('window', { phone: { ...phone, push: broken } });
  logEvent('E');
  logError(new Error('E'));
  setScreenName('/');
  setUserId('1');
  setCrashReportingUserId('1');
  setUserProperties({ AGE: 41, GENDER: 'F' });
  setTokenUserProperties('t');
  // An unhandled rejection would fail the test.
  await new Promise(process.nextTick);
});

// 152 characters make four pieces of 36, which is 144, and a last one of 8. Exactly 36 leaves no
// empty second piece.
test.each([
  [36, [36]],
  [37, [36, 1]],
  [152, [36, 36, 36, 36, 8]],
])('cuts a push token of %i characters into user properties', (length, pieces) => {
  setTokenUserProperties('t'.repeat(length));
  expect(push.setUserProperty.mock.calls).toEqual(
    pieces.map((piece, index) => [`FIREBASE_TOKEN_${index}`, 't'.repeat(piece)]),
  );
});

test('leaves unknown user properties out', () => {
  setUserProperties({ SHIP_CODE: 'AV', SHIP_NAME: null, AGE: 41 });
  expect(push.setUserProperty.mock.calls).toEqual([
    ['SHIP_CODE', 'AV'],
    ['AGE', '41'],
  ]);
});

test('has a push token only with the push plugin', async () => {
  await expect(getMessagingToken()).resolves.toBe('push-token');
  vi.stubGlobal('window', {});
  await expect(getMessagingToken()).resolves.toBeNull();
  expect(() => setTokenUserProperties('t')).not.toThrow();
});

test.each([
  [12345, 3, '123'],
  [{ a: 1 }, undefined, '{"a":1}'],
  ['x'.repeat(50), undefined, 'x'.repeat(50)],
  [undefined, 3, undefined],
])('writes %o as text', (value, maxLength, text) => {
  expect(stringifyAndTruncate(value, maxLength)).toBe(text);
});

test('lists the last ten actions, newest first, without the waiting list’s actions', () => {
  expect(formatLastActions(['A', 'START_WAITING_FOR', 'B', 'DONE_WAITING_FOR', 'C'])).toBe('C, B, A');
  // The log is oldest first: the last ten are A20 to A29, then reversed.
  const log = Array.from({ length: 30 }, (_, index) => `A${index}`);
  expect(formatLastActions(log)).toBe('A29, A28, A27, A26, A25, A24, A23, A22, A21, A20');
});
