import { flushSync } from 'react-dom';
import { applicationStart } from '~/core/actions/app';
import { logApp } from '~/core/log';
import { createAppStore } from '../store/createAppStore';
import { appVersionRead } from '../version/appVersion';
import { setDateLocale } from './dateLocale';
import { checkFleet } from './fleetChange';
import { configureBackgroundFetch, followLifecycle } from './lifecycle';
import {
  checkNotificationPermission,
  configureRating,
  connectPhone,
  scheduleAllowedReminders,
} from './phone';
import { readPreloadedState } from './preloadedState';
import { renderRoot } from './renderRoot';
import { openStartRoute } from './startRoute';

/** Starts the app. It runs once per page load, as soon as the phone's plugins are ready. */
export const startApp = async () => {
  logApp('starting app');
  const isAllowed = checkNotificationPermission();
  setDateLocale();
  await appVersionRead();
  const { store, persistor, history } = await createAppStore(readPreloadedState());
  logApp('Initialized state', { store, persistor, history });
  await checkFleet(store, persistor);
  connectPhone(store.dispatch);
  void isAllowed.then(() => scheduleAllowedReminders(store.dispatch));
  openStartRoute(history);
  // React renders when this callback ends: after the start action, and before any reply can delay it.
  flushSync(() => {
    renderRoot({ store, history });
    configureBackgroundFetch(store);
    configureRating(store.dispatch);
    followLifecycle(store, persistor);
    logApp('started app');
    store.dispatch(applicationStart());
  });
};
