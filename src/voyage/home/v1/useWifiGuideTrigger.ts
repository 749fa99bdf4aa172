import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { homepageActions } from '~/core/actions/home';
import { pageRoot } from '~/core/constants/content';
import { isSameDay, parseDateUtc } from '~/core/helpers/dates';
import { pageCollectionKey } from '~/core/helpers/paths';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { userIsAuthenticated } from '~/state/account/session';
import { isOnShipNetwork, triggerWifiGuide } from '~/state/app';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';

const EDITORS_WIFI_GUIDE = pageCollectionKey(pageRoot, 'connectWifi');
const FIRST_HOUR = 16;

/** The ship's time as an ISO string when the guide is due, otherwise null. */
const wifiGuideDueAt = (state: RootState) => {
  const now = shipDateTime(state);
  if (!now || isOnShipNetwork(state) || !userIsAuthenticated(state)) return null;
  const lastOpened = triggerWifiGuide(state);
  if (lastOpened && lastOpened.plus({ hours: 1 }) > now) return null;
  const sailDate = parseDateUtc(nextUpcomingBooking(state)?.sailDate ?? '');
  return isSameDay(sailDate, now) && now.hour >= FIRST_HOUR ? now.toISO() : null;
};

/** From the afternoon of the embarkation day, opens the Wi-Fi guide once an hour until the guest has joined. */
export const useWifiGuideTrigger = () => {
  const dispatch = useDispatch();
  const dueAt = useSelector(wifiGuideDueAt);

  useEffect(() => {
    if (!dueAt) return;
    dispatch(homepageActions.triggerWifiGuideActions.setTriggerWifiGuideLastTriggered(dueAt));
    dispatch(guidedFeatureActions.activeActions.guidedFeatureSetActive(EDITORS_WIFI_GUIDE));
  }, [dispatch, dueAt]);
};
