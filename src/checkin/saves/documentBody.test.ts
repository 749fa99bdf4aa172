/*
 * Checks what the four save bodies contain when the stored document has changed since the form
 * opened. The tests play two phones: one version of the guest fills the form, another lies in the
 * store when the save goes out. Changes run through the form's own conversions, so the payloads
 * look like real submissions, and each save also carries the earlier ones and the opened version.
 * What was entered should win, and what was left alone should follow the store.
 */
import { expect, test } from 'vitest';
import {
  setEmergencyContact,
  setFlightDetailsAction,
  setGuestInfo,
  setTravelDocument,
} from '~/core/actions/checkin';
import { stateWith } from '~/state/testing';
import type { CheckInAddress, CheckInGuest, CheckInRecord, TravelDocument } from '~/state/types/checkIn';
import { DOCUMENT_KINDS } from '../documents/kinds';
import { type DocumentValues, toDocumentValues, toTravelDocumentPayload } from '../documents/values';
import { toEmergencyContact, toEmergencyContactValues } from '../emergencyContact/values';
import { toFlightDetails, toFlightValues } from '../flights/values';
import {
  type GuestInformationValues,
  toGuestChanges,
  toGuestInformationValues,
} from '../guestInformation/values';
import { emergencyContactBody, flightDetailsBody, guestInfoBody, travelDocumentBody } from './documentBody';

/**
 * The payloads require a path, but the bodies do not read it.
 */
const successPath = '';

/** The store after the load that a save begins with. */
const stateOf = (guest: CheckInGuest, checkin: CheckInRecord = {}) =>
  stateWith({
    account: { olci: { checkin: { ...checkin, checkinGuests: [{ seqNumber: '01', ...guest }] } } },
  });

/**
 * The stored notation differs from the form's: "US" here is "us" there, and the form takes the
 * phone number without the leading 1. The merge must not mistake such a difference for a change by
 * the guest.
 */
const address = {
  addressType: 'H',
  street1: '1 Quay',
  street2: 'Apt 4',
  city: 'Bath',
  stateCode: 'ME',
  zipCode: '04530',
  countryCode: 'US',
  phones: [{ typeCode: 'H', number: '12075550100' }],
};
const ben: CheckInGuest = {
  eref: 'ben@example.com',
  middleName: 'nmn',
  nationality: { code: 'US', name: 'United States' },
  countryOfResidence: { code: 'US' },
  addresses: [address],
};

/** What is sent for Ben's address, after each of the `changes` was submitted in the form that opened with `opened`. */
const sentAddress = (opened: CheckInGuest, current: CheckInGuest, ...changes: GuestInformationValues[]) => {
  // The form is filled from what it opened with, not from the store, since it has not seen the
  // other phone's save.
  const initial = toGuestInformationValues(opened);
  // The empty change stands for the untouched form, which counts as the earliest submission. For
  // changes A and B the reversed list is B, A, untouched: B becomes the payload and the rest is
  // passed on newest first. Each change is laid over the initial values and not over the one
  // before, so a field that B leaves out is back at its opening value.
  const [payload, ...earlier] = [{}, ...changes]
    .map(change => ({ checkinGuests: toGuestChanges({ ...initial, ...change }, opened), successPath }))
    .reverse();
  // The list has at least the untouched form in it, so this check merely narrows the type.
  if (!payload) throw new Error('Nothing was submitted');
  const [guest] = guestInfoBody(setGuestInfo(0, payload, earlier, opened), stateOf(current)).checkinGuests;
  return { ...guest, address: guest?.addresses?.[0] };
};

test('guest information keeps what another phone has changed, and what the guest has cleared stays empty', () => {
  const current = {
    ...ben,
    eref: 'new@example.com',
    addresses: [{ ...address, city: 'Salem', phones: [{ typeCode: 'H', number: '13035550100' }] }],
  };
  // The guest clears the second address line, adds a second number and picks another nationality.
  // The city, the first number and the eref were changed in the store alone.
  const sent = sentAddress(ben, current, { street2: '', secondaryNumber: '2075550188', nationality: 'ca' });
  expect(sent).toMatchObject({
    eref: 'new@example.com',
    nationality: { code: 'ca' },
    address: { street1: '1 Quay', street2: '', city: 'Salem' },
  });
  // The stored name "United States" belongs to the old code and would contradict "ca".
  expect(sent.nationality).not.toHaveProperty('name');
  // Phones merge one by one: the first is the other phone's new number, the second is this form's
  // entry with the 1 put in front.
  expect(sent.address?.phones?.map(({ number }) => number)).toEqual(['13035550100', '12075550188']);
});

test('while nobody else saves, the form sends its own codes also for what the guest has left alone', () => {
  const mobile = { typeCode: 'M', typeDescription: 'MOBILE', value: '', number: '12075550100' };
  const opened = { ...ben, addresses: [{ ...address, phones: [mobile] }] };
  const sent = sentAddress(opened, opened, { street1: '7 Quay' });
  expect(sent).toMatchObject({ eref: 'ben@example.com', middleName: 'NMN', nationality: { code: 'us' } });
  expect(sent.nationality).not.toHaveProperty('name');
  // The single stored number was a mobile one, yet it goes out as the home number because the form
  // shows it first. The empty second field leaves just the prefix "1". Unlike toMatchObject,
  // toEqual also fails on extra values, so the stored addressType must not appear here.
  expect(sent.address).toEqual({
    street1: '7 Quay',
    street2: 'Apt 4',
    city: 'Bath',
    stateCode: 'ME',
    zipCode: '04530',
    countryCode: 'us',
    phones: [
      { value: null, typeCode: 'H', typeDescription: 'HOME', number: '12075550100' },
      { value: null, typeCode: 'M', typeDescription: 'MOBILE', number: '1', textMessagePreference: 'N' },
    ],
  });
});

test('a retry after a lost answer sends the same again, and also takes a change back', () => {
  const saved = { ...ben, addresses: [{ ...address, street2: 'Apt 9' }] };
  const cityAndFlat = { city: 'Salem', street2: 'Apt 9' };
  expect(sentAddress(ben, saved, cityAndFlat, cityAndFlat).address).toMatchObject(cityAndFlat);
  // The store's "Apt 9" equals the guest's own earlier submission, so it does not count as another
  // phone's change, and "Apt 4" goes out again. Without the earlier payloads "Apt 9" would stay.
  expect(sentAddress(ben, saved, cityAndFlat, { city: 'Salem' }).address).toMatchObject({
    city: 'Salem',
    street2: 'Apt 4',
  });
});

test.each([null, [], undefined, [{ street2: null }]])(
  'an address is complete when the document has held %j in its place',
  addresses => {
    const entered = { street1: '1 Quay', city: 'Bath', stateCode: 'ME', zipCode: '04530', countryCode: 'us' };
    // Each opened shape meets each stored shape, sixteen pairs in all, because a missing address
    // can look different on the two sides.
    for (const current of [null, [], undefined, [{ street2: '' }]]) {
      const guestWith = (value: unknown) => ({ ...ben, addresses: value as CheckInAddress[] });
      const sent = sentAddress(guestWith(addresses), guestWith(current), {
        ...entered,
        primaryNumber: '2075550100',
      });
      expect(sent.address).toMatchObject({
        ...entered,
        phones: [{ number: '12075550100' }, { number: '1' }],
      });
    }
  },
);

test.each([null, [], [{ ...address, city: undefined, phones: [{}] }], [{ ...address, phones: null }]])(
  'what the server no longer has is sent as the form shows it: %j',
  addresses => {
    const current = { ...ben, eref: undefined, nationality: {}, addresses: addresses as CheckInAddress[] };
    // The guest changed just the country of residence. The other values are gone from the store,
    // so there is nothing newer to keep and the form's own values fill the gaps.
    expect(sentAddress(ben, current, { countryOfResidence: 'ca' })).toMatchObject({
      eref: 'ben@example.com',
      nationality: { code: 'us' },
      address: { street1: '1 Quay', city: 'Bath', phones: [{ number: '12075550100' }, { number: '1' }] },
    });
  },
);

test('an emergency contact keeps what another phone has changed', () => {
  const stored = {
    sequenceNumber: '01',
    lastName: 'Ruth Lee',
    relationship: 'Aunt',
    contactPhones: [{ typeCode: 'D', number: '2075550100' }],
    email: 'ruth@example.com',
  };
  const values = toEmergencyContactValues(stored);
  const toPayload = (change: object) => ({
    emergencyContacts: toEmergencyContact({ ...values, ...change }, 1),
    successPath,
  });
  // The other phone has changed the name and removed the email. The removed email must not come
  // back from the contact that the form opened with.
  const state = stateOf(ben, {
    emergencyContacts: [{ ...stored, lastName: 'Ruth Lee-Moor', email: undefined }],
  });
  const save = setEmergencyContact(0, toPayload({ number: '2075550199' }), [toPayload({})], stored);
  // The form sends the sequence number 1 while the store has "01". Both have to match as the same
  // contact, or the list would end up with two entries.
  expect(emergencyContactBody(save, state).emergencyContacts).toEqual([
    {
      ...stored,
      sequenceNumber: 1,
      lastName: 'Ruth Lee-Moor',
      contactPhones: [{ typeCode: 'D', typeDescription: 'Daytime', value: null, number: '2075550199' }],
      email: undefined,
    },
  ]);
});

test('a flight keeps what another phone has changed', () => {
  const flightsWith = (arrivalTime: string, arrivalDate: string) => ({
    guestFlightDetails: ['O', 'T'].map(directionCode => ({
      directionCode,
      flightSegmentDetail: { flightNumber: '1', departureTime: '0900', arrivalTime, arrivalDate },
    })),
  });
  const opened = flightsWith('1100', '2031-05-01');
  const values = toFlightValues(opened);
  // The blank values come first so that the form's fields exist even where the opened flight has
  // none.
  const toPayload = (change: object) => ({
    ...toFlightDetails({
      ...values,
      before: { ...toFlightValues().before, ...values.before, ...change } as never,
    }),
    successPath,
  });
  const save = setFlightDetailsAction(0, toPayload({ flightNumber: '7' }), [toPayload({})], opened);
  const state = stateOf(flightsWith('1130', '2031-05-02'));
  // The form entered flight number 7, while the later arrival time and date come from the store.
  // The second flight was not touched, so it takes the new arrival as well.
  expect(flightDetailsBody(save, state).checkinGuests[0]?.guestFlightDetails).toMatchObject([
    {
      flightSegmentDetail: {
        flightNumber: '7',
        departureTime: '0900',
        arrivalTime: '1130',
        arrivalDate: '2031-05-02',
      },
    },
    { flightSegmentDetail: { flightNumber: '1', arrivalTime: '1130' } },
  ]);
});

/**
 * Submits the form for one kind of document and returns the documents that would be sent. The form
 * opens with the document of its own kind, if there is one, whereas the save receives the whole
 * opened list, whose first entry decides what is replaced. The untouched form serves as an earlier
 * submission.
 */
const documentsSent = (
  code: string,
  opened: readonly TravelDocument[],
  current: readonly TravelDocument[],
  change: DocumentValues = {},
) => {
  const entry = DOCUMENT_KINDS.find(kind => kind.code === code)?.entry;
  if (!entry) throw new Error(`There is no form for ${code}`);
  // Stored types occur in both cases, such as "n" and "N", while the codes of the forms are
  // capitals.
  const isSameKind = ({ documentType }: TravelDocument) => documentType?.toUpperCase() === code;
  const initial = toDocumentValues(
    entry,
    { isPlaceOfBirthRequired: false },
    opened.find(isSameKind),
    undefined,
  );
  const save = setTravelDocument(
    0,
    toTravelDocumentPayload(entry, { ...initial, ...change }),
    [toTravelDocumentPayload(entry, initial)],
    { immigrationDocInfos: opened },
  );
  return travelDocumentBody(save, stateOf({ immigrationDocInfos: current })).checkinGuests[0]
    ?.immigrationDocInfos;
};

test('a passport keeps what another phone has changed, and its number stays confirmed', () => {
  const passport = { documentType: 'P', documentNumber: 'X1234567', birthCountryCode: 'US' };
  const current = { ...passport, documentNumber: 'Y7654321' };
  const change = { confirmDocumentNumber: 'X1234567', birthCountryCode: 'ca', visaRequirement: true };
  // The guest confirmed the old number, but the number itself now comes from the store. The
  // confirmation has to follow it, or the two would disagree.
  expect(documentsSent('P', [passport], [current], change)).toMatchObject([
    {
      documentNumber: 'Y7654321',
      confirmDocumentNumber: 'Y7654321',
      birthCountryCode: 'ca',
      visaRequirement: true,
    },
  ]);
});

// Each letter is the type of one document, in stored order. With "P" opened and "Ps" stored, the
// card takes the place of P and s stays, which gives "ns". With just "s" stored, neither P nor n
// is there to make room, so the card is put in front and the result is "ns" again.
test.each([
  ['N', '', '', 'n'],
  ['N', 'P', 'P', 'n'],
  ['N', 'P', '', 'n'],
  // The answer of the first try was lost.
  ['N', 'P', 'n', 'n'],
  ['N', '', 'n', 'n'],
  // Another phone has saved a document meanwhile. The newest comes first, where the screens look for it.
  ['N', '', 'P', 'nP'],
  ['N', 'P', 's', 'ns'],
  ['P', 'P', 's', 'Ps'],
  ['N', 'P', 'Ps', 'ns'],
])(
  'a document %s from a form that opened with "%s" turns "%s" into "%s"',
  (code, opened, current, expected) => {
    const documents = (types: string) => [...types].map(documentType => ({ documentType }));
    const sent = documentsSent(code, documents(opened), documents(current), { birthCountryCode: 'us' });
    expect(sent?.map(({ documentType }) => documentType).join('')).toBe(expected);
  },
);
