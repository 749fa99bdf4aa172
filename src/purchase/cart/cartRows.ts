/*
 * Turns the priced cart into uniform rows for the cards. Excursions take their credit from the
 * guest in the party, and tables take theirs from the promotions used or the complimentary seats.
 */
import { sumOf } from '~/core/helpers/numbers';
import type { CartDining, CartExcursion, CartLine, CartSpa, PricedCart } from '~/state/types/cart';
import type { PartyMember } from '~/state/types/party';
import { pricePrefixOf } from '../excursionPricing';
import { pricedExcursions } from './pricedItems';

/** An item of the cart with the amounts that its card shows. */
export interface CartRow {
  /**
   * The intersection lets a card read the fields of every kind without telling the kinds apart.
   */
  item: CartExcursion & CartDining & CartSpa;
  unitPrice: number;
  count: number;
  /** What is left to pay for the item, when a credit covers some of it. */
  promoPrice?: number;
}

/**
 * A credit counts while some amount is left: { amountLeft: 1, dollarAmountLeft: 50 } adds 50, and
 * with amountLeft 0 it adds nothing.
 */
const unspentExcursionCredit = (guest: PartyMember | undefined) =>
  sumOf(guest?.ssvPromoCodes, ({ ssvItemType, amountLeft = 0, dollarAmountLeft }) =>
    ssvItemType === 'SHOREX' && amountLeft > 0 ? dollarAmountLeft : 0,
  );

const excursionRow = (item: CartExcursion, party: readonly PartyMember[]): CartRow => {
  // Ids come as strings or numbers, so '11' has to match 11. An undefined id becomes NaN, which
  // equals nothing, and finds no guest.
  const guest = party.find(({ userID }) => Number(userID) === Number(item.guestInfo?.id));
  const age = pricePrefixOf(item.priceCode);
  // Both are needed: a credit of the guest, and a promo price for this age.
  const hasPromo = unspentExcursionCredit(guest) !== 0 && item[`${age}PromoPriceAvailable`];
  return {
    item,
    unitPrice: item[`${age}Price`] ?? 0,
    count: 1,
    promoPrice: hasPromo ? item[`${age}PromoPrice`] : undefined,
  };
};

const diningRow = (item: CartDining, cart: PricedCart, lines: readonly CartLine[]): CartRow => {
  const { price = 0, quantity = 1, complimentaryQuantity } = item;
  const covered = complimentaryQuantity ?? 0;
  const line = lines.find(({ id }) => id === item.cartItemId);
  // Only the phone that made the last addition has the cart's lines.
  const hasPromo = line
    ? cart.diningPromosUsed?.some(({ promoCode }) => promoCode === line.promos?.[0]?.promoCode)
    : covered > 0;
  // With a price of 30, 4 seats and 1 covered, 30 * 3 = 90 is left to pay.
  return {
    item,
    unitPrice: price,
    count: quantity,
    promoPrice: hasPromo ? price * (quantity - covered) : undefined,
  };
};

/**
 * The order here is the order on screen. Treatments never get a promo price.
 */
export const cartRows = (
  cart: PricedCart,
  lines: readonly CartLine[],
  party: readonly PartyMember[],
): CartRow[] => [
  ...pricedExcursions(cart).map(item => excursionRow(item, party)),
  ...(cart.guestDiningItems ?? []).map(item => diningRow(item, cart, lines)),
  ...(cart.guestSpaItems ?? []).map(item => ({ item, unitPrice: item.price ?? 0, count: 1 })),
];
