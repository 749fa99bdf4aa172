import type { RequestFailure } from '~/core/api/types';
import type { ContentRecord } from './content';

export interface AddOn {
  id: string;
  name?: string;
  price?: number | string;
  /** Chosen when the guest first opens the item. */
  default?: boolean;
  selected?: boolean;
  active?: boolean;
}

export interface AddOnCategory {
  id: string;
  name?: string;
  /** At most one add-on of the category may be chosen. */
  selectableAddOns?: boolean;
  addons?: readonly AddOn[];
  active?: boolean;
}

export interface MenuItem {
  id: string;
  name?: string;
  description?: string;
  image?: { alt?: string; src?: string };
  price?: number;
  addOnCategory?: readonly AddOnCategory[];
  healthAdvisory?: boolean;
  serviceChargeAdvisory?: boolean;
  toGoCupAdvisory?: boolean;
  active?: boolean;
}

export interface VenueMenu {
  id?: string;
  name?: string;
  /** Serving hours, "HH:mm". */
  startTime?: string | null;
  endTime?: string | null;
  items: readonly MenuItem[];
}

/** A bar or restaurant that takes orders through the app. */
export interface OrderingVenue {
  id?: string;
  name?: string;
  description?: string;
  logo?: { alt?: string; src?: string };
  menus?: readonly VenueMenu[];
  active?: boolean;
}

/** An item in the guest's basket. Price and choices come once the guest has opened it. */
export interface BasketItem extends MenuItem {
  quantity: number;
  notes: string;
  addedToOrder?: boolean;
  addOnTotal?: number;
  totalPrice?: number;
}

/** One venue's entries, by item id. */
export type Basket = Readonly<Record<string, BasketItem>>;

/** A toggle of the type "venue" names its venue by `deptId`. All others name their target by `id`. */
export interface OrderToggle {
  type?: string;
  deptId?: string | number;
  id?: string | number;
  active?: boolean;
}

export interface OrderedAddOn {
  itemAddOnId: string;
  itemAddOnName?: string;
  itemAddOnPrice?: AddOn['price'];
}

/** What the summary shows and sends. */
export interface OrderDetails {
  items: readonly (BasketItem & { addOns: readonly OrderedAddOn[] })[];
  totalPrice: number;
}

export interface VenueOrder {
  id: string;
  deptId?: string;
  created?: string;
  modified?: string;
  statusDesc?: string;
  items?: readonly {
    name?: string;
    quantity?: number;
    notes?: string;
    addOns?: readonly { itemAddOnName?: string }[];
  }[];
}

export type Amenity = ContentRecord<{
  active?: boolean;
  serviceType?: string;
  category?: string;
  maxQuantity?: number;
}>;

export interface OrderingState {
  /** Baskets by venue id and item id. */
  guestOrder: Readonly<Record<string, Basket>>;
  orders: readonly VenueOrder[];
  orderError: { error?: { _error?: RequestFailure } };
  venues: Readonly<Record<string, OrderingVenue>>;
  amenities: {
    delivery?: readonly Amenity[];
    pickup?: readonly Amenity[];
    service?: readonly Amenity[];
  };
}
