import { DateTime } from 'luxon';
import { parseIsoUtc } from '~/core/helpers/dates';
import type { DatedSchedule } from '~/state/types/schedule';

/** The time fields of all kinds of schedule items. */
interface TimedItem {
  timeDprt?: DateTime;
  event?: { startTime?: DateTime; endTime?: DateTime };
  serviceDateTime?: DateTime | null;
  time?: unknown;
  /** Hours for an excursion, minutes for a spa treatment. */
  duration?: number;
}

const spanOf = (item: TimedItem, windowMinutes: number) => {
  const { timeDprt, event, serviceDateTime, time, duration } = item;
  if (timeDprt && duration) return { start: timeDprt, end: timeDprt.plus({ hours: duration }) };
  if (event?.startTime && event.endTime) return { start: event.startTime, end: event.endTime };
  if (serviceDateTime)
    return { start: serviceDateTime, end: serviceDateTime.plus({ minutes: duration ?? 0 }) };
  return DateTime.isDateTime(time) ? { start: time, end: time.plus({ minutes: windowMinutes }) } : undefined;
};

/** Whether an item of the guest's schedule overlaps the window that begins at an ISO date-time. */
export const hasScheduleConflict = (
  schedule: Partial<DatedSchedule>,
  instant: string,
  windowMinutes = 90,
) => {
  const start = parseIsoUtc(instant);
  const end = start.plus({ minutes: windowMinutes });
  return (Object.values(schedule).flat() as readonly TimedItem[]).some(item => {
    const span = spanOf(item, windowMinutes);
    return span !== undefined && span.start < end && span.end > start;
  });
};
