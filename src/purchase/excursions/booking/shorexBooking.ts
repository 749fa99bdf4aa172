/*
 * Works out who is going, what they pay and what happens on submit. One filter picks the guests
 * for the total, the surcharge and the booking, so these cannot disagree about who counts. The
 * submit handler takes the finished total from its caller and dispatches exactly one action,
 * either a reservation or a navigation to the purchase screen.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import type { DateTime } from 'luxon';
import { navigatePush } from '~/core/actions/navigation';
import { startShorexReservation } from '~/core/actions/shorex';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { toDateTime } from '~/core/helpers/dates';
import type { PartyMember } from '~/state/types/party';
import type { PurchasedExcursion } from '~/state/types/purchase';
import type { Shorex, ShorexPricingImpactors } from '~/state/types/shorex';
import { getGuestShorexPrice, type ShorexPricing } from '../../excursionPricing';

/** The party as the booking form shows it: what the guest entered, and the row of each member. */
interface PartyChoice {
  /**
   * The three lists are matched by index, so they must keep the same order.
   */
  party: readonly PartyMember[];
  guests: readonly { checked?: boolean; weight?: string | null }[];
  rows: readonly { label: string; disabled?: boolean }[];
}

/**
 * A guest counts when checked and not disabled. A missing entry reads as unchecked, while a
 * missing row reads as enabled with an empty label. The member, weight and label are joined here
 * because the indexes no longer match after filtering.
 */
const chosenGuests = ({ party, guests, rows }: PartyChoice) =>
  party.flatMap((member, index) => {
    const { checked, weight } = guests[index] ?? {};
    const row = rows[index];
    return checked && !row?.disabled ? [{ member, weight, label: row?.label ?? '' }] : [];
  });

/** Heavy guests pay more on some tours, a helicopter flight for one. */
const getShorexSurcharge = (choice: PartyChoice, impactors: ShorexPricingImpactors = {}) => {
  // Without a limit the default is infinity, so nobody is over it.
  const {
    priceIsWeightDependent,
    surchargeWeightLimit = Number.POSITIVE_INFINITY,
    surchargeAmount = 0,
  } = impactors;
  if (!priceIsWeightDependent) return 0;
  // The limit itself is still free: with 300, a weight of 300 costs nothing extra and 301 does. An
  // empty or missing weight parses to NaN, which is never greater.
  const isOverLimit = ({ weight }: { weight?: string | null }) =>
    Number.parseInt(weight ?? '', 10) > surchargeWeightLimit;
  return surchargeAmount * chosenGuests(choice).filter(isOverLimit).length;
};

/**
 * The surcharge is the starting value of the sum. Prices of 100, 100 and 40 with one surcharge of
 * 25 run 25, 125, 225, 265. With nobody chosen the result is 0.
 */
export const calculateShorexTotal = (
  choice: PartyChoice,
  pricing: ShorexPricing,
  impactors?: ShorexPricingImpactors,
) =>
  chosenGuests(choice).reduce(
    (total, { member }) => total + getGuestShorexPrice(member, pricing),
    getShorexSurcharge(choice, impactors),
  );

interface BookingValues {
  departure: string | number;
  guests: PartyChoice['guests'];
}

/** A tour as a route state can hold it: with its date as ISO text. */
const toPurchasedExcursion = ({
  departure: { timeDprt: _time, dateDprt, ...departure },
  ...excursion
}: Shorex<DateTime | string>): PurchasedExcursion => ({
  ...excursion,
  departure: { ...departure, dateDprt: toDateTime(dateDprt).toISO() ?? '' },
});

/** Books on board; before sailing it leads to the purchase screen. */
export const createShorexSubmitHandler =
  (excursion: Shorex<DateTime | string>, party: readonly PartyMember[], isPreCruise: boolean) =>
  (
    { departure, guests }: BookingValues,
    dispatch: Dispatch,
    { partyCheckboxValues, totalPrice }: { partyCheckboxValues: PartyChoice['rows']; totalPrice: number },
  ) => {
    const choice = { party, guests, rows: partyCheckboxValues };
    const chosen = chosenGuests(choice);
    // The request wants numeric user ids, and null rather than an empty text for a weight not
    // entered.
    const selectedGuests = chosen.map(({ member, weight }) => ({
      userId: Number(member.userID),
      weight: weight || null,
    }));
    // This is the surcharge for the whole party, not per guest: two heavy guests at 25 give 50.
    const surchargeAmount = getShorexSurcharge(choice, excursion.pricingImpactors);
    if (isPreCruise) {
      // The purchase screen receives the whole party as well as the chosen guests. The excursion
      // is converted first, since a route state should hold plain data and not date objects.
      const payload = {
        selectedGuests,
        excursion: toPurchasedExcursion(excursion),
        party,
        totalPrice,
        surchargeAmount,
      };
      dispatch(navigatePush({ pathname: '/purchase', state: { type: PURCHASE_TYPE_SHOREX, payload } }));
      return;
    }
    // A select yields text, so the departure is made a number before the strict comparison; '5'
    // would never equal 5.
    const isChosen = ({ idTourDprt }: { idTourDprt: number }) => idTourDprt === Number(departure);
    dispatch(
      startShorexReservation({
        departureID: departure,
        departureTime: excursion.excursionDepartures.find(isChosen)?.uiTextTime,
        guestNames: chosen.map(({ label }) => label),
        // Another departure may meet elsewhere, and its summary does not tell where.
        meetingPoint: isChosen(excursion.departure) ? excursion.departure.meetingPoint : undefined,
        selectedGuests,
        surchargeAmount,
        totalPrice,
      }),
    );
  };
