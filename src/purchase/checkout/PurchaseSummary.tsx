/*
 * Chooses the summary that fits the type of purchase and places the countdown in it. Excursions,
 * single items and carts each have their own component; spa and dining share one. The countdown
 * and the general error come from the payment session, so this must be rendered inside its
 * provider.
 */
import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { PurchaseRouteState } from '~/state/types/purchase';
import { styled } from '~/theme/styled';
import { Icon } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { usePaymentSession } from '../payment/PaymentSession';
import { PurchaseCountdown } from '../payment/PurchaseCountdown';
import { CartBookingSummary } from './CartBookingSummary';
import { ExcursionPurchaseSummary } from './ExcursionPurchaseSummary';
import { PurchaseItemSummary } from './PurchaseItemSummary';

/**
 * Hidden by visibility rather than display, so the row keeps its space and the content below does
 * not jump when the timer appears. Tabular numerals keep the width steady as the digits change.
 */
const CountdownRow = styled('div')({
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  gap: '0.5rem',
  // The icon goes with the time, once that is up.
  '&:not(:has([role=timer]))': { visibility: 'hidden' },
  '[role=timer]': { fontVariantNumeric: 'lining-nums tabular-nums' },
});

/**
 * Renders nothing until the session asks for a countdown. It passes on whether a payment is under
 * way, along with an action that leads back to the previous page.
 */
function Countdown({ isPaying }: { isPaying: boolean }) {
  const dispatch = useDispatch();
  const { showCountdown, sessionExpired } = usePaymentSession();
  if (!showCountdown) return null;
  return (
    <CountdownRow>
      <Icon
        IconComponent={<Icons.Duration />}
        color="link"
        width={18}
        height={18}
        label={formatMessage(labels.durationIcon)}
        srOnly
      />
      <Body2 component="div" margin="0">
        <PurchaseCountdown
          sessionExpired={sessionExpired}
          isPaying={isPaying}
          action={() => dispatch(navigateBack())}
        />
      </Body2>
    </CountdownRow>
  );
}

const Heading = ({ message }: { message: Message }) => (
  <H2 component="h1" align="center" margin="0.5rem 0 1rem">
    <Text message={message} />
  </H2>
);

/** What the guest is about to pay for, and the time that is left to do so. */
export function PurchaseSummary({
  purchase: { type, payload },
  isPaying,
}: {
  purchase: PurchaseRouteState;
  isPaying: boolean;
}) {
  // Read here for the excursion summary, which shows the error between the countdown and the
  // heading.
  const { generalError } = usePaymentSession();
  // Created once and placed by each case: above the heading for an excursion, inside the summary
  // box for the others.
  const countdown = <Countdown isPaying={isPaying} />;
  // Type and payload are destructured from the same union, so each case narrows payload to the
  // shape that belongs to its type.
  switch (type) {
    case 'shorex':
      return (
        <>
          {countdown}
          {generalError && (
            <Body2 color="error" align="center" margin="0.5rem 0">
              {generalError}
            </Body2>
          )}
          <Heading message={messages.bookingSummary} />
          <ExcursionPurchaseSummary purchase={payload} />
        </>
      );
    // A treatment is for one guest, hence the fixed quantity of 1; a table is priced per person,
    // and its quantity multiplies the slot's price.
    case 'spa':
    case 'dining':
      return (
        <PurchaseItemSummary
          type={type}
          name={type === 'spa' ? payload.treatment.name : payload.restaurant.name}
          quantity={type === 'spa' ? 1 : payload.quantity}
          image={payload.image}
          guest={payload.user}
          price={payload.slot.price}
          countdown={countdown}
        />
      );
    // The heading stands outside the box, because CartBookingSummary has only a second-level
    // heading of its own.
    case 'cart':
      return (
        <>
          <Heading message={messages.checkoutSummary} />
          <CartBookingSummary cart={payload.cartDetails} countdown={countdown} />
        </>
      );
  }
}
