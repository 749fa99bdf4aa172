import type { DateTime } from 'luxon';
import { EVENT_CATEGORIES, type EventCategory } from '~/core/constants/events';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { compareBy } from '~/core/helpers/compareBy';
import { lookupTable } from '~/data/lookupTable';
import { eventActivityFilterSelector, isFeatureOn } from '../app';
import { createSelector, STEADY_RESULT_FOR_EACH_DAY } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ITEMS } from '../empty';
import { shipTime } from '../ship';
import type { DatedShipEvent } from '../types/events';
import type { RootState } from '../types/root';
import { groupEventsByDate, startOf, withEventTimes } from './shipEvents';

type Activities = readonly DatedShipEvent[];

/** The ship's events as the daily planner reads them, with their times as date-times. */
export const allEventActivities = createSelector(
  [(state: RootState) => cruise(state)?.eventActivities],
  (activities): Activities => (activities ?? NO_ITEMS).map(withEventTimes),
);

const activitiesByDate = createSelector([allEventActivities], groupEventsByDate);

const CATEGORY_OF_CODE = lookupTable<EventCategory>({
  CASINO: 'ENTERTAINMENT',
  CULINARY: 'DINING',
  DINING: 'DINING',
  EVENT: 'ENTERTAINMENT',
  MOVIE: 'ENTERTAINMENT',
  MUSIC: 'ENTERTAINMENT',
  OTHER: 'SHOPPING',
  SHOP: 'SHOPPING',
  SHOWS: 'ENTERTAINMENT',
  SPA: 'SPA',
});

/** The filter category of the ship's in-house code. */
export const categoryOf = (inhouseCode: string | undefined) =>
  CATEGORY_OF_CODE[inhouseCode ?? ''] ?? 'ACTIVITY';

const isInCategory = (category: EventCategory, { extraCost, inhouseCode }: DatedShipEvent) => {
  // No in-house code stands for fitness, so that category keeps everything.
  if (category === 'SHOW_ALL' || category === 'FITNESS') return true;
  return category === 'EXTRA_COST' ? extraCost === true : categoryOf(inhouseCode) === category;
};

/** The stored category applies only while the planner offers the bar that changes it. */
export const activeEventCategory = (state: RootState): EventCategory =>
  (isFeatureOn('EVENT_ACTIVITY_FILTER')(state) &&
    Object.values(EVENT_CATEGORIES).find(category => category === eventActivityFilterSelector(state))) ||
  'SHOW_ALL';

/** The activities of one day in the chosen category. */
const chosenActivities = createSelector(
  [(state: RootState, date = '') => activitiesByDate(state)[date], activeEventCategory],
  (activities, category): Activities =>
    (activities ?? NO_ITEMS).filter(activity => isInCategory(category, activity)),
  STEADY_RESULT_FOR_EACH_DAY,
);

/** An activity counts as past when it began longer ago than this. */
const GRACE = TIME_CONSTANTS.ONE_HOUR_MS;

export const isPastActivity = (state: RootState, startTime?: DateTime) =>
  startOf({ startTime }) < (shipTime(state) ?? 0) - GRACE;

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

/**
 * The activities of one day in the chosen category, split into upcoming and past ones. Past ones are sorted latest
 * first.
 */
export const filteredEventActivitiesByDate = createSelector(
  [activitiesThat(false, chosenActivities), activitiesThat(true, chosenActivities)],
  (activeEventActivities, pastEventActivities) => ({
    activeEventActivities,
    pastEventActivities: [...pastEventActivities].sort(compareBy(startOf, { reverse: true })),
  }),
  STEADY_RESULT_FOR_EACH_DAY,
);
