import { isRecord, recordOf, recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import type { CartExcursion, PricedCart } from '~/state/types/cart';

const ITEM_LISTS = [
  'guestExcursionItems',
  'guestExcursionCutoffItems',
  'guestDiningItems',
  'guestSpaItems',
] as const;
const PROMOTION_LISTS = ['shxPromosUsed', 'diningPromosUsed'] as const;

/** The drawer and the confirmation render these fields. A broken one must not hide that the guest has paid. */
const checkItem = (item: CartExcursion): CartExcursion => ({
  ...withTexts(item, ['name', 'portName', 'serviceDate', 'priceCode']),
  ...('guestInfo' in item && {
    guestInfo: isRecord(item.guestInfo)
      ? withTexts(item.guestInfo, ['titleCode', 'firstName', 'lastName'])
      : undefined,
  }),
});

/** An absent total means "nothing to pay". A malformed total must fail, or the cart would look free. */
const checkTotal = (total: unknown) => {
  const amount = typeof total === 'string' && total.trim() ? Number(total) : (total ?? 0);
  if (typeof amount !== 'number' || !Number.isFinite(amount)) throw new TypeError('The cart has no total');
  return amount;
};

/** The cart that the server has sent. It throws for any other reply, which makes the read a failure. */
export const checkCart = (reply: PricedCart): PricedCart => ({
  ...recordOf(reply),
  ...Object.fromEntries(
    ITEM_LISTS.map(name => [name, recordsOf<CartExcursion>(reply[name] ?? []).map(checkItem)]),
  ),
  ...Object.fromEntries(PROMOTION_LISTS.map(name => [name, recordsOf(reply[name] ?? [])])),
  nonGlacenTotal: checkTotal(reply.nonGlacenTotal),
});
