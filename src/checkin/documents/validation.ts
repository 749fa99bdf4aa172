/*
 * Checks the values of a travel document form and hands the outcome to errorsOf. A rule is a field
 * name, a flag that is true when the rule is broken, and a message. validateTravelDocument picks
 * the rules by document family, puts them together from shared groups, and adds the visa
 * acknowledgement for every family. The demands of the voyage decide whether a place of birth is
 * needed and how long a passport has to last.
 */
import { parseIsoUtc } from '~/core/helpers/dates';
import { isNotBlank } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { errorsOf, type FieldRule } from '../fieldRules';
import { isAfterToday, isAlphanumeric, isBeforeToday } from '../validators';
import type { DocumentEntry } from './kinds';
import type { DocumentDemands, DocumentValues } from './values';

type Rule = FieldRule<DocumentValues>;
type Rules = (values: DocumentValues, demands: DocumentDemands) => readonly Rule[];

/**
 * The limits themselves are allowed, because the comparisons are strict: 8 to 15 characters for an
 * enhanced ID, 8 to 10 for a Canadian or US passport.
 */
const MIN_NUMBER_LENGTH = 8;
const MAX_ENHANCED_ID_LENGTH = 15;
const MAX_PASSPORT_LENGTH = 10;

/** The number and its confirmation follow the same rules. */
const numberRules = (values: DocumentValues, isBroken: (number: string) => boolean, message: Message) =>
  (['documentNumber', 'confirmDocumentNumber'] as const).map(
    (name): Rule => [name, isBroken(values[name] ?? ''), message],
  );

const isNotAlphanumeric = (number: string) => !isAlphanumeric(number);

const countryRules = (values: DocumentValues): Rule[] => [
  ['issueCountryCode', !isNotBlank(values.issueCountryCode), messages.countryValidation],
  ['birthCountryCode', !isNotBlank(values.birthCountryCode), messages.countryValidation],
];

/**
 * The numbers are compared exactly, letter case included. Two missing numbers count as equal, so
 * the match rule alone does not demand a number.
 */
const issueRules = ({ documentNumber, confirmDocumentNumber, issueDate }: DocumentValues): Rule[] => [
  ['confirmDocumentNumber', confirmDocumentNumber !== documentNumber, messages.documentNumberNoMatch],
  ['issueDate', isAfterToday(issueDate), messages.invalidDate],
  ['issueDate', !issueDate, messages.enterDate],
];

/**
 * A card form has no number or issue date, so no rule here may name them: the guest would have no
 * field in which to correct the error. For the same reason the place of birth depends on the flag
 * by which fieldsOf includes its field.
 */
const cardRules: Rules = (values, { isPlaceOfBirthRequired }) => [
  ...countryRules(values),
  ['expirationDate', isBeforeToday(values.expirationDate), messages.invalidDate],
  ['expirationDate', !values.expirationDate, messages.enterDate],
  ['placeOfBirth', isPlaceOfBirthRequired && !isNotBlank(values.placeOfBirth), messages.enterPlaceOfBirth],
];

/**
 * An enhanced ID has the fields of a card plus a number, a state and an issue date, so it extends
 * the card rules. An empty number has length 0 and so breaks the minimum.
 */
const enhancedIdRules: Rules = (values, demands) => [
  ...cardRules(values, demands),
  ...issueRules(values),
  ['docStateCode', !isNotBlank(values.docStateCode), messages.stateValidation],
  ...numberRules(values, number => number.length < MIN_NUMBER_LENGTH, messages.documentNumberTooShort),
  ...numberRules(values, number => number.length > MAX_ENHANCED_ID_LENGTH, messages.documentNumberTooLong),
  ...numberRules(values, isNotAlphanumeric, messages.enterDocumentNumber),
];

/** Only Canadian and US numbers have a known length. A passport has to last the voyage, whatever day it is now. */
const passportRules: Rules = (values, { disembarkDate }) => {
  // A number of 7 characters is too short for 'ca' or 'CA' but passes the length rules for 'fr'. A
  // missing country also counts as having no known length.
  const hasKnownLength = ['ca', 'us'].includes(values.issueCountryCode?.toLowerCase() ?? '');
  // The comparison is strict, so a passport may expire on the day of disembarkation: for
  // 2030-05-10, an expiry of 2030-05-09 is an error and 2030-05-10 is not.
  const endsTooSoon = parseIsoUtc(values.expirationDate ?? '') < parseIsoUtc(disembarkDate ?? '');
  return [
    ...countryRules(values),
    ...issueRules(values),
    ...numberRules(
      values,
      number => hasKnownLength && number.length < MIN_NUMBER_LENGTH,
      messages.documentNumberTooShort,
    ),
    ...numberRules(values, isNotAlphanumeric, messages.enterDocumentNumber),
    ...numberRules(
      values,
      number => hasKnownLength && number.length > MAX_PASSPORT_LENGTH,
      messages.documentNumberTooLong,
    ),
    ['expirationDate', !values.expirationDate, messages.enterDate],
    ['expirationDate', endsTooSoon, messages.invalidDate],
  ];
};

/**
 * The Record type makes it a compile error to add a family without giving it rules.
 */
const RULES: Record<DocumentEntry['family'], Rules> = {
  passport: passportRules,
  enhancedId: enhancedIdRules,
  card: cardRules,
  // This family has no fields in FIELDS, which leaves the visa box as its one check.
  birthCertificate: () => [],
};

export const validateTravelDocument = (
  family: DocumentEntry['family'],
  values: DocumentValues,
  demands: DocumentDemands,
) =>
  errorsOf<DocumentValues>([
    ...RULES[family](values, demands),
    ['visaRequirement', !values.visaRequirement, messages.acceptVisaRequirement],
  ]);
