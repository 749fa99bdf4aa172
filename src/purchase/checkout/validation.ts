/*
 * Validates the purchase form and returns a message for each faulty field, or an empty object when
 * all is well. The billing fields are checked first, then the acceptance of the terms is added.
 */
import { hasNoDigits, isNotBlank, isValidEmail, isValidPhoneNumber } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { BillingValues } from '~/state/types/purchase';
import type { FormErrors } from '~/widgets/forms/fieldErrors';

export interface PurchaseValues extends BillingValues {
  termsOfUse?: boolean;
  /** With promotions the guest has accepted the terms in the cart already. */
  promoFlagEnabled: boolean;
}

const REQUIRED_FIELDS = ['fName', 'lName', 'addressLine1', 'country', 'state', 'zip'] as const;

function validateBillingInfo(values: Partial<BillingValues>) {
  const { city, phoneNumber, email } = values;
  const errors: FormErrors<BillingValues> = {};
  for (const field of REQUIRED_FIELDS) if (!isNotBlank(values[field])) errors[field] = messages.requiredField;
  // When the check fails, an empty string gets the prompt for a city and any other value, such as
  // 'District 9', counts as invalid. The email below is treated alike.
  if (!hasNoDigits(city)) errors.city = city === '' ? messages.cityValidation : messages.invalidCity;
  if (!isValidPhoneNumber(phoneNumber)) errors.phoneNumber = messages.invalidPhoneNumber;
  if (!isValidEmail(email))
    errors.email = email === '' ? messages.errorEnterEmailAddress : messages.invalidEmail;
  return errors;
}

/**
 * Spreading false adds nothing, so the terms error appears only when neither flag is set.
 */
export const validatePurchaseForm = (values: Partial<PurchaseValues>): FormErrors<PurchaseValues> => ({
  ...validateBillingInfo(values),
  ...(!values.termsOfUse && !values.promoFlagEnabled && { termsOfUse: messages.termsOfUseValidation }),
});
