import { mirror } from './mirror';

/** The filters of the daily planner. */
export const EVENT_CATEGORIES = mirror(
  'ACTIVITY',
  'DINING',
  'ENTERTAINMENT',
  'EXTRA_COST',
  'FITNESS',
  'SHOW_ALL',
  'SHOPPING',
  'SPA',
);
export type EventCategory = keyof typeof EVENT_CATEGORIES;

/** The `originType` of events that are dinners with a reservation of their own. */
export const ORIGIN_TYPE_XDINING = 'XDINING';

/** The `subType` of a land-tour step that is a flight. */
export const TOUR_EVENT_SUBTYPE_FLIGHT = 'FLIGHT';

/** The events screen serves as the guest's itinerary and as the daily planner. */
export const SCHEDULE_VIEW_ITINERARY = 'ITINERARY';
export const SCHEDULE_VIEW_PLANNER = 'PLANNER';

/** Lists that remember the row they were scrolled to. */
export const SCROLL_KEY_HAPPENING_ON_BOARD = 'HappeningOnBoard';
export const SCROLL_KEY_MY_ITINERARY = 'MyItinerary';
