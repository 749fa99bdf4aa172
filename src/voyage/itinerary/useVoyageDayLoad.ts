import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { startRefreshEvents } from '~/core/actions/events';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { throttledScheduleRefresh } from '~/core/actions/schedule';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { ACTION_TYPES } from '~/core/actions/types';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { account, hasConnectedToShip } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { isBookingPartyKnown } from '~/state/account/people';
import { cruise } from '~/state/cruise';
import { userFeatureState, userIsPreCruise } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { hasScheduleAboard, mayLackBookings, userScheduleInput } from '~/state/voyage/schedule';
import { hasBookings } from '../schedule/normalizeUserSchedule';

/** The waiting names of the requests that bring itinerary, programme and schedule. */
export const VOYAGE_DAY_LOADS: readonly string[] = [
  WAITING_KEYS.GET_USER_ITINERARY,
  WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY,
  getPreCruiseItineraryAction.type,
  ACTION_TYPES.EVENTS_REFRESH,
  WAITING_KEYS.GET_USER_SCHEDULE,
  fetchPurchasesAction.type,
];

/** A guest without a cruise sees an editors' page in place of itinerary and programme. */
export const hasNoCruise = (state: RootState) => {
  const featureState = userFeatureState(state);
  return (
    featureState === 'UNAUTHENTICATED' || (featureState === 'AUTHENTICATED' && !nextUpcomingBooking(state))
  );
};

/**
 * Whether no programme has ever arrived. Before sailing none is expected. `allCruiseEvents` does not tell: a full
 * storage keeps only the events of the guest's tickets there.
 */
export const isProgrammeMissing = (state: RootState) =>
  userFeatureState(state) !== 'AUTHENTICATED' &&
  !cruise(state)?.hasLoadedEvents &&
  !cruise(state)?.eventActivities?.length;

const hasNoSchedule = (state: RootState) =>
  !account(state)?.hasLoadedSchedule && !hasBookings(userScheduleInput(state));

/** Without the booking's party nobody knows whose the purchases are, and the itinerary leaves them out. */
const isPartyMissing = (state: RootState) =>
  userIsPreCruise(state) && !isBookingPartyKnown(state) && hasBookings(userScheduleInput(state));

/**
 * Whether no schedule has ever loaded, or it may lack a booking. A day without bookings must then not be shown as
 * empty.
 */
export const isScheduleMissing = (state: RootState) =>
  hasNoSchedule(state) || mayLackBookings(state) || isPartyMissing(state);

/**
 * Asks for the schedule. The server ashore may lack what was booked aboard today. So from the second day of the voyage on,
 * a guest who has been aboard asks it only for a missing schedule.
 */
export const refreshShipSchedule = (state: RootState) =>
  throttledScheduleRefresh({
    force: false,
    onlyAboard: Boolean(hasConnectedToShip(state)) && hasScheduleAboard(state) && !isScheduleMissing(state),
  });

/**
 * Returns a function that asks for itinerary, programme and schedule. Each request has its own throttle. The lists that
 * replace the planner also show the schedule of the server ashore.
 */
export const useVoyageDayLoad = ({ alsoAshore = false } = {}) => {
  const { dispatch, getState } = useStore<RootState>();
  const featureState = useSelector(userFeatureState);
  const isOnVoyage = useSelector(hasScheduleAboard);
  return useCallback(() => {
    const refreshSchedule = () =>
      dispatch(alsoAshore ? throttledScheduleRefresh({ force: false }) : refreshShipSchedule(getState()));
    if (featureState === 'AUTHENTICATED') {
      dispatch(getPreCruiseItineraryAction());
      dispatch(fetchPurchasesAction());
      // A guest on the voyage counts as pre-cruise while the party has not loaded.
      if (isOnVoyage) refreshSchedule();
    } else if (featureState !== 'UNAUTHENTICATED') {
      dispatch(refreshCruiseItinerary());
      dispatch(startRefreshEvents({ force: false }));
      refreshSchedule();
    }
  }, [dispatch, getState, featureState, isOnVoyage, alsoAshore]);
};
