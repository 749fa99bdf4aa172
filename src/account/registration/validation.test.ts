/*
 * Checks the validators of both registration steps against a fixed clock. Each case changes a few
 * values of a valid guest and compares the errors that remain.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { messages } from '~/messages/messages';
import { validateRegistrationAccountStep, validateRegistrationFinalStep } from './validation';

// The age limit depends on today's date. With this clock the limit falls on 4 May 2018 at 09:30
// UTC: a birth date of 4 May counts from midnight and passes, while 5 May is too young.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2031-05-04T09:30:00Z') }));

const rosa = {
  username: 'rosa@example.com',
  password: 'Fjord!77',
  firstName: 'Rosa',
  lastName: 'Marin',
  month: '05',
  day: '04',
  year: '1980',
  cabinNumber: '7042',
};
const aboard = { onboard: true, isKnown: false, acceptsPasskey: true };

/**
 * The validators return a key with undefined for a valid field. Dropping these leaves an empty
 * object when nothing is wrong.
 */
const errorsOf = (errors: object) => Object.fromEntries(Object.entries(errors).filter(([, error]) => error));

// Each row holds the case's name, the changed values, the rules and the expected errors. 31
// February 2030 gives an invalid date, whose comparison with the limit is false, so no age error
// appears.
test.each([
  ['nothing is wrong', {}, aboard, {}],
  ['thirteen years old today', { year: '2018' }, aboard, {}],
  ['thirteen years old tomorrow', { year: '2018', day: '05' }, aboard, { _error: messages.ageUnauth }],
  [
    "a child's date, entered before a keycard was scanned",
    { year: '2020' },
    { ...aboard, isKnown: true },
    {},
  ],
  ['a date that does not exist', { year: '2030', month: '02', day: '31' }, aboard, {}],
  ['no e-mail address', { username: 'rosa@' }, aboard, { username: messages.incorrectEmail }],
  ['no password', { password: '' }, aboard, { password: messages.passwordValidation }],
  ['a weak password', { password: 'fjord 7' }, aboard, { password: ['uppercase', 'has', 'spaces'] }],
  [
    'a password that says what it is',
    { password: 'PassWord!7' },
    aboard,
    { password: ['not'], _error: messages.moreCreativePassword },
  ],
  ['a passkey in place of the password', { password: '', ownIdData: 'p1' }, aboard, {}],
  [
    'a passkey that no server can take',
    { password: '', ownIdData: 'p1' },
    { ...aboard, acceptsPasskey: false },
    { password: messages.passwordValidation },
  ],
  ['no stateroom on board', { cabinNumber: ' ' }, aboard, { cabinNumber: messages.stateroomValidation }],
  ['no stateroom ashore', { cabinNumber: '' }, { ...aboard, onboard: false }, {}],
])('the first step: %s', (_case, values, rules, errors) => {
  expect(errorsOf(validateRegistrationAccountStep({ ...rosa, ...values }, rules))).toEqual(errors);
});

test('answers that differ only in letter case and spaces count as the same', () => {
  const answers = { secretQuestionCode: '1', secretQuestion2Code: '2', secretAnswer: 'Blue ' };
  // Fills the other required fields, so that only the answers can cause an error.
  const home = { countryCode: 'no', postalCode: '5003', termsOfUse: true };
  const errorsWith = (secretAnswer2: string) =>
    errorsOf(validateRegistrationFinalStep({ ...home, ...answers, secretAnswer2 }));
  // "Blue " is trimmed and put in lower case before the comparison, so it equals "blue". The error
  // belongs to the whole form, not to one of the two answers.
  expect(errorsWith('blue')).toEqual({ _error: messages.answersCannotMatch });
  expect(errorsWith('green')).toEqual({});
});
