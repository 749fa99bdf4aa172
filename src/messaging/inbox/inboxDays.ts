/*
 * Turns the stored messages into the day sections of the list and adds a status to offers.
 * Messages of unknown kinds are dropped first, then each remaining one is filed under the label of
 * its day. Days and rows keep the order in which inboxMessages delivers them, as nothing is sorted
 * here.
 */
import { DateTime } from 'luxon';
import { INBOX_TYPE_MARKETING_OFFER, type InboxType, isInboxMessageType } from '~/core/constants/inbox';
import { mediumDate, parseIsoUtc } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { createSelector } from '~/state/createSelector';
import { inboxMessages, type TimedInboxMessage } from '~/state/messaging/inbox';
import { shipDate } from '~/state/ship';
import type { InboxOffer } from '~/state/types/inbox';
import type { RootState } from '~/state/types/root';
import { readAttachment } from './attachment';

export type ListedMessage = TimedInboxMessage & InboxOffer & { type: InboxType };

const isListed = (message: TimedInboxMessage): message is ListedMessage => isInboxMessageType(message.type);

/** The start of the ship's day, or of the UTC day while the ship's time is not known. */
const startOfToday = (state: RootState) => (shipDate(state) ?? DateTime.utc().startOf('day')).toMillis();

const withOffer = (message: ListedMessage, today: number): ListedMessage => {
  const attachment = message.type === INBOX_TYPE_MARKETING_OFFER ? readAttachment(message) : undefined;
  if (!attachment) return message;
  const { offerId, expirationDate } = attachment;
  // The end of the last day is compared with the start of today. An offer to May 4 ends at
  // 23:59:59.999, which is before today's start only from May 5 on.
  const isExpired =
    parseIsoUtc(expirationDate ?? '')
      .endOf('day')
      .toMillis() < today;
  return { ...message, offerId, expirationDate, status: isExpired ? 'EXPIRED' : 'ACTIVE' };
};

const dayLabel = ({ displayTime }: TimedInboxMessage, today: number) => {
  // Both sides are starts of days in milliseconds, so they match only if displayTime and today
  // express the ship's clock in the same way.
  const day = parseIsoUtc(displayTime).startOf('day');
  return day.toMillis() === today ? formatMessage(messages.today) : mediumDate(day);
};

/** The inbox by day, newest first. An inbox that holds only survey reminders counts as empty. */
export const inboxDays = createSelector([inboxMessages, startOfToday], (all, today) => {
  const listed = all.filter(isListed);
  const days = new Map<string, readonly ListedMessage[]>();
  // Reminders do appear once another listed message stands beside them. A message of an unknown
  // kind does not count for this, since it is already gone.
  for (const message of listed.some(({ shorex }) => !shorex) ? listed : []) {
    const label = dayLabel(message, today);
    days.set(label, [...(days.get(label) ?? []), withOffer(message, today)]);
  }
  // A Map keeps its keys in the order of first insertion, so the day of the first message comes
  // first.
  return [...days].map(([label, dayMessages]) => ({ label, messages: dayMessages }));
});

/** The hour on the ship's clock. */
export const timeOf = ({ sentShipDateTime, displayTime }: TimedInboxMessage) =>
  parseIsoUtc(sentShipDateTime || displayTime).toFormat('h:mm a');
