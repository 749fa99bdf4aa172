import { TIME_CONSTANTS } from '~/core/constants/time';
import type { Formatter } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';
import { hasPendingLimit } from './pendingLimit';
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

const isSame = ({ text, data }: AppNotification, reminder: Reminder) =>
  reminder.text === text &&
  reminder.data.notifyTime === data.notifyTime &&
  reminder.data.destination === data.destination;

const isUpToDate = (notification: AppNotification, { wanted, tolerated = [] }: BookingReminders) =>
  [...wanted, ...tolerated].some(reminder => isSame(notification, reminder));

/** On an iPhone, each reminder names the times of its booking's others, because some may have to wait for a place. */
const withNotifyTimes = (reminders: readonly Reminder[]): readonly Reminder[] => {
  if (!hasPendingLimit()) return reminders;
  const notifyTimes = reminders.map(({ data }) => data.notifyTime);
  return reminders.map(reminder => ({ ...reminder, data: { ...reminder.data, notifyTimes } }));
};

/** Whether the booking got this reminder together with those that the phone holds, but there was no place for it. */
const isWaiting = (reminder: Reminder, held: readonly AppNotification[]) =>
  !held.some(notification => isSame(notification, reminder)) &&
  held.every(({ data }) => data.notifyTimes?.includes(reminder.data.notifyTime));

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
    const isKept = held.length > 0 && held.every(notification => isUpToDate(notification, booking));
    if (isKept) kept.push(...held);
    const wanted = withNotifyTimes(booking.wanted);
    missing.push(...(isKept ? wanted.filter(reminder => isWaiting(reminder, held)) : wanted));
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
