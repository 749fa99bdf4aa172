/*
 * Chooses the home menu's actions by whether the guest has an upcoming booking. With one, each
 * action's `on` and `off` become moments around that cruise, and the ship's clock is compared with
 * them, `on` included and `off` excluded. Without a clock, none of those are shown.
 */
import { parseIsoUtc } from '~/core/helpers/dates';
import { nextUpcomingBooking } from '../account/bookings';
import { guestAction } from '../app';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { NO_ENTRIES } from '../empty';
import { shipDateTime } from '../ship';
import type { NextBooking } from '../types/booking';
import type { GuestAction, GuestActionMoment } from '../types/home';
import type { RootState } from '../types/root';

const actionsFor = (situation: 'HAS_BOOKING' | 'NO_BOOKING') =>
  createSelector([(state: RootState) => guestAction(state)?.[situation]], (actions): readonly GuestAction[] =>
    Object.values(actions ?? NO_ENTRIES).flat(),
  );

/**
 * The colon is optional, so `09:30`, `0930` and `930` all give half past nine. Other text gives
 * undefined, which makes `momentOf` use the edge of the day.
 */
const timeOfDay = (text = '') => {
  const [, hour, minute] = /^(\d{1,2}):?(\d{2})/.exec(text) ?? [];
  return hour && minute ? { hour: Number(hour), minute: Number(minute) } : undefined;
};

/** A moment counted from embarkation or disembarkation. Without a time it is the start or the end of that day. */
const momentOf = ({ active, days = 0, time }: GuestActionMoment = {}, booking: NextBooking) => {
  // Anything else, even a missing `active`, counts from disembarkation.
  const isEmbarkation = active?.toLowerCase() === 'embarkation';
  const day = parseIsoUtc((isEmbarkation ? booking.sailDate : booking.disembarkationDate) ?? '');
  const at = timeOfDay(time);
  const moment = at ? day.set(at) : isEmbarkation ? day.startOf('day') : day.endOf('day');
  return { active, date: moment.plus({ days }) };
};

const actionsForAnybody = createSelector([actionsFor('NO_BOOKING')], actions =>
  actions.map(({ icon, label, link }) => ({ icon, label, link, on: true })),
);

/**
 * Without a booking this passes on the empty value, which is how `homepageMenuActions` knows to
 * use the list for anybody.
 */
const actionsAroundCruise = createSelector(
  [actionsFor('HAS_BOOKING'), nextUpcomingBooking],
  (actions, booking) =>
    booking &&
    actions.map(action => ({
      ...action,
      on: momentOf(action.on, booking),
      off: momentOf(action.off, booking),
    })),
);

/** The home menu's actions. With a booking, each shows only between its `on` and `off` moments. */
export const homepageMenuActions = createSelector(
  [actionsAroundCruise, actionsForAnybody, shipDateTime],
  (aroundCruise, forAnybody, now) =>
    aroundCruise ? aroundCruise.filter(({ on, off }) => now && on.date <= now && now < off.date) : forAnybody,
  STEADY_RESULT,
);
