import { createAction } from '@reduxjs/toolkit';
import type { EventActivityStatus } from '~/state/types/events';

/** `id` is that of the ship event, also for a card of the guest's own itinerary. */
interface Activity {
  id: string;
}

/** The progress of adding or removing an activity, which its card shows. */
export const eventActivitiesStatusActions = {
  startEventActivityAction: createAction<Activity & Pick<EventActivityStatus, 'eventAction'>>(
    'eventActivitiesStatus/startEventActivityAction',
  ),
  /** The add waits on a reservation ticket. */
  setEventActivityPending: createAction<Activity>('eventActivitiesStatus/setEventActivityPending'),
  setEventActivityActionSuccess: createAction<Activity>(
    'eventActivitiesStatus/setEventActivityActionSuccess',
  ),
  setEventActivityActionFailure: createAction<Activity & { error?: unknown }>(
    'eventActivitiesStatus/setEventActivityActionFailure',
  ),
  /** The card has shown the outcome. */
  completeEventActivityAction: createAction<Activity>('eventActivitiesStatus/completeEventActivityAction'),
  reset: createAction('eventActivitiesStatus/reset'),
};

export const eventActivityFilterActions = {
  setFilter: createAction<string>('eventActivityFilter/setFilter'),
  resetFilter: createAction('eventActivityFilter/resetFilter'),
};

export const dailyPlannerActions = {
  /** Names the schedule item for which My Itinerary opens the remove drawer, as the undo of a booking does. */
  setIdToRemove: createAction<string | number | null>('dailyPlanner/setIdToRemove'),
};
