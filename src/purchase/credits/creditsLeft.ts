import { CART_ITEM_TYPE_DINING } from '~/core/constants/purchase';
import { roundToCents, sumOf, toNumberOrZero } from '~/core/helpers/numbers';
import type { CartExcursion, CartLine } from '~/state/types/cart';
import type { PartyMember } from '~/state/types/party';
import { pricePrefixOf } from '../excursionPricing';

/** The member's dining credits less those in the cart. The result may be negative. */
export const diningCreditsLeft = (
  { userID, diningCount = 0 }: PartyMember,
  lines: readonly CartLine[] = [],
) =>
  diningCount -
  lines
    .flatMap(({ type, promos }) => (type === CART_ITEM_TYPE_DINING && promos) || [])
    .filter(({ guestId }) => Number(guestId) === Number(userID)).length;

const creditUsedBy = (item: CartExcursion) => {
  const age = pricePrefixOf(item.priceCode);
  return item[`${age}PromoPriceAvailable`]
    ? toNumberOrZero(item[`${age}Price`]) - toNumberOrZero(item[`${age}PromoPrice`])
    : 0;
};

/** The member's dollars for excursions less those that the cart uses. */
export const excursionCreditLeft = (
  { userID, totalShxDollarAmountLeft = 0 }: PartyMember,
  items: readonly CartExcursion[] = [],
) => {
  const own = items.filter(({ guestInfo }) => Number(guestInfo?.id) === Number(userID));
  return Math.max(0, totalShxDollarAmountLeft - roundToCents(sumOf(own, creditUsedBy)));
};
