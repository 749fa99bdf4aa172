/*
 * Lays out the billing part of the checkout form. The helper field() gives each input its name,
 * label and autofill hint, and the name ties the input to its value in the form. Copying the home
 * address is left to the parent through a callback.
 */
import { useDispatch } from 'react-redux';
import { clearFormField } from '~/core/actions/forms';
import type { FormName } from '~/core/constants/forms';
import { countryOptions } from '~/core/helpers/countries';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { BillingValues } from '~/state/types/purchase';
import { SelectField } from '~/widgets/fields/SelectField';
import { SelectOrTextField } from '~/widgets/fields/SelectOrTextField';
import { TextField } from '~/widgets/fields/TextField';
import { BillingHeader } from '../payment/BillingHeader';
import { US_STATE_OPTIONS } from '../payment/usStateOptions';

/**
 * Built once when the module loads, so every render passes the same options.
 */
const COUNTRIES = countryOptions();

/** Each field's label is the message of its own name. */
const field = (name: keyof BillingValues, autoComplete: string) => ({
  name,
  autoComplete,
  label: formatMessage(messages[name]),
  look: 'filled' as const,
  required: name !== 'addressLine2',
});

interface BillingInfoFieldsProps {
  form: FormName;
  /**
   * When true, the state is chosen from US_STATE_OPTIONS; when false, the field gets no options.
   */
  showStates: boolean;
  copyFromHomeAddress(): void;
}

export function BillingInfoFields({ form, showStates, copyFromHomeAddress }: BillingInfoFieldsProps) {
  // Needed for the country's onChange: a state chosen for the old country would otherwise stay in
  // the form beside the new one.
  const dispatch = useDispatch();
  return (
    <>
      <BillingHeader title={messages.billingInfo} onCopyHomeAddress={copyFromHomeAddress} />
      <TextField {...field('fName', 'given-name')} />
      <TextField {...field('lName', 'family-name')} />
      <TextField {...field('addressLine1', 'address-line1')} />
      <TextField {...field('addressLine2', 'address-line2')} />
      <TextField {...field('city', 'address-level2')} />
      <SelectField
        {...field('country', 'country')}
        options={COUNTRIES}
        onChange={() => dispatch(clearFormField(form, 'state'))}
      />
      <SelectOrTextField
        {...field('state', 'address-level1')}
        options={showStates ? US_STATE_OPTIONS : undefined}
      />
      <TextField {...field('zip', 'postal-code')} />
      <TextField {...field('phoneNumber', 'tel')} type="tel" />
      <TextField {...field('email', 'email')} type="email" />
    </>
  );
}
