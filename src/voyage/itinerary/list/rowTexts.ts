/*
 * Supplies the name and the time text of a list row, with a wording for the kinds that may have no
 * time.
 */
import { formatTime } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DatedScheduleItem } from '~/state/types/schedule';
import { findMeetingTime, placeInSchedule } from '~/state/voyage/scheduleItems';

/**
 * Only null and undefined fall through to the next field; an empty title is kept.
 */
export const rowName = ({ title, name, displayName }: DatedScheduleItem) =>
  title ?? name ?? displayName ?? '';

/** The item's start time, or its kind if it has no time. */
export const rowTime = (item: DatedScheduleItem): string => {
  // The name decides between the two kinds in any letter case: "Wine Package" gives the bar
  // package text, while a gift without a name stays a gift.
  if (item.type === 'GIFT') {
    return formatMessage(item.name?.toLowerCase().includes('package') ? messages.barPackage : messages.gift);
  }
  // Both conditions are needed: dining with a valid time shows that time even if it has a delivery
  // location.
  if (item.type === 'DINING' && !item.time?.isValid && item.deliveryLocation) {
    return formatMessage(messages.diningPackage);
  }
  if (item.type !== 'SHOREX') return formatTime(placeInSchedule(item).time);
  const { timeDprt } = item;
  // The departure decides whether there is a time at all. If it is valid, a meeting time goes
  // before it.
  return timeDprt?.isValid
    ? formatTime(findMeetingTime(item) ?? timeDprt)
    : formatMessage(messages.atYourLeisure);
};
