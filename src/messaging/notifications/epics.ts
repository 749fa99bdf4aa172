/*
 * Fetches the definitions of the pre-booking notifications, repeats that every hour, and starts
 * the updates of the reminders. A successful fetch starts the timer whose tick asks for the next
 * one, so the two fetching epics drive each other through actions. Confirmed bookings lead to the
 * reminders by way of a new schedule. The exported list also takes in the notices that show at
 * once.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { EMPTY, filter, interval, map, merge, switchMap } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { diningReservationSuccessOffShip, diningReservationSuccessOnShip } from '~/core/actions/dining';
import {
  refreshPrebookingNotifications,
  refreshPrebookingNotificationsFailure,
  refreshPrebookingNotificationsSuccess,
} from '~/core/actions/notifications';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { shorexReservationSuccessOffShip, shorexReservationSuccessOnShip } from '~/core/actions/shorex';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { texts, withShape } from '~/core/helpers/shape';
import { reserveNotificationIds } from '~/core/phone/localNotifications';
import { userNotifications } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { chatNotifiedId } from '~/state/messaging/chat';
import type { PrebookingNotice } from '~/state/types/inbox';
import { noticeEpics } from './notices';
import { updateNotificationsOnScheduleRefresh } from './runQueue';

/**
 * A definition that has no id or no data after the check against this shape is dropped, and the
 * others go on.
 */
const DEFINITION_SHAPE = {
  id: 'text',
  data: { ...texts('from', 'date', 'time', 'title', 'message', 'link'), days: 'number' },
} as const;

/** The plugin gets all additions in one call, so a title that is not a string could cost every reminder. */
const checkDefinitions = (results: readonly PrebookingNotice[]) =>
  recordsOf(results)
    .map(definition => withShape(definition, DEFINITION_SHAPE))
    .filter(({ id, data }) => id && data);

const fetchBookingNotifications = createContentRequestEpic({
  name: 'fetchBookingNotifications',
  triggeringActions: [applicationResume, applicationStart, loginSuccess, refreshPrebookingNotifications],
  contentPath: (_action, _state, { anchorSearch }) =>
    anchorSearch({ type: 'notifications', query: 'data.active:true' }),
  options: { delayWhen: (_action, state) => Boolean(nextUpcomingBooking(state)) },
  // A reply without an array of results still counts as a success, but passes undefined. An empty
  // array passes an empty list, so the two cases stay apart.
  successActionCreator: (reply: { results?: readonly PrebookingNotice[] } | null) =>
    refreshPrebookingNotificationsSuccess(
      Array.isArray(reply?.results) ? checkDefinitions(reply.results) : undefined,
    ),
  failureActionCreator: error => refreshPrebookingNotificationsFailure(error),
});

/**
 * Each success replaces the running timer, so the hour counts from the last successful fetch. A
 * failure leaves the timer alone, and its next tick tries again. A sign-out switches to EMPTY,
 * which stops the ticks until another fetch succeeds.
 */
const fetchBookingNotificationsInterval: AppEpic = action$ =>
  action$.pipe(
    filter(isAnyOf(refreshPrebookingNotificationsSuccess, logoutComplete)),
    switchMap(action => (logoutComplete.match(action) ? EMPTY : interval(TIME_CONSTANTS.ONE_HOUR_MS))),
    map(() => refreshPrebookingNotifications()),
  );

const confirmsBooking = isAnyOf(
  diningReservationSuccessOffShip,
  diningReservationSuccessOnShip,
  shorexReservationSuccessOffShip,
  shorexReservationSuccessOnShip,
);

/**
 * A confirmation does not build a reminder itself. Reminders come from the reservations in the
 * schedule, so it has the schedule loaded again, and the merged epic takes over from there.
 */
const scheduleReminderNotifications: AppEpic = (action$, state$, dependencies) =>
  merge(
    action$.pipe(
      filter(confirmsBooking),
      map(() => startScheduleRefresh()),
    ),
    updateNotificationsOnScheduleRefresh(action$, state$, dependencies),
  );

/**
 * The stored state names ids that the phone has forgotten. A new notification with such an id would open the
 * old one's destination.
 */
const reserveStoredIds: AppEpic = (_action$, { value: state }) => {
  // This runs once, while the epic is set up, and reads the state of that moment, so the stored
  // state must be in place by then. The keys are strings, and the chat id may be null.
  reserveNotificationIds([...Object.keys(userNotifications(state) ?? {}), chatNotifiedId(state)]);
  return EMPTY;
};

/**
 * `reserveStoredIds` stands first so that, with the epics set up in this order, the stored ids are
 * taken before a notice can ask for a new one.
 */
export const notificationEpics: readonly AppEpic[] = [
  reserveStoredIds,
  fetchBookingNotifications,
  fetchBookingNotificationsInterval,
  scheduleReminderNotifications,
  ...noticeEpics,
];
