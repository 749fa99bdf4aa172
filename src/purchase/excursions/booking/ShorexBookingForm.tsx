/*
 * Renders the booking form of one departure and sends the result to the cart, to the card form or
 * to the ship. Rows, form entries and first entries are parallel lists in the order of the party,
 * so a position means the same guest in all three. From the rows and the entries `bookingOf` makes
 * the chosen guests and the total, both for the live display and for the submission. When the
 * party or the kind of price changes, useEntriesFollowParty puts the entries back in line with the
 * rows.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { changeFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { mediumDate } from '~/core/helpers/dates';
import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bookingVoyage } from '~/state/account/account';
import { idsOf, idsOfSignedInGuest } from '~/state/account/people';
import { isFeatureOn } from '~/state/app';
import { NO_ITEMS } from '~/state/empty';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import { cruiseAllShorex } from '~/state/purchase/shorexTours';
import type { PartyMember } from '~/state/types/party';
import type { DatedShorex } from '~/state/types/shorex';
import { userScheduleInput } from '~/state/voyage/schedule';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { CreditMark } from '~/widgets/fields/CreditMark';
import { PartyWeightsField } from '~/widgets/fields/PartyWeightsField';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { useFormError, useFormValues } from '~/widgets/forms/formState';
import { Stack } from '~/widgets/page/pageParts';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body1, Body2, Body3, H2 } from '~/widgets/typography/Typography';
import { ExcursionPricing, useExcursionPricing } from '../ExcursionPricing';
import {
  addToCart,
  type BookingValues,
  bookOnBoard,
  calculateShorexTotal,
  chosenGuests,
  firstEntries,
  followingEntries,
  type GuestEntry,
  type GuestRow,
  guestRows,
  openCardForm,
  validateShorexBookingForm,
} from './bookingForm';
import { DepartureChoice, ExcursionTermsField, PreCruiseMultiPurchaseNote, WeightNotes } from './formParts';

const FORM = FORM_NAMES.BOOK_NOW;

const Fields = styled(Stack)({ '& > [type=submit]': { margin: '0 auto' } });

/** The entries are kept by position, so they have to follow their guests when a newer party arrives. */
function useEntriesFollowParty(
  rows: readonly GuestRow[],
  first: readonly GuestEntry[],
  isPartyPrice: boolean,
  guests: BookingValues['guests'] = [],
) {
  const dispatch = useDispatch();
  // One string compares by value, so a newly built party with the same guests in the same order
  // does not set off the effect. The split further down relies on ids without commas.
  const ids = rows.map(({ member }) => member.userID).join();
  // The guests and the kind of price to which the form's entries currently belong. A ref suits
  // this because changing it need not render anything.
  const known = useRef({ ids, isPartyPrice });
  // As an effect event this sees the latest rows and entries without making them dependencies.
  // Otherwise the effect would run at each keystroke in a weight field.
  const follow = useEffectEvent((before: typeof known.current) => {
    const idsBefore = before.ids.split(',');
    // With ids "1,2" before and guests 2 and 3 now, guest 2 gets the entry at position 1. Guest 3
    // is not found, so position -1 gives undefined and followingEntries fills in the first entry.
    const kept = rows.map(({ member }) => guests[idsBefore.indexOf(member.userID)]);
    const isNewKind = isPartyPrice !== before.isPartyPrice;
    const entries = followingEntries(rows, kept, first, { isPartyPrice, isNewKind });
    dispatch(changeFormField(FORM, 'guests', entries));
  });
  // A layout effect runs before the browser paints, so the entries are moved before a weight can
  // appear beside the wrong guest. On mount the ref equals the current values and nothing is
  // dispatched.
  useLayoutEffect(() => {
    const before = known.current;
    known.current = { ids, isPartyPrice };
    if (ids !== before.ids || isPartyPrice !== before.isPartyPrice) follow(before);
  }, [ids, isPartyPrice]);
}

interface ShorexBookingFormProps {
  excursion: DatedShorex;
  party: readonly PartyMember[];
  isPreCruise: boolean;
  isReadingPrices: boolean;
}

export function ShorexBookingForm({
  excursion,
  party,
  isPreCruise,
  isReadingPrices,
}: ShorexBookingFormProps) {
  const dispatch = useDispatch();
  const { departure, maxWeightAllowed, pricingImpactors } = excursion;
  const usesCart = useSelector(isFeatureOn('PROMOTIONS')) && isPreCruise;
  const isWithinCutoff = useSelector(shorex72HoursWindow);
  // An empty list still counts as given in addToCart, so within the cutoff a party without ship
  // records gets cut-off items whose `fidelioId` is null.
  const shipGuests = useSelector(bookingVoyage) ?? NO_ITEMS;
  const bookings = useSelector(userScheduleInput)?.SHOREX ?? NO_ITEMS;
  // Worked out anew on each render. A guest who becomes booked or overlapped may stay ticked in
  // the entries, but chosenGuests leaves that guest out of the total and the request.
  const rows = guestRows(party, excursion, bookings, useSelector(cruiseAllShorex), useSelector(idsOf));
  const pricing = useExcursionPricing(excursion);
  const error = useFormError(FORM);
  const { guests } = useFormValues<BookingValues>(FORM);
  const first = firstEntries(rows, pricing.isPartyPrice, useSelector(idsOfSignedInGuest));
  // `first` is a new array on each render. The state keeps the one from the first render, so the
  // form gets the same initial values throughout, and later changes come through
  // useEntriesFollowParty.
  const [initialValues] = useState({ guests: first });
  useEntriesFollowParty(rows, first, pricing.isPartyPrice, guests);

  // Without an argument this uses the form's current entries, for the total on screen. Before the
  // form has values `guests` is undefined, nobody is chosen and the total is 0.
  const bookingOf = (entries = guests) => {
    const chosen = chosenGuests(rows, entries);
    return { excursion, party, chosen, totalPrice: calculateShorexTotal(chosen, excursion, pricing) };
  };
  const submit = (values: BookingValues) => {
    // Built from the submitted values and not from the rendered ones, though by the same
    // calculation as the displayed total.
    const booking = bookingOf(values.guests);
    // The cart needs the PROMOTIONS feature and a guest before the cruise. Without the feature
    // such a guest goes to the card form, and on board the reservation starts at once. Passing
    // ship guests is what turns the cart items into cut-off items, hence undefined outside the
    // window.
    if (usesCart) dispatch(addToCart(booking, isWithinCutoff ? shipGuests : undefined));
    else dispatch(isPreCruise ? openCardForm(booking) : bookOnBoard(booking));
  };

  // Validation asks for the terms under the same condition that shows ExcursionTermsField. The two
  // have to change together, or the form would demand a box that is not on the screen. The button
  // stays disabled while prices are read again, since the total may still change.
  return (
    <Form<BookingValues>
      form={FORM}
      initialValues={initialValues}
      // The values that a restart has restored may be those of another tour.
      enableReinitialize
      isSubmittingAction={[WAITING_KEYS.BOOK_SHOREX, cartActions.addItemToCart, cartActions.getCart]}
      showErrorElement={false}
      validate={values =>
        validateShorexBookingForm(values, rows, { maxWeightAllowed, asksForTerms: !isPreCruise })
      }
      onSubmit={submit}
    >
      <Fields $gap="1rem">
        <H2 component="h1">{excursion.nameExcursion}</H2>
        <FormError error={error} formName={FORM} />
        <LabelValue label={formatMessage(messages.date)} value={mediumDate(departure.dateDprt)} />
        <ExcursionPricing excursion={excursion} />
        <WeightNotes excursion={excursion} />
        {rows.some(({ status }) => status === 'OVERLAPPED') && (
          <Body2 color="error">{formatMessage(messages.overlappingExcursionWarning)}</Body2>
        )}
        <DepartureChoice excursion={excursion} />
        {usesCart && party.some(({ shorexCount }) => shorexCount) && (
          <Body3>
            <CreditMark /> {formatMessage(messages.shorexCredit)}
          </Body3>
        )}
        <div>
          <Body1 component="h2" bold>
            {formatMessage(messages.selectGuests)}
          </Body1>
          <PartyWeightsField
            name="guests"
            partyCheckboxValues={rows.map(({ label, status, member }) => ({
              label,
              disabled: Boolean(status),
              isSpecial: usesCart && Boolean(member.shorexCount),
            }))}
            maxWeightAllowed={maxWeightAllowed}
            priceIsWeightDependent={pricingImpactors?.priceIsWeightDependent}
          />
        </div>
        <LabelValue
          bold
          aria-live="polite"
          aria-atomic
          label={formatMessage(messages.totalPrice)}
          value={formatPrice(bookingOf().totalPrice)}
        />
        {!isPreCruise && <ExcursionTermsField />}
        <SubmitButton normalCase disabled={isReadingPrices}>
          {formatMessage(usesCart ? messages.addToCart : messages.confirmBooking)}
        </SubmitButton>
        {!usesCart && <PreCruiseMultiPurchaseNote />}
      </Fields>
    </Form>
  );
}
