import { appAtYourServiceConfig, appOrdering, restaurantVenues } from './app';
import { createSelector } from './createSelector';
import { NO_ENTRIES, NO_ITEMS } from './empty';
import { shipDateTime } from './ship';
import type { ContentLayout, LayoutSection, LinkItem } from './types/content';
import type { OrderingVenue, VenueMenu } from './types/ordering';
import type { RootState } from './types/root';

/** What can be brought to the stateroom, picked up or asked for. */
export const appAmenities = (state: RootState) => appOrdering(state)?.amenities;

/** Whether a menu is served at a time of day, all in the form "HH:mm". One that ends before it starts runs past midnight. */
const isServedAt = (now: string | undefined, { startTime, endTime }: VenueMenu) => {
  if (!now || !startTime || !endTime) return false;
  return startTime <= endTime ? startTime <= now && now < endTime : startTime <= now || now < endTime;
};

export interface OpenMenus {
  isInMenuHours: boolean;
  /** The ids of the menus, each under itself. */
  openMenues: Readonly<Record<string, string>>;
}

/** Which menus each venue serves now, by the ship's clock. */
export const menuAvailableCalculator = createSelector(
  [restaurantVenues, shipDateTime],
  (venues, shipClock): Readonly<Record<string, OpenMenus>> => {
    const now = shipClock?.toFormat('HH:mm');
    const openMenusOf = ({ menus = NO_ITEMS }: OrderingVenue) => {
      const open = menus.filter(menu => isServedAt(now, menu));
      const ids = open.flatMap(({ id }) => (id ? [[id, id]] : []));
      return { isInMenuHours: open.length > 0, openMenues: Object.fromEntries(ids) };
    };
    return Object.fromEntries(
      Object.entries(venues ?? NO_ENTRIES).map(([key, venue]) => [key, openMenusOf(venue)]),
    );
  },
);

/** Orders to the stateroom are taken at any hour. */
const IN_ROOM_ORDERING = 'inRoomOrdering';

export interface VenueTile extends LinkItem {
  isMenuAvailable: boolean;
}

export interface VenueLayout extends Omit<ContentLayout, 'content'> {
  content?: readonly (Omit<LayoutSection, 'items'> & { items: readonly VenueTile[] })[];
}

/**
 * The layout of the ordering hub, in each section the venues first that take orders now. It is a new value with
 * every minute of the ship's clock; the hub goes by that to ask for the state of the guest's orders again.
 */
export const sortVenues = createSelector(
  [appAtYourServiceConfig, restaurantVenues, menuAvailableCalculator],
  ({ content, ...layout }, venues, openMenus): VenueLayout => {
    const isAvailable = ({ link = '' }: LinkItem) => {
      const key = link.split('/').at(-1) ?? '';
      const isOpen = key === IN_ROOM_ORDERING || openMenus[key]?.isInMenuHours;
      return Boolean(venues?.[key]?.active && isOpen);
    };
    const withOpenFirst = (section: LayoutSection) => {
      const tiles = section.items.map(item => ({ ...item, isMenuAvailable: isAvailable(item) }));
      const items = [...tiles].sort((a, b) => Number(b.isMenuAvailable) - Number(a.isMenuAvailable));
      return { ...section, items };
    };
    return content ? { ...layout, content: content.map(withOpenFirst) } : layout;
  },
);
