/** What the phone shows at once: the outcome of a booking, the chat notice and the badge. */
import { isAnyOf } from '@reduxjs/toolkit';
import { distinctUntilChanged, filter, ignoreElements, map, merge, mergeMap, tap } from 'rxjs';
import { applicationStart } from '~/core/actions/app';
import { setChatNotified, startChatNotification } from '~/core/actions/chat';
import {
  diningReservationFailure,
  diningReservationSuccessOffShip,
  diningReservationSuccessOnShip,
} from '~/core/actions/dining';
import { addNotificationDestination } from '~/core/actions/notifications';
import { logoutComplete } from '~/core/actions/session';
import {
  shorexReservationFailure,
  shorexReservationSuccessOffShip,
  shorexReservationSuccessOnShip,
} from '~/core/actions/shorex';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { findRestaurant } from '~/core/helpers/restaurants';
import { logNotifications } from '~/core/log';
import type { TextValues } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { isOnCloud } from '~/state/app';
import { diningErrors } from '~/state/dining/dining';
import { cruiseRestaurants } from '~/state/dining/restaurants';
import { chatNotifiedCount, chatNotifiedId, chatUnreadCountMapSum } from '~/state/messaging/chat';
import { shorexErrors } from '~/state/purchase/shorex';
import type { RootState } from '~/state/types/root';

/**
 * A notice before translation. The values fill the placeholders of the text only, not those of the
 * title, and the destination is a route within the app.
 */
interface Notice {
  title: Message;
  text: Message;
  values?: TextValues;
  destination: string;
}

/**
 * Makes an epic that shows at most one notice for each trigger. Epics see an action after the
 * reducers have, so `noticeOf` can read an error that the same action has just stored. It returns
 * false when nothing should show.
 */
const createNoticeEpic =
  <Action extends AppAction>(
    isTrigger: (action: AppAction) => action is Action,
    noticeOf: (action: Action, state: RootState) => Notice | false,
  ): AppEpic =>
  (action$, state$, { generateNumericalId, getIntl, scheduleLocalNotification }) =>
    action$.pipe(
      filter(isTrigger),
      map(action => noticeOf(action, state$.value)),
      filter(notice => notice !== false),
      map(({ title, text, values, destination }) => {
        // The formatter is fetched for each notice, so it fits the state at that moment and not
        // the one at the start.
        const { formatMessage } = getIntl(state$.value);
        // One id serves both the phone and the state: the returned action files the destination
        // under the id that the notification carries.
        const id = generateNumericalId();
        scheduleLocalNotification({
          id,
          title: formatMessage(title),
          text: formatMessage(text, values),
          data: { destination },
        });
        return addNotificationDestination(id, destination);
      }),
    );

/**
 * The key goes before the code, and an empty key falls through to the code. With only the code
 * GRILL the route is `/dining/GRILL`. Encoding keeps a name with a slash in one segment: `A/B`
 * becomes `A%2FB`.
 */
const restaurantRoute = (table: { restaurantKey?: string; restaurantCode?: string }) =>
  `/dining/${encodeURIComponent(table.restaurantKey || table.restaurantCode || '')}`;

/**
 * Departure 81 gives `/shorex/81`. A missing, empty or zero departure gives the plain `/shorex`,
 * so the notice still has somewhere to lead.
 */
const tourRoute = ({ departureID }: { departureID?: string | number }) =>
  departureID ? `/shorex/${encodeURIComponent(departureID)}` : '/shorex';

/**
 * Confirmations show both ashore and on board, so there is no check of the network. The name is
 * looked up by the action's code in the stored restaurants.
 */
const notifyConfirmedDiningReservation = createNoticeEpic(
  isAnyOf(diningReservationSuccessOffShip, diningReservationSuccessOnShip),
  (action, state) => ({
    title: messages.diningReservationConfirmationNotificationTitle,
    text: messages.diningReservationConfirmationNotificationMessage,
    values: { restaurantName: findRestaurant(cruiseRestaurants(state), action.restaurantCode).name },
    destination: restaurantRoute(action),
  }),
);

/** On board a failure shows in the form that the guest has just sent. */
const notifyFailedDiningReservation = createNoticeEpic(
  diningReservationFailure.match,
  (action, state) =>
    isOnCloud(state) && {
      title: messages.diningReservationFailureNotificationTitle,
      // The list collects all failures since the start.
      text: diningErrors(state)?.at(-1) ?? messages.diningBookingGenericError,
      destination: restaurantRoute(action),
    },
);

/**
 * The success action may come without a departure, and the notice then leads to `/shorex`. The
 * text names no tour, so nothing is read from the state.
 */
const notifyConfirmedShorexBooking = createNoticeEpic(
  isAnyOf(shorexReservationSuccessOffShip, shorexReservationSuccessOnShip),
  action => ({
    title: messages.shorexBookingConfirmationNotificationTitle,
    text: messages.shorexBookingConfirmationNotificationMessage,
    destination: tourRoute(action),
  }),
);

/**
 * On board `isOnCloud` is false, and that false is itself the answer for no notice. Ashore the
 * generic text stands in when no error is stored.
 */
const notifyFailedShorexBooking = createNoticeEpic(
  shorexReservationFailure.match,
  (action, state) =>
    isOnCloud(state) && {
      title: messages.shorexBookingFailureNotificationTitle,
      text: shorexErrors(state)?.[0] ?? messages.excursionBookingGenericError,
      destination: tourRoute(action),
    },
);

/** Announces unread messages if there are more than at the last notice or pause, in place of that notice. */
const notifyNewChatMessage: AppEpic = (action$, state$, dependencies) =>
  action$.pipe(
    filter(startChatNotification.match),
    mergeMap(() => {
      // Both numbers come from one snapshot, taken when the action arrives, so the unread total
      // and the announced one belong together.
      const state = state$.value;
      const [count, announced] = [chatUnreadCountMapSum(state), chatNotifiedCount(state)];
      logNotifications('unread and announced chat messages', count, announced);
      // An equal or smaller count stays silent: after a notice for 3, neither 3 nor 2 gives
      // another, but 4 does. The empty array makes `mergeMap` emit nothing.
      if (count <= announced) return [];

      // The new notice gets a new id and would not overwrite the old one, so the old one is
      // cleared first. The comparison with null lets an id of 0 through.
      const earlierId = chatNotifiedId(state);
      if (earlierId !== null) dependencies.clearLocalNotification(earlierId);
      const { formatMessage } = dependencies.getIntl(state);
      const id = dependencies.generateNumericalId();
      dependencies.scheduleLocalNotification({
        id,
        title: formatMessage(messages.newMessage),
        text: formatMessage(messages.newMessageNotification, { count }),
        data: { destination: '/chat' },
        badge: count,
      });
      // Stores the id to clear next time and the count to exceed. Without this action the same
      // messages would be announced again at the next check.
      return [setChatNotified(id, count)];
    }),
  );

/** The number on the app's icon follows the unread total. A start and a sign-out set it even if it is unchanged. */
const updateUnreadMessageBadge: AppEpic = (action$, state$, { updateBadge }) =>
  merge(
    state$.pipe(map(chatUnreadCountMapSum), distinctUntilChanged()),
    action$.pipe(filter(isAnyOf(applicationStart, logoutComplete))),
  ).pipe(
    tap(() => updateBadge(chatUnreadCountMapSum(state$.value))),
    ignoreElements(),
  );

/**
 * The order carries no meaning here, since each epic waits for its own trigger and none depends on
 * another's result.
 */
export const noticeEpics: readonly AppEpic[] = [
  notifyConfirmedDiningReservation,
  notifyFailedDiningReservation,
  notifyConfirmedShorexBooking,
  notifyFailedShorexBooking,
  notifyNewChatMessage,
  updateUnreadMessageBadge,
];
