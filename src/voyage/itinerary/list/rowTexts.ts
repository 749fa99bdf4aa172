import { formatTime, parseDateUtc } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DatedScheduleItem } from '~/state/types/schedule';
import { placeInSchedule } from '~/state/voyage/scheduleItems';

/** The excursion desk enters this departure time for a tour that guests begin when they like. */
const LEISURE_TIME = '00:07';

export const rowName = ({ title, name, displayName }: DatedScheduleItem) =>
  title ?? name ?? displayName ?? '';

/** The item's start time, or its kind if it has no time. */
export const rowTime = (item: DatedScheduleItem): string => {
  if (item.type === 'GIFT') {
    return formatMessage(item.name?.toLowerCase().includes('package') ? messages.barPackage : messages.gift);
  }
  if (item.type === 'DINING' && !item.time?.isValid && item.deliveryLocation) {
    return formatMessage(messages.diningPackage);
  }
  if (item.type !== 'SHOREX') return formatTime(placeInSchedule(item).time);
  const { timeDprt, meetingTime } = item;
  if (!timeDprt?.isValid || timeDprt.toFormat('HH:mm') === LEISURE_TIME)
    return formatMessage(messages.atYourLeisure);
  return formatTime(parseDateUtc(String(meetingTime), 'HH:mm')) || formatTime(timeDprt);
};
