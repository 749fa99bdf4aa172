import { mirror } from '~/core/constants/mirror';

/** Travel documents by the letter that the check-in server uses. */
const DOC_CODE_TO_NAME = {
  B: 'BIRTH_CERTIFICATE',
  C: 'PASSPORT_CARD',
  D: 'ENHANCED_DRIVERS_LICENSE',
  E: 'ENHANCED_NON_DRIVERS_ID',
  F: 'FAST_CARD',
  N: 'NEXUS',
  P: 'PASSPORT',
  S: 'SENTRI_CARD',
  U: 'DUTCH_NATIONAL_ID_CARD',
} as const;

export type DocumentCode = keyof typeof DOC_CODE_TO_NAME;
export type DocumentName = (typeof DOC_CODE_TO_NAME)[DocumentCode];

const codes = Object.keys(DOC_CODE_TO_NAME) as DocumentCode[];

export const TRAVEL_DOCUMENT_CODES = {
  DOC_CODE: mirror(...codes),
  DOC_CODE_TO_NAME,
  DOC_NAME: mirror(...Object.values(DOC_CODE_TO_NAME)),
  DOC_NAME_TO_CODE: Object.fromEntries(codes.map(code => [DOC_CODE_TO_NAME[code], code])) as Readonly<
    Record<DocumentName, DocumentCode>
  >,
};

/** The voyage types on which Canadians and US nationals may use documents other than the passport. */
export const TRAVEL_INITIATIVE_TYPES = mirror('O', 'L');

/** Nationalities that have a choice of documents. */
export const COUNTRY_CODE_CA = 'CA';
export const COUNTRY_CODE_US = 'US';
