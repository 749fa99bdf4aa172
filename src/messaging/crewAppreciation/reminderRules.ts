/*
 * Decides from the state alone whether the reminder may appear and what one polling round has to
 * do. `checkReminder` first asks `mayBeReminded`, then requests a selection that is still missing,
 * and finally compares the ship's time with the itinerary and the last launch. It dispatches
 * nothing itself; the caller must dispatch the returned actions.
 */
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import type { AppAction } from '~/core/epics/types';
import { isSameDay, parseIsoUtc } from '~/core/helpers/dates';
import { userIsAuthenticated } from '~/state/account/session';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { modalCrewAppreciationReminder } from '~/state/modals';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryFull } from '~/state/voyage/itinerary';
import { isWaitingFor } from '~/state/waiting';
import { isInCrewAppreciation } from './isInCrewAppreciation';

const { getAppreciationSelection, setLastTimeLaunched, setReminder } = crewAppreciationModalActions;
const { submitContribution } = crewAppreciationSubmitActions;

const FIRST_REMINDER_HOUR = 9;

/** Whether the guest is aboard, has not chosen yet, and is not just choosing. */
export const mayBeReminded = (state: RootState) =>
  isFeatureOn('CREW_APPRECIATION')(state) &&
  userIsAuthenticated(state) &&
  userFeatureState(state) === 'ON_SHIP_AUTH' &&
  !modalCrewAppreciationReminder(state)?.data.selectionMade &&
  !isWaitingFor(submitContribution.type)(state) &&
  !isInCrewAppreciation(state);

/** One round of the reminder: what to dispatch, and whether the dialog is due. */
export const checkReminder = (state: RootState): { actions?: AppAction[]; isDue?: boolean } => {
  const reminder = modalCrewAppreciationReminder(state);
  if (!reminder || !mayBeReminded(state)) return {};
  // Empty data means that no answer has arrived. The check for a running load keeps later rounds
  // from asking again meanwhile.
  if (Object.keys(reminder.data).length === 0) {
    return isWaitingFor(getAppreciationSelection.type)(state)
      ? {}
      : { actions: [getAppreciationSelection()] };
  }

  const now = shipDateTime(state);
  const dayIndex = cruiseItineraryFull(state).findIndex(({ date }) => isSameDay(date, now));
  // An index of 0 is the first day and -1 a day outside the itinerary, so both end here.
  if (!reminder.data.euResident || !now || dayIndex < 1) return {};

  // Whole days are compared, so a launch at 23:00 allows the next reminder from midnight on.
  if (reminder.lastTimeLaunched) {
    return { isDue: now.startOf('day') > parseIsoUtc(reminder.lastTimeLaunched).startOf('day') };
  }
  // The first reminder also raises the open flag, without which the dialog would stay closed.
  return now.hour < FIRST_REMINDER_HOUR
    ? {}
    : { actions: [setLastTimeLaunched(now.toISO() ?? ''), setReminder(true)], isDue: true };
};
