import { CART_ITEM_TYPE_DINING } from '~/core/constants/purchase';
import { toNumberOrZero } from '~/core/helpers/numbers';
import type { CartExcursion, CartLine } from '~/state/types/cart';
import type { PartyMember } from '~/state/types/party';
import { toPriceCode } from '../excursionPricing';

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
  const age = toPriceCode(item.priceCode) === 'A' ? 'adult' : 'child';
  return item[`${age}PromoPriceAvailable`]
    ? toNumberOrZero(item[`${age}Price`]) - toNumberOrZero(item[`${age}PromoPrice`])
    : 0;
};

/** The member's dollars for excursions less those that the cart uses. */
export const excursionCreditLeft = (
  { userID, totalShxDollarAmountLeft = 0 }: PartyMember,
  items: readonly CartExcursion[] = [],
) => {
  const used = items
    .filter(({ guestInfo }) => Number(guestInfo?.id) === Number(userID))
    .reduce((sum, item) => sum + creditUsedBy(item), 0);
  return Math.max(0, totalShxDollarAmountLeft - Number(used.toFixed(2)));
};
