/*
 * Shows the step in which the route's guest enters the flights before and after the cruise. The
 * stored guest becomes the form's values, and `submit` either saves them or goes straight on to
 * the emergency contact. The layout's button is tied to the form by `FORM`, so both must use the
 * same name.
 */
import { useDispatch } from 'react-redux';
import { setFlightDetailsAction } from '~/core/actions/checkin';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { Form } from '~/widgets/forms/Form';
import { useIsFormPristine } from '~/widgets/forms/formState';
import { useEarlierValues } from '~/widgets/forms/useEarlierValues';
import { stepPath } from '../paths';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';
import { FlightSection } from './FlightSection';
import { type FlightValues, toFlightDetails, toFlightValues, validateFlightDetails } from './values';

const FORM = FORM_NAMES.OLCI_FLIGHT_DETAILS;

const FlightDetailsForm = () => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  const isPristine = useIsFormPristine(FORM);
  const earlierValues = useEarlierValues<FlightValues>(FORM);
  const successPath = stepPath(guestIndex, 'emergencyContact');

  // Earlier values take the same conversion, so the save can compare them with the new payload
  // like for like.
  const toPayload = (values: FlightValues) => ({ ...toFlightDetails(values), successPath });

  // After a lost answer, the first values may no longer be the saved ones.
  const submit = (values: FlightValues) => {
    // An untouched form with a single set of earlier values has nothing to save, so it moves on
    // without a request.
    const earlier = earlierValues(values);
    dispatch(
      isPristine && earlier.length === 1
        ? navigateReplace(successPath)
        : setFlightDetailsAction(guestIndex, toPayload(values), earlier.map(toPayload), guest),
    );
  };

  // When a reload changes the guest, untouched fields take the new values and fields that the user
  // has edited keep theirs.
  return (
    <Form<FlightValues>
      form={FORM}
      initialValues={toFlightValues(guest)}
      enableReinitialize
      keepDirtyOnReinitialize
      validate={validateFlightDetails}
      isSubmittingAction={setFlightDetailsAction}
      showErrorElement={false}
      onSubmit={submit}
    >
      <FlightSection direction="before" />
      <FlightSection direction="after" />
    </Form>
  );
};

export const FlightDetailsStep = () => (
  <CheckinStepLayout
    current={4}
    title={messages.OLCIFlightDetails}
    action={nextStepAction(FORM, messages.OLCIEmergencyContact)}
  >
    <FlightDetailsForm />
  </CheckinStepLayout>
);
