/*
 * Reserves a table before the cruise for a chosen guest, seat count, day and time, optionally with
 * dining credits. The choices depend on each other: the seat count goes into the days on offer,
 * the chosen slot limits the seat count, and seats and credits together set the price. Submitting
 * turns them into a list of actions for the store. The outer screen finds the restaurant and has
 * the prices reread, while the inner form holds the choices.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { rereadTablePrices } from '~/core/actions/dining';
import { navigateBack } from '~/core/actions/navigation';
import { aLaCartePurchaseAction } from '~/core/actions/purchase';
import { FORM_NAMES } from '~/core/constants/forms';
import { PURCHASE_TYPE_DINING } from '~/core/constants/purchase';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { UnknownOutcomeNotice } from '~/purchase/checkout/UnknownOutcomeNotice';
import { PromotionalCreditBanner } from '~/purchase/credits/PromotionalCreditBanner';
import { PartyFailedNotice } from '~/purchase/party/PartyFailedNotice';
import { isPaymentOutcomeUnknown } from '~/purchase/requests';
import { useFreshPrices } from '~/purchase/useFreshPrices';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { guestOfBooking } from '~/state/account/people';
import { isFeatureOn } from '~/state/app';
import { cruiseSelectedRestaurantAvailability } from '~/state/dining/diningAvailability';
import { preCruiseDiningDays } from '~/state/dining/diningForm';
import { isRestaurantListLoading } from '~/state/dining/diningScreens';
import type { RootState } from '~/state/types/root';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Price } from '~/widgets/info/Price';
import { Flex } from '~/widgets/layout/Flex';
import { UnavailablePage } from '~/widgets/page/pageParts';
import { SeatStepper } from '~/widgets/stepper/SeatStepper';
import { Text } from '~/widgets/Text';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import { useRouteRestaurant } from '../useRouteRestaurant';
import {
  AccessibleTableRow,
  DayAndTimeSection,
  FormSection,
  GuestButtons,
  type ReservationFormProps,
  ReservationLayout,
} from './formParts';
import { preCruiseActions } from './preCruiseActions';
import { useDiningCredits } from './useDiningCredits';
import { type Sitting, useSittingChoice } from './useSittingChoice';

const FORM = FORM_NAMES.RESERVE_DINING;
/**
 * Applies to tables outside xDining, even when the slot has more free places.
 */
const MAX_SEATS_IN_SHOP = 6;
const INITIAL_VALUES = { useComplimentaryDining: false, wheelchairs: 0 };
/**
 * The form counts as submitting while one of these is under way, so the list names the cart as
 * well as the direct purchase and the reservation.
 */
const BUSY_WITH = [
  cartActions.addItemToCart,
  cartActions.getCart,
  aLaCartePurchaseAction,
  WAITING_KEYS.DINING_RESERVATION,
] as const;

type Values = typeof INITIAL_VALUES;

/**
 * With xDining the largest capacity decides, so [2, 4] allows 4 seats. Otherwise the free places
 * count up to the cap: 9 places allow 6 seats, 3 places allow 3. Without a slot the result is 1 in
 * both cases.
 */
const maxSeatsOf = (slot: Sitting | undefined, usingXDining: boolean | undefined) =>
  usingXDining
    ? Math.max(1, ...(slot?.xDiningCapacity ?? []))
    : Math.min(MAX_SEATS_IN_SHOP, slot?.availablePlaces ?? 1);

/**
 * Takes over all that useDiningCredits returns, because the form spreads that result into the
 * section.
 */
interface CreditsSectionProps extends ReturnType<typeof useDiningCredits> {
  isUsed: boolean;
  seatCount: number;
}

/**
 * The checkbox appears if at least one guest has a credit, and the guest buttons once the credits
 * are in use. When as many guests are chosen as there are seats, the others are disabled, but a
 * chosen guest can still be taken off. With 2 seats and 2 guests chosen, a third has to wait until
 * one is removed.
 */
const CreditsSection = ({
  creditGuests,
  chosen,
  toggle,
  namesRestaurant,
  isUsed,
  seatCount,
}: CreditsSectionProps) => (
  <FormSection title={messages.precruiseUseComplimentaryDining}>
    {creditGuests.length > 0 && (
      <div>
        <CheckboxField<Values>
          name="useComplimentaryDining"
          noMargin
          label={formatMessage(messages.precruiseSelectGuestCredits)}
        />
      </div>
    )}
    {!namesRestaurant && (
      <Body2>
        <Text message={messages.precruiseNoComplimentaryDining} />
      </Body2>
    )}
    {isUsed && (
      <GuestButtons
        guests={creditGuests}
        isSelected={guest => chosen.includes(guest)}
        isDisabled={guest => !chosen.includes(guest) && chosen.length >= seatCount}
        onSelect={toggle}
      />
    )}
  </FormSection>
);

const PreCruiseReserveDiningForm = ({ route, restaurant, party, isReadingPrices }: ReservationFormProps) => {
  const dispatch = useDispatch();
  // Decides between two ways through the form. With the feature on, the table goes into the cart
  // and credits can be used. With it off, the button reads "continue" and the credits section is
  // left out.
  const usesCart = Boolean(useSelector(isFeatureOn('PROMOTIONS')));
  // After a payment with an unknown outcome the table may already be bought, so submitting stays
  // blocked.
  const mayHaveBought = useSelector(isPaymentOutcomeUnknown(FORM));
  const availability = useSelector((state: RootState) => cruiseSelectedRestaurantAvailability(state, route));
  const usingXDining = availability?.usingXDining;

  const signedInId = useSelector(guestOfBooking)?.userID;
  const [chosenId, setChosenId] = useState<string>();
  // The signed-in guest is selected until another is picked. Only the id is kept in the state, so
  // a guest who is no longer in the party is not selected either, and the form cannot be
  // submitted.
  const guest = party.find(({ userID }) => userID === (chosenId ?? signedInId));

  const [seatCount, setSeatCount] = useState(1);
  // The order matters from here on: the seat count gives the days, the days give the slot, and the
  // slot gives the limit for the seat count.
  const days = useSelector((state: RootState) => preCruiseDiningDays(state, route, seatCount));
  const sitting = useSittingChoice(days, true);
  const { slot } = sitting;
  const maxSeats = maxSeatsOf(slot, usingXDining);
  // A newly chosen slot may have fewer places than the seats already set: 5 seats fall to 3 if the
  // limit is 3. Setting state while rendering makes React render again at once, and the condition
  // ends this as soon as the count fits. Without a slot the limit would be 1, so the count is left
  // alone until one is chosen.
  if (slot && seatCount > maxSeats) setSeatCount(maxSeats);

  // A tick has no effect without the cart.
  const isUsed = Boolean(useFormValues<Values>(FORM).useComplimentaryDining) && usesCart;
  // The credits are looked up by this id, which has a different source for xDining restaurants.
  const restaurantId = usingXDining ? availability.restaurantId : restaurant.secondaryFlowId;
  const credits = useDiningCredits({ party, restaurantId, seatCount, isUsed });
  const { promos } = credits;
  // Holds when the box is ticked but no credit is applied, and makes the validation fail. If no
  // guest has a credit the box is not shown, so a tick left over from before must not block the
  // form.
  const lacksCredit = isUsed && credits.creditGuests.length > 0 && promos.length === 0;

  // Submitting also waits while the prices are being reread, so that no table is bought at a price
  // about to be replaced.
  const canSubmit = Boolean(slot && guest) && !mayHaveBought && !isReadingPrices;
  const submit = ({ wheelchairs = 0 }: Partial<Values>) => {
    // The conditions are tested again here, which also tells TypeScript that the slot, the guest
    // and the availability exist.
    if (!slot || !guest || !availability || mayHaveBought) return;
    const table = { restaurant, availability, slot, party, guest, promos, wheelchairs, usesCart };
    // The actions reach the store one by one, in the order in which preCruiseActions lists them.
    for (const action of preCruiseActions({ ...table, quantity: seatCount })) dispatch(action);
  };

  // The price covers the seats that no credit pays for: at 59 a seat, 3 seats with 1 credit cost
  // 118. Until a slot is chosen it is 0.
  return (
    <ReservationLayout<Values>
      restaurant={restaurant}
      banner={
        <PromotionalCreditBanner type={PURCHASE_TYPE_DINING} secondaryFlowId={restaurant.secondaryFlowId} />
      }
      notice={<UnknownOutcomeNotice form={FORM} />}
      price={
        <strong>
          <Price price={(slot?.price ?? 0) * (seatCount - promos.length)} />
        </strong>
      }
      submitLabel={usesCart ? messages.addToCart : messages.continue}
      canSubmit={canSubmit}
      initialValues={INITIAL_VALUES}
      isSubmittingAction={BUSY_WITH}
      validate={() => (lacksCredit ? { useComplimentaryDining: messages.selectAtLeastOneGuestCredit } : {})}
      onSubmit={submit}
    >
      <FormSection title={messages.precruiseReservationBy}>
        <GuestButtons
          guests={party}
          isSelected={member => member === guest}
          onSelect={({ userID }) => setChosenId(userID)}
        />
        <PartyFailedNotice />
      </FormSection>
      <FormSection title={messages.precruiseReservationFor}>
        <Flex alignItems="center" gap="1rem">
          <SeatStepper
            label={formatMessage(messages.numberOfGuests)}
            value={seatCount}
            maxSeats={maxSeats}
            onDecrement={() => setSeatCount(seatCount - 1)}
            onIncrement={() => setSeatCount(seatCount + 1)}
          />
          <Body3>
            <Text message={messages.reservationUpTo} values={{ count: maxSeats }} />
          </Body3>
        </Flex>
      </FormSection>
      {usesCart && credits.hasAnyCredit && (
        <CreditsSection {...credits} isUsed={isUsed} seatCount={seatCount} />
      )}
      <DayAndTimeSection {...sitting} />
      {usingXDining && <AccessibleTableRow />}
    </ReservationLayout>
  );
};

/** Reserves a table before sailing, mostly as a purchase. */
export const PreCruiseReserveDiningScreen = () => {
  const dispatch = useDispatch();
  const { route, restaurant, isLoading } = useRouteRestaurant();
  const party = useSelector(userInfoPartyPrecruise);
  // A restaurant that is missing during loading may still arrive, so it counts as unknown only
  // afterwards.
  const isUnknown = !restaurant && !isLoading;
  usePageTitle(messages.reserveNow, restaurant?.name);
  // The form stays on screen during the rereading and receives the flag to hold back its submit
  // button.
  const isReadingPrices = useFreshPrices(() => dispatch(rereadTablePrices()), rereadTablePrices.type);

  // The store is asked again, because the section starts its loads only after this screen's first render.
  const store = useStore<RootState>();
  useEffect(() => {
    if (isUnknown && !isRestaurantListLoading(store.getState())) dispatch(navigateBack());
  }, [dispatch, store, isUnknown]);

  // A link that opened the app leaves nothing to go back to, so the screen also says that it is unavailable.
  if (!restaurant) return <UnavailablePage isLoading={isLoading} />;
  // The key ties the form's state to the restaurant. Moving to another one mounts a new form, so
  // the guest, the seats and the sitting start afresh.
  return (
    <PreCruiseReserveDiningForm
      key={restaurant.restaurantKey}
      route={route}
      restaurant={restaurant}
      party={party}
      isReadingPrices={isReadingPrices}
    />
  );
};
