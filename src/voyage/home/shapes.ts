/** The fields of the home content that selectors and screens rely on, by content type. */
import { texts } from '~/core/helpers/shape';

const MOMENT = { ...texts('active', 'time'), days: 'number' } as const;

export const GUEST_ACTIONS = {
  actions: [{ ...texts('icon', 'label', 'link'), on: MOMENT, off: MOMENT }],
} as const;

/** Both homes have the same sections. The header and the menu belong to home V1, the copy block to home V2. */
export const LAYOUT = {
  category: ['text'],
  header: texts('text'),
  menu: texts('text', 'actionLabel', 'actionLink'),
  copyBlock: texts('copyBlockTitle', 'copy', 'urlLink', 'urlTitle'),
  sectionContent: [
    {
      ...texts('name', 'size', 'actionLabel', 'actionLink'),
      category: ['text'],
      sectionItems: [texts('label', 'link')],
    },
  ],
} as const;

export const TILE = texts('text', 'url', 'startdate', 'enddate');

export const OFFERS = { sectionContent: [texts('altText', 'urlLink', 'startDate', 'endDate')] } as const;

const TIP_LINK = texts('linkLabel', 'linkDestination');

export const CRUISE_101 = {
  title: 'text',
  items: [
    {
      ...texts('title', 'icon', 'copy'),
      ...TIP_LINK,
      highlightedSection: { ...texts('highlightedTitle', 'highlightedCopy', 'highlightedIcon'), ...TIP_LINK },
    },
  ],
} as const;
