import { EVENT_CATEGORIES } from '~/core/constants/events';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { compareBy } from '~/core/helpers/compareBy';
import { eventActivityFilterSelector } from './app';
import { createSelector, STEADY_RESULT_FOR_EACH_DAY } from './createSelector';
import { cruise } from './cruise';
import { NO_ITEMS } from './empty';
import { shipTime } from './ship';
import { groupEventsByDate, startOf, withEventTimes } from './shipEvents';
import type { DatedShipEvent } from './types/events';
import type { RootState } from './types/root';

type Activities = readonly DatedShipEvent[];

/** What the daily planner offers beside the ship's events. */
export const allEventActivities = createSelector(
  [(state: RootState) => cruise(state)?.eventActivities],
  (activities): Activities => (activities ?? NO_ITEMS).map(withEventTimes),
);

const activitiesByDate = createSelector([allEventActivities], groupEventsByDate);

/** The activities of one day in the chosen category. */
const chosenActivities = createSelector(
  [(state: RootState, date = '') => activitiesByDate(state)[date], eventActivityFilterSelector],
  (activities, category): Activities =>
    (activities ?? NO_ITEMS).filter(
      ({ extraCost }) => category !== EVENT_CATEGORIES.EXTRA_COST || extraCost === true,
    ),
  STEADY_RESULT_FOR_EACH_DAY,
);

/** An activity counts as past when it began longer ago than this. */
const GRACE = TIME_CONSTANTS.ONE_HOUR_MS;

type ActivitiesOf = (state: RootState, date?: string) => Activities;

const activitiesThat = (arePast: boolean, activitiesOf: ActivitiesOf) =>
  createSelector(
    [activitiesOf, shipTime],
    (activities, now): Activities =>
      now === null ? NO_ITEMS : activities.filter(activity => startOf(activity) < now - GRACE === arePast),
    STEADY_RESULT_FOR_EACH_DAY,
  );

export const filteredEventActivities = createSelector(
  [activitiesThat(false, allEventActivities), activitiesThat(true, allEventActivities)],
  (activeEventActivities, pastEventActivities) => ({ activeEventActivities, pastEventActivities }),
);

/** The same for one day and the chosen category, the past ones with the latest first. */
export const filteredEventActivitiesByDate = createSelector(
  [activitiesThat(false, chosenActivities), activitiesThat(true, chosenActivities)],
  (activeEventActivities, pastEventActivities) => ({
    activeEventActivities,
    pastEventActivities: [...pastEventActivities].sort(compareBy(startOf, { reverse: true })),
  }),
  STEADY_RESULT_FOR_EACH_DAY,
);
