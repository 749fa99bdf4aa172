import { paymentOutcomeUnknown } from '~/core/actions/purchase';
import { bookingFailed } from '~/core/actions/schedule';
import { openErrorToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import type { RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { reportFailure } from '~/core/epics/reportFailure';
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
 * Shows a failed payment in its form, or as a toast when the guest has left that form. The payment may have gone
 * through although no answer came. An open form then pays no second time, also one that was opened again meanwhile.
 */
export const reportPaymentFailure = (error: RequestFailure, state: RootState, form: FormName) => {
  if (!isOutcomeUnknown(error))
    return [reportFailure(messages.purchaseFailed, state, form, error), bookingFailed()];
  if (state.form[form]) return paymentOutcomeUnknown(form);
  return [paymentOutcomeUnknown(null), openErrorToast(messages.paymentOutcomeUnknown, { autoClose: false })];
};
