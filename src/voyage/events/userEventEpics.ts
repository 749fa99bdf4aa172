/*
 * Sends a guest's changes to planned events and dining reservations to the server and turns the
 * replies into store actions, toasts and schedule reloads. Four of the epics are descriptions
 * handed to createWriteEpic: a path, sometimes a body, and creators for success and failure. The
 * update epic is written out by hand, as it chains a delete and an add. Adding and updating share
 * addOutcome, which tells a finished add from a pending one. The request paths carry the guest's
 * principal, so each epic filters on it first.
 */
import { catchError, concat, defer, exhaustMap, filter, groupBy, mergeMap, of, takeUntil } from 'rxjs';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { epicError } from '~/core/actions/errors';
import {
  addEventFailure,
  addUserEvent,
  cancelXDiningEvent,
  removeEventFailure,
  removeUserEvent,
  rereadEvents,
  reserveXDiningEvent,
  updateUserEvent,
  updateUserEventAdd,
  updateUserEventRemove,
} from '~/core/actions/events';
import { navigatePush } from '~/core/actions/navigation';
import { dailyPlannerActions, eventActivitiesStatusActions } from '~/core/actions/planner';
import {
  bookingFailed,
  bookingOutcomeUnknown,
  startScheduleRefresh,
  throttledScheduleRefresh,
} from '~/core/actions/schedule';
import { logoutComplete } from '~/core/actions/session';
import { makeReservationPending } from '~/core/actions/tickets';
import { openErrorToast, openInfoToast, openSuccessToast } from '~/core/actions/toasts';
import { isOutcomeUnknown } from '~/core/api/failures';
import { path } from '~/core/api/path';
import { asClient, jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { flattenActions } from '~/core/epics/actionList';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { reportFailure, reportUnknownOutcome } from '~/core/epics/reportFailure';
import type { ActionList, AppEpic } from '~/core/epics/types';
import { messages } from '~/messages/messages';
import { principalOf, userInfoPrincipal } from '~/state/account/account';
import { isFeatureOn, isOnShipNetwork } from '~/state/app';
import type { ReservationTicket } from '~/state/types/account';
import type { EventConfirmation } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { isDailyPlannerEnabled } from '~/state/voyage/schedule';
import { isWellFormed } from '../schedule/isWellFormed';

const { setEventActivityActionFailure, setEventActivityActionSuccess, setEventActivityPending } =
  eventActivitiesStatusActions;

/**
 * Shared by the epics below. An action that arrives while the store has no principal must not lead
 * to a request, because the path could not name the guest.
 */
const hasPrincipal = (_action: unknown, state: RootState) => Boolean(userInfoPrincipal(state));

const addPath = (state: RootState) => path`/myEvents/v1.0.0/user/${principalOf(state)}/myEvent`;
/**
 * Extends the add path by the entry to remove. The two parts are tagged separately, so the
 * finished add path is not itself inserted as a value. It takes the userEventId, not the eventId
 * of the programme.
 */
const removePath = (state: RootState, userEventId: string | number) => addPath(state) + path`/${userEventId}`;
/**
 * Used by the plain removal and by the first half of an update, so both deletes go out with the
 * same client and headers.
 */
const REMOVE_OPTIONS = asClient('ship', { headers: { 'Content-Type': 'application/json' } });

/** START_SCHEDULE_REFRESH loads only on board, but these changes can also be made ashore. */
const reloadSchedule = (state: RootState) =>
  isOnShipNetwork(state) ? startScheduleRefresh() : throttledScheduleRefresh({ force: true });

/** The reply to an add is the user event, or ashore a ticket, which has a `status`. */
const addOutcome = (reply: unknown, id: string, toasts: { added: ActionList; pending?: ActionList }) => {
  // Throwing turns a malformed reply, or one without an ID, into a failure. In the update below,
  // the catchError of the add receives it, so no entry without an ID reaches the list.
  if (!isWellFormed(reply) || !reply.id) throw new TypeError('The server has sent no event');
  // Only a reply without a status puts the event into the list. A ticket is stored as a pending
  // reservation instead, and the activity is marked pending under the same ID. A toast may be
  // false or undefined here, so whoever consumes the list has to accept such gaps.
  if (!reply.status) return [updateUserEventAdd(reply), toasts.added, setEventActivityActionSuccess({ id })];
  const reservationTicket = reply as unknown as ReservationTicket;
  return [makeReservationPending({ reservationTicket }), toasts.pending, setEventActivityPending({ id })];
};

const addUserEventToItinerary = createWriteEpic({
  name: 'addUserEventToItinerary',
  triggeringActions: [addUserEvent],
  key: ({ eventId }) => eventId,
  type: 'postJson',
  apiPath: (_action, state) => addPath(state),
  apiOptions: ({ eventId }) => jsonBody('ship', { eventId }),
  options: { filter: hasPrincipal },
  // No pending toast is passed, so a ticket changes the store without a message from here.
  successActionCreator: (reply, state, { eventId }) =>
    addOutcome(reply, eventId, {
      // The planner's card shows a toast of its own.
      added: !isDailyPlannerEnabled(state) && openSuccessToast(messages.addedToMyItinerary),
    }),
  // Success, ticket and failure each set a status for the same eventId. A further outcome needs
  // one as well, or nothing here would move the activity on from its earlier status.
  failureActionCreator: (error, _state, { eventId }) => [
    addEventFailure(error),
    openErrorToast(messages.errorAddingToMyItinerary),
    setEventActivityActionFailure({ id: eventId }),
    bookingFailed(),
  ],
  waitingIdentifier: WAITING_KEYS.ADD_EVENT_TO_ITINERARY,
});

const removeUserEventFromItinerary = createWriteEpic({
  name: 'removeUserEventFromItinerary',
  triggeringActions: [removeUserEvent],
  key: ({ eventId }) => eventId,
  type: 'deleteJson',
  // The server is addressed by userEventId, while the store actions below use eventId, so the
  // action has to carry both.
  apiPath: ({ userEventId }, state) => removePath(state, userEventId),
  apiOptions: REMOVE_OPTIONS,
  options: { filter: hasPrincipal },
  successActionCreator: (_reply, _state, { eventId }) => [
    updateUserEventRemove(eventId),
    setEventActivityActionSuccess({ id: eventId }),
  ],
  // The planner's ID to remove is reset first, so that a failed removal does not stay selected
  // there.
  failureActionCreator: (error, _state, { eventId }) => [
    dailyPlannerActions.setIdToRemove(null),
    removeEventFailure(error),
    openErrorToast(messages.errorRemovingToMyItinerary),
    setEventActivityActionFailure({ id: eventId }),
    bookingFailed(),
  ],
  waitingIdentifier: WAITING_KEYS.REMOVE_EVENT_FROM_ITINERARY,
});

/** Removes a planned event and adds it again, so that it takes the details that the ship has changed. */
const updateUserEventFromItinerary: AppEpic = (action$, state$, { deleteJson, postJson }) => {
  const { ADD_EVENT_FROM_ITINERARY, REMOVE_EVENT_FROM_ITINERARY, UPDATE_EVENT_FROM_ITINERARY } = WAITING_KEYS;

  // After a sign-out the add would go out without a principal, or under the next guest's.
  const signedOut$ = action$.pipe(filter(logoutComplete.match));

  const replace = (action: ReturnType<typeof updateUserEvent>) => {
    const { eventId, userEventId } = action;
    // Both halves of an update show the guest the same toast. The description is what tells in the
    // error report whether the delete or the add has failed.
    const failure = (error: RequestFailure, description: string) => [
      openErrorToast(messages.errorUpdatingToMyItinerary),
      epicError('updateUserEventFromItinerary', { action, error, description }),
      bookingFailed(),
    ];

    // The defer holds the add back until the delete has succeeded, and builds its path from the
    // state at that moment. The catchError in here keeps a failed add from reaching the outer one,
    // which would report it as a failed removal. By then updateUserEventRemove has already gone
    // out, and it is not undone.
    const add$ = defer(() => postJson(addPath(state$.value), jsonBody('ship', { eventId }))).pipe(
      mergeMap(reply =>
        flattenActions(
          addOutcome(reply, eventId, {
            added: openSuccessToast(messages.updatedEventForYou),
            // The event is missing from the list until the ship decides, so a toast explains why.
            pending: openInfoToast(messages.addedToMyItineraryPending),
          }),
        ),
      ),
      catchError(error =>
        flattenActions([
          addEventFailure(error),
          failure(error, 'Failed to add new event when updating itinerary event'),
          setEventActivityActionFailure({ id: eventId }),
        ]),
      ),
    );

    // The parts run strictly in order. The update key is held from start to end, while the remove
    // and add keys follow each other within it. Both error handlers complete normally, so the last
    // doneWaitingFor also follows a failure. A failed delete ends only the remove key, because the
    // add key has not been started by then.
    return concat(
      [startWaitingFor(UPDATE_EVENT_FROM_ITINERARY), startWaitingFor(REMOVE_EVENT_FROM_ITINERARY)],
      deleteJson(removePath(state$.value, userEventId), REMOVE_OPTIONS).pipe(
        mergeMap(() =>
          concat(
            [
              updateUserEventRemove(eventId),
              doneWaitingFor(REMOVE_EVENT_FROM_ITINERARY),
              startWaitingFor(ADD_EVENT_FROM_ITINERARY),
            ],
            add$,
            of(doneWaitingFor(ADD_EVENT_FROM_ITINERARY)),
          ),
        ),
        catchError(error =>
          flattenActions([
            removeEventFailure(error),
            failure(error, 'Failed to remove existing event when updating itinerary event'),
            doneWaitingFor(REMOVE_EVENT_FROM_ITINERARY),
          ]),
        ),
      ),
      of(doneWaitingFor(UPDATE_EVENT_FROM_ITINERARY)),
    ).pipe(takeUntil(signedOut$));
  };

  // Updates of one event exclude each other, while different events run side by side. For the
  // events A, A, B in quick succession, exhaustMap ignores the second A as long as the first is
  // running, and B starts at once. Without this a double tap would send a second delete for an
  // entry that is already being replaced.
  return action$.pipe(
    filter(updateUserEvent.match),
    filter(action => hasPrincipal(action, state$.value)),
    groupBy(({ eventId }) => eventId),
    mergeMap(sameEvent$ => sameEvent$.pipe(exhaustMap(replace))),
  );
};

const makeXDiningEventReservation = createWriteEpic({
  name: 'makeXDiningEventReservation',
  triggeringActions: [reserveXDiningEvent],
  key: ({ payload }) => payload.eventId,
  type: 'postJson',
  apiPath: (_action, state) => path`/myEvents/v1.0.0/xdining/event?fidelioId=${principalOf(state)}`,
  // Guests go out as bare user IDs, and their names stay behind in the payload for the
  // confirmation page. As toReservation builds it, wheelchairs is either false or a number of at
  // least 1.
  apiOptions: ({ payload: { eventId, guestInfo, partySize, wheelchairs } }, state) =>
    jsonBody('ship', {
      account: principalOf(state),
      bookingType: 'RESERVATION',
      eventId,
      guests: guestInfo.map(({ userID }) => userID),
      partySize,
      wheelchairs,
    }),
  options: {
    // Reserving also needs the ticketing feature. The cancellation below asks only for a
    // principal, so its filter lets an existing booking be cancelled while the feature is off.
    filter: (action, state) => isFeatureOn('EVENT_TICKETING')(state) && hasPrincipal(action, state),
  },
  // A null reply becomes an empty response, and the page still gets the title, times and guests
  // from the payload. The payload is spread last, so its fields would win over one of the same
  // name.
  successActionCreator: (response: EventConfirmation['response'] | null, state, { payload }) => [
    navigatePush({
      pathname: '/purchase/confirm',
      state: { type: 'event', payload: { response: response ?? {}, ...payload } },
    }),
    reloadSchedule(state),
  ],
  // After an unknown outcome the table may well be booked. The guest is therefore not told that
  // the reservation failed, and bookingOutcomeUnknown goes out in place of bookingFailed.
  failureActionCreator: (error, state) =>
    isOutcomeUnknown(error)
      ? [
          reportUnknownOutcome(messages.reservationOutcomeUnknown, state, FORM_NAMES.RESERVE_EVENT),
          bookingOutcomeUnknown(),
        ]
      : [reportFailure(messages.submissionError, state, FORM_NAMES.RESERVE_EVENT, error), bookingFailed()],
});

const cancelXDiningEventReservation = createWriteEpic({
  name: 'cancelXDiningEventReservation',
  triggeringActions: [cancelXDiningEvent],
  // A cancellation is identified by its booking and not by an event. The ID is converted, so that
  // the key is a string even for a numeric one.
  key: ({ payload }) => String(payload.bookingId),
  type: 'deleteJson',
  apiPath: ({ payload: { bookingId } }, state) =>
    path`/myEvents/v1.0.0/xdining/event/user/${principalOf(state)}/bookingId/${bookingId}/?fidelioId=${principalOf(state)}`,
  options: { filter: hasPrincipal },
  // The programme may call the dinner sold out, because the guest had the last seats.
  successActionCreator: (_reply, state) => [rereadEvents(), reloadSchedule(state)],
  failureActionCreator: () => [openErrorToast(messages.errorRemovingToMyItinerary), bookingFailed()],
});

/**
 * None of the epics above is exported by itself, so a new one runs only once it is listed here.
 */
export const userEventEpics: readonly AppEpic[] = [
  addUserEventToItinerary,
  removeUserEventFromItinerary,
  updateUserEventFromItinerary,
  makeXDiningEventReservation,
  cancelXDiningEventReservation,
];
