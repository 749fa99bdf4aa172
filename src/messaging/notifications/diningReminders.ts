/*
 * Turns the guest's tables into the reminders that each should have, and hands them to
 * `diffReminders` with the phone's notifications, matched by `reservationId`. Both kinds of
 * reservation are merged and sorted by time first, because the morning reminder depends on the
 * entry before.
 */
import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { formatTime } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import type { DiningItem, XDiningItem } from '~/state/types/schedule';
import { userDining, userXDining } from '~/state/voyage/schedule';
import type { AppNotification } from './records';
import {
  type BookingReminders,
  diffReminders,
  notifyTimeAt,
  type Reminder,
  type RunContext,
} from './reminders';

const MINUTES_BEFORE = 15;
const MAIN_DINING_ROOM = 'MAIN';

type Reservation = DiningItem<DateTime> | XDiningItem<DateTime>;

const remindersOf = (
  { id, name, date, time, totalGuests, mealPeriod, info }: Reservation,
  isFirstOfDay: boolean,
  { formatter }: RunContext,
): BookingReminders[] => {
  // The offset is negative because the reminder precedes the meal: a table at 18:30 is announced
  // at 18:15.
  const notifyTime = notifyTimeAt(time?.toMillis(), -MINUTES_BEFORE);
  if (id == null || !notifyTime) return [];
  const data = { destination: `/dining/${encodeURIComponent(info?.restaurantKey ?? '')}`, reservationId: id };
  const values = {
    restaurantName: name,
    time: formatTime(time),
    partySize: totalGuests,
    meal: mealPeriod === 'DINNER' ? 'dinner' : 'meal',
  };
  const reminder: Reminder = {
    title: name,
    text: formatter.formatMessage(messages.diningReservationReminderMessage, values),
    data: { ...data, notifyTime },
  };
  const morningReminder: Reminder = {
    title: name,
    text: formatter.formatMessage(messages.diningReservationMorningReminderMessage, values),
    data: { ...data, notifyTime: `${date}T09:00:00.000Z`, reminderType: 'diningDaily' },
  };
  const all = [reminder, morningReminder];
  // The place in the day is settled before the restaurant is looked at. If the first table is in
  // the main dining room, no table of that day gets the morning reminder.
  const wanted = isFirstOfDay && info?.restaurantKey !== MAIN_DINING_ROOM ? all : [reminder];
  return [{ id, wanted: FLEET_CODE === 'VOQ' ? [] : wanted, tolerated: all }];
};

/** Each table gets a reminder, and the first table of a day also one in the morning. */
export const diffDiningReminders = (existing: readonly AppNotification[], run: RunContext) => {
  // A reservation without a status counts as confirmed. Only the whole word "waitlist", in any
  // case, is left out.
  const confirmed = userXDining(run.state).filter(({ status }) => !/^waitlist$/i.test(status ?? ''));
  const reservations = [...userDining(run.state), ...confirmed]
    .filter(({ time }) => time?.isValid)
    .sort(compareBy(({ time }) => time?.toMillis() ?? 0));
  // Comparing with the previous entry finds the first table of a day only because the list is
  // sorted.
  const bookings = reservations.flatMap((reservation, index) =>
    remindersOf(reservation, reservations[index - 1]?.date !== reservation.date, run),
  );
  return diffReminders(bookings, existing, 'reservationId', run);
};
