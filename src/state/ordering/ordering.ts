import { fetchAtYourServiceConfigAction } from '~/core/actions/content';
import {
  diningAndDrinksActions,
  getXDiningAvailability,
  refreshRestaurantAvailability,
} from '~/core/actions/dining';
import { fetchOrderingStatus, getAmenitiesList } from '~/core/actions/ordering';
import { entryOf } from '~/core/helpers/records';
import { findRestaurant } from '~/core/helpers/restaurants';
import { currentOrders } from '../account/account';
import { appAtYourServiceConfig, appOrdering, restaurantVenues } from '../app';
import { createSelector } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ENTRIES, NO_ITEMS } from '../empty';
import { userFeatureState } from '../featureState';
import { shipDateTime } from '../ship';
import type { ContentLayout, LayoutSection, LinkItem } from '../types/content';
import type { OrderingVenue, VenueMenu } from '../types/ordering';
import type { RootState } from '../types/root';
import { appWaitingV2 } from '../waiting';

/** What can be brought to the stateroom, picked up or asked for. */
export const appAmenities = (state: RootState) => appOrdering(state)?.amenities;

export const venueOrders = (state: RootState) => appOrdering(state)?.orders;
export const lastOrderFailure = (state: RootState) => appOrdering(state)?.orderError.error?._error;

export const venueById = (state: RootState, venueId: string) => entryOf(restaurantVenues(state), venueId);
export const venueBasket = (state: RootState, venueId: string) =>
  entryOf(appOrdering(state)?.guestOrder, venueId);

/** The entries of a venue's basket that belong to the order. */
export const addedEntries = createSelector([venueBasket], basket =>
  Object.values(basket ?? NO_ENTRIES).filter(({ addedToOrder, quantity }) => addedToOrder && quantity > 0),
);

/** The restaurant that gives a venue's orders their name, place and picture. It is empty when there is none. */
export const venueRestaurant = (state: RootState, venueId = '') => {
  const restaurants = cruise(state)?.restaurants ?? NO_ENTRIES;
  const key = Object.keys(restaurants).find(one => one.toLowerCase() === venueId.toLowerCase());
  return findRestaurant(restaurants, key ?? venueId);
};

/** Whether the venues or their toggles are being loaded. */
export const areVenuesLoading = (state: RootState) =>
  Boolean(appWaitingV2(state, [fetchOrderingStatus.type, getAmenitiesList.type]));

export const isAtYourServiceLoading = (state: RootState) =>
  areVenuesLoading(state) || Boolean(appWaitingV2(state, [fetchAtYourServiceConfigAction.type]));

/** Whether one of the dining section's loads is running, which may still bring the restaurants. */
export const isRestaurantInfoLoading = (state: RootState) =>
  Boolean(
    appWaitingV2(state, [
      diningAndDrinksActions.fetchDiningAndDrinks.type,
      getXDiningAvailability.type,
      refreshRestaurantAvailability.type,
    ]),
  );

export const hasOrdersToView = (state: RootState) =>
  userFeatureState(state) === 'ON_SHIP_AUTH' &&
  Boolean(venueOrders(state)?.length || currentOrders(state)?.length);

/** Whether a menu is served at a time of day, all in the form "HH:mm". One that ends before it starts runs past midnight. */
const isServedAt = (now: string | undefined, { startTime, endTime }: VenueMenu) => {
  if (!now || !startTime || !endTime) return false;
  return startTime <= endTime ? startTime <= now && now < endTime : startTime <= now || now < endTime;
};

export interface OpenMenus {
  isInMenuHours: boolean;
  /** Maps the id of each open menu to itself. */
  openMenues: Readonly<Record<string, string>>;
}

/** The hub reloads with every new value of the open menus, so they must not depend on the clock's milliseconds. */
const shipMinute = createSelector([shipDateTime], shipClock => shipClock?.toFormat('HH:mm'));

/** Which menus each venue serves now, by the ship's clock. */
export const menuAvailableCalculator = createSelector(
  [restaurantVenues, shipMinute],
  (venues, now): Readonly<Record<string, OpenMenus>> => {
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
export const IN_ROOM_ORDERING = 'inRoomOrdering';

export interface VenueTile extends LinkItem {
  isMenuAvailable: boolean;
}

export interface VenueLayout extends Omit<ContentLayout, 'content'> {
  content?: readonly (Omit<LayoutSection, 'items'> & { items: readonly VenueTile[] })[];
}

/**
 * The layout of the ordering hub, with the open venues first in each section. It returns a new value every minute
 * of the ship's clock, which the hub uses to poll the guest's orders.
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
