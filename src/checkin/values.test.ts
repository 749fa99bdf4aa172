/*
 * Checks the functions behind the check-in forms: which travel documents a guest is offered, how
 * stored data becomes form values and goes back, and which errors the fields get. The tables start
 * from a valid record and lay a few changes over it, so an expected error or number can be traced
 * to the change in its row. Errors are compared by their English default texts or by field name.
 */
import { DateTime, Settings } from 'luxon';
import { expect, test } from 'vitest';
import type { Message } from '~/messages/types';
import { checkInLine } from './boardingPass/passTimes';
import { findGuestTravelDocument, offeredTravelDocuments } from './documents/kinds';
import { validateTravelDocument } from './documents/validation';
import { toEmergencyContactValues, validateEmergencyContact } from './emergencyContact/values';
import { toFlightValues, validateFlightDetails } from './flights/values';
import {
  toGuestChanges,
  toGuestInformationValues,
  validateGuestInformation,
} from './guestInformation/values';
import { depositAmount, toBillingAddress, validateOlciBillingAddress } from './payment/values';

/**
 * Keeps the order in which the validator added its errors, so the expected lists fix that order
 * too.
 */
const texts = (errors: object) => Object.values(errors).map(message => (message as Message).defaultMessage);

// The last column joins the offered codes, so it also fixes their order. The limit lies between 15
// and 16: at 15 a US guest gets PB, at 16 PCDENSF, and without an age that longer list plus B.
// Voyage type and country count in either letter case, and an age may be text.
test.each([
  ['o', 'US', 15, 'N', 'PB'],
  ['O', 'US', 16, 'N', 'PCDENSF'],
  ['L', 'US', undefined, 'N', 'PCDENSFB'],
  ['L', 'CA', '16', 'N', 'PDNSF'],
  ['L', 'ca', 15, 'N', 'PB'],
  ['L', 'MX', 9, 'y', 'PU'],
  ['X', 'US', 40, 'N', 'P'],
])(
  'on a voyage of type %s a guest from %s aged %s (EU: %s) is offered %s',
  (travelInitiativeType, code, age, allowEU, codes) => {
    expect(
      offeredTravelDocuments({ age, nationality: { code } }, { travelInitiativeType, allowEU }).join(''),
    ).toBe(codes);
  },
);

// The empty first record has no type and must be passed over. Index 1 names a guest who is not in
// the list, which gives undefined instead of an exception.
test('a stored document is found in any letter case', () => {
  const guests = [{ immigrationDocInfos: [{}, { documentType: 'F' }] }];
  expect(findGuestTravelDocument(guests, 'f', 0)).toEqual({ documentType: 'F' });
  expect(findGuestTravelDocument(guests, 'f', 1)).toBeUndefined();
});

/**
 * Counts from today, so that "yesterday" and "in two days" stay true whenever the tests run.
 */
const inDays = (days: number) => DateTime.local().plus({ days }).toISODate();
/**
 * Fills the number and its confirmation alike, so a row tests the rule for the number without a
 * mismatch on top.
 */
const number = (text: string) => ({ documentNumber: text, confirmDocumentNumber: text });
/**
 * An invalid number is reported on both fields, hence the same text twice.
 */
const both = (text: string) => [text, text];

// An enhanced ID refuses 7 characters and 16, and AB123457 does not match the confirmed AB123456.
// The German passport shows what a passport may do without: it passes with the four characters of
// C123 and no place of birth, although the demands ask for one.
test.each([
  ['enhancedId', number('AB12345'), both('Document number is too short.')],
  ['enhancedId', number('AB123-5678'), both('Enter a valid document number')],
  ['enhancedId', number('A'.repeat(16)), both('Document number is too long.')],
  ['enhancedId', { confirmDocumentNumber: 'AB123457' }, ['Document numbers must match']],
  ['enhancedId', { issueDate: inDays(2) }, ['Enter a valid date']],
  ['card', { expirationDate: inDays(-1) }, ['Enter a valid date']],
  ['card', { placeOfBirth: ' ' }, ['Enter a place of birth']],
  ['passport', number('AB123-56789'), both('Document number is too long.')],
  ['passport', { ...number('C123'), issueCountryCode: 'de', placeOfBirth: '' }, []],
  ['passport', { expirationDate: '2098-12-30' }, ['Enter a valid date']],
  ['birthCertificate', { visaRequirement: false, expirationDate: '' }, ['Accept the visa requirement']],
] as const)('%s with %j reads %j', (family, changes, expected) => {
  // Valid for every family in the table, so the errors come from `changes` alone.
  const valid = {
    ...number('AB123456'),
    issueCountryCode: 'US',
    docStateCode: 'WA',
    issueDate: '2020-01-01',
    expirationDate: '2099-06-01',
    birthCountryCode: 'us',
    placeOfBirth: 'Salem',
    visaRequirement: true,
  };
  // The cruise ends on 1 January 2099: the expiry date of June 2099 is late enough, while 30
  // December 2098 in the table is too early.
  const demands = { isPlaceOfBirthRequired: true, disembarkDate: '2099-01-01T00:00:00.000Z' };
  expect(texts(validateTravelDocument(family, { ...valid, ...changes }, demands))).toEqual(expected);
});

test.each(['Pacific/Honolulu', 'Australia/Sydney'])(
  'a passport may end on the last day, also in %s',
  zone => {
    // Luxon uses this setting for every date without a zone of its own, so it has to be set before
    // the validator runs.
    Settings.defaultZone = zone;
    // Midnight UTC on 2 January is still 1 January in Honolulu and already late morning in Sydney.
    // The day must therefore be taken as written: converted to local time, it would let a passport
    // of 1 January pass in Honolulu, or refuse one of 2 January in Sydney.
    const demands = { isPlaceOfBirthRequired: false, disembarkDate: '2099-01-02T00:00:00.000Z' };
    // The other fields are left empty and may have errors as well, so only the one for the expiry
    // date is read.
    const errorOn = (expirationDate: string) =>
      validateTravelDocument('passport', { expirationDate }, demands).expirationDate;
    expect(errorOn('2099-01-02')).toBeUndefined();
    expect(errorOn('2099-01-01')).toBeDefined();
  },
);

/**
 * The middle name "nmn" counts as having none: the form is valid with it until `noMiddleName` is
 * set to false.
 */
const guest = {
  middleName: 'nmn',
  eref: 'ann@example.com',
  nationality: { code: 'US' },
  countryOfResidence: { code: 'US' },
  addresses: [
    {
      street1: '1 Quay',
      city: 'Bath',
      stateCode: 'ME',
      zipCode: '04530',
      countryCode: 'US',
      phones: [{ number: '12075550100' }, { number: '44' }],
    },
  ],
};

// A number that the guest leaves alone goes out as stored, even the short 44. A new 2075550199
// gets the code 1 in front, and a change of the code alone puts 49 before the whole stored number.
test.each([
  [{ city: 'Salem' }, ['12075550100', '44']],
  [{ primaryNumber: '2075550199', secondaryNumber: '2075550188' }, ['12075550199', '12075550188']],
  [{ primaryNumberCode: '49' }, ['4912075550100', '44']],
])('after the change %j the phone numbers go out as %j', (changes, numbers) => {
  const { addresses, middleName } = toGuestChanges({ ...toGuestInformationValues(guest), ...changes }, guest);
  expect(addresses?.[0]?.phones?.map(phone => phone.number)).toEqual(numbers);
  expect(middleName).toBe('NMN');
});

// However it is typed, a number is saved as digits with one country code: 5035550118 and
// +15035550118 both become 15035550118. A code typed after + or 00 wins over the country of
// residence, as with 44 in IE. Leading digits that merely look like the code must stay: in IN,
// 9123456789 has ten digits and becomes 919123456789, while 919876543211 already has its code.
test.each([
  ['US', '15035550117', { secondaryNumber: '15035550118' }, '15035550118'],
  ['US', '15035550117', { secondaryNumber: '5035550118' }, '15035550118'],
  ['US', '15035550117', { secondaryNumber: '+15035550118' }, '15035550118'],
  ['US', '15035550117', { secondaryNumberCode: '49', secondaryNumber: '015112345678' }, '49015112345678'],
  ['US', '15035550117', { secondaryNumberCode: '49', secondaryNumber: '4915112345678' }, '4915112345678'],
  ['US', '5035550117', { secondaryNumber: '15035550118' }, '15035550118'],
  ['US', '115035550118', { secondaryNumber: '15035550118' }, '15035550118'],
  ['DE', '49015112345678', {}, '49015112345678'],
  ['US', '15035550117', { secondaryNumber: '(503) 555-0118' }, '15035550118'],
  ['IE', '353871234567', { secondaryNumber: '+44 7911 123456' }, '447911123456'],
  ['IE', '353871234567', { secondaryNumber: '0044 7911 123456' }, '447911123456'],
  ['PR', '17875550117', { secondaryNumber: '787-555-0118' }, '17875550118'],
  ['PR', '17875550117', { secondaryNumber: '1 939 555 0118' }, '19395550118'],
  ['PR', '17875550117', { secondaryNumber: '555-0118' }, '17875550118'],
  ['IN', '919876543210', { secondaryNumber: '919876543211' }, '919876543211'],
  ['IN', '919876543210', { secondaryNumber: '9123456789' }, '919123456789'],
  ['IN', '91', { secondaryNumber: '9123456789' }, '919123456789'],
])('in %s the stored number %s with %j is valid and saved as %s', (code, stored, changes, saved) => {
  // The number under test takes the second place, behind a primary number that stays the same in
  // all rows.
  const phones = [{ number: '12075550100' }, { number: stored }];
  const resident = { ...guest, countryOfResidence: { code }, addresses: [{ ...guest.addresses[0], phones }] };
  const initial = toGuestInformationValues(resident);
  const values = { ...initial, ...changes };
  expect(validateGuestInformation(values, initial)).toEqual({});
  expect(toGuestChanges(values, resident).addresses?.[0]?.phones?.[1]?.number).toBe(saved);
});

// The row without changes proves the stored guest valid, so the errors in the other rows stem from
// their changes.
test.each([
  [{}, []],
  [{ noMiddleName: false }, ['Enter your middle name.']],
  [{ eref: undefined, city: 'B4th' }, ['Enter an email address', 'Invalid city']],
  [{ secondaryNumber: '12', zipCode: '12345678901' }, ['Invalid phone number', 'Input is too long.']],
])('guest information with %j reads %j', (changes, expected) => {
  expect(texts(validateGuestInformation({ ...toGuestInformationValues(guest), ...changes }))).toEqual(
    expected,
  );
});

// A missing address passes, but one that is present is checked, as "z" shows. The last name fails
// for its dash at the end, and the country code because it is left out.
test('an emergency contact needs a name and a number, but no e-mail address', () => {
  expect(toEmergencyContactValues({ lastName: 'Zoe' }).countryCode).toBe('us');
  expect(
    validateEmergencyContact({ lastName: "Zoë O'Hara", number: '+2075550100', countryCode: 'us' }),
  ).toEqual({});
  expect(Object.keys(validateEmergencyContact({ lastName: 'Zoe-', number: '207-55', email: 'z' }))).toEqual([
    'lastName',
    'email',
    'number',
    'countryCode',
  ]);
});

// The only stored flight has direction T and fills the `after` section, so `noBeforeCruise` is set
// and the empty `before` section yields no errors. The date loses its time, and 0930 becomes
// 09:30, which then passes validation.
test('a return flight alone opens after the cruise, and only open sections are validated', () => {
  const flightSegmentDetail = {
    flightNumber: '12345',
    departureDate: '2031-05-01T00:00:00.000Z',
    departureTime: '0930',
  };
  const values = toFlightValues({ guestFlightDetails: [{ directionCode: 'T', flightSegmentDetail }] });
  expect(values).toMatchObject({
    noBeforeCruise: true,
    noAfterCruise: false,
    after: { departureDate: '2031-05-01', departureTime: '09:30' },
  });
  const errors = validateFlightDetails(values);
  expect(Object.keys(errors)).toEqual(['after']);
  expect(errors.after).toMatchObject({ flightNumber: { defaultMessage: 'Input is too long.' } });
  expect(errors.after).not.toHaveProperty('departureTime');
});

// The step lies between 25 and 26, where 1500 drops to 780; an unknown length gives 0. An empty
// city counts as missing, but a blank one as invalid.
test('the daily deposit is lower on long voyages, and a billing city may not contain digits', () => {
  expect([25, 26, undefined].map(depositAmount)).toEqual([1500, 780, 0]);
  expect(['', ' ', 'B4'].map(nameCity => validateOlciBillingAddress({ nameCity }).nameCity)).toMatchObject(
    ['Enter a city', 'Invalid city', 'Invalid city'].map(defaultMessage => ({ defaultMessage })),
  );
});

// For the US a code is copied and a full name is dropped, while the Canadian name is copied as it
// stands.
test.each([
  ['US', 'WA', 'WA'],
  ['US', 'Washington', ''],
  ['CA', 'British Columbia', 'British Columbia'],
])(
  'a home address in %s with the state %s is copied with the state "%s"',
  (countryCode, stateCode, copied) => {
    expect(toBillingAddress({ countryCode, stateCode }).codeState).toBe(copied);
  },
);

test('midnight on a pass is a time that is still to be assigned', () => {
  expect(checkInLine('2031-05-01T00:00:00')).toBe('Check-in Begins At Time To Be Assigned');
  // `\s` also matches the narrow no-break space that some versions of the locale data put before
  // AM.
  expect(checkInLine('2031-05-01T11:30:00')).toMatch(/^CHECK-IN BEGINS AT 11:30\sAM$/);
});
