import type { History } from 'history';
import { useFeatureStateChanges } from './useFeatureStateChanges';
import { useNotificationTaps } from './useNotificationTaps';
import { usePasskeyOffer } from './usePasskeyOffer';
import { useRouteListener } from './useRouteListener';
import { useShipMessagesClock } from './useShipMessagesClock';
import { useSinglePresses } from './useSinglePresses';

/** What goes on while the app runs, whatever screen is shown. Draws nothing, so that its changes redraw nothing. */
export const AppListeners = ({ history }: { history: History }) => {
  useRouteListener(history);
  useNotificationTaps();
  usePasskeyOffer();
  useFeatureStateChanges();
  useShipMessagesClock();
  useSinglePresses();
  return null;
};
