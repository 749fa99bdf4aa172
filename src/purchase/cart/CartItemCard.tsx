/*
 * Renders one row of the cart as a card with the excursion, table or treatment, its guest and its
 * price. The amounts arrive computed in a CartRow, and the card derives just the full price and
 * the part that a credit covers. The cross opens a confirmation, which gets the same date, time
 * and guest texts as the card, so both describe the item alike.
 */
import { type ReactNode, useState } from 'react';
import { monthAndDay } from '~/core/helpers/dates';
import { formatPrice, roundToCents } from '~/core/helpers/numbers';
import { formatServiceTime } from '~/core/helpers/shorexTexts';
import { formatFullName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Price } from '~/widgets/info/Price';
import { keepFocusNearby } from '~/widgets/page/keepFocusNearby';
import { Text } from '~/widgets/Text';
import { Body1, Body3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import type { CartRow } from './cartRows';
import { RemoveFromCartModal } from './RemoveFromCartModal';

const Card = styled('li')({
  position: 'relative',
  display: 'grid',
  gap: '0.125rem',
  padding: '1rem',
  borderRadius: '0.5rem',
  boxShadow: '0 1px 5px rgba(0, 0, 0, 0.22)',
});

/**
 * The cross is positioned over the card's corner, outside the grid. The right margin of the item's
 * name keeps long names from running under it.
 */
const RemoveButton = styled('button')({
  ...bareButton,
  position: 'absolute',
  top: '6px',
  right: '2px',
  width: '44px',
  height: '44px',
  padding: '12px',
  color: theme.primary,
});

const Cells = styled('div')({ display: 'flex', justifyContent: 'space-between', gap: '1rem' });

/**
 * The right cell may be false, which renders nothing but keeps the line, so the text on the left
 * stays where it is with or without a discount.
 */
const Row = ({ left, right, color }: { left: ReactNode; right: ReactNode; color?: 'error' }) => (
  <Cells>
    <Body3 margin="0">{left}</Body3>
    <Body3 margin="0" align="right" color={color}>
      {right}
    </Body3>
  </Cells>
);

export function CartItemCard({ item, unitPrice, count, promoPrice }: CartRow) {
  // Each card has its own flag, so one confirmation opens at a time for the card that was pressed.
  const [isRemoving, setIsRemoving] = useState(false);
  const fullPrice = unitPrice * count;
  // Compared with undefined because a promo price of 0 is a real one: the credit then covers
  // everything.
  const hasPromo = promoPrice !== undefined;
  // For 4 seats at 30 with 90 left to pay this is 120 - 90 = 30. Rounding removes the remainder
  // that binary fractions can leave. Without a promo price the result is 0 and is not shown.
  const covered = roundToCents(fullPrice - (promoPrice ?? fullPrice));
  const date = monthAndDay(item.serviceDate);
  const time = formatServiceTime(item.serviceDate);
  const guest = formatFullName(item.guestInfo ?? {});
  // The button's label needs some name even when the item has none, while the heading simply stays
  // empty.
  const name = item.name || formatMessage(messages.thisExcursion);

  return (
    <Card ref={keepFocusNearby}>
      <Body1 component="h2" bold margin="0 2rem 0.375rem 0">
        {item.name}
      </Body1>
      <RemoveButton
        type="button"
        aria-label={formatMessage(messages.removeItemFromCart, { name })}
        onClick={() => setIsRemoving(true)}
      >
        <Icons.Close />
      </RemoveButton>
      <Row left={date} right={`(${count}x ${formatPrice(unitPrice)})`} />
      <Row
        left={item.portName}
        color="error"
        right={hasPromo && <Text message={messages.orvelleDiscount} />}
      />
      <Row
        left={time}
        color="error"
        right={
          hasPromo && (
            <>
              <s aria-hidden>
                <Price price={covered} />
              </s>
              <ScreenReaderOnly component="span">
                <Text message={messages.discountCovered} values={{ amount: covered }} />
              </ScreenReaderOnly>
            </>
          )
        }
      />
      <Row
        left={guest}
        right={
          <b>
            <Price price={promoPrice ?? fullPrice} />
          </b>
        }
      />
      <RemoveFromCartModal
        isOpen={isRemoving}
        cartItemId={item.cartItemId}
        lines={[item.name, [date, item.portName].filter(Boolean).join(' - '), time, guest]}
        onClose={() => setIsRemoving(false)}
      />
    </Card>
  );
}
