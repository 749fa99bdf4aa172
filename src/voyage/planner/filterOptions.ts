import type { EventCategory } from '~/core/constants/events';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { IconKey } from '~/widgets/icons/Icons';

/** The categories, in the order of the filter drawer. */
export const EVENT_FILTER_OPTIONS: Record<EventCategory, { icon: IconKey; label: Message }> = {
  SHOW_ALL: { icon: 'Checkmark', label: messages.filterLabelShowAll },
  EXTRA_COST: { icon: 'Price', label: messages.filterLabelExtraCost },
  ACTIVITY: { icon: 'Celebration', label: messages.filterLabelActivity },
  DINING: { icon: 'Dining', label: messages.filterLabelDining },
  ENTERTAINMENT: { icon: 'Nightlife', label: messages.filterLabelEntertainment },
  FITNESS: { icon: 'Exercise', label: messages.filterLabelFitness },
  SHOPPING: { icon: 'ShoppingBag', label: messages.filterLabelShopping },
  SPA: { icon: 'Spa', label: messages.filterLabelSpa },
};
