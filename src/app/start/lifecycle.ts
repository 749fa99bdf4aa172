/*
 * Ties the store to what the phone does with the app. A background fetch, a resume and the start
 * itself share one sync of the reminders and the chat notification, while a pause records the
 * announced chat count and then flushes the state. Outside the bridge, only the search for an
 * update on going online is left.
 */
import type { Persistor } from 'redux-persist';
import { applicationPause, applicationResume } from '~/core/actions/app';
import { setChatNotified } from '~/core/actions/chat';
import { refreshShip } from '~/core/actions/ship';
import { isMobileOnlyDevice } from '~/core/helpers/page';
import { logApp, logNotifications } from '~/core/log';
import { checkForAppUpdate } from '~/core/phone/appUpdate';
import { isInsideBridge, plugin } from '~/core/phone/device';
import { syncChatNotification, syncScheduleNotifications } from '~/messaging/notifications/backgroundSync';
import { chatNotifiedId, loadedChatUnreadCount } from '~/state/messaging/chat';
import type { AppStore } from '../store/createAppStore';
import { flushState } from '../store/persistence';

const MINUTES_BETWEEN_FETCHES = 15;

const logFailure = (error: unknown) => {
  logNotifications('Error caught in syncNotifications');
  console.error(error instanceof Error ? error.message : error);
};

/**
 * Updates the reminders and the chat notification in the background. The phone may suspend the app when this
 * resolves, so it waits for both, even if one fails.
 */
const backgroundFetchSync = async (store: AppStore) => {
  logNotifications('background fetch sync');
  // Both refreshes are under way before either is awaited. Each gets its own catch, because
  // Promise.all rejects at the first failure, and the fetch callback would then never reach its
  // call of finish.
  const refreshes = [syncScheduleNotifications(store), syncChatNotification(store)];
  logNotifications('background fetch waiting for refreshes to complete ');
  await Promise.all(refreshes.map(refresh => refresh.catch(logFailure)));
};

/**
 * Both callbacks end by passing their task id to finish, which tells the phone that the task is
 * over. Without the plugin, nothing is registered and the sync at the start is left out too.
 */
export const configureBackgroundFetch = (store: AppStore) => {
  const backgroundFetch = plugin('backgroundFetch');
  if (!backgroundFetch) return;
  backgroundFetch.configure(
    { minimumFetchInterval: MINUTES_BETWEEN_FETCHES },
    async taskId => {
      logNotifications('starting background fetch');
      await backgroundFetchSync(store);
      logNotifications('background fetch finished');
      backgroundFetch.finish(taskId);
    },
    taskId => {
      logNotifications('background fetch failed!');
      store.dispatch({ type: '__BACKGROUND_FETCH_ERROR__', error: new Error('Task failed') });
      backgroundFetch.finish(taskId);
    },
  );
  // This sync covers the start, without waiting for the phone's first fetch.
  void backgroundFetchSync(store);
};

export const followLifecycle = (store: AppStore, persistor: Persistor) => {
  // The device is checked at each event, not once when the listener is added.
  const lookForUpdate = () => {
    if (isMobileOnlyDevice()) checkForAppUpdate(store);
  };
  document.addEventListener('online', lookForUpdate);
  if (!isInsideBridge()) return;

  document.addEventListener('resume', () => {
    logApp('resuming');
    document.removeEventListener('online', lookForUpdate);
    store.dispatch(applicationResume());
    store.dispatch(refreshShip());
    void backgroundFetchSync(store);
    document.addEventListener('online', lookForUpdate);
  });
  document.addEventListener('pause', () => {
    logApp('pausing');
    // Both arguments of the chat action come from this one snapshot, taken before anything is
    // dispatched.
    const state = store.getState();
    // The loaded count is announced even after a voyage, or the first day of the next one would announce it again.
    store.dispatch(setChatNotified(chatNotifiedId(state), loadedChatUnreadCount(state)));
    store.dispatch(applicationPause());
    // The flush comes last, so that it includes what the two actions above have changed.
    flushState(persistor);
  });
};
