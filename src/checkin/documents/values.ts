import { cleanCode } from '~/core/helpers/typedText';
import type { TravelDocument } from '~/state/types/checkIn';
import { toInputDay, toUtcMidnight } from '../days';
import type { DocumentEntry } from './kinds';

export interface DocumentValues
  extends Omit<TravelDocument, 'documentType' | 'issueCountryName' | 'issueCityName'> {
  /** It belongs to the guest's passenger entry, not to the document. */
  placeOfBirth?: string;
}

type Family = DocumentEntry['family'];
export type DocumentField = Exclude<keyof DocumentValues, 'visaRequirement'>;

const NUMBER_AND_DATES = ['documentNumber', 'confirmDocumentNumber', 'issueDate', 'expirationDate'] as const;

/**
 * A family that lists placeOfBirth asks for it only when the voyage requires it. Passports do not
 * list it, so they never ask, whatever the voyage demands.
 */
const FIELDS: Record<Family, readonly DocumentField[]> = {
  passport: ['issueCountryCode', ...NUMBER_AND_DATES, 'birthCountryCode'],
  enhancedId: ['issueCountryCode', 'docStateCode', ...NUMBER_AND_DATES, 'birthCountryCode', 'placeOfBirth'],
  card: ['issueCountryCode', 'expirationDate', 'birthCountryCode', 'placeOfBirth'],
  birthCertificate: [],
};

/** What the voyage requires of a travel document. */
export interface DocumentDemands {
  isPlaceOfBirthRequired: boolean;
  disembarkDate?: string;
}

/** The fields of a form in their order, without the visa box. */
export const fieldsOf = ({ family }: DocumentEntry, { isPlaceOfBirthRequired }: DocumentDemands) =>
  FIELDS[family].filter(name => name !== 'placeOfBirth' || isPlaceOfBirthRequired);

/** The confirmation of the number and the visa box always start empty. */
export const toDocumentValues = (
  entry: DocumentEntry,
  demands: DocumentDemands,
  stored: TravelDocument | undefined,
  placeOfBirth: string | undefined,
): DocumentValues => {
  // Without a stored document the form starts empty, even if a place of birth was passed in.
  if (!stored) return {};
  // The country has to match the letter case of the options: a stored 'us' becomes 'US' for an
  // enhanced ID and stays 'us' for a card.
  const values: DocumentValues = {
    issueCountryCode:
      entry.family === 'enhancedId'
        ? stored.issueCountryCode?.toUpperCase()
        : stored.issueCountryCode?.toLowerCase(),
    docStateCode: stored.docStateCode,
    documentNumber: cleanCode(stored.documentNumber ?? ''),
    issueDate: toInputDay(stored.issueDate),
    expirationDate: toInputDay(stored.expirationDate),
    birthCountryCode: stored.birthCountryCode?.toLowerCase(),
    placeOfBirth,
  };
  // Drops empty values and fields that this form does not have, so a card does not take over a
  // stored number. The confirmation is not set above and therefore drops out too.
  return Object.fromEntries(
    fieldsOf(entry, demands).flatMap(name => (values[name] ? [[name, values[name]]] : [])),
  );
};

export const toTravelDocumentPayload = (
  { family, documentType }: DocumentEntry,
  { placeOfBirth, ...values }: DocumentValues,
) => {
  // Returns before any date is converted, since this form has none. The type is all that is sent.
  if (family === 'birthCertificate') return { immigrationDocInfos: { documentType } };
  // Later entries win, so the raw values come first and the converted dates and the entry's
  // documentType replace them. A card has no issueDate, so its && spreads nothing and adds no key.
  // For an enhanced ID the state code goes out twice, as docStateCode and as issueCityName.
  const immigrationDocInfos: TravelDocument = {
    ...values,
    ...(values.issueDate && { issueDate: toUtcMidnight(values.issueDate) }),
    expirationDate: toUtcMidnight(values.expirationDate),
    documentType,
    ...(family === 'enhancedId' && { issueCityName: values.docStateCode }),
  };
  return { immigrationDocInfos, placeOfBirth };
};
