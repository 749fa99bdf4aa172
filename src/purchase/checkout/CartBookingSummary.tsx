/*
 * Lists the cost of a cart as one subtotal each for excursions, spa and dining, with promotions
 * under the excursions and the dining they apply to. The subtotals are computed here from the
 * cart's items and also serve as the limits of the promotions. The last row shows nonGlacenTotal
 * from the cart, or 0 when it is missing.
 */
import type { ReactNode } from 'react';
import { sumOf } from '~/core/helpers/numbers';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CartPromotion, PricedCart } from '~/state/types/cart';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { pricedExcursions } from '../cart/pricedItems';
import { SummaryBox, SummaryRow, TotalRow } from './SummaryBox';

/**
 * An amount of 0 yields false, which React renders as nothing, so kinds absent from the cart get
 * no row.
 */
const Subtotal = ({ label, amount }: { label: Message; amount: number }) =>
  amount !== 0 && (
    <SummaryRow label={label}>
      <Price price={amount} />
    </SummaryRow>
  );

interface PromotionsProps {
  label: Message;
  promotions?: readonly CartPromotion[];
  /**
   * Excursion promotions are read from amountOff, dining promotions from totalPossibleAmountOff.
   */
  field: 'amountOff' | 'totalPossibleAmountOff';
  /** A promotion takes off no more than its items cost. */
  limit: number;
}

const Promotions = ({ label, promotions = [], field, limit }: PromotionsProps) =>
  promotions.map((promotion, index) => {
    // A promotion of 80 on items that cost 50 is shown as 50 off; one without the field counts as
    // 0. The negative price is hidden from screen readers, which get a sentence with the positive
    // amount instead.
    const amount = Math.min(promotion[field] ?? 0, limit);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: two guests may hold the same code.
      <SummaryRow key={index} label={label} kind="promotion">
        <span aria-hidden>
          <Price price={-amount} />
        </span>
        <ScreenReaderOnly component="span">
          <Text message={messages.discountBookingSummary} values={{ amount }} />
        </ScreenReaderOnly>
      </SummaryRow>
    );
  });

/** What a cart costs, by kind. The total is the server's own, never a sum of the rows. */
export function CartBookingSummary({ cart, countdown }: { cart: PricedCart; countdown?: ReactNode }) {
  // Only age code 'A' pays the adult price; an item without guestInfo is counted at the child's
  // price.
  const excursions = sumOf(pricedExcursions(cart), item =>
    item.guestInfo?.ageCode === 'A' ? item.adultPrice : item.childPrice,
  );
  // The price is per person: 25 for 4 guests adds 100. A missing price or quantity adds 0.
  const dining = sumOf(cart.guestDiningItems, ({ price = 0, quantity = 0 }) => price * quantity);
  return (
    <SummaryBox>
      {countdown}
      <H3 component="h2" margin="0">
        <Text message={messages.bookingSummary} />
      </H3>
      <Subtotal label={messages.kvtToursTitle} amount={excursions} />
      <Promotions
        label={messages.orvelleShorex}
        promotions={cart.shxPromosUsed}
        field="amountOff"
        limit={excursions}
      />
      <Subtotal label={messages.spaPackages} amount={sumOf(cart.guestSpaItems, ({ price }) => price)} />
      <Subtotal label={messages.diningReservations} amount={dining} />
      <Promotions
        label={messages.orvelleDining}
        promotions={cart.diningPromosUsed}
        field="totalPossibleAmountOff"
        limit={dining}
      />
      <TotalRow total={cart.nonGlacenTotal ?? 0} />
    </SummaryBox>
  );
}
