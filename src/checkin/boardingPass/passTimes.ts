import { toDateTimeUtc } from '~/core/helpers/dates';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { mediumDate, simpleTime } from '~/purchase/dateTexts';

type Moment = string | number | undefined;

const toIso = (moment: Moment) => toDateTimeUtc(moment ?? '').toISO() ?? '';

export const passDate = (moment: Moment) => mediumDate(toIso(moment));
export const passTime = (moment: Moment) => simpleTime(toIso(moment));

/** Midnight stands for a time that has not been assigned yet. */
export const checkInLine = (embarkDateTime: Moment) => {
  const time = toIso(embarkDateTime).includes('T00:00:00.000') ? '' : passTime(embarkDateTime);
  const line = formatMessage(messages.yourCheckIn, {
    time: time || formatMessage(messages.timeToBeAssigned),
  });
  return time ? line.toUpperCase() : titleCase(line);
};
