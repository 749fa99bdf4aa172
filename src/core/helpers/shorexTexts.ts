import { lookupTable } from '~/data/lookupTable';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { ShorexDeparture } from '~/state/types/shorex';

/** When a departure leaves: its time, or that the guest may choose. */
export const formatUiTextTime = ({ uiTextTime }: Pick<ShorexDeparture, 'uiTextTime'>): string =>
  typeof uiTextTime === 'string' ? uiTextTime : formatMessage(uiTextTime);

const ACTIVITY_LEVELS = lookupTable({
  1: messages.activityEasy,
  2: messages.activityModerate,
  3: messages.activityStrenuous,
});

/** How much a tour asks of the guest; tours may have no such level. */
export const getActivityLevel = (level = ''): Message | undefined => ACTIVITY_LEVELS[level];
