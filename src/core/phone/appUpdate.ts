import { DateTime } from 'luxon';
import type { Dispatch } from 'redux';
import { appUpdateActions } from '../actions/modals';
import { logApp } from '../log';
import { plugin } from './device';

/** Checks the app store for a newer version, and prompts the guest to install it. */
export const checkForAppUpdate = ({ dispatch }: { dispatch: Dispatch }): void => {
  const appUpdate = plugin('appUpdate');
  if (!appUpdate) return;
  logApp('check for app updates');
  appUpdate.checkForUpdate?.(
    ({ update_available }) => {
      logApp(update_available ? 'app update detected' : 'no app update detected');
      if (update_available) dispatch(appUpdateActions.promptAppUpdate(DateTime.now()));
    },
    error => logApp('app update error', error),
  );
};
