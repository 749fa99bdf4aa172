import { formFailed } from '~/core/actions/forms';
import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import { openErrorToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import type { RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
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

/** Closing a form removes its state. An open form has registered fields or, without any, its initial values. */
const isFormOpen = (state: RootState, form: FormName) =>
  ['registeredFields', 'initial'].some(part => part in (state.form[form] ?? {}));

/** Shows a failure in the form that sent the request, or as a toast when the guest has left that form. */
export const reportFailure = (error: RequestFailure, state: RootState, form: FormName, toast: Message) =>
  isFormOpen(state, form) ? formFailed(form, error) : openErrorToast(toast);

/** Reports a failed payment in the same way. The payment may have gone through although no answer came. */
export const reportPaymentFailure = (error: RequestFailure, state: RootState, form: FormName) => {
  if (!isOutcomeUnknown(error)) return reportFailure(error, state, form, messages.purchaseFailed);
  if (isFormOpen(state, form)) return paymentOutcomeUnknown(form);
  return [paymentOutcomeUnknown(null), openErrorToast(messages.paymentOutcomeUnknown, { autoClose: false })];
};
