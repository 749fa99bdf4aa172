import type { Store } from '@reduxjs/toolkit';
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

/** Settles with the first change of the state after which none of the named requests is in flight. */
const waitUntilIdle = ({ getState, subscribe }: AppStore, names: readonly string[]) =>
  new Promise<void>(resolve => {
    const unsubscribe = subscribe(() => {
      if (appWaitingV2(getState(), names)) return;
      unsubscribe();
      resolve();
    });
  });

/** Brings clock and schedule up to date; the reminders follow the schedule. */
export const syncScheduleNotifications = async (store: AppStore): Promise<void> => {
  const clock = waitUntilIdle(store, [WAITING_KEYS.SHIPTIME_REFRESH]);
  store.dispatch(refreshShipTime(true));
  await clock;
  const schedule = waitUntilIdle(store, [WAITING_KEYS.GET_USER_SCHEDULE]);
  store.dispatch(startScheduleRefresh());
  await schedule;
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
  const conversations = waitUntilIdle(store, [WAITING_KEYS.GET_ALL_CONVERSATIONS]);
  store.dispatch(startGetAllConversations());
  await conversations;
  store.dispatch(startChatNotification());
};
