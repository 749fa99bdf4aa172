import { CREW_PAGE } from '~/core/constants/routes';
import { logApp } from '~/core/log';
import { JsonStorage } from '~/core/storage';
import type { RootState } from '~/state/types/root';

export const LEGACY_STATE = 'app_state';

/** Sends a crew kiosk to the crew page. Start-up continues until the browser has left this page. */
const leaveOnKiosk = () => {
  try {
    const kiosk = JsonStorage.read('kiosk') as { kioskModeEnabled?: boolean } | null;
    if (kiosk?.kioskModeEnabled === true) window.location.assign(CREW_PAGE);
  } catch (error) {
    logApp('The kiosk setting could not be read', error);
  }
};

const takeLegacyState = (): Partial<RootState> | null => {
  try {
    const appState = JsonStorage.read(LEGACY_STATE) as Partial<RootState> | null;
    logApp(`Legacy "${LEGACY_STATE}"`, { appState });
    if (!appState) return null;
    logApp('Deleting old app state that is no longer needed');
    JsonStorage.delete(LEGACY_STATE);
    return appState;
  } catch (error) {
    logApp('The legacy state could not be read', error);
    return null;
  }
};

/** Returns the state left under the legacy storage key, or an empty state. */
export const readPreloadedState = (): Partial<RootState> => {
  leaveOnKiosk();
  const state = takeLegacyState() ?? {};
  logApp('Returned initial app state', state);
  return state;
};
