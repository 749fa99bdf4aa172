/**
 * The plugin does not tell whether a notification has fired, and forgets one that the guest has dismissed. Its
 * time may still lie ahead then, because triggers are whole minutes and ships set their clocks back. So the
 * app notes when each reminder is due on the phone, and never schedules one again after that time.
 */
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { AccountState } from '~/state/types/account';
import type { AppNotification, NotificationChanges } from './records';

export type DueTimes = AccountState['reminderDueTimes'];

/** Longer than any change of the clocks, including that at the date line. */
const KEEP_MS = 48 * TIME_CONSTANTS.ONE_HOUR_MS;

export const keyOf = ({ data }: AppNotification) =>
  (data.reminderType === 'prebooking'
    ? [data.booking, data.scheduleId, data.date, data.days, data.time]
    : [data.reminderType, data.reservationId, data.idTourDprt, data.eventId, data.notifyTime]
  ).join('/');

/** When the phone shows a notification that it gets now. */
export const dueTimeOf = ({ trigger }: AppNotification) =>
  Date.now() + (trigger?.in ?? 0) * TIME_CONSTANTS.ONE_MINUTE_MS;

export const withoutFired = (changes: NotificationChanges, dueTimes: DueTimes): NotificationChanges => {
  const isPending = (notification: AppNotification) =>
    (dueTimes[keyOf(notification)] ?? Number.POSITIVE_INFINITY) > Date.now();
  return {
    ...changes,
    additions: changes.additions.filter(isPending),
    updates: changes.updates.filter(isPending),
  };
};

/** The due times after a run. `held` is the phone's list, which lacks what it has refused or cancelled. */
export const dueTimesAfter = (
  dueTimes: DueTimes,
  { additions, updates }: NotificationChanges,
  held: readonly AppNotification[],
): DueTimes => {
  const now = Date.now();
  const heldKeys = new Set(held.map(keyOf));
  const scheduled = [...additions, ...updates].map(
    notification => [keyOf(notification), dueTimeOf(notification)] as const,
  );
  const earlier = Object.entries(dueTimes);
  return Object.fromEntries([
    ...earlier.filter(([key, due]) => (due > now ? heldKeys.has(key) : now - due < KEEP_MS)),
    ...scheduled.filter(([key]) => heldKeys.has(key)),
  ]);
};
