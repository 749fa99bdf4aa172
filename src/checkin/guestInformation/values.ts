import { callingCodeOptions, getCallingCode } from '~/core/helpers/countries';
import { plainPhoneNumber } from '~/core/helpers/phoneNumbers';
import { hasNoDigits, isNotBlank, isValidEmail, isValidPhoneNumber } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { CheckInGuest } from '~/state/types/checkIn';
import { errorsOf, type FieldRule, maxLength } from '../fieldRules';

export interface GuestInformationValues {
  noMiddleName?: boolean;
  middleName?: string;
  nationality?: string;
  countryOfResidence?: string;
  countryCode?: string;
  street1?: string;
  street2?: string;
  city?: string;
  stateCode?: string;
  zipCode?: string;
  eref?: string;
  primaryNumberCode?: string;
  primaryNumber?: string;
  secondaryNumberCode?: string;
  secondaryNumber?: string;
}

const NO_MIDDLE_NAME = 'NMN';

export const hasNoMiddleName = (guest: CheckInGuest) => guest.middleName?.toUpperCase() === NO_MIDDLE_NAME;

const storedNumbers = (guest: CheckInGuest) =>
  guest.addresses?.[0]?.phones?.map(({ number }) => number) ?? [];

/** An empty second number is saved as its calling code alone. */
const withoutBareCallingCode = (number?: string) =>
  callingCodeOptions().some(({ value }) => value === number?.trim()) ? undefined : number;

export const toGuestInformationValues = (guest: CheckInGuest): GuestInformationValues => {
  const { street1, street2, city, stateCode, zipCode, countryCode } = guest.addresses?.[0] ?? {};
  const [primaryNumber, secondaryNumber] = storedNumbers(guest);
  const callingCode = getCallingCode(guest.countryOfResidence?.code ?? '');
  return {
    noMiddleName: hasNoMiddleName(guest),
    middleName: hasNoMiddleName(guest) ? '' : guest.middleName,
    nationality: guest.nationality?.code?.toLowerCase(),
    countryOfResidence: guest.countryOfResidence?.code?.toLowerCase(),
    countryCode: countryCode?.toLowerCase(),
    street1,
    street2,
    city,
    stateCode,
    zipCode,
    eref: guest.eref,
    primaryNumberCode: callingCode,
    primaryNumber,
    secondaryNumberCode: callingCode,
    secondaryNumber: withoutBareCallingCode(secondaryNumber),
  };
};

type PhoneField = 'primaryNumber' | 'secondaryNumber';

interface Phone {
  code: string;
  number: string;
}

const phoneIn = (values: GuestInformationValues, field: PhoneField): Phone => ({
  code: values[`${field}Code`] ?? '',
  number: plainPhoneNumber(values[field]),
});

const isSamePhone = (one: Phone, other: Phone) => one.code === other.code && one.number === other.number;

/** Without its calling code, hardly any number has more digits. */
const LONGEST_LOCAL_NUMBER = 10;

/**
 * The number as it is saved: with its calling code in front. After "+" or "00" it has a code of its own, whatever the
 * guest has chosen, and a long number that begins with the chosen code has that one already.
 * A shorter one has kept the code of the stored number, unless the guest has typed a local number in its place: in
 * India, whose code is 91, "9123456789" is one.
 */
const withCallingCode = ({ code, number }: Phone, stored: Phone) => {
  const [, international] = number.match(/^(?:\+|00)(.+)/) ?? [];
  if (international) return international;
  // A code such as 1787 holds the area code, with which a number of ten digits begins too.
  const [, northAmerican] = number.match(/^1?([2-9]\d{9})$/) ?? [];
  if (northAmerican && code.startsWith('1')) return `1${northAmerican}`;
  const isLong = number.length > LONGEST_LOCAL_NUMBER;
  const hasKeptCode =
    code === stored.code && stored.number.startsWith(code) && number.length >= stored.number.length;
  return number.startsWith(code) && (isLong || hasKeptCode) ? number : code + number;
};

/** What a save changes of `guest`, the record that the form was filled from. */
export const toGuestChanges = (values: GuestInformationValues, guest: CheckInGuest): CheckInGuest => {
  const initial = toGuestInformationValues(guest);
  const [storedPrimary, storedSecondary] = storedNumbers(guest);
  const numberOf = (field: PhoneField, stored?: string) => {
    const [phone, initialPhone] = [phoneIn(values, field), phoneIn(initial, field)];
    return stored && isSamePhone(phone, initialPhone) ? stored : withCallingCode(phone, initialPhone);
  };
  const { street1, street2, city, stateCode, countryCode, zipCode } = values;
  const phones = [
    { value: null, typeCode: 'H', typeDescription: 'HOME', number: numberOf('primaryNumber', storedPrimary) },
    {
      value: null,
      typeCode: 'M',
      typeDescription: 'MOBILE',
      number: numberOf('secondaryNumber', storedSecondary),
      textMessagePreference: 'N',
    },
  ];
  return {
    eref: values.eref,
    nationality: { code: values.nationality },
    countryOfResidence: { code: values.countryOfResidence },
    addresses: [{ phones, street1, street2, city, stateCode, countryCode, zipCode }],
    middleName: values.noMiddleName ? NO_MIDDLE_NAME : values.middleName,
  };
};

/** Checks the values of a form that began with `initial`. */
export const validateGuestInformation = (
  values: GuestInformationValues,
  initial: GuestInformationValues = {},
) => {
  const { eref, street1, city, zipCode } = values;
  const phoneRules = (field: PhoneField, isRequired: boolean): FieldRule<GuestInformationValues>[] => {
    const phone = phoneIn(values, field);
    const { code, number } = phone;
    // The guest could not tell what is wrong with a stored number, and it goes back as it is.
    if (number && isSamePhone(phone, phoneIn(initial, field))) return [];
    const isBad = !isValidPhoneNumber(number) || !code;
    return [
      [field, (isRequired || Boolean(number)) && isBad, messages.invalidPhoneNumber],
      maxLength(field, number, 30),
    ];
  };
  return errorsOf<GuestInformationValues>([
    ['eref', !isValidEmail(eref), eref ? messages.invalidEmail : messages.errorEnterEmailAddress],
    maxLength('eref', eref, 50),
    ['nationality', !isNotBlank(values.nationality), messages.nationalityValidation],
    ['countryOfResidence', !isNotBlank(values.countryOfResidence), messages.countryOfResidenceValidation],
    ...phoneRules('primaryNumber', true),
    ...phoneRules('secondaryNumber', false),
    ['street1', !isNotBlank(street1), messages.addressLine1Validation],
    maxLength('street1', street1, 30),
    ['city', !hasNoDigits(city), city ? messages.invalidCity : messages.cityValidation],
    maxLength('city', city, 30),
    ['stateCode', !isNotBlank(values.stateCode), messages.stateValidation],
    ['countryCode', !isNotBlank(values.countryCode), messages.countryValidation],
    ['zipCode', !isNotBlank(zipCode), messages.postalCodeValidation],
    maxLength('zipCode', zipCode, 10),
    ['middleName', !isNotBlank(values.middleName) && !values.noMiddleName, messages.middleNameValidation],
  ]);
};
