/*
 * Turns a successful booking into a request for a rating, and the request into a date in the
 * state. The state is checked first, then the prompt follows after four seconds, and its date is
 * dispatched as an action. That date lands in `promptDates`, which the next check reads, so the
 * limits depend on this loop being closed.
 */
import { ofType } from 'redux-observable';
import { delay, filter, map, tap } from 'rxjs';
import { addPromptDate } from '~/core/actions/app';
import { diningReservationSuccessOffShip, diningReservationSuccessOnShip } from '~/core/actions/dining';
import { updateUserEventAdd } from '~/core/actions/events';
import { shorexReservationSuccessOffShip, shorexReservationSuccessOnShip } from '~/core/actions/shorex';
import { eventReservationSuccess } from '~/core/actions/tickets';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { AppEpic } from '~/core/epics/types';
import { devicePlatform, plugin } from '~/core/phone/device';
import { hasConnectedToShip } from '~/state/account/account';
import { isOnCloud } from '~/state/app';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';

const PROMPTS_PER_YEAR = 3;

/** The rating prompt shows at most once a day. iOS applies further limits itself; on Android the app has to. */
const mayAskForRating = (state: RootState): boolean => {
  // Both limits are counted back from the ship's time, so nobody is asked while it is unknown.
  const now = shipDateTime(state);
  if (!now || !devicePlatform() || !hasConnectedToShip(state)) return false;
  const { promptDates = [], userRated = false } = state.app.rating;
  // The last date is the latest. An empty list counts as 0, long past, so a first prompt may pass.
  if ((promptDates.at(-1) ?? 0) > now.minus({ days: 1 }).toMillis()) return false;
  if (devicePlatform() === 'iOS') return true;
  const aYearAgo = now.minus({ years: 1 }).toMillis();
  // With prompts 366, 9 and 2 days ago two dates count, and a third prompt is allowed.
  const asked = promptDates.filter(date => date > aYearAgo).length;
  return asked < PROMPTS_PER_YEAR && isOnCloud(state) && !userRated;
};

const askForRating = () => {
  if (devicePlatform() === 'iOS') plugin('review')?.requestReview();
  else plugin('rating')?.promptNow();
};

/** Asks for a store rating after a successful booking. */
const ratingPromptEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofType(
      shorexReservationSuccessOnShip.type,
      shorexReservationSuccessOffShip.type,
      diningReservationSuccessOffShip.type,
      diningReservationSuccessOnShip.type,
      eventReservationSuccess.type,
      updateUserEventAdd.type,
    ),
    filter(() => mayAskForRating(state$.value)),
    delay(4 * TIME_CONSTANTS.ONE_SECOND_MS),
    tap(askForRating),
    map(() => shipDateTime(state$.value)?.toMillis()),
    filter(now => now !== undefined),
    map(addPromptDate),
  );

export const ratingEpics: readonly AppEpic[] = [ratingPromptEpic];
