import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { startChatNotification, startGetAllConversations } from '~/core/actions/chat';
import { startScheduleRefresh } from '~/core/actions/schedule';
import { refreshShipTime } from '~/core/actions/ship';
import type { FeatureState } from '~/core/constants/states';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { userFeatureState } from '~/state/featureState';
import { userIsAuthenticated } from '~/state/session';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';

type AppStore = Pick<Store<RootState>, 'dispatch' | 'getState' | 'subscribe'>;

/**
 * Dispatches the action that starts a request, and resolves when the request has ended. If the epic sends
 * nothing, because of its filter or its throttle, the promise resolves at once.
 */
const dispatchAndWait = (store: AppStore, action: UnknownAction, waitingName: string) =>
  new Promise<void>(resolve => {
    const isRunning = () => appWaitingV2(store.getState(), [waitingName]);
    store.dispatch(action);
    if (!isRunning()) return resolve();
    const unsubscribe = store.subscribe(() => {
      if (isRunning()) return;
      unsubscribe();
      resolve();
    });
  });

/** Refreshes the ship's clock and then the guest's schedule, which in turn reschedules the reminders. */
export const syncScheduleNotifications = async (store: AppStore): Promise<void> => {
  await dispatchAndWait(store, refreshShipTime(true), WAITING_KEYS.SHIPTIME_REFRESH);
  await dispatchAndWait(store, startScheduleRefresh(), WAITING_KEYS.GET_USER_SCHEDULE);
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
