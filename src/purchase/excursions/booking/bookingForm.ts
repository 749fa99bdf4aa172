/** The rules of the booking form: who can come, what it costs, and what the form sends. */
import type { DateTime } from 'luxon';
import { cartActions } from '~/core/actions/cart';
import { navigatePush } from '~/core/actions/navigation';
import { startShorexReservation } from '~/core/actions/shorex';
import { FORM_NAMES } from '~/core/constants/forms';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { isSameDay, parseIsoUtc } from '~/core/helpers/dates';
import { hasShorexConflict, isGuestBookedOnDeparture } from '~/core/helpers/shorexDepartures';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { formatFullName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { IdsOf } from '~/state/account/people';
import type { NewCartItem } from '~/state/types/cart';
import type { PartyMember } from '~/state/types/party';
import type { PurchasedExcursion } from '~/state/types/purchase';
import type { ShorexItem } from '~/state/types/schedule';
import type { DatedShorex, ShorexByDate } from '~/state/types/shorex';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { getGuestShorexPrice, type ShorexPricing, toPriceCode } from '../../excursionPricing';
import { availabilityText, byDepartureTime, getDepartureAvailability } from '../departures';

export interface GuestEntry {
  checked?: boolean;
  /** The weight as the guest typed it. */
  weight?: string;
}

/** The departure comes from the route and not from the form, so that the screen and the request cannot differ. */
export interface BookingValues {
  /** In the order of the party. */
  guests: readonly (GuestEntry | undefined)[];
  termsAndConditions?: boolean;
}

const STATUS_LABELS = { BOOKED: messages.booked, OVERLAPPED: messages.overlappingExcursion };

export interface GuestRow {
  member: PartyMember;
  /** Why the member cannot come on this departure. */
  status?: keyof typeof STATUS_LABELS;
  label: string;
}

export const guestRows = (
  party: readonly PartyMember[],
  excursion: DatedShorex,
  bookings: readonly ShorexItem[],
  toursByDate: ShorexByDate<DateTime>,
  idsOf: IdsOf,
): GuestRow[] =>
  party.map(member => {
    const userIds = idsOf(member);
    const name = formatFullName(member);
    const status = isGuestBookedOnDeparture(excursion.departure.idTourDprt, userIds, bookings)
      ? 'BOOKED'
      : hasShorexConflict({ excursion, userIds, bookings, toursByDate })
        ? 'OVERLAPPED'
        : undefined;
    return { member, status, label: status ? `${name} (${formatMessage(STATUS_LABELS[status])})` : name };
  });

/**
 * Who is ticked at first: everybody who can come. A price for the whole party is paid by one person, so then it is the
 * signed-in guest, or else the first who can come.
 */
export const firstEntries = (
  rows: readonly GuestRow[],
  isPartyPrice: boolean,
  ownIds: readonly string[],
): GuestEntry[] => {
  const free = rows.filter(({ status }) => !status);
  const payer = free.find(({ member }) => ownIds.includes(member.userID)) ?? free[0];
  return rows.map(row => ({ checked: isPartyPrice ? row === payer : !row.status }));
};

/**
 * The entries for a newer party or price. Guests keep theirs, but are ticked as at first when the price begins or ends
 * to be for the whole party, or when two would pay such a price.
 */
export const followingEntries = (
  rows: readonly GuestRow[],
  kept: BookingValues['guests'],
  first: readonly GuestEntry[],
  { isPartyPrice, isNewKind }: { isPartyPrice: boolean; isNewKind: boolean },
) => {
  const entries = first.map((entry, index) => kept[index] ?? entry);
  const startsAgain = isNewKind || (isPartyPrice && chosenGuests(rows, entries).length > 1);
  return startsAgain ? first.map((entry, index) => ({ ...kept[index], ...entry })) : entries;
};

/** The tour's departures on the day of the shown one. */
export const departureOptions = ({ departure, excursionDepartures, limitedAvailability }: DatedShorex) =>
  byDepartureTime(excursionDepartures)
    .filter(({ dateDprt }) => isSameDay(parseIsoUtc(dateDprt), departure.dateDprt))
    .map(one => {
      const availability = getDepartureAvailability(one.countForSale, limitedAvailability);
      const note = availability === undefined ? '' : ` (${titleCase(availabilityText(availability))})`;
      return { value: one.idTourDprt, label: formatUiTextTime(one) + note, disabled: !one.okToBook };
    });

/** Only a guest who is checked and can come counts: for the validation, the total, the cart and the request. */
export const chosenGuests = (rows: readonly GuestRow[], guests: BookingValues['guests'] = []) =>
  rows.flatMap(({ member, status, label }, index) => {
    const { checked, weight } = guests[index] ?? {};
    return checked && !status ? [{ member, label, index, weight: weight?.trim() || null }] : [];
  });

type ChosenGuests = ReturnType<typeof chosenGuests>;

/** Heavy guests pay more on some tours, a helicopter flight for one. */
export const surchargeOf = (
  chosen: readonly { weight: string | null }[],
  { pricingImpactors = {} }: Pick<DatedShorex, 'pricingImpactors'>,
) => {
  const { priceIsWeightDependent, surchargeWeightLimit, surchargeAmount } = pricingImpactors;
  if (!priceIsWeightDependent || surchargeWeightLimit == null) return 0;
  const heavy = chosen.filter(({ weight }) => Number.parseInt(weight ?? '', 10) > surchargeWeightLimit);
  return heavy.length * (surchargeAmount ?? 0);
};

export const calculateShorexTotal = (chosen: ChosenGuests, excursion: DatedShorex, pricing: ShorexPricing) =>
  chosen.reduce(
    (total, { member }) => total + getGuestShorexPrice(member, pricing),
    surchargeOf(chosen, excursion),
  );

const weightError = (weight: string | null, limit: number) => {
  if (!weight) return messages.guestWeightRequired;
  if (!/^\d+(\.\d+)?$/.test(weight)) return messages.mustEnterNumber;
  return Number(weight) > limit ? messages.excursionWeightLimitExceeded : undefined;
};

export function validateShorexBookingForm(
  { guests, termsAndConditions }: Partial<BookingValues>,
  rows: readonly GuestRow[],
  { maxWeightAllowed, asksForTerms }: { maxWeightAllowed?: number; asksForTerms: boolean },
): FormErrors<BookingValues> {
  const chosen = chosenGuests(rows, guests);
  if (chosen.length === 0) return { guests: { _error: messages.selectAtLeastOneGuest } };
  const guestErrors: { weight: NonNullable<ReturnType<typeof weightError>> }[] = [];
  for (const { index, weight } of chosen) {
    const error = maxWeightAllowed && weightError(weight, maxWeightAllowed);
    if (error) guestErrors[index] = { weight: error };
  }
  return {
    ...(guestErrors.length > 0 && { guests: guestErrors }),
    ...(asksForTerms && !termsAndConditions && { termsAndConditions: messages.termsOfUseValidation }),
  };
}

interface Booking {
  excursion: DatedShorex;
  party: readonly PartyMember[];
  chosen: ChosenGuests;
  totalPrice: number;
}

const pricedGuests = ({ excursion, chosen, totalPrice }: Booking) => ({
  selectedGuests: chosen.map(({ member, weight }) => ({ userId: Number(member.userID), weight })),
  surchargeAmount: surchargeOf(chosen, excursion),
  totalPrice,
});

export const bookOnBoard = (booking: Booking) => {
  const { idTourDprt, uiTextTime, meetingPoint } = booking.excursion.departure;
  return startShorexReservation({
    departureID: idTourDprt,
    departureTime: uiTextTime,
    guestNames: booking.chosen.map(({ label }) => label),
    meetingPoint,
    ...pricedGuests(booking),
  });
};

/** A route state holds plain JSON, so the departure travels with its date as ISO text. */
export const toPurchasedExcursion = (excursion: DatedShorex): PurchasedExcursion => {
  const { timeDprt: _time, dateDprt, ...departure } = excursion.departure;
  return { ...excursion, departure: { ...departure, dateDprt: dateDprt.toISO() ?? '' } };
};

export const openCardForm = (booking: Booking) => {
  const excursion = toPurchasedExcursion(booking.excursion);
  const payload = { excursion, party: booking.party, ...pricedGuests(booking) };
  return navigatePush({ pathname: '/purchase', state: { type: PURCHASE_TYPE_SHOREX, payload } });
};

/** Pass `shipGuests`, the ship's records of the party, only in the last 72 hours: they make cut-off items. */
export const addToCart = ({ excursion, chosen }: Booking, shipGuests?: readonly PartyMember[]) => {
  const { idTour, nbrTour, departure } = excursion;
  const data = chosen.map(({ member, weight }): NewCartItem => {
    const item = {
      guestId: member.userID,
      itemId: idTour,
      valid: true,
      priceCode: toPriceCode(member.ageCode),
      weight,
      blockId: departure.idTourDprt,
      statusCode: 'C',
    } as const;
    if (!shipGuests) return { ...item, type: 'EXCURSION' };
    const known = shipGuests.find(
      ({ sequenceNumber }) => Number(sequenceNumber) === Number(member.sequenceNumber),
    );
    const cutoff = { fidelioId: known?.userID ?? null, id: null, nbrTour, idTourDprt: departure.idTourDprt };
    return { ...item, ...cutoff, type: 'EXCURSION_CUTOFF' };
  });
  return cartActions.addItemToCart({ data, form: FORM_NAMES.BOOK_NOW, redirectUrl: '/shorex' });
};
