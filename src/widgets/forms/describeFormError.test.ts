/*
 * Checks which text `describeFormError` picks for a form and an error. The table runs with
 * `offShip` set to true and names either a key of `messages` or the literal words to expect; the
 * last test varies `offShip` instead. Small helpers build the server replies, so that a row shows
 * just the status and body that decide its outcome.
 */
import { TimeoutError } from 'rxjs';
import { expect, test } from 'vitest';
import type { FormName } from '~/core/constants/forms';
import { type Messages, messages } from '~/messages/messages';
import { describeFormError, type FormLevelError } from './describeFormError';

const refused = (status: number, data: object | string, message = 'Forbidden') => ({ message, status, data });
const code = (secondaryStatusCode: string) => ({ secondaryStatusCode });
/**
 * A string body yields no code and no words, so the status decides alone: 502 has a common text,
 * while 403 ends at `unknownError`.
 */
const page = '<html><body>Bad gateway</body></html>';

// The first match among status, optional code and secondary code wins. LOGIN has a text for 500,
// which therefore beats 'PORTA-1000'; BOOK_NOW has none, so 'SHOP-4010' decides there. Codes are
// looked up as strings, which lets the number 1708 match. The 'constructor' row needs the lookup
// to be a `Map`, since a plain object would find its inherited property.
test.each<[FormName, FormLevelError, keyof Messages | { words: string }]>([
  ['LOGIN', refused(401, code('PORTA-1000')), 'guestNotFoundLogin'],
  ['REGISTRATION', refused(401, code('PORTA-1000')), 'guestNotFound'],
  ['BOOK_TREATMENT', refused(409, code('SHOP-4005')), 'cartItemInsufficientSpace'],
  ['BOOK_NOW', refused(409, code('SHOP-4005')), 'cartItemTourInsufficientSpace'],
  ['BOOK_NOW', refused(409, { optionalData: { 11201: 'Booked' } }), 'excursionAlreadyBooked'],
  ['REGISTRATION', refused(400, { secondaryStatusCode: 1708 }), 'registrationAccountAlreadyCreated'],
  // Only the sign-in forms may show a login message for a server error.
  ['LOGIN', refused(500, code('PORTA-1000')), 'genericLoginError'],
  ['SECURITY_PASSWORD', refused(500, ''), 'genericLoginError'],
  ['BOOK_NOW', refused(500, code('SHOP-4010')), 'cartItemConflict'],
  ['BOOK_NOW', refused(500, { message: 'NullPointerException' }), 'excursionBookingGenericError'],
  ['CART_TERMS', refused(500, { message: 'NullPointerException' }), 'unknownError'],
  // The server's own message is shown unless its code is a known one.
  ['BOOK_NOW', refused(400, { message: 'Bring a passport.' }), { words: 'Bring a passport.' }],
  ['BOOK_NOW', refused(400, {}), 'excursionBookingGenericError'],
  ['GET_EMAIL', refused(400, { ...code('constructor'), message: 'No.' }), { words: 'No.' }],
  ['GET_EMAIL', refused(403, page), 'unknownError'],
  ['GET_EMAIL', refused(502, page), 'networkProblem'],
  // No answer at all.
  ['CART_TERMS', new Error('No Network'), 'networkProblem'],
  ['CART_TERMS', new Error('Network call timed out at 60000 ms'), 'networkProblem'],
  ['CART_TERMS', new TimeoutError(), 'networkProblem'],
  ['CART_TERMS', new TypeError('Load failed'), 'networkProblem'],
  ['CART_TERMS', new SyntaxError('Unexpected token "<"'), 'networkProblem'],
  ['CART_TERMS', { message: '' }, 'unknownError'],
  // What the phone's plugins fail with.
  ['LOGIN', -128, 'unknownError'],
  ['LOGIN', new Error('Authentication was cancelled.'), { words: 'Authentication was cancelled.' }],
  // Errors that bring their own message.
  ['LOGIN', messages.keycardScanError, 'keycardScanError'],
  ['LOGIN', 'Passkey refused', { words: 'Passkey refused' }],
  ['LOGIN', { skipProcessError: true, error: 'No passkey' }, { words: 'No passkey' }],
])('on %s, %o reads %o', (form, error, expected) => {
  const text = typeof expected === 'string' ? messages[expected] : expected.words;
  // `toBe` compares by identity, so a message has to be the very object from `messages`.
  expect(describeFormError(error, form, true)?.text).toBe(text);
});

test('gives different advice on the ship and ashore', () => {
  const error = refused(400, code('PORTA-5006'));
  // The order matters: `false` picks the `ship` variant and `true` the `offShip` one, as the
  // expected list has them.
  const advice = [false, true].map(
    offShip => describeFormError(error, 'PASSWORD_RESET_OPTIONS', offShip)?.text,
  );
  expect(advice).toEqual([messages.noSecurityQuestionsOnShip, messages.noSecurityQuestions]);
});
