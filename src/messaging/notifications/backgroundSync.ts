import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { refreshUserData } from '~/core/actions/account';
import { startChatNotification, startGetAllConversations } from '~/core/actions/chat';
import { refreshPrebookingNotifications, syncNotifications } from '~/core/actions/notifications';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { refreshShipTime } from '~/core/actions/ship';
import { type FeatureState, NETWORK_STATES } from '~/core/constants/states';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsAuthenticated } from '~/state/account/session';
import { network } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

type AppStore = Pick<Store<RootState>, 'dispatch' | 'getState' | 'subscribe'>;

const waitWhile = (store: AppStore, holds: (state: RootState) => boolean | undefined) =>
  new Promise<void>(resolve => {
    if (!holds(store.getState())) return resolve();
    // The check waits for the epics, which may put a name back on the waiting list in answer to the same action.
    const unsubscribe = store.subscribe(async () => {
      await Promise.resolve();
      if (holds(store.getState())) return;
      unsubscribe();
      resolve();
    });
  });

/**
 * Dispatches the action that starts a request, and resolves when the request has ended. If the epic sends
 * nothing, because of its filter or its throttle, the promise resolves at once.
 */
const dispatchAndWait = (store: AppStore, action: UnknownAction, waitingName: string) => {
  store.dispatch(action);
  return waitWhile(store, state => appWaitingV2(state, [waitingName]));
};

/** Refreshes the definitions, and resolves when the phone has taken the changes of all runs that are queued. */
const syncPrebookingNotifications = async (store: AppStore): Promise<void> => {
  if (userIsAuthenticated(store.getState())) store.dispatch(refreshUserData());
  if (nextUpcomingBooking(store.getState())) {
    await dispatchAndWait(store, refreshPrebookingNotifications(), refreshPrebookingNotifications.type);
  }
  await dispatchAndWait(store, syncNotifications(), WAITING_KEYS.UPDATE_SCHEDULE_NOTIFICATIONS);
};

/** Refreshes the ship's clock, the guest's schedule and the pre-booking definitions, and the reminders with them. */
export const syncScheduleNotifications = async (store: AppStore): Promise<void> => {
  await dispatchAndWait(store, refreshShipTime(true), WAITING_KEYS.SHIPTIME_REFRESH);
  // APP_START empties the waiting list while the first probe runs, and the schedule loads only on the ship's network.
  await waitWhile(store, state => network(state) === NETWORK_STATES.PENDING);
  await dispatchAndWait(store, startScheduleRefresh(), WAITING_KEYS.GET_USER_SCHEDULE);
  await syncPrebookingNotifications(store);
};

const CHATTING_STATES: readonly FeatureState[] = [
  'ON_SHIP_AUTH',
  'OFF_SHIP_AUTH',
  'PRE_BOARDING',
  'ON_SHIP_NO_MATCH',
];

/** Looks for new chat messages and tells the guest about them. */
export const syncChatNotification = async (store: AppStore): Promise<void> => {
  const state = store.getState();
  if (!userIsAuthenticated(state) || !CHATTING_STATES.includes(userFeatureState(state))) return;
  await dispatchAndWait(store, startGetAllConversations(), WAITING_KEYS.GET_ALL_CONVERSATIONS);
  store.dispatch(startChatNotification());
};
