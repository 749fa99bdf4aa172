import { callingCodeOptions, getCallingCode } from '~/core/helpers/countries';
import { hasNoDigits, isNotBlank, isValidEmail, isValidPhoneNumber } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { CheckInGuest } from '~/state/types/checkIn';
import { errorsOf, maxLength } from '../fieldRules';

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

/** What a save changes of `guest`, the record that the form was filled from. */
export const toGuestChanges = (values: GuestInformationValues, guest: CheckInGuest): CheckInGuest => {
  const initial = toGuestInformationValues(guest);
  const [storedPrimary, storedSecondary] = storedNumbers(guest);
  // A stored number holds its calling code already, so an unchanged one goes out as it is.
  const numberOf = (field: 'primaryNumber' | 'secondaryNumber', stored?: string) => {
    const parts = (source: GuestInformationValues) => [source[`${field}Code`] ?? '', source[field] ?? ''];
    const isUnchanged = parts(values).join('|') === parts(initial).join('|');
    return stored && isUnchanged ? stored : parts(values).join('');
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
    middleName: (!values.noMiddleName && values.middleName) || NO_MIDDLE_NAME,
  };
};

export const validateGuestInformation = (values: GuestInformationValues) => {
  const { eref, primaryNumber, secondaryNumber, street1, city, zipCode } = values;
  const isBadSecondary = !isValidPhoneNumber(secondaryNumber) || !values.secondaryNumberCode;
  return errorsOf<GuestInformationValues>([
    ['eref', !isValidEmail(eref), eref ? messages.invalidEmail : messages.errorEnterEmailAddress],
    maxLength('eref', eref, 50),
    ['nationality', !isNotBlank(values.nationality), messages.nationalityValidation],
    ['countryOfResidence', !isNotBlank(values.countryOfResidence), messages.countryOfResidenceValidation],
    [
      'primaryNumber',
      !isValidPhoneNumber(primaryNumber) || !values.primaryNumberCode,
      messages.invalidPhoneNumber,
    ],
    maxLength('primaryNumber', primaryNumber, 30),
    ['secondaryNumber', Boolean(secondaryNumber) && isBadSecondary, messages.invalidPhoneNumber],
    maxLength('secondaryNumber', secondaryNumber, 30),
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
