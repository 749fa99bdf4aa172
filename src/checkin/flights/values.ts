/*
 * Converts a guest's stored flights into form values and back, and validates them. Going in,
 * `findFlight` picks the entry for each direction, and its dates and times take the form that
 * inputs need. Going out, a section that is switched off is dropped, and two 'Y' or 'N' flags say
 * which flights exist.
 */
import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { cleanCode } from '~/core/helpers/typedText';
import { isNotBlank } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { CheckInGuest, FlightSegment } from '~/state/types/checkIn';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { toInputDay, toUtcMidnight } from '../days';
import { errorsOf, maxLength } from '../fieldRules';
import { isDigitsOnly } from '../validators';
import { findFlight } from './directions';

export type SegmentValues = Omit<FlightSegment, 'flightClass' | 'oldSequenceNum'>;

export interface FlightValues {
  noBeforeCruise?: boolean;
  noAfterCruise?: boolean;
  before?: SegmentValues;
  after?: SegmentValues;
  /** The index of the guest whose flight was copied. It is not sent. */
  beforeCopyFlightDetails?: string;
  afterCopyFlightDetails?: string;
}

/**
 * No guest can have this index, so it cannot clash with a real choice in the copy list.
 */
export const NOBODY = -1;

/**
 * A stored '0930' becomes '09:30'. A missing or unreadable time becomes an empty text instead of
 * an error.
 */
const toInputTime = (stored?: string) => {
  const time = parseDateUtc(stored ?? '', 'HHmm');
  return time.isValid ? time.toFormat('HH:mm') : '';
};

/**
 * Each field gets a text, also without a segment. Copying relies on this to overwrite every field.
 */
export const toFlightFormValues = (segment?: FlightSegment): SegmentValues => ({
  carrierCode: segment?.carrierCode ?? '',
  flightNumber: cleanCode(segment?.flightNumber ?? ''),
  departCityCode: segment?.departCityCode ?? '',
  departureDate: toInputDay(segment?.departureDate),
  departureTime: toInputTime(segment?.departureTime),
  arriveCityCode: segment?.arriveCityCode ?? '',
  arrivalDate: toInputDay(segment?.arrivalDate),
  arrivalTime: toInputTime(segment?.arrivalTime),
});

/**
 * Times lose their colon, so '09:30' is sent as '0930'. A missing time stays undefined.
 */
const toFlightSegment = (values: SegmentValues = {}): FlightSegment => ({
  ...values,
  departureDate: toUtcMidnight(values.departureDate),
  departureTime: values.departureTime?.replace(':', ''),
  arrivalDate: toUtcMidnight(values.arrivalDate),
  arrivalTime: values.arrivalTime?.replace(':', ''),
});

/**
 * A direction without a stored flight starts with its box checked, so a new guest first sees both
 * sections closed.
 */
export const toFlightValues = (guest?: CheckInGuest): FlightValues => {
  const before = findFlight(guest?.guestFlightDetails, 'before');
  const after = findFlight(guest?.guestFlightDetails, 'after');
  return {
    noBeforeCruise: !before,
    noAfterCruise: !after,
    before: toFlightFormValues(before?.flightSegmentDetail),
    after: toFlightFormValues(after?.flightSegmentDetail),
    beforeCopyFlightDetails: String(NOBODY),
    afterCopyFlightDetails: String(NOBODY),
  };
};

/**
 * Values typed before a section was switched off may still be in the form. They are left out here,
 * and the flag becomes 'N'.
 */
export const toFlightDetails = ({ noBeforeCruise, noAfterCruise, before, after }: FlightValues) =>
  ({
    guestFlightDetails: {
      ...(!noBeforeCruise && { before: toFlightSegment(before) }),
      ...(!noAfterCruise && { after: toFlightSegment(after) }),
    },
    departByPlane: noBeforeCruise ? 'N' : 'Y',
    departAfter12Hours: noAfterCruise ? 'N' : 'Y',
  }) as const;

/**
 * Serves dates and times alike, as both are ISO texts. The default makes a missing value count as
 * invalid.
 */
const isNotIso = (text = '') => !parseIsoUtc(text).isValid;

/**
 * A flight number such as '12a45' breaks both of its rules and reports the length, because that
 * rule comes last.
 */
const validateFlightSegment = (values: SegmentValues = {}) =>
  errorsOf<SegmentValues>([
    ['carrierCode', !isNotBlank(values.carrierCode), messages.carrierCodeMissing],
    ['flightNumber', !isDigitsOnly(values.flightNumber), messages.invalidFlightNumber],
    maxLength('flightNumber', values.flightNumber, 4),
    ['departCityCode', !isNotBlank(values.departCityCode), messages.airportCodeMissing],
    ['departureDate', isNotIso(values.departureDate), messages.dateInvalidOrMissing],
    ['departureTime', isNotIso(values.departureTime), messages.timeInvalidOrMissing],
    ['arriveCityCode', !isNotBlank(values.arriveCityCode), messages.airportCodeMissing],
    ['arrivalDate', isNotIso(values.arrivalDate), messages.dateInvalidOrMissing],
    ['arrivalTime', isNotIso(values.arrivalTime), messages.timeInvalidOrMissing],
  ]);

/** A section that is switched off is not validated, and one without errors has no entry. */
export const validateFlightDetails = (values: FlightValues): FormErrors<FlightValues> => {
  // The keys match the field prefixes, so an error for `carrierCode` under `before` reaches the
  // field 'before.carrierCode'.
  const sections = {
    before: values.noBeforeCruise ? {} : validateFlightSegment(values.before),
    after: values.noAfterCruise ? {} : validateFlightSegment(values.after),
  };
  return Object.fromEntries(Object.entries(sections).filter(([, errors]) => Object.keys(errors).length > 0));
};
