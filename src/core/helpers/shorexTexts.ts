import { lookupTable } from '~/data/lookupTable';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { ShorexDeparture } from '~/state/types/shorex';
import { isAtLeisure, parseDateUtc, parseIsoUtc, simpleTime } from './dates';

/** The text of a departure's time: the time itself, or a note that the guest may choose it. */
export const formatUiTextTime = ({ uiTextTime }: Pick<ShorexDeparture, 'uiTextTime'>): string =>
  typeof uiTextTime === 'string' ? uiTextTime : formatMessage(uiTextTime);

/** The time of a purchase's ISO date-time, which may be a tour at leisure. */
export const formatServiceTime = (iso?: string): string =>
  isAtLeisure(parseIsoUtc(iso ?? '')) ? formatMessage(messages.atYourLeisure) : simpleTime(iso);

/** The time on a ticket: "0930" becomes "9:30 AM". Anything that is no time, such as a note, stays as it is. */
export const formatTicketTime = (text: string | undefined) => {
  const time = parseDateUtc(String(text), 'HHmm');
  if (isAtLeisure(time)) return formatMessage(messages.atYourLeisure);
  return time.isValid ? time.toFormat('h:mm a') : text;
};

const ACTIVITY_LEVELS = lookupTable({
  1: messages.activityEasy,
  2: messages.activityModerate,
  3: messages.activityStrenuous,
});

/** A tour's activity level, if it has one. */
export const getActivityLevel = (level = ''): Message | undefined => ACTIVITY_LEVELS[level];
