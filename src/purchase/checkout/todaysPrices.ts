/*
 * Keeps the amount on the purchase screen in step with the prices in the store. One function picks
 * the read that fits the type of purchase; once its answer is stored, the selector lays the new
 * prices over the purchase that was opened. The opened purchase is not modified: a branch returns
 * a new object, or the same one when nothing in the store fits. The list of action types lets a
 * caller look for these reads among those still waiting.
 */
import { cartActions } from '~/core/actions/cart';
import { rereadTablePrices } from '~/core/actions/dining';
import { rereadShorexPrices } from '~/core/actions/shorex';
import { spaActions } from '~/core/actions/spa';
import { sumOf } from '~/core/helpers/numbers';
import { currentUser } from '~/state/account/guest';
import { createSelector } from '~/state/createSelector';
import { cruiseRestaurantAvailabilityInput } from '~/state/dining/diningAvailability';
import { cruiseCartDetails } from '~/state/purchase/cart';
import { cruiseGetExcursion } from '~/state/purchase/shorexTours';
import { spaTreatmentDataSelector } from '~/state/purchase/spa';
import { shipCode } from '~/state/ship';
import type { PricedCart } from '~/state/types/cart';
import type { PurchaseRouteState } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { pricedItems } from '../cart/pricedItems';
import { getExcursionPricing } from '../excursionPricing';
import { surchargeOf, toPurchasedExcursion } from '../excursions/booking/bookingForm';
import { chosenAppointment } from '../spa/booking/bookingForm';
import { excursionPurchaseLines } from './purchaseActions';

/** The names of the reads below on the waiting list. */
export const PRICE_READS = [
  rereadShorexPrices,
  spaActions.rereadTreatmentAvailability,
  rereadTablePrices,
  cartActions.rereadCart,
].map(({ type }) => type);

/** The action that reads the prices of a purchase again. */
export function rereadPrices({ type, payload }: PurchaseRouteState, state: RootState) {
  switch (type) {
    case 'shorex':
      // Only the day is needed, which is the first ten characters of the departure time.
      return rereadShorexPrices({ date: payload.excursion.departure.dateDprt.slice(0, 10) });
    case 'spa': {
      const { treatment, prospectiveTreatment } = payload;
      // The date goes out without dashes, '2031-05-04' as '20310504', and serves as both start and
      // end, so a single day is read.
      const date = prospectiveTreatment.serviceDate.replaceAll('-', '');
      return spaActions.rereadTreatmentAvailability({
        treatmentId: treatment.id,
        shipCodeSF: treatment.shipCodeSF ?? shipCode(state) ?? '',
        startDate: date,
        endDate: date,
      });
    }
    case 'dining':
      return rereadTablePrices();
    case 'cart':
      return cartActions.rereadCart();
  }
}

/**
 * Makes carts comparable whatever the order of their items: 'b', 'a' and 'a', 'b' both give 'a,b'.
 * The sort works on the array that map has just made, so the cart keeps its order.
 */
const itemIds = (cart?: PricedCart) =>
  pricedItems(cart)
    .map(({ cartItemId }) => cartItemId)
    .sort()
    .join();

/**
 * Hands the opened purchase through as the first argument of the combining function below.
 */
const opened = (_state: RootState, purchase: PurchaseRouteState) => purchase;

/**
 * Looks up the tour by its departure id, which must be text here. Other types of purchase have no
 * departure, hence undefined.
 */
const storedExcursion = (state: RootState, { type, payload }: PurchaseRouteState) =>
  type === 'shorex'
    ? cruiseGetExcursion(state, { params: { departureID: String(payload.excursion.departure.idTourDprt) } })
    : undefined;

/**
 * A purchase at the prices that were read last, so that the purchase screen names the amount that is charged. What the
 * server no longer offers stays as it was, and the server refuses to sell it.
 */
export const atTodaysPrices = createSelector(
  [
    opened,
    storedExcursion,
    currentUser,
    spaTreatmentDataSelector,
    cruiseRestaurantAvailabilityInput,
    cruiseCartDetails,
  ],
  (purchase, excursion, user, spaDays, restaurants, cartDetails): PurchaseRouteState => {
    const { type, payload } = purchase;
    switch (type) {
      case 'shorex': {
        // A tour that is not in the store keeps its opened price.
        if (!excursion) return purchase;
        const repriced = { ...payload, excursion: toPurchasedExcursion(excursion) };
        // The lines are built from the repriced payload with its original party and selection, so
        // only prices change, not who goes.
        const lines = excursionPurchaseLines(repriced, getExcursionPricing({ excursion, user }));
        const surchargeAmount = surchargeOf(lines, excursion);
        // The line prices leave out the surcharge, so it is added once: lines of 200 and 120 with
        // a surcharge of 95 make 415.
        const totalPrice = surchargeAmount + sumOf(lines, ({ price }) => price);
        return { type, payload: { ...repriced, surchargeAmount, totalPrice } };
      }
      case 'spa': {
        const { serviceDate, serviceTime } = payload.prospectiveTreatment;
        // The day is undefined when the stored availability does not include this date. What the
        // helper returns for it is spread over the payload.
        const day = spaDays.find(one => one.serviceDate === serviceDate);
        const appointment = chosenAppointment(day, { resHoldId: payload.slot.resHoldId, serviceTime });
        return { type, payload: { ...payload, ...appointment } };
      }
      case 'dining': {
        const { diningBlockId, itemId } = payload.slot;
        // Flattens restaurants to days and days to slots, with empty defaults where either is
        // missing. Both ids must match. Without a match, or when the slot found has no price, the
        // opened price stays.
        const slot = restaurants
          .flatMap(({ diningDays = {} }) => Object.values(diningDays))
          .flatMap(({ diningAvailabilityList = [] }) => diningAvailabilityList)
          .find(one => one.diningBlockId === diningBlockId && one.itemId === itemId);
        return {
          type,
          payload: { ...payload, slot: { ...payload.slot, price: slot?.price ?? payload.slot.price } },
        };
      }
      case 'cart':
        // The stored cart replaces the opened one only if it holds exactly the same items.
        // Otherwise the guest would pay for something other than what was opened.
        return cartDetails && itemIds(cartDetails) === itemIds(payload.cartDetails)
          ? { type, payload: { cartDetails } }
          : purchase;
    }
  },
);
