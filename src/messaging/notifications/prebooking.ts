import { DateTime } from 'luxon';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { parseDateUtc } from '~/core/helpers/dates';
import { reminderDueTimes } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { getPrebookingNotifications } from '~/state/app';
import type { PrebookingNotice } from '~/state/types/inbox';
import { keyOf } from './dueTimes';
import { type AppNotification, inMinutes, type NotificationChanges, type NotificationData } from './records';
import type { RunContext } from './reminders';

type Booking = NonNullable<ReturnType<typeof nextUpcomingBooking>>;

const wholeNumber = (value: unknown) => Number.parseInt(String(value), 10) || 0;

const parseTimeOfDay = (time: unknown) => {
  const [hour, minute] = String(time).split(':');
  return minute === undefined ? {} : { hour: wholeNumber(hour), minute: wholeNumber(minute) };
};

/** The hour is set and not added, so that 10:00 stays 10:00 on a day on which the clocks change. */
const prebookingFireTime = ({ date, days, time }: NotificationData, { zone }: DateTime) =>
  DateTime.fromISO(String(date), { zone })
    .startOf('day')
    .plus({ days: wholeNumber(days) })
    .set(parseTimeOfDay(time));

/** The ship's clock during the voyage, and the phone's before and after it. */
const nowFor = ({ sailDate, disembarkationDate }: Booking, shipNow: number | null): DateTime | null => {
  const now = DateTime.local();
  const isSailing =
    now >= parseDateUtc(sailDate ?? '') && now <= parseDateUtc(disembarkationDate ?? '').endOf('day');
  if (!isSailing) return now;
  return shipNow === null ? null : DateTime.fromMillis(shipNow, { zone: 'utc' });
};

const baseDateOf = ({ from, date }: PrebookingNotice['data'], booking: Booking) => {
  if (from === 'EMBARKATION') return booking.sailDate;
  if (from === 'DISEMBARKATION') return booking.disembarkationDate;
  return from === 'DATE' ? date : undefined;
};

const buildPrebookingNotification = ({ id, data }: PrebookingNotice, booking: Booking) => {
  const date = baseDateOf(data, booking);
  if (!date) return undefined;
  return {
    title: data.title,
    text: data.message,
    data: {
      reminderType: 'prebooking',
      booking: booking.bookingNumber,
      date: String(date).replaceAll('-', ''),
      scheduleId: id,
      destination: data.link,
      days: data.days,
      time: data.time,
    } satisfies NotificationData,
  };
};

/** Compares the pre-booking notifications with the editors' definitions and the guest's next booking. */
export const diffPrebookingNotifications = (
  existing: readonly AppNotification[],
  { state, shipNow, nextId }: RunContext,
): NotificationChanges => {
  const definitions = getPrebookingNotifications(state);
  const booking = nextUpcomingBooking(state);
  if (booking && definitions.length === 0) return { additions: [], updates: [], cancellations: [] };

  const now = booking ? nowFor(booking, shipNow) : DateTime.local();
  /** NaN, which is neither past nor ahead, for an unreadable date and without a clock. */
  const minutesUntil = (data: NotificationData) =>
    now
      ? Math.floor((prebookingFireTime(data, now).toMillis() - now.toMillis()) / TIME_CONSTANTS.ONE_MINUTE_MS)
      : Number.NaN;

  /**
   * Whether the phone would show it late, as after a change of the clocks. A run in the last minutes leaves it alone,
   * because both clocks are rounded.
   */
  const isLate = (notification: AppNotification) =>
    (reminderDueTimes(state)?.[keyOf(notification)] ?? 0) > Date.now() + TIME_CONSTANTS.FIVE_MINUTES_MS;

  // What the phone has shown stays in its tray.
  const pending = existing.filter(
    notification => !(minutesUntil(notification.data) < 0) || isLate(notification),
  );
  if (!booking) return { additions: [], updates: [], cancellations: pending.map(({ id }) => id) };
  const additions: AppNotification[] = [];
  const updates: AppNotification[] = [];
  const kept: AppNotification[] = [];
  for (const definition of definitions) {
    const built = buildPrebookingNotification(definition, booking);
    const held = pending.find(
      ({ data }) => data.booking === booking.bookingNumber && data.scheduleId === definition.id,
    );
    const minutes = built ? minutesUntil(built.data) : Number.NaN;
    if (minutes < 0) continue;
    if (held) kept.push(held);
    if (!built || Number.isNaN(minutes)) continue;
    (held ? updates : additions).push({ ...built, id: held?.id ?? nextId(), trigger: inMinutes(minutes) });
  }
  const cancellations = pending.filter(notification => !kept.includes(notification)).map(({ id }) => id);
  return { additions, updates, cancellations };
};
