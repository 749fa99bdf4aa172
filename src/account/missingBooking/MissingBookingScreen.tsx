/*
 * Asks for a booking number and a birth date and dispatches them as a search. The epics answer by
 * opening the connect page, or by putting an error on this form. The form's name ties these parts
 * together: it travels with the search, and a failed link reports its error under the same name.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { type BookingSearch, findMissingBookingAction } from '~/core/actions/bookings';
import { clearFormError } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { BirthDateFields } from '~/widgets/fields/BirthDateFields';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { requireFields } from '~/widgets/forms/requireFields';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { CenteredButtons } from '../FormButtons';
import { MissingBookingPage } from './MissingBookingPage';

/**
 * The epics use this same name to show a failed link here and to destroy the kept values after a
 * successful one.
 */
const form = FORM_NAMES.MISSING_BOOKING;

/**
 * The guest types everything but the form's name, which is added on submit.
 */
type SearchValues = Omit<BookingSearch, 'form'>;

/**
 * Each field has its own message, so a guest who leaves out only the day is told about the day.
 */
const validateMissingBooking = requireFields<SearchValues>({
  bookingID: messages.enterBookingID,
  month: messages.birthMonthValidation,
  day: messages.birthDateValidation,
  year: messages.birthYearValidation,
});

const INSTRUCTIONS = [messages.canTake24Hours, messages.missingBookingFormInstructions];

/** The form keeps its values when it closes, because a failed link brings the guest back to it. */
export const MissingBookingScreen = () => {
  const dispatch = useDispatch();
  usePageTitle(messages.missingABooking, messages.myAccount);
  // Only the error is cleared on leaving. As the values outlive the screen, an old error would
  // otherwise greet the guest on the next visit. A failed link sets its error later, so this
  // cleanup does not wipe it.
  useEffect(() => () => void dispatch(clearFormError(form)), [dispatch]);
  return (
    <MissingBookingPage
      title={messages.missingABooking}
      text={INSTRUCTIONS.map(text => formatMessage(text)).join(' ')}
    >
      <Form<SearchValues>
        form={form}
        destroyOnUnmount={false}
        isSubmittingAction={findMissingBookingAction}
        validate={validateMissingBooking}
        onSubmit={values => dispatch(findMissingBookingAction({ ...values, form }))}
      >
        <TextField<SearchValues>
          name="bookingID"
          id="booking-id"
          label={formatMessage(messages.bookingID)}
          clean={cleanCode}
        />
        <BirthDateFields />
        <CenteredButtons>
          <SubmitButton>
            <Text message={messages.findMyBooking} />
          </SubmitButton>
        </CenteredButtons>
      </Form>
    </MissingBookingPage>
  );
};
