import { DateTime } from 'luxon';
import { formatTime, mediumDate, parseIsoUtc } from '~/core/helpers/dates';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';

type Moment = string | number | undefined;

/** The server sends a time as an ISO date-time or as epoch milliseconds. */
const toDateTimeUtc = (moment: Moment) => {
  const text = String(moment);
  if (text.includes('T')) return parseIsoUtc(text);
  const milliseconds = Number.parseInt(text, 10);
  return Number.isNaN(milliseconds)
    ? DateTime.invalid('not a moment')
    : DateTime.fromMillis(milliseconds, { zone: 'utc' });
};

export const passDate = (moment: Moment) => mediumDate(toDateTimeUtc(moment));

export const passTime = (moment: Moment) => formatTime(toDateTimeUtc(moment));

/** Midnight stands for a time that has not been assigned yet. */
export const checkInLine = (embarkDateTime: Moment) => {
  const embark = toDateTimeUtc(embarkDateTime);
  const time = embark.equals(embark.startOf('day')) ? '' : formatTime(embark);
  const line = formatMessage(messages.yourCheckIn, {
    time: time || formatMessage(messages.timeToBeAssigned),
  });
  return time ? line.toUpperCase() : titleCase(line);
};
