/*
 * Turns what the purchase screen shows into the action that buys it; dispatching is left to the
 * caller. The type of the route state decides the branch: tour, spa and dining build their own
 * item lines and add the card, while a cart goes through the shared checkout, which names the
 * items by id only. The function for tour lines is also used when a purchase is repriced, so the
 * lines that are sent and the total on the screen follow one calculation.
 */
import { cartActions } from '~/core/actions/cart';
import {
  purchasePreCruiseCartItem,
  purchasePreCruiseDiningCart,
  purchasePreCruiseExcursionAction,
} from '~/core/actions/purchase';
import { FORM_NAMES, type FormName } from '~/core/constants/forms';
import { parseIsoUtc } from '~/core/helpers/dates';
import { formatFullName } from '~/core/helpers/text';
import { userContactInfo } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import type { CheckoutBody, PricedCart } from '~/state/types/cart';
import type {
  BillingValues,
  ExcursionPurchaseLine,
  PurchaseRouteState,
  SessionUpdate,
  ShorexPurchase,
} from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { pricedItems } from '../cart/pricedItems';
import { getExcursionPricing, getGuestShorexPrice, toPriceCode } from '../excursionPricing';
import { checkoutCard } from '../payment/creditCardInfo';
import { nextBookingNumber } from '../requests';

/** One line for each chosen guest, in the order of the party. */
export const excursionPurchaseLines = (
  { excursion, party, selectedGuests }: ShorexPurchase,
  pricing: ReturnType<typeof getExcursionPricing>,
): ExcursionPurchaseLine[] =>
  party.flatMap(member => {
    // The ids are compared as numbers because one side may hold text and the other a number: '0'
    // and 0 are the same guest.
    const selected = selectedGuests.find(({ userId }) => Number(userId) === Number(member.userID));
    // An empty array makes flatMap leave this member out.
    if (!selected) return [];
    return {
      name: formatFullName(member),
      price: getGuestShorexPrice(member, pricing),
      guestId: member.userID,
      blockId: excursion.departure.idBlockMgmt,
      itemId: excursion.idTour,
      priceCode: toPriceCode(member.ageCode),
      statusCode: 'C',
      weight: selected.weight,
    };
  });

/** Buys exactly the items of the cart record that the guest has seen, and confirms that same record. */
export const checkOut = (
  cartDetails: PricedCart,
  form: FormName,
  state: RootState,
  buyer: Pick<CheckoutBody, 'userContactInfo' | 'creditCardInfo'>,
) =>
  cartActions.purchaseCartItems({
    data: {
      bookingNumber: nextBookingNumber(state),
      ...buyer,
      itemIds: pricedItems(cartDetails).map(({ cartItemId }) => cartItemId),
    },
    confirmReturn: { pathname: '/purchase/confirm', state: { type: 'cart', payload: { cartDetails } } },
    form,
  });

/** The action that pays by card for what the purchase screen shows. */
export function payByCard(
  { type, payload }: PurchaseRouteState,
  card: { data: SessionUpdate; billingInfoValues: BillingValues },
  state: RootState,
) {
  // There is no default branch, so a type without a case here would return undefined instead of an
  // action.
  switch (type) {
    case 'shorex': {
      const { excursion, totalPrice } = payload;
      // The line prices are computed from the excursion in the payload, while the total is taken
      // over as shown. Both agree only if the payload was repriced as a whole.
      const confirmedGuests = excursionPurchaseLines(
        payload,
        getExcursionPricing({ excursion, user: currentUser(state) }),
      );
      return purchasePreCruiseExcursionAction({ ...card, confirmedGuests, excursion, totalPrice });
    }
    case 'spa': {
      const { user, slot, treatment, prospectiveTreatment, selectedDate, categoryId } = payload;
      // The hold id of the slot identifies the appointment, and the treatment is named separately.
      const item = {
        type: 'SPA',
        guestId: user.userID,
        itemId: slot.resHoldId,
        treatmentId: treatment.id,
        serviceDate: selectedDate,
        categoryId,
      } as const;
      // A spa purchase is for one guest and one item, so the price of the slot is the total.
      return purchasePreCruiseCartItem({
        ...card,
        confirmedGuests: [user],
        items: [item],
        treatment,
        prospectiveTreatment,
        totalPrice: slot.price,
      });
    }
    case 'dining': {
      const { user, slot, restaurant, prospectiveRestaurant, quantity } = payload;
      // The service time is cut down to its day, read in UTC: '2031-05-04T23:30:00.000Z' gives
      // '2031-05-04'. A date that cannot be parsed gives an empty string.
      const item = {
        type: 'DINING',
        restaurantCode: restaurant.restaurantKey,
        restaurantId: restaurant.secondaryFlowId,
        guestId: user.userID,
        blockId: slot.diningBlockId,
        id: slot.diningBlockId,
        itemId: slot.itemId,
        serviceDate: parseIsoUtc(prospectiveRestaurant.serviceDate).toISODate() ?? '',
        quantity,
      } as const;
      // The price of a slot counts per seat: 45 for a quantity of 2 makes 90. A slot without a
      // price totals 0.
      return purchasePreCruiseDiningCart({
        ...card,
        confirmedGuests: [user],
        items: [item],
        restaurant,
        prospectiveRestaurant,
        totalPrice: (slot.price ?? 0) * quantity,
      });
    }
    case 'cart': {
      // The account may not be loaded, and single fields may be undefined; each then becomes an
      // empty string.
      const { firstName = '', lastName = '', emailAddress = '' } = userContactInfo(state) ?? {};
      return checkOut(payload.cartDetails, FORM_NAMES.MASTERCARD_PAYMENT, state, {
        userContactInfo: { firstName, lastName, emailAddr: emailAddress },
        creditCardInfo: checkoutCard(card.data, card.billingInfoValues),
      });
    }
  }
}
