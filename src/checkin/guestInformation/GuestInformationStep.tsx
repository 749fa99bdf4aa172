/*
 * Builds the second check-in step, where a guest's personal data, address and phone numbers are
 * edited. The step component lays out the page with a failure alert and the read-only card, while
 * the form component fills, validates and submits the fields. A submit either saves the changes
 * or, if there is nothing to send, goes straight to the travel document step. The two components
 * share no props: the form name connects the form with its values, its error and the page's
 * action.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setGuestInfo } from '~/core/actions/checkin';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { callingCodeOptions } from '~/core/helpers/countries';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { nextUpcomingBooking } from '~/state/account/bookings';
import type { CheckInGuest } from '~/state/types/checkIn';
import { keyframes, styled } from '~/theme/styled';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormError, useFormValues, useIsFormPristine } from '~/widgets/forms/formState';
import { useEarlierValues } from '~/widgets/forms/useEarlierValues';
import { TitledAlert } from '~/widgets/info/TitledAlert';
import { SplitGrid } from '~/widgets/layout/SplitGrid';
import { Text } from '~/widgets/Text';
import { COUNTRY_OPTIONS, fieldPropsFor } from '../fieldProps';
import { stepPath } from '../paths';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';
import { GuestInfoCard } from './GuestInfoCard';
import {
  type GuestInformationValues,
  toGuestChanges,
  toGuestInformationValues,
  validateGuestInformation,
} from './values';

const FORM = FORM_NAMES.OLCI_GUEST_INFO;
const { requiredField, optionalField } = fieldPropsFor<GuestInformationValues>();
/**
 * Built once when the module loads, so both phone rows share one list and no render rebuilds it.
 */
const CALLING_CODE_OPTIONS = callingCodeOptions();

const PhoneRow = styled(SplitGrid)({ gridTemplateColumns: '6.5rem minmax(0, 1fr)', margin: 0 });

/**
 * The animation runs on max-height because keyframes cannot generally animate to an automatic
 * height. No fill mode is set, so the 20rem limit ends with the animation and a taller alert is
 * not cut off afterwards.
 */
const unfold = keyframes({ from: { maxHeight: 0, paddingBlock: 0 }, to: { maxHeight: '20rem' } });

const FailureAlert = styled(TitledAlert)({ overflow: 'hidden', animation: `${unfold} 0.3s ease-out` });

const MiddleNameField = () => {
  // Ticking the box disables the field and lifts its required mark, in step with the validator,
  // which accepts a blank middle name only then. Text typed before is not cleared here;
  // toGuestChanges sends "NMN" in its place while the box is ticked.
  const { noMiddleName } = useFormValues<GuestInformationValues>(FORM);
  return (
    <TextField
      {...requiredField('middleName', messages.middleName)}
      required={!noMiddleName}
      disabled={noMiddleName}
    />
  );
};

const GuestInformationForm = () => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  // The form is filled once, and what it sends is compared with that state of the guest.
  const [filledFrom] = useState<CheckInGuest>(guest ?? {});
  // Also the baseline for validation: a phone number that still equals its initial value skips the
  // checks.
  const initialValues = toGuestInformationValues(filledFrom);
  const isPristine = useIsFormPristine(FORM);
  const earlierValues = useEarlierValues<GuestInformationValues>(FORM);
  const successPath = stepPath(guestIndex, 'travelDocument');

  // Applied to the current values and to each earlier set alike, so setGuestInfo gets them all in
  // one shape. The comparison with `filledFrom` lets an untouched phone number go back exactly as
  // it was stored.
  const toPayload = (values: GuestInformationValues) => ({
    checkinGuests: toGuestChanges(values, filledFrom),
    successPath,
  });

  // After a lost answer, the first values may no longer be the saved ones.
  const submit = (values: GuestInformationValues) => {
    // The save is skipped only when the form is pristine and this list has exactly one entry. With
    // two entries, even a pristine form goes through setGuestInfo.
    const earlier = earlierValues(values);
    dispatch(
      isPristine && earlier.length === 1
        ? navigateReplace(successPath)
        : setGuestInfo(guestIndex, toPayload(values), earlier.map(toPayload), filledFrom),
    );
  };

  return (
    <Form<GuestInformationValues>
      form={FORM}
      initialValues={initialValues}
      validate={values => validateGuestInformation(values, initialValues)}
      isSubmittingAction={setGuestInfo}
      showErrorElement={false}
      onSubmit={submit}
    >
      <CheckboxField<GuestInformationValues>
        name="noMiddleName"
        label={formatMessage(messages.noMiddleName)}
      />
      <MiddleNameField />
      <SelectField {...requiredField('nationality', messages.citizenship)} options={COUNTRY_OPTIONS} />
      <SelectField
        {...requiredField('countryOfResidence', messages.countryOfResidence)}
        options={COUNTRY_OPTIONS}
      />
      <SelectField {...requiredField('countryCode', messages.country)} options={COUNTRY_OPTIONS} />
      <TextField {...requiredField('street1', messages.addressLine1)} />
      <TextField {...optionalField('street2', messages.addressLine2)} />
      <TextField {...requiredField('city', messages.city)} />
      <TextField {...requiredField('stateCode', messages.state)} />
      <TextField {...requiredField('zipCode', messages.zip)} />
      <TextField {...requiredField('eref', messages.email)} type="email" />
      <PhoneRow>
        <SelectField
          {...requiredField('primaryNumberCode', messages.phoneNumberCountryCode)}
          options={CALLING_CODE_OPTIONS}
        />
        <TextField {...requiredField('primaryNumber', messages.primaryPhone)} type="tel" />
      </PhoneRow>
      <PhoneRow>
        <SelectField
          {...optionalField('secondaryNumberCode', messages.phoneNumberCountryCode)}
          options={CALLING_CODE_OPTIONS}
        />
        <TextField {...optionalField('secondaryNumber', messages.secondaryPhoneOptional)} type="tel" />
      </PhoneRow>
    </Form>
  );
};

export const GuestInformationStep = () => {
  // The card follows the store's current guest and is left out without one, whereas the form keeps
  // the guest it started with.
  const { guest } = useRouteGuest();
  const booking = useSelector(nextUpcomingBooking);
  // This alert stands in for the form's own error element, which `showErrorElement={false}` turns
  // off. Its text is the same whatever the error was.
  const hasFailed = Boolean(useFormError(FORM));
  return (
    <CheckinStepLayout
      current={2}
      title={messages.guestInformation}
      action={nextStepAction(FORM, messages.verifyTravelDocument)}
    >
      {hasFailed && (
        <FailureAlert severity="error" icon={false} title={formatMessage(messages.wereSorry)}>
          <Text message={messages.OlciGeneralError} />
        </FailureAlert>
      )}
      {guest && <GuestInfoCard bookingId={booking?.bookingNumber} guest={guest} />}
      <GuestInformationForm />
    </CheckinStepLayout>
  );
};
