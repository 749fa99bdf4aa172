/*
 * Renders the checkout summary shared by spa treatments and dining reservations: countdown,
 * picture, name, guests, unit price and total. The type selects icon and wording from KINDS;
 * everything else arrives as props, and the total is computed here as price times quantity.
 */
import type { ReactNode } from 'react';
import { plainName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import type { PurchaseGuest, PurchaseImage } from '~/state/types/purchase';
import { styled } from '~/theme/styled';
import { Icon } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { PurchasePicture } from '../PurchasePicture';
import { SummaryBox, SummaryRow, TotalRow } from './SummaryBox';

/**
 * The keys double as the allowed values of the type prop, so a new kind of purchase needs only an
 * entry here to be accepted.
 */
const KINDS = {
  spa: {
    icon: <Icons.Spa />,
    iconLabel: labels.spaIcon,
    title: messages.spaTreatment,
    unit: messages.unitCost,
  },
  dining: {
    icon: <Icons.Dining />,
    iconLabel: labels.diningIcon,
    title: messages.diningReservation,
    unit: messages.pricePerPerson,
  },
};

const Item = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr 3fr',
  gap: '1rem',
  minHeight: '5rem',
});
const Kind = styled('div')({ display: 'flex', alignItems: 'center', gap: '0.5rem' });

interface PurchaseItemSummaryProps {
  type: keyof typeof KINDS;
  name?: string;
  image?: PurchaseImage;
  /**
   * The only guest shown by name; any others appear as a number.
   */
  guest: PurchaseGuest;
  /** For one guest. */
  price?: number;
  /**
   * Counts the named guest too: with 4 the row reads the name followed by "+ 3", and a price of 25
   * gives a total of 100. Left out, it is 1 and no number is added.
   */
  quantity?: number;
  /**
   * Passed in ready-made, so that this component needs no access to the payment session.
   */
  countdown: ReactNode;
}

/** The summary of one spa treatment or one table. */
export function PurchaseItemSummary({
  type,
  name,
  image,
  guest,
  price = 0,
  quantity = 1,
  countdown,
}: PurchaseItemSummaryProps) {
  const { icon, iconLabel, title, unit } = KINDS[type];
  return (
    <SummaryBox>
      {countdown}
      <Item>
        <PurchasePicture $image={image} />
        <div>
          <Kind>
            <Icon
              IconComponent={icon}
              color="light"
              width={32}
              height={32}
              label={formatMessage(iconLabel)}
              srOnly
            />
            <Body2 margin="0">
              <Text message={title} />
            </Body2>
          </Kind>
          <H2 component="h1" margin="0.25rem 0 0">
            {name}
          </H2>
        </div>
      </Item>
      <SummaryRow label={messages.confirmedGuests}>
        {plainName(guest)}
        {quantity > 1 && ` + ${quantity - 1}`}
      </SummaryRow>
      <SummaryRow label={unit}>
        <Price price={price} />
      </SummaryRow>
      <TotalRow total={price * quantity} />
    </SummaryBox>
  );
}
