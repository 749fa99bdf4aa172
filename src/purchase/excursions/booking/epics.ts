/*
 * Sends a shore excursion booking when its start action is dispatched and turns the reply into
 * follow-up actions. The same action supplies the departure for the address and the guests for the
 * body. A reply becomes either a finished booking or a pending ticket, followed by the confirm
 * page. A failure is split by whether its outcome is known, and both branches report on the
 * booking form.
 */
import { navigatePush } from '~/core/actions/navigation';
import { bookingFailed, bookingOutcomeUnknown } from '~/core/actions/schedule';
import { shorexReservationSuccessOnShip, startShorexReservation } from '~/core/actions/shorex';
import { makeReservationPending } from '~/core/actions/tickets';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure, reportUnknownOutcome } from '~/core/epics/reportFailure';
import { recordOf } from '~/core/helpers/records';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import type { ReservationTicket } from '~/state/types/account';

/** The ship books at once. The cloud answers with a ticket, which the ship decides later. */
type BookingReply = ReservationTicket & { lastTransactionId?: unknown };

/**
 * The transaction id is tested first, so a reply holding both that and a ticket id counts as
 * booked. Only null and undefined count as absent. A reply with neither throws, so the list with
 * the navigation to the confirm page is not built.
 */
const outcomeOf = (reply: BookingReply, departureID: string | number) => {
  if (reply.lastTransactionId != null) return shorexReservationSuccessOnShip(departureID);
  if (!reply.id) throw new TypeError('The server has sent neither a booking nor a ticket');
  return makeReservationPending({ reservationTicket: reply });
};

export const bookShorexEpic = createWriteEpic({
  name: 'bookShorexEpic',
  triggeringActions: [startShorexReservation],
  type: 'postJson',
  apiPath: ({ departureID = '' }, state) =>
    path`/excursions/v1.0.0/user/${userInfoPrincipal(state) ?? ''}/tour/${departureID}`,
  // Names, prices and meeting point stay in the action; only guests and a transaction id are sent.
  // The id joins the clock in milliseconds and the user: 1700000000000 and 42 give
  // "170000000000042".
  apiOptions: ({ selectedGuests }, state) =>
    jsonBody('nativeShip', {
      guests: selectedGuests,
      transactionId: `${Date.now()}${userInfoPrincipal(state) ?? ''}`,
    }),
  successActionCreator: (reply: BookingReply, _state, { departureID = '' }) => [
    outcomeOf(recordOf(reply), departureID),
    navigatePush(path`/shorex/${departureID}/confirm`),
  ],
  // The ship may have booked although its answer was lost. The form then shows those guests as booked.
  failureActionCreator: (error, state) =>
    isOutcomeUnknown(error)
      ? [
          reportUnknownOutcome(messages.reservationOutcomeUnknown, state, FORM_NAMES.BOOK_NOW),
          bookingOutcomeUnknown(),
        ]
      : [
          reportFailure(messages.excursionBookingNotCompleted, state, FORM_NAMES.BOOK_NOW, error),
          bookingFailed(),
        ],
  waitingIdentifier: WAITING_KEYS.BOOK_SHOREX,
});
