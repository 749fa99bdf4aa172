/*
 * Builds one reminder for each active event in the guest's schedule, 15 minutes before its start,
 * and has `diffReminders` compare them with the phone's notifications by `eventId`.
 */
import type { DateTime } from 'luxon';
import type { Formatter } from '~/core/epics/types';
import { formatTime } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import type { EventItem } from '~/state/types/schedule';
import { userEventsAtCurrentTimes } from '~/state/voyage/schedule';
import type { AppNotification } from './records';
import { diffReminders, notifyTimeAt, type Reminder, type RunContext } from './reminders';

const MINUTES_BEFORE = 15;

const buildEventReminder = (
  { title, location, startTime, event }: EventItem<DateTime>,
  formatter: Formatter,
): Reminder | undefined => {
  const notifyTime = notifyTimeAt(startTime?.toMillis(), -MINUTES_BEFORE);
  // Without a time to notify at there is no reminder, and the event then drops out of the bookings
  // below.
  if (!notifyTime) return undefined;
  return {
    title,
    text: formatter.formatMessage(messages.eventReminderMessage, { time: formatTime(startTime), location }),
    data: { destination: '/events/', eventId: event?.id, notifyTime },
  };
};

export const diffEventReminders = (existing: readonly AppNotification[], run: RunContext) => {
  const bookings = userEventsAtCurrentTimes(run.state).flatMap(item => {
    // Only an explicit false makes an event inactive; a missing flag counts as active. An item
    // without an event has no id and is skipped.
    const { id, active } = item.event ?? {};
    const reminder = buildEventReminder(item, run.formatter);
    return id != null && active !== false && reminder ? [{ id, wanted: [reminder] }] : [];
  });
  return diffReminders(bookings, existing, 'eventId', run);
};
