/*
 * Renders a form in which the guest taps people, a day and a time. The people left out are local
 * state; the guests that remain decide which days the selector returns, and those days feed the
 * sitting choice. The chosen slot and the number of guests then give the price, the state of the
 * submit button and the reservation that is dispatched.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { messages } from '~/messages/messages';
import { dayPickerDiningDays, mergedRestaurantAvailability } from '~/state/dining/diningForm';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { findMeal } from '../meals';
import {
  AccessibleTableRow,
  DayAndTimeSection,
  FormSection,
  GuestButtons,
  type ReservationFormProps,
  ReservationLayout,
} from './formParts';
import { totalWithServiceCharge } from './prices';
import { submitReservation } from './submitReservation';
import { useSittingChoice } from './useSittingChoice';

const INITIAL_VALUES = { wheelchairs: 0 };

/** The newer onboard form, with buttons for guests, days and times. */
export const ReserveDiningDayPickerForm = ({
  route,
  restaurant,
  party,
  isReadingPrices,
}: ReservationFormProps) => {
  const dispatch = useThunkDispatch();
  // Everybody comes unless taken off, which also covers a party that arrives after the form has opened.
  const [leftOut, setLeftOut] = useState<readonly string[]>([]);
  // Filtering the party keeps its order, and a left-out ID that is no longer in the party has no
  // effect.
  const guests = party.filter(({ userID }) => !leftOut.includes(userID));
  const availability = useSelector((state: RootState) => mergedRestaurantAvailability(state, route));
  const days = useSelector((state: RootState) => dayPickerDiningDays(state, route, guests.length));
  const sitting = useSittingChoice(days, guests.length > 0);
  const { slot } = sitting;

  // Puts a left-out guest back or leaves a chosen one out. The last guest stays: with one person
  // chosen, tapping that person matches neither branch and changes nothing.
  const toggle = ({ userID }: PartyMember) => {
    if (leftOut.includes(userID)) setLeftOut(leftOut.filter(id => id !== userID));
    else if (guests.length > 1) setLeftOut([...leftOut, userID]);
  };

  const reserve = ({ wheelchairs = 0 }: Partial<typeof INITIAL_VALUES>) => {
    // Narrows `slot` for the call below, and keeps a submit without a time or a guest from
    // dispatching anything.
    if (!slot || guests.length === 0) return;
    const { restaurantKey } = restaurant;
    // Without availability the code is undefined, and the reservation is dispatched all the same.
    const { restaurantCode } = availability ?? {};
    dispatch(submitReservation({ restaurantKey, restaurantCode, slot, guests, wheelchairs }));
  };

  return (
    <ReservationLayout
      restaurant={restaurant}
      price={slot && totalWithServiceCharge(findMeal(restaurant, slot.mealPeriod), guests.length)}
      submitLabel={messages.confirmReservation}
      canSubmit={Boolean(slot) && guests.length > 0 && !isReadingPrices}
      initialValues={INITIAL_VALUES}
      isSubmittingAction={WAITING_KEYS.DINING_RESERVATION}
      onSubmit={reserve}
    >
      <FormSection title={messages.selectGuests}>
        <GuestButtons guests={party} isSelected={guest => guests.includes(guest)} onSelect={toggle} />
      </FormSection>
      <DayAndTimeSection {...sitting} />
      <AccessibleTableRow />
    </ReservationLayout>
  );
};
