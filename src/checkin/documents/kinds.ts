import { FORM_NAMES, type FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CheckInGuest, CheckInRecord } from '~/state/types/checkIn';
import { COUNTRY_CODE_CA, COUNTRY_CODE_US, type DocumentCode, TRAVEL_INITIATIVE_TYPES } from './codes';

export interface DocumentEntry {
  /** Its route below the guest's "travelDocument". */
  segment: string;
  form: FormName;
  heading: Message;
  /** What is written as `documentType`. */
  documentType: string;
  /** Which fields it has, and which rules they follow. */
  family: 'passport' | 'enhancedId' | 'card' | 'birthCertificate';
  /** The issuing countries, in the order and the letter case of their options; all countries when left out. */
  issueCountries?: readonly string[];
}

export interface DocumentKind {
  code: DocumentCode;
  label: Message;
  /** A kind without an entry form is listed, but cannot be chosen. */
  entry?: DocumentEntry;
}

const card = { family: 'card', issueCountries: ['ca', 'us'] } as const;

/** In the order of the menus. */
export const DOCUMENT_KINDS: readonly DocumentKind[] = [
  {
    code: 'P',
    label: messages.passport,
    entry: {
      segment: 'passport',
      form: FORM_NAMES.VERIFY_PASSPORT,
      heading: messages.enterPassport,
      documentType: 'P',
      family: 'passport',
    },
  },
  { code: 'C', label: messages.passportCard },
  {
    code: 'D',
    label: messages.enhancedLicense,
    entry: {
      segment: 'enhancedLicense',
      form: FORM_NAMES.VERIFY_LICENSE,
      heading: messages.enterLicense,
      documentType: 'd',
      family: 'enhancedId',
      issueCountries: ['US', 'CA'],
    },
  },
  {
    code: 'E',
    label: messages.enhancedID,
    entry: {
      segment: 'nonLicense',
      form: FORM_NAMES.VERIFY_NONLICENSE,
      heading: messages.enterNonLicense,
      documentType: 'e',
      family: 'enhancedId',
      issueCountries: ['CA', 'US'],
    },
  },
  {
    code: 'N',
    label: messages.nexusCard,
    entry: {
      segment: 'nexusCard',
      form: FORM_NAMES.VERIFY_NEXUS,
      heading: messages.enterNexus,
      documentType: 'n',
      ...card,
    },
  },
  {
    code: 'S',
    label: messages.sentriCard,
    entry: {
      segment: 'sentriCard',
      form: FORM_NAMES.VERIFY_SENTRI,
      heading: messages.enterSentri,
      documentType: 's',
      ...card,
    },
  },
  {
    code: 'F',
    label: messages.fastCard,
    entry: {
      segment: 'fastCard',
      form: FORM_NAMES.VERIFY_FAST,
      heading: messages.enterFast,
      documentType: 'f',
      ...card,
    },
  },
  {
    code: 'B',
    label: messages.birthCertificate,
    entry: {
      segment: 'birthCertificate',
      form: FORM_NAMES.VERIFY_BIRTH_CERTIFICATE,
      heading: messages.enterBirthCertificate,
      documentType: 'b',
      family: 'birthCertificate',
    },
  },
  { code: 'U', label: messages.dutchID },
];

const OWN_DOCUMENT_AGE = 16;
const DEFAULT_AGE = 18;

const nationalDocuments = (guest: CheckInGuest | undefined, initiative: string): readonly DocumentCode[] => {
  const nationality = guest?.nationality?.code?.toUpperCase();
  if (!Object.hasOwn(TRAVEL_INITIATIVE_TYPES, initiative)) return [];
  if (nationality !== COUNTRY_CODE_CA && nationality !== COUNTRY_CODE_US) return [];
  if (Number(guest?.age ?? DEFAULT_AGE) < OWN_DOCUMENT_AGE) return ['B'];
  if (nationality === COUNTRY_CODE_CA) return ['D', 'N', 'S', 'F'];
  const codes = ['C', 'D', 'E', 'N', 'S', 'F'] as const;
  return initiative === TRAVEL_INITIATIVE_TYPES.L ? [...codes, 'B'] : codes;
};

/** The kinds of document with which the guest may board this voyage. */
export const offeredTravelDocuments = (
  guest: CheckInGuest | undefined,
  { travelInitiativeType, allowEU }: CheckInRecord,
): readonly DocumentCode[] => [
  'P',
  ...nationalDocuments(guest, travelInitiativeType?.toUpperCase() ?? ''),
  ...(allowEU?.toUpperCase() === 'Y' ? (['U'] as const) : []),
];

/** The guest's first stored document of a kind. Codes match in any letter case. */
export const findGuestTravelDocument = (
  guests: readonly CheckInGuest[] | undefined,
  documentType: string,
  guestIndex: number,
) =>
  guests?.[guestIndex]?.immigrationDocInfos?.find(
    stored => stored.documentType?.toLowerCase() === documentType.toLowerCase(),
  );

/** The document that counts as the one on file. A first document without a type counts as none. */
export const documentOnFile = (guest: CheckInGuest | undefined) => {
  const first = guest?.immigrationDocInfos?.[0];
  return first?.documentType ? first : undefined;
};
