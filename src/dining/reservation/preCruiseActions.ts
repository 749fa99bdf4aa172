/*
 * Turns a filled-in form for a table before sailing into the actions to dispatch, without
 * dispatching them itself. `purchaseOf` picks the way to buy, first by the cart switch and then by
 * the availability, and `preCruiseActions` puts a reservation in front of it when the restaurant
 * uses extra dining. The purchase is in the name of one guest, while the reservation lists the
 * whole party.
 */
import { cartActions } from '~/core/actions/cart';
import { navigatePush } from '~/core/actions/navigation';
import { aLaCartePurchaseAction } from '~/core/actions/purchase';
import { FORM_NAMES } from '~/core/constants/forms';
import { CART_ITEM_TYPE_DINING, PURCHASE_TYPE_DINING } from '~/core/constants/purchase';
import { getItemImageUrl } from '~/core/helpers/contentUrls';
import type { DatedRestaurantAvailability, Restaurant } from '~/state/types/dining';
import type { PartyMember } from '~/state/types/party';
import { DINING_AND_DRINKS_PATH } from '../paths';
import { reservationOf } from './submitReservation';
import type { Sitting } from './useSittingChoice';

interface PreCruiseTable {
  restaurant: Restaurant;
  availability: DatedRestaurantAvailability;
  slot: Sitting;
  /**
   * Read only for the extra-dining reservation. Nothing here ties its length to `quantity`.
   */
  party: readonly PartyMember[];
  /** The guest who books. */
  guest: PartyMember;
  quantity: number;
  /**
   * These reach the cart item only; the two other ways to buy do not pass them on.
   */
  promos: readonly { guestId: string; promoCode?: string }[];
  wheelchairs: number;
  /** Whether `PROMOTIONS` is on. */
  usesCart: boolean;
}

/** The one action that buys the table: add it to the cart, buy it at once if it is à la carte, or open the card form. */
const purchaseOf = (table: PreCruiseTable) => {
  const { availability, slot, guest, quantity, promos, wheelchairs } = table;
  const { restaurantKey, secondaryFlowId, name } = table.restaurant;
  const { diningBlockId: blockId, itemId, price } = slot;
  const { restaurantId } = availability;
  const guestId = guest.userID;
  const type = CART_ITEM_TYPE_DINING;
  // A purchase carries the restaurant's key under this name, while the extra-dining reservation
  // takes the availability's own code.
  const restaurantCode = restaurantKey;

  // Comes before the à la carte check, so with the cart on, an à la carte table goes into the cart
  // as well.
  if (table.usesCart) {
    return cartActions.addItemToCart({
      data: [
        {
          guestId,
          itemId,
          valid: true,
          type,
          blockId,
          restaurantCode,
          restaurantId,
          quantity,
          promos,
          wheelchairs,
        },
      ],
      form: FORM_NAMES.RESERVE_DINING,
      redirectUrl: DINING_AND_DRINKS_PATH,
    });
  }

  const user = { userID: guestId, firstName: guest.firstName, lastName: guest.lastName };
  const restaurant = { restaurantKey, secondaryFlowId, name };
  const serviceDate = slot.diningTime.toISO() ?? '';
  if (availability.alaCarte) {
    return aLaCartePurchaseAction(
      [user],
      [
        {
          type,
          restaurantCode,
          restaurantId,
          guestId,
          blockId,
          id: blockId,
          itemId,
          serviceDate,
          quantity,
          wheelchairs,
        },
      ],
      restaurant,
      { serviceDate },
    );
  }

  // The price is passed on as the slot has it, not multiplied: two seats at 60 travel as price 60
  // and quantity 2.
  const payload = {
    user,
    restaurant,
    prospectiveRestaurant: { serviceDate },
    slot: { diningBlockId: blockId, itemId, price },
    quantity,
    image: { src: getItemImageUrl(table.restaurant, 'food') },
    wheelchairs,
  };
  return navigatePush({ pathname: '/purchase', state: { type: PURCHASE_TYPE_DINING, payload } });
};

/** What submitting the form dispatches. An extra-dining restaurant also gets a reservation for the whole party. */
export const preCruiseActions = (table: PreCruiseTable) => {
  const { availability, restaurant, slot, party, wheelchairs } = table;
  if (!availability.usingXDining) return [purchaseOf(table)];
  const { restaurantKey } = restaurant;
  const { restaurantCode } = availability;
  // The reservation stands first, so dispatching in order starts it before the purchase moves on
  // to another page.
  return [
    reservationOf({ restaurantKey, restaurantCode, slot, guests: party, wheelchairs }),
    purchaseOf(table),
  ];
};
