/*
 * Turns a saved emergency contact into form values and back, and checks those values before a
 * save. The way back is not an exact inverse: only the first saved phone is read, and one daytime
 * phone is written in place of the whole list.
 */
import { plainPhoneNumber } from '~/core/helpers/phoneNumbers';
import { isValidEmail, isValidPhoneNumber } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { EmergencyContact } from '~/state/types/checkIn';
import { errorsOf, maxLength } from '../fieldRules';
import { isValidNameText } from '../validators';

export interface EmergencyContactValues {
  /** The contact's full name. */
  lastName?: string;
  countryCode?: string;
  number?: string;
  email?: string;
}

/**
 * Also works without a contact: the country is then 'us' and the other values are undefined. A
 * saved 'CA' becomes 'ca'.
 */
export const toEmergencyContactValues = (contact?: EmergencyContact): EmergencyContactValues => ({
  lastName: contact?.lastName,
  countryCode: contact?.address?.countryCode?.toLowerCase() || 'us',
  number: contact?.contactPhones?.[0]?.number,
  email: contact?.email,
});

/** The form asks for the country, but it is not sent. So a saved contact may come back without one. */
export const toEmergencyContact = (
  { lastName, number, email }: EmergencyContactValues,
  sequenceNumber?: number,
): EmergencyContact => ({
  sequenceNumber,
  lastName,
  contactPhones: [
    { typeCode: 'D', typeDescription: 'Daytime', value: null, number: plainPhoneNumber(number) },
  ],
  email,
});

/**
 * The order of the rules matters: an invalid name of 31 characters reports its length, because
 * that rule comes later. An empty email passes.
 */
export const validateEmergencyContact = ({ lastName, email, number, countryCode }: EmergencyContactValues) =>
  errorsOf<EmergencyContactValues>([
    ['lastName', !isValidNameText(lastName), messages.emergencyContactNameValidation],
    maxLength('lastName', lastName, 30),
    ['email', Boolean(email) && !isValidEmail(email), messages.invalidEmail],
    maxLength('email', email, 50),
    ['number', !isValidPhoneNumber(number), messages.invalidPhoneNumber],
    ['countryCode', !isValidNameText(countryCode), messages.countryValidation],
  ]);
