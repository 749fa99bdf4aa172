/*
 * Collects the emergency contact of a guest as step 5 of check-in and leads on to the payment
 * method. The stored contact fills the form, and on submit the values become a payload for
 * setEmergencyContact, sent along with payloads made from earlier values and the contact that
 * first filled the form. The payload carries the path of the next step; an untouched form also
 * goes there at once.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setEmergencyContact } from '~/core/actions/checkin';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useIsFormPristine } from '~/widgets/forms/formState';
import { useEarlierValues } from '~/widgets/forms/useEarlierValues';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { emergencyContactOf } from '../data/selectors';
import { COUNTRY_OPTIONS, fieldPropsFor } from '../fieldProps';
import { stepPath } from '../paths';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';
import {
  type EmergencyContactValues,
  toEmergencyContact,
  toEmergencyContactValues,
  validateEmergencyContact,
} from './values';

/**
 * The form, the layout's action and the hooks for pristine state and earlier values share this
 * name. A different name in one of these places would cut it off from the form.
 */
const FORM = FORM_NAMES.OLCI_EMERGENCY_CONTACT;
const { requiredField, optionalField } = fieldPropsFor<EmergencyContactValues>();

const EmergencyContactForm = () => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  // Follows the store, so it can change while the form is open. filledFrom keeps the value of the
  // first render, because useState ignores its argument afterwards.
  const contact = useSelector((state: RootState) => emergencyContactOf(state, guestIndex));
  // The form is filled once, but the contact may be loaded again.
  const [filledFrom] = useState(contact);
  const isPristine = useIsFormPristine(FORM);
  const earlierValues = useEarlierValues<EmergencyContactValues>(FORM);
  const successPath = stepPath(guestIndex, 'paymentMethod');

  // Used for the current and the earlier values alike, so that they have the same shape, sequence
  // number and path. The sequence number is undefined while there is no guest.
  const toPayload = (values: EmergencyContactValues) => ({
    emergencyContacts: toEmergencyContact(values, guest?.seqNumber),
    successPath,
  });

  // An unchanged contact is sent too, but the guest does not wait for the answer.
  const submit = (values: EmergencyContactValues) => {
    // Earlier values go through the same conversion as the new ones, so the action receives
    // payloads of one form. It also gets filledFrom, the contact the guest started from, and not a
    // newer one from the store.
    const earlier = earlierValues(values).map(toPayload);
    dispatch(setEmergencyContact(guestIndex, toPayload(values), earlier, filledFrom));
    // The action is dispatched first, so an untouched form still sends its contact before the
    // route changes and this component can unmount. After an edit, such as a new phone number,
    // nothing navigates here, and successPath in the payload is what names the next step.
    if (isPristine) dispatch(navigateReplace(successPath));
  };

  return (
    <Form<EmergencyContactValues>
      form={FORM}
      initialValues={toEmergencyContactValues(filledFrom)}
      validate={validateEmergencyContact}
      isSubmittingAction={setEmergencyContact}
      onSubmit={submit}
    >
      <Body2 margin="0 0 0.5rem">
        <Text message={messages.emergencyContactSubtext} />
      </Body2>
      <TextField {...requiredField('lastName', messages.fullNameEmergencyContact)} />
      <SelectField {...requiredField('countryCode', messages.country)} options={COUNTRY_OPTIONS} />
      <TextField {...requiredField('number', messages.phoneNumber)} type="tel" />
      <TextField {...optionalField('email', messages.email)} type="email" />
    </Form>
  );
};

export const EmergencyContactStep = () => (
  <CheckinStepLayout
    current={5}
    title={messages.emergencyContact}
    action={nextStepAction(FORM, messages.OLCIPaymentMethod)}
  >
    <EmergencyContactForm />
  </CheckinStepLayout>
);
