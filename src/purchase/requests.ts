import { formFailed } from '~/core/actions/forms';
import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import { openErrorToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import type { RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { appPurchasing } from '~/state/app';
import type { RootState } from '~/state/types/root';

/** For reads that must follow every trigger. */
export const NO_THROTTLE = { time: 0 };

export const nextBookingNumber = (state: RootState) => nextUpcomingBooking(state)?.bookingNumber ?? '';

/** The buyer's contact details, taken from the signed-in account. */
export const signedInContact = (state: RootState) => {
  const { userName, firstName, lastName } = userInfoDetails(state) ?? {};
  return { emailAddr: userName, firstName, lastName };
};

/** Whether a payment of this visit of the form got no answer. The form then pays no second time. */
export const isPaymentOutcomeUnknown = (form: FormName) => (state: RootState) =>
  appPurchasing(state)?.unknownOutcomeForms.includes(form) ?? false;

/**
 * Closing a form removes its state. An open form has registered fields or, without any, its initial values. The cart
 * pays without submitting its form, so `isSenderOpen` would take that form for closed. A form that was opened again
 * while the payment ran counts as open too: after a lost answer it must not pay a second time.
 */
const isFormOpen = (state: RootState, form: FormName) =>
  ['registeredFields', 'initial'].some(part => part in (state.form[form] ?? {}));

/**
 * Shows a failed payment in its form, or as a toast when the guest has left that form. The payment may have gone
 * through although no answer came.
 */
export const reportPaymentFailure = (error: RequestFailure, state: RootState, form: FormName) => {
  const isOpen = isFormOpen(state, form);
  if (!isOutcomeUnknown(error))
    return isOpen ? formFailed(form, error) : openErrorToast(messages.purchaseFailed);
  if (isOpen) return paymentOutcomeUnknown(form);
  return [paymentOutcomeUnknown(null), openErrorToast(messages.paymentOutcomeUnknown, { autoClose: false })];
};
