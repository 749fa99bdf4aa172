import type { DateTime } from 'luxon';
import { EVENT_CATEGORIES } from '~/core/constants/events';
import { compareBy } from '~/core/helpers/compareBy';
import { isSameDay, parseIsoUtc } from '~/core/helpers/dates';
import { eventActivityFilterSelector } from './app';
import { createSelector, STEADY_RESULT } from './createSelector';
import { cruise } from './cruise';
import { NO_ITEMS } from './empty';
import { shipDateTime } from './ship';
import { withEventTimes } from './shipEvents';
import type { DatedShipEvent } from './types/events';
import type { RootState } from './types/root';

type Activities = readonly DatedShipEvent[];

/** What the daily planner offers beside the ship's events. */
export const allEventActivities = createSelector(
  [(state: RootState) => cruise(state)?.eventActivities],
  (activities): Activities => (activities ?? NO_ITEMS).map(withEventTimes),
);

/** An activity counts as past when it began longer ago than this. */
const GRACE = { minutes: 60 };

const activitiesThat = (isPast: boolean) =>
  createSelector(
    [allEventActivities, shipDateTime],
    (activities, now): Activities => {
      const cutOff = now?.minus(GRACE);
      return activities.filter(({ startTime }) => cutOff && startTime && startTime < cutOff === isPast);
    },
    STEADY_RESULT,
  );

const activeActivities = activitiesThat(false);
const pastActivities = activitiesThat(true);

export const filteredEventActivities = createSelector(
  [activeActivities, pastActivities],
  (activeEventActivities, pastEventActivities) => ({ activeEventActivities, pastEventActivities }),
);

const startOf = ({ startTime }: DatedShipEvent) => startTime?.toMillis() ?? Number.NaN;

/** The activities of one day in the chosen category; the past ones with the latest first. */
export const filteredEventActivitiesByDate = createSelector(
  [filteredEventActivities, eventActivityFilterSelector, (_state: RootState, date: string) => date],
  ({ activeEventActivities, pastEventActivities }, category, date) => {
    const day: DateTime = parseIsoUtc(date);
    const isListed = ({ startTime, extraCost }: DatedShipEvent) =>
      isSameDay(startTime, day) && (category !== EVENT_CATEGORIES.EXTRA_COST || extraCost === true);
    return {
      activeEventActivities: activeEventActivities.filter(isListed),
      pastEventActivities: pastEventActivities.filter(isListed).sort(compareBy(startOf, { reverse: true })),
    };
  },
);
