/*
 * Books one treatment for one guest. The days come from `useTreatmentDays` and the choices from
 * the form's values; from these two each render works out the guest, the chosen appointment and a
 * possible conflict anew, so none of them is stored a second time. The same results drive the
 * fields, the summary, the button and `submit`. Until there is a day the page shows the loading
 * overlay or a retry notice instead of the fields. `usesCart` settles both the button's wording
 * and where a submitted purchase goes.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { currentUser } from '~/state/account/guest';
import { guestOfBooking } from '~/state/account/people';
import { isFeatureOn } from '~/state/app';
import { cruise } from '~/state/cruise';
import { shipCode } from '~/state/ship';
import type { PurchaseImage } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import type { SpaTreatment } from '~/state/types/spa';
import { isForPerson } from '~/state/voyage/bookedGuests';
import { userSpa } from '~/state/voyage/schedule';
import { appWaitingV2, isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PageColumn, PageColumnBody } from '~/widgets/page/PageColumn';
import { PhoneActionBar, Stack } from '~/widgets/page/pageParts';
import { Body3, H1 } from '~/widgets/typography/Typography';
import { PartyFailedNotice } from '../../party/PartyFailedNotice';
import { isLoadingAvailability, isLoadingTreatments } from '../selectors';
import {
  addToCart,
  type BookingValues,
  chosenAppointment,
  FORM,
  openCardForm,
  spaAppointmentsOverlap,
  validateTreatmentPicker,
} from './bookingForm';
import {
  OverlappingTreatmentWarning,
  SpaBookingSummary,
  SpaBookingTreatmentCard,
  SpaGuestPicker,
} from './formParts';
import { SpaTreatmentPickerField } from './SpaTreatmentPickerField';
import { useTreatmentDays } from './useTreatmentDays';

const SpaPagePadding = styled(ContentWidth)({
  padding: '1.5rem 1.5rem 4.5rem',
  [`@media ${theme.devices.tablet}`]: { padding: '3rem 3rem 2rem' },
});

const isLoadingItinerary = (state: RootState) =>
  Boolean(appWaitingV2(state, [getPreCruiseItineraryAction.type, WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY]));

/**
 * A null guest makes the form fall back on the signed-in one, and a null slot is what
 * `validateTreatmentPicker` reports as no time selected. Being outside the component, the object
 * stays the same one on each render.
 */
const INITIAL_VALUES = { guestPicker: null, treatmentPicker: null };

interface SpaBookingFormProps {
  treatment: SpaTreatment;
  serviceGroup: string;
  image: PurchaseImage;
  isPreCruise: boolean;
}

/** Takes a guest, a day and a time to the cart or to the purchase screen. On board there is no cart. */
export function SpaBookingForm({ treatment, serviceGroup, image, isPreCruise }: SpaBookingFormProps) {
  const dispatch = useDispatch();
  // Both conditions are needed: before sailing with PROMOTIONS off, a booking goes straight to the
  // purchase screen, just as it does on board.
  const usesCart = useSelector(isFeatureOn('PROMOTIONS')) && isPreCruise;
  const currentShip = useSelector(shipCode);
  // Before sailing the ship is the one the treatment belongs to; on board it is the ship in the
  // state.
  const days = useTreatmentDays(treatment.id, isPreCruise ? treatment.shipCodeSF : currentShip);
  const { day, isReadingPrices } = days;

  const loadDays = () => dispatch(isPreCruise ? getPreCruiseItineraryAction() : refreshCruiseItinerary());
  const areDaysCurrent = useSelector((state: RootState) => Boolean(cruise(state)?.hasLoadedItinerary));
  // A day alone is not enough to skip the load: the itinerary must also be marked as loaded. The
  // retry notice below calls the same `loadDays`.
  useOnOpen(() => !(day && areDaysCurrent) && loadDays());
  // Waiting for the itinerary counts only while there is no day, so refreshing it behind days
  // already on screen does not by itself bring up the overlay. The cart matters only before
  // sailing.
  const isLoading = useSelector(
    (state: RootState) =>
      isLoadingAvailability(state) ||
      isLoadingTreatments(state) ||
      (!day && isLoadingItinerary(state)) ||
      (isPreCruise && isWaitingFor(cartActions.getCart.type)(state)),
  );

  // The party may arrive after the form has opened, so the form itself starts without a guest.
  const user = useSelector(isPreCruise ? guestOfBooking : currentUser);
  const { guestPicker, treatmentPicker } = useFormValues<BookingValues>(FORM);
  // A picked guest wins over the signed-in one. Both can be missing, and then the button is
  // disabled and `submit` does nothing.
  const guest = guestPicker ?? user;
  // The form's value holds a slot's id and time, but the price and the id that are sent come from
  // the day's present slot. If 9:30 was chosen under one id and a newer reply offers 9:30 under
  // another, the newer slot is bought.
  const chosen = chosenAppointment(day, treatmentPicker);
  const isBooked = useSelector(isForPerson);
  // Finds the first of the user's spa appointments that includes this guest and overlaps the
  // chosen time. One at 10:00 for 50 minutes ends at 10:50, so a slot at 10:45 conflicts and one
  // at 10:50 does not. Picking another guest can clear the conflict, because appointments of other
  // people do not count.
  const conflict = useSelector(userSpa).find(
    booked =>
      guest &&
      chosen &&
      isBooked(guest, booked.bookedUsers) &&
      spaAppointmentsOverlap(booked, chosen.prospectiveTreatment),
  );

  // A newer reply may no longer hold the chosen slot, which then counts as no choice.
  const validate = (values: Partial<BookingValues>) =>
    validateTreatmentPicker(chosenAppointment(day, values.treatmentPicker) ? values : {});
  // `validate` looks at the time slot alone, so a missing guest and a conflict have to be stopped
  // here.
  const submit = () => {
    if (!guest || !chosen || conflict) return;
    const purchase = { ...chosen, user: guest, categoryId: serviceGroup, treatment, image };
    dispatch(usesCart ? addToCart(purchase) : openCardForm(purchase));
  };

  // A missing time does not disable the button, since pressing it is how the guest gets to see the
  // `noTimeSelected` error. The element is used twice, and the copy in the phone bar stands
  // outside the form, so it needs the form's name to submit it.
  const button = (
    <SubmitButton form={FORM} normalCase disabled={Boolean(conflict) || !day || !guest || isReadingPrices}>
      {formatMessage(usesCart ? messages.addToCart : messages.confirmBooking)}
    </SubmitButton>
  );
  return (
    <PageColumn>
      <LoadingOverlay display={isLoading} />
      <PageColumnBody>
        <SpaPagePadding>
          <Form<BookingValues>
            form={FORM}
            initialValues={INITIAL_VALUES}
            isSubmittingAction={cartActions.addItemToCart}
            validate={validate}
            onSubmit={submit}
          >
            <Stack>
              <H1 margin="0">{formatMessage(messages.bookSpaTreatment)}</H1>
              <SpaBookingTreatmentCard treatment={treatment} image={image} />
              {!day && !isLoading && <LoadFailedNotice onRetry={loadDays} />}
              {day && (
                <>
                  <SpaGuestPicker<BookingValues> name="guestPicker" guest={guest} />
                  {isPreCruise && <PartyFailedNotice />}
                  <SpaTreatmentPickerField<BookingValues> name="treatmentPicker" {...days} day={day} />
                  {conflict && <OverlappingTreatmentWarning name={conflict.name} />}
                  <SpaBookingSummary guest={guest} price={chosen?.slot.price} />
                  <ShowAtBreakpoint breakpoint="TABLET">
                    <Flex justifyContent="center">{button}</Flex>
                  </ShowAtBreakpoint>
                </>
              )}
            </Stack>
          </Form>
        </SpaPagePadding>
      </PageColumnBody>
      <PhoneActionBar>
        {/* On a phone the full warning is out of sight, below the long grid of slots. */}
        {conflict && (
          <Body3 aria-hidden align="center" color="error">
            {formatMessage(messages.overlappingTreatmentSubheader)}
          </Body3>
        )}
        {button}
      </PhoneActionBar>
    </PageColumn>
  );
}
