import type { History } from 'history';
import { useFeatureStateChanges } from './useFeatureStateChanges';
import { useNotificationTaps } from './useNotificationTaps';
import { usePasskeyOffer } from './usePasskeyOffer';
import { useRouteListener } from './useRouteListener';
import { useShipMessagesClock } from './useShipMessagesClock';
import { useSinglePresses } from './useSinglePresses';

/** Mounts the app-wide listeners. It renders nothing, so their state changes re-render no screen. */
export const AppListeners = ({ history }: { history: History }) => {
  useRouteListener(history);
  useNotificationTaps();
  usePasskeyOffer();
  useFeatureStateChanges();
  useShipMessagesClock();
  useSinglePresses();
  return null;
};
