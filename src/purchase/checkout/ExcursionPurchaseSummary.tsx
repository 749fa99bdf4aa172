/*
 * Shows an excursion purchase with one price per guest, the surcharge, the discount and the total.
 * The guests' lines come from excursionPurchaseLines, while the discount is worked out here from
 * the pricing.
 */
import { useSelector } from 'react-redux';
import { roundToCents, sumOf } from '~/core/helpers/numbers';
import { messages } from '~/messages/messages';
import { currentUser } from '~/state/account/guest';
import type { ShorexPurchase } from '~/state/types/purchase';
import { ExcursionSummary } from '~/widgets/confirmation/ExcursionSummary';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { getExcursionPricing } from '../excursionPricing';
import { excursionPurchaseLines } from './purchaseActions';

export function ExcursionPurchaseSummary({ purchase }: { purchase: ShorexPurchase }) {
  const { excursion, surchargeAmount, totalPrice } = purchase;
  const pricing = getExcursionPricing({ excursion, user: useSelector(currentUser) });
  // With a single pricing entry, children fall back to the one for everybody.
  const [forEverybody, forChildren = forEverybody] = pricing.pricingInfoArray;
  const lines = excursionPurchaseLines(purchase, pricing);
  // Adds up what each guest saves: an adult paying 80 instead of 100 adds 20, and a guest whose
  // pricing has no originalPrice adds 0. A sum of 0 hides the discount.
  const discount = sumOf(lines, ({ price, priceCode }) => {
    const { originalPrice = price } = (priceCode === 'A' ? forEverybody : forChildren) ?? {};
    // A tour may lack a child's price, which then is NaN.
    return roundToCents(originalPrice - price) || 0;
  });

  return (
    <ExcursionSummary
      excursionHeader={<Text message={messages.shoreExcursion} />}
      excursionTitle={excursion.nameExcursion}
      confirmedGuestsLabel={<Text message={messages.confirmedGuests} />}
      confirmedGuests={lines.map(({ name, price }) => ({
        name,
        price: <Price price={price} />,
      }))}
      surchargeAmount={<Price price={surchargeAmount} />}
      discount={discount !== 0 && <Price price={discount} />}
      total={<Price price={totalPrice} />}
      totalLabel={<Text message={messages.totalUSD} />}
    />
  );
}
