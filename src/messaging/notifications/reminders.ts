import { TIME_CONSTANTS } from '~/core/constants/time';
import type { Formatter } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';
import { type AppNotification, inMinutes, type NotificationChanges, type NotificationData } from './records';

/** The inputs of one run. */
export interface RunContext {
  state: RootState;
  formatter: Formatter;
  /** The ship's wall clock in milliseconds, or null while it cannot be trusted. */
  shipNow: number | null;
  nextId(): number;
}

/** A reminder that has no id and no trigger yet. */
export interface Reminder {
  title?: string;
  text: string;
  data: NotificationData & { destination: string; notifyTime: string };
}

/** The reminders of one reservation, tour or event. */
export interface BookingReminders {
  id: string | number;
  /** What the booking gets if the phone holds nothing for it. */
  wanted: readonly Reminder[];
  /** Other reminders that stay valid if an earlier run has scheduled them. */
  tolerated?: readonly Reminder[];
}

/** Moves a time by so many minutes. A time that is missing or broken gives nothing. */
export const notifyTimeAt = (milliseconds: number | undefined, minutes = 0): string | undefined =>
  new Date((milliseconds ?? Number.NaN) + minutes * TIME_CONSTANTS.ONE_MINUTE_MS).toJSON() ?? undefined;

const minutesUntil = ({ notifyTime = '' }: NotificationData, shipNow: number) =>
  (Date.parse(notifyTime) - shipNow) / TIME_CONSTANTS.ONE_MINUTE_MS;

const reminderTrigger = (data: NotificationData, shipNow: number) =>
  inMinutes(Math.round(minutesUntil(data, shipNow)));

/** Computes the triggers again, because the ship may have changed its clocks. */
const refreshReminderTriggers = (notifications: readonly AppNotification[], shipNow: number) =>
  notifications
    .map(notification => ({ ...notification, trigger: reminderTrigger(notification.data, shipNow) }))
    .filter(({ trigger }) => trigger.in > 0);

const isUpToDate = ({ text, data }: AppNotification, { wanted, tolerated = [] }: BookingReminders) =>
  [...wanted, ...tolerated].some(
    reminder =>
      reminder.text === text &&
      reminder.data.notifyTime === data.notifyTime &&
      reminder.data.destination === data.destination,
  );

/**
 * Compares one class of notifications with its bookings. A booking keeps what it has as long as all of that is
 * up to date. Otherwise its notifications are replaced.
 */
export const diffReminders = (
  bookings: readonly BookingReminders[],
  existing: readonly AppNotification[],
  idField: 'reservationId' | 'idTourDprt' | 'eventId',
  { shipNow, nextId }: RunContext,
): NotificationChanges => {
  const kept: AppNotification[] = [];
  const missing: Reminder[] = [];
  const seen = new Set<string>();
  for (const booking of bookings) {
    const id = String(booking.id);
    if (seen.has(id)) continue;
    seen.add(id);
    const held = existing.filter(({ data }) => String(data[idField]) === id);
    if (held.length > 0 && held.every(notification => isUpToDate(notification, booking))) kept.push(...held);
    else missing.push(...booking.wanted);
  }

  const cancellations = existing.filter(notification => !kept.includes(notification)).map(({ id }) => id);
  if (shipNow === null) return { additions: [], updates: [], cancellations };
  return {
    additions: missing
      .filter(({ data }) => minutesUntil(data, shipNow) > 0)
      .map(reminder => ({ ...reminder, id: nextId(), trigger: reminderTrigger(reminder.data, shipNow) })),
    updates: refreshReminderTriggers(kept, shipNow),
    cancellations,
  };
};
