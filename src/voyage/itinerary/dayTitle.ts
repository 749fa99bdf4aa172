import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DayOption } from '~/state/types/itinerary';

/** "Today - At Sea" or "May 04 - Nassau, Bahamas". */
export const dayTitle = ({ date, description, isToday }: DayOption) =>
  [isToday ? formatMessage(messages.today) : date.toFormat('LLL dd'), description]
    .filter(Boolean)
    .join(' - ');
