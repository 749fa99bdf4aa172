/*
 * Turns reservation and cancellation actions into requests, and their answers into actions for the
 * form, the schedule and the navigation. Two epics listen for the same reservation action, but
 * their filters exclude each other, so a table is never requested from both services. A failed
 * reservation is first sorted by whether its outcome is known: an unknown one is reported as such,
 * and a refusal is translated into a message for the guest.
 */
import {
  cancelXDiningReservation,
  diningReservationFailure,
  diningReservationSuccessOnShip,
  startDiningReservation,
} from '~/core/actions/dining';
import { epicError } from '~/core/actions/errors';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { bookingFailed, bookingOutcomeUnknown, startScheduleRefresh } from '~/core/actions/schedule';
import { makeReservationPending } from '~/core/actions/tickets';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import type { FormName } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure, reportUnknownOutcome } from '~/core/epics/reportFailure';
import type { AppEpic } from '~/core/epics/types';
import { parseIsoUtc } from '~/core/helpers/dates';
import { NO_CONTENT, recordOf } from '~/core/helpers/records';
import type { ReservationError } from '~/core/helpers/reservationErrors';
import { messages } from '~/messages/messages';
import { principalOf, userInfoXDiningId } from '~/state/account/account';
import { isOnShipNetwork } from '~/state/app';
import { usesXDiningService } from '~/state/dining/diningAvailability';
import type { ReservationTicket } from '~/state/types/account';
import type { DiningConfirmation } from '~/state/types/dining';
import type { RootState } from '~/state/types/root';
import { restaurantPath } from '../paths';
import { getDiningErrorMessage } from './bookingErrors';

type Reservation = ReturnType<typeof startDiningReservation>;
type ReservationReply = DiningConfirmation['response'];

/**
 * Leaves out the action's `type`, so the history state holds the details of the reservation and
 * not something that looks like an action to dispatch.
 */
const confirmationOf = ({ type: _type, ...action }: Reservation, response: ReservationReply) => ({
  pathname: `${restaurantPath(action.restaurantKey)}/confirm` as const,
  state: { action, response },
});

/** The table may be booked although no answer came, so no `diningReservationFailure` may notify the guest. */
const mayBeReserved = (state: RootState, form: FormName) => [
  reportUnknownOutcome(messages.reservationOutcomeUnknown, state, form),
  bookingOutcomeUnknown(),
];

/**
 * A reply with a reservation ID is a booked table and another record is a pending ticket; both
 * lead to the confirmation page. The reply goes through `recordOf` before its ID is read, because
 * a page of HTML or an array must end as a failure and not as a ticket.
 */
const makeDiningReservation = createWriteEpic({
  name: 'makeDiningReservation',
  triggeringActions: [startDiningReservation],
  options: { filter: (_action, state) => !usesXDiningService(state) },
  type: 'postJson',
  apiPath: (_action, state) => path`/dining/v1.0.0/user/${principalOf(state)}/reservation`,
  // The booking guest is already named in the path, so the body lists only the others: 1001
  // reserving for 1001 and 1002 sends just 1002. Date and time are read as UTC, so 18:30Z is sent
  // as `18:30` whatever the device's time zone.
  apiOptions: ({ selectedGuests = [], date, mealPeriod, restaurantCode, time }, state) =>
    jsonBody('ship', {
      additionalGuests: selectedGuests.filter(userID => userID !== principalOf(state)),
      date: parseIsoUtc(date).toFormat('yLLdd'),
      mealPeriod,
      restaurant: restaurantCode,
      time: parseIsoUtc(time).toFormat('HH:mm'),
    }),
  // The cloud cannot book by itself: it answers with a ticket, which the ship decides later.
  successActionCreator: (reply: ReservationReply & ReservationTicket, _state, action) => [
    recordOf(reply).reservationID
      ? diningReservationSuccessOnShip({ ...action, reservationID: reply.reservationID })
      : makeReservationPending({ reservationTicket: reply }),
    navigatePush(confirmationOf(action, reply)),
  ],
  failureActionCreator: (error, state, { form, restaurantCode, restaurantKey }) => {
    // Has to come before the refusal is translated, since a 504, for example, does not tell
    // whether the table was booked.
    if (isOutcomeUnknown(error)) return mayBeReserved(state, form);
    return [
      reportFailure(getDiningErrorMessage(error as ReservationError), state, form),
      diningReservationFailure({ error, restaurantCode, restaurantKey }),
      bookingFailed(),
    ];
  },
  waitingIdentifier: WAITING_KEYS.DINING_RESERVATION,
});

/**
 * Names the whole party, the booking guest included, and takes the size from the same list so that
 * the two agree. The restaurant's key stands in for a missing code. Day and hour both come from
 * `time`, as in `203106021830`; `date` is not read.
 */
const xDiningReservationBody = (action: Reservation, state: RootState) => ({
  account: userInfoXDiningId(state),
  guests: action.selectedParty.map(({ userID }) => userID),
  partySize: action.selectedParty.length,
  venueCode: action.restaurantCode || action.restaurantKey,
  dateTime: parseIsoUtc(action.time).toFormat('yyyyMMddHHmm'),
  bookingType: 'RESERVATION',
  wheelchairs: action.wheelchairs,
});

/**
 * The filter requires the service that the classic epic rules out, and the ship's network as well.
 * On success the confirmation replaces the form in the history, so going back does not return to
 * the form just sent.
 */
const makeXDiningReservation = createWriteEpic({
  name: 'makeXDiningReservation',
  triggeringActions: [startDiningReservation],
  options: { filter: (_action, state) => usesXDiningService(state) && isOnShipNetwork(state) },
  type: 'postJson',
  apiPath: (_action, state) => path`/dining/v2.0.0/reservation?fidelioId=${principalOf(state)}`,
  apiOptions: (action, state) => jsonBody('ship', xDiningReservationBody(action, state)),
  successActionCreator: (reply: { bookingId?: string | number } | typeof NO_CONTENT, _state, action) => {
    // The marker for an answer without a body is a number, so it is tested before `recordOf`. The
    // booking is then empty, its ID is undefined and the reservation still counts as confirmed.
    const booking = reply === NO_CONTENT ? {} : recordOf(reply);
    // Passed on under the name that the classic reply uses, so the confirmation page finds the ID
    // in one place.
    const reservationID = booking.bookingId;
    return [
      diningReservationSuccessOnShip({ ...action, reservationID }),
      navigateReplace(confirmationOf(action, { ...booking, reservationID, isConfirmed: true })),
    ];
  },
  // `epicError` goes out whether or not the outcome is known. For a refusal the error itself is
  // handed over along with the message, and the tests find that object in the form.
  failureActionCreator: (error, state, { form }) => [
    epicError('', error),
    isOutcomeUnknown(error)
      ? mayBeReserved(state, form)
      : [
          reportFailure(getDiningErrorMessage(error as ReservationError), state, form, error),
          bookingFailed(),
        ],
  ],
  waitingIdentifier: WAITING_KEYS.DINING_RESERVATION,
});

const cancelXDining = createWriteEpic({
  name: 'cancelXDining',
  triggeringActions: [cancelXDiningReservation],
  // Repeats are told apart by booking, so two tables can be cancelled at once while a second
  // request for the same table is dropped. `String` gives 7 and `'7'` the same key.
  key: ({ payload }) => String(payload.bookingId),
  type: 'deleteJson',
  // The guest appears under two identities: the extra-dining ID in the path and the principal in
  // the query.
  apiPath: ({ payload }, state) =>
    path`/dining/v1.0.0/user/${userInfoXDiningId(state) ?? ''}/bookingId/${payload.bookingId}/?fidelioId=${principalOf(state)}`,
  successActionCreator: () => startScheduleRefresh(),
  // The schedule tells the guest whether the table is still booked.
  failureActionCreator: () => bookingFailed(),
});

/**
 * The epics are not exported one by one, so a new one has to be listed here to be reached from
 * outside.
 */
export const reservationEpics: readonly AppEpic[] = [
  makeDiningReservation,
  makeXDiningReservation,
  cancelXDining,
];
