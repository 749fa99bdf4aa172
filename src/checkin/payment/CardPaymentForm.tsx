/*
 * Takes a card and a billing address for one guest and saves them with a single action. The card's
 * side arrives as session props from withPaymentSession, while the address lives in the form state
 * named CARD_FORM. BillingAddressFields reads and changes that same state by name, so its fields
 * and the form have to share the constant. A submit sends the guest's index, the current session
 * info and the address values together. An error that the purchasing state holds is shown below
 * the fields.
 */
import { useDispatch, useSelector } from 'react-redux';
import { setCardPaymentMethodAction } from '~/core/actions/checkin';
import { changeFormField, initializeForm } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { BillingHeader } from '~/purchase/payment/BillingHeader';
import { HostedCardFields, validateCard } from '~/purchase/payment/HostedCardFields';
import { withPaymentSession } from '~/purchase/payment/PaymentSession';
import { PurchaseCountdown } from '~/purchase/payment/PurchaseCountdown';
import { US_STATE_OPTIONS } from '~/purchase/payment/usStateOptions';
import { appPurchasing } from '~/state/app';
import { olciCheckinGuestsHomeAddress } from '~/state/checkin/checkin';
import type { BillingAddress } from '~/state/types/checkIn';
import { isWaitingFor } from '~/state/waiting';
import { SelectField } from '~/widgets/fields/SelectField';
import { SelectOrTextField } from '~/widgets/fields/SelectOrTextField';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { Text } from '~/widgets/Text';
import { Body2, Body2Bold } from '~/widgets/typography/Typography';
import { COUNTRY_OPTIONS, fieldPropsFor } from '../fieldProps';
import { CheckinTerms } from './CheckinTerms';
import { toBillingAddress, validateOlciBillingAddress } from './values';

/**
 * Exported because PaymentMethodStep points its bottom button at this form by name.
 */
export const CARD_FORM = FORM_NAMES.BILLING_INFO_OLCI;
/**
 * The names given to these helpers have to match the keys that toBillingAddress fills and
 * validateOlciBillingAddress checks. Otherwise a copied value or an error would miss its field.
 */
const { requiredField, optionalField } = fieldPropsFor<BillingAddress>();

/**
 * Lower case matters: the state field compares the country with 'us' to decide whether to offer
 * the list of US states. toBillingAddress lowers the home country's code to fit the same
 * comparison.
 */
const INITIAL_VALUES = { codeCountry: 'us' };

const BillingAddressFields = () => {
  const dispatch = useDispatch();
  // Read here for two uses: the country decides how the state is entered, and the copy below needs
  // what is already typed.
  const values = useFormValues<BillingAddress>(CARD_FORM);
  const home = useSelector(olciCheckinGuestsHomeAddress);
  // The typed values are spread first, so the name on the card survives, and the home address then
  // replaces the rest. With a name and an old address1 in the form, the name stays and address1
  // becomes street1. Without a home address a tap does nothing.
  const copyHomeAddress = () =>
    home && dispatch(initializeForm(CARD_FORM, { ...values, ...toBillingAddress(home) }));
  // A state chosen for one country need not exist in the next, so a change of country empties
  // codeState, and the required check then asks for it again. Outside the US the state field gets
  // no options.
  return (
    <>
      <BillingHeader title={messages.billingAddress} onCopyHomeAddress={copyHomeAddress} />
      <TextField {...requiredField('creditCardName', messages.nameOnCard)} autoComplete="cc-name" />
      <TextField {...requiredField('address1', messages.addressLine1)} autoComplete="address-line1" />
      <TextField {...optionalField('address2', messages.addressLine2)} autoComplete="address-line2" />
      <TextField {...requiredField('nameCity', messages.city)} autoComplete="address-level2" />
      <SelectField
        {...requiredField('codeCountry', messages.country)}
        autoComplete="country"
        options={COUNTRY_OPTIONS}
        onChange={() => dispatch(changeFormField(CARD_FORM, 'codeState', ''))}
      />
      <SelectOrTextField
        {...requiredField('codeState', messages.state)}
        autoComplete="address-level1"
        options={values.codeCountry === 'us' ? US_STATE_OPTIONS : undefined}
      />
      <TextField {...requiredField('codeZip', messages.zip)} autoComplete="postal-code" />
    </>
  );
};

const PurchasingError = () => {
  // The error is either finished text, shown as it is, or a message that Text still has to format.
  // While there is none, nothing is rendered.
  const error = useSelector(appPurchasing)?.error;
  return (
    error && (
      <Body2 align="center" color="error" role="alert">
        {typeof error === 'string' ? error : <Text message={error} />}
      </Body2>
    )
  );
};

/** The card's own fields belong to the gateway. The app sees only the session that holds them. */
export const CardPaymentForm = withPaymentSession<{ guestIndex: number }>(({ guestIndex, ...session }) => {
  const dispatch = useDispatch();
  // Tells the countdown that a save is under way.
  const isSaving = useSelector(isWaitingFor(setCardPaymentMethodAction.type));
  const { currentSessionInfo, generalError, sessionExpired, showCountdown } = session;

  // Address and card errors are merged into one result, so a fault on either side counts against
  // the same submit. Were both to use one key, the card's error would win, because it is spread
  // last.
  return (
    <Form<BillingAddress>
      form={CARD_FORM}
      initialValues={INITIAL_VALUES}
      validate={values => ({ ...validateOlciBillingAddress(values), ...validateCard(session) })}
      isSubmittingAction={setCardPaymentMethodAction}
      onSubmit={billingInfoValues =>
        dispatch(setCardPaymentMethodAction(guestIndex, { currentSessionInfo, billingInfoValues }))
      }
    >
      {showCountdown && (
        <Body2Bold component="div" align="center" margin="0 0 1rem">
          <PurchaseCountdown
            sessionExpired={sessionExpired}
            isPaying={isSaving}
            action={() => window.location.reload()}
          />
        </Body2Bold>
      )}
      {generalError && (
        <Body2 align="center" color="error" margin="0 0 1rem">
          {generalError}
        </Body2>
      )}
      <HostedCardFields />
      <BillingAddressFields />
      <PurchasingError />
      <CheckinTerms terms={messages.creditOnboardTermsAndConditions} />
    </Form>
  );
});
