import { isInboxMessageType } from '~/core/constants/inbox';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { compareBy } from '~/core/helpers/compareBy';
import { parseIsoUtc } from '~/core/helpers/dates';
import { endedBookings, nextUpcomingBooking } from '../account/bookings';
import { app } from '../app';
import { createSelector, STEADY_RESULT } from '../createSelector';
import { NO_ENTRIES } from '../empty';
import { shipTime, shipTimeZoneOffset } from '../ship';
import type { InboxMessage, InboxState } from '../types/inbox';
import type { RootState } from '../types/root';

export const appInbox = (state: RootState): Partial<InboxState> => app(state)?.inbox ?? NO_ENTRIES;

const timeOf = (message: InboxMessage) => message.deliverTime || message.created;

/** Sorts newest first. A message without any time is compared by its id, and the missing time is reported. */
const compareInboxMessages = (first: InboxMessage, second: InboxMessage) => {
  const [firstTime, secondTime] = [timeOf(first), timeOf(second)];
  // ISO texts need no `localeCompare`, whose first call would delay the start.
  if (firstTime && secondTime) return Number(firstTime < secondTime) - Number(firstTime > secondTime);
  const [firstText, secondText] = [first, second].map(message => JSON.stringify(message, null, 2));
  console.warn(
    `Error, "deliverTime" or "created" property not found at the moment to compare them in \n ${firstText} or ${secondText}. Please check the API response.\n`,
  );
  return (first.id ?? '').localeCompare(second.id ?? '');
};

export const appInboxMessages = createSelector([appInbox], inbox =>
  Object.values<InboxMessage>(inbox.messages ?? NO_ENTRIES).sort(compareInboxMessages),
);

export interface TimedInboxMessage extends InboxMessage {
  /** When the message first becomes visible, as an ISO string on the ship's clock. */
  displayTime: string;
}

const displayTimeOf = ({ deliverTime, sentShipDateTime, created = '' }: InboxMessage, offset: number) =>
  deliverTime || sentShipDateTime || parseIsoUtc(created).plus(offset).toISO();

const messagesByDisplayTime = createSelector(
  [appInboxMessages, state => shipTimeZoneOffset(state) ?? 0],
  (messages, offset) =>
    messages
      .map(message => {
        const displayTime = displayTimeOf(message, offset) ?? '';
        return { message: { ...message, displayTime }, moment: parseIsoUtc(displayTime).toMillis() };
      })
      .sort(compareBy(({ moment }) => moment, { reverse: true })),
);

/** The ship's time, or the phone's while that is unknown, to the minute. */
const currentTime = (state: RootState) =>
  shipTime(state) ?? Math.floor(Date.now() / TIME_CONSTANTS.ONE_MINUTE_MS) * TIME_CONSTANTS.ONE_MINUTE_MS;

/** The messages that the guest may see by now, newest first. */
export const inboxMessages = createSelector(
  [messagesByDisplayTime, currentTime],
  (messages, now): readonly TimedInboxMessage[] =>
    messages.filter(({ moment }) => moment < now).map(({ message }) => message),
  STEADY_RESULT,
);

/**
 * The count on the header's badge. Survey reminders (`shorex`) never count as unread, nor do the messages of a
 * voyage that is over. If the next voyage began on its last day, that day's messages belong to the next one.
 */
export const unreadInboxCount = createSelector(
  [inboxMessages, endedBookings, nextUpcomingBooking],
  (messages, ended, next) => {
    const { itineraryEndDate, disembarkationDate = '' } = ended.at(-1) ?? {};
    const lastDay = parseIsoUtc(itineraryEndDate || disembarkationDate).toISODate() ?? '';
    const nextSailDay = parseIsoUtc(next?.sailDate ?? '').toISODate();
    const isOld = ({ displayTime }: TimedInboxMessage) => {
      const day = displayTime.slice(0, 10);
      return day <= lastDay && !(nextSailDay && day >= nextSailDay);
    };
    return messages.filter(
      message => !message.read && !message.shorex && isInboxMessageType(message.type) && !isOld(message),
    ).length;
  },
);
