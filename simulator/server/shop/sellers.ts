import type { Booking, partyMembers } from '../../world/bookings';
import type { OrderedItem, ShopCredit } from '../../world/shop';
import type { World } from '../../world/world';
import { sellExcursion } from './excursions';
import { sellTable } from './sellTable';
import { sellTreatment } from './sellTreatment';

/** What an ordered item is and costs, and what buying it books. */
export interface Offer {
  name: string;
  /** The ship's wall clock: "2031-05-04T09:30". */
  start: string;
  /** The duration for the overlap check. An item with 0 never overlaps. */
  minutes: number;
  /** Dollars for this guest, or for one seat, before credits. */
  price: number;
  /** Absent when there is no limit. */
  placesLeft?: number;
  /** Further fields of the priced item in the cart, such as `portName`, `treatmentId` or `restaurantId`. */
  details?: Record<string, unknown>;
  /** Runs once the item is paid: it takes the places and pushes onto `world.schedule`. */
  book(credits: readonly { credit: ShopCredit; amount: number }[]): void;
}

/** Returns undefined for an unknown item. It may also throw a `Refusal`. */
export type Seller = (
  item: OrderedItem,
  context: { world: World; booking: Booking; guest: ReturnType<typeof partyMembers>[number] },
) => Offer | undefined;

/**
 * Each family that sells before the voyage registers its seller here. The EXCURSION seller also handles
 * EXCURSION_CUTOFF.
 */
export const SELLERS: Partial<Record<'DINING' | 'EXCURSION' | 'SPA', Seller>> = {
  EXCURSION: sellExcursion,
  DINING: sellTable,
  SPA: sellTreatment,
};
