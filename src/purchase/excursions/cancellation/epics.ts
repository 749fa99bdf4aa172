/*
 * Turns the start of an excursion cancellation into one refund request and maps the answer to
 * follow-up actions. The start action supplies the guest items for the request body and, on
 * success, the data for the confirmation route. A start action without guest items is filtered
 * out, so it sends nothing.
 */
import { destroyForm } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { bookingFailed, bookingOutcomeUnknown } from '~/core/actions/schedule';
import {
  shorexBookingCancellationFailure,
  shorexBookingCancellationSuccess,
  startShorexBookingCancellation,
} from '~/core/actions/shorex';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { JSON_CONTENT } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { REFUND_ITEM_TYPE_EXCURSION } from '~/core/constants/purchase';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure } from '~/core/epics/reportFailure';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { nextBookingNumber } from '../../requests';

const FORM = FORM_NAMES.CANCEL_BOOKINGS_GUEST_LIST;

export const requestExcursionRefund = createWriteEpic({
  name: 'requestExcursionRefund',
  triggeringActions: [startShorexBookingCancellation],
  options: { filter: ({ guestItemIds }) => guestItemIds.length > 0 },
  type: 'postJson',
  apiPath: path`/shopping/v1.0.0/companyCode/${FLEET_CODE}/refund`,
  apiOptions: ({ guestItemIds }, state) => ({
    ...JSON_CONTENT,
    body: JSON.stringify({
      bookingNumber: nextBookingNumber(state),
      shoppingRefund: { itemType: REFUND_ITEM_TYPE_EXCURSION, guestItemIds },
    }),
  }),
  // Taking `type` off the triggering action leaves just the cancellation data, which becomes the
  // route state of the confirmation page.
  successActionCreator: (response, _state, { type: _type, ...cancellation }) => [
    shorexBookingCancellationSuccess(response),
    destroyForm(FORM),
    navigateReplace({
      pathname: `/shorex/${cancellation.excursion.departureID}/cancel/confirmation` as const,
      state: cancellation,
    }),
  ],
  // The form is not destroyed here, since the failure is reported against it. A request with an
  // unknown outcome may still have gone through, so it must not be announced as a plain failure.
  failureActionCreator: (error, state) => [
    shorexBookingCancellationFailure(error),
    reportFailure(messages.submissionError, state, FORM, error),
    isOutcomeUnknown(error) ? bookingOutcomeUnknown() : bookingFailed(),
  ],
});
