/*
 * Builds the error object of the contact form by merging a required-field check with separate
 * checks of the email, phone number and city.
 */
import { hasNoDigits, isValidEmail, isValidPhoneNumber } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import type { ContactFormValues } from '~/state/types/account';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { requireFields } from '~/widgets/forms/requireFields';

const missingFields = requireFields<ContactFormValues>({
  addressLine1: messages.addressLine1Validation,
  country: messages.countryValidation,
  state: messages.stateValidation,
  postalCode: messages.postalCodeValidation,
});

export const validateContactInfo = (values: ContactFormValues): FormErrors<ContactFormValues> => {
  const { email, phoneNumber, city } = values;
  // A passing check yields false, and spreading false adds no key. When the email or city check
  // fails, an empty value gets the message asking for input and a filled one the message for an
  // invalid value.
  return {
    ...missingFields(values),
    ...(!isValidEmail(email) && { email: email ? messages.invalidEmail : messages.errorEnterEmailAddress }),
    ...(!isValidPhoneNumber(phoneNumber) && { phoneNumber: messages.invalidPhoneNumber }),
    ...(!hasNoDigits(city) && { city: city ? messages.invalidCity : messages.cityValidation }),
  };
};
