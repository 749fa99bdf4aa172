import type { DateTime } from 'luxon';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { toDateTime } from '~/core/helpers/dates';
import { findRestaurant } from '~/core/helpers/restaurants';
import { app } from '../app';
import { createSelector } from '../createSelector';
import { NO_ENTRIES } from '../empty';
import type { DiningSelections, DiningSubmission } from '../types/dining';
import type { RootState } from '../types/root';
import { isWaitingFor } from '../waiting';
import { cruiseRestaurants } from './restaurants';

export const appDining = (state: RootState) => app(state)?.dining;
export const diningSelections = (state: RootState): Partial<DiningSelections> =>
  appDining(state)?.selections ?? NO_ENTRIES;
/** The messages of the failed reservations, oldest first. */
export const diningErrors = (state: RootState) => appDining(state)?.errors;
export const appWaitingCheckDiningReservation = isWaitingFor(WAITING_KEYS.DINING_RESERVATION);

const toMoment = (value: string | DateTime | undefined) => (value ? toDateTime(value) : undefined);

/** The reservation that the guest sent last, an empty record when there is none. */
export const diningLastReservationSubmission = createSelector(
  [(state: RootState) => appDining(state)?.lastReservationSubmission],
  (submission): DiningSubmission<DateTime> =>
    submission
      ? { ...submission, date: toMoment(submission.date), time: toMoment(submission.time) }
      : NO_ENTRIES,
);

/**
 * The price per guest of the last reservation's meal, for analytics. The ship's code for a restaurant is one of its
 * location codes, and may be missing.
 */
export const diningRestaurantPricing = (state: RootState) => {
  const { restaurantCode, restaurantKey, mealPeriod } = diningLastReservationSubmission(state);
  const mealsAt = (code?: string) => findRestaurant(cruiseRestaurants(state), code).meals;
  const meals = mealsAt(restaurantCode) ?? mealsAt(restaurantKey);
  return meals?.find(({ meal }) => meal === mealPeriod?.toLowerCase())?.pricing ?? null;
};
