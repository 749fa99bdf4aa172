/*
 * Lists an excursion, its guests and the amounts in one column. Two rows with icons share a frame,
 * one for the title and one for the guests with their prices, and a surcharge joins the guests as
 * a last line. Below a divider follow the total and the discount. Nothing is calculated here.
 */
import type { ReactElement, ReactNode } from 'react';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { IconWhite } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Divider } from '../layout/Divider';
import { PlainList } from '../lists/PlainList';
import { Text } from '../Text';
import { Body1, Body2, Body3 } from '../typography/Typography';
import { DetailsColumn } from './DetailsColumn';

/**
 * Adds to the media query of `DetailsColumn`: the width and the centring come from there, and the
 * side padding goes once the column is centred.
 */
const Block = styled(DetailsColumn)({
  padding: '1.5rem 1rem',
  [`@media ${theme.devices.tablet}`]: { padding: '1.5rem 0' },
});

const Row = styled('div')({
  display: 'grid',
  gridTemplateColumns: '50px 1fr',
  alignItems: 'start',
  paddingBottom: '1rem',
});

/**
 * Equal sides and a radius of 50% make a circle. The wrapper needs its own height, as the `100%`
 * of the icon inside would otherwise have nothing to refer to.
 */
const IconCell = styled('div')({
  width: '40px',
  height: '40px',
  padding: '8px',
  borderRadius: '50%',
  background: theme.headerBackground,
  overflow: 'hidden',
  '& .icon-wrapper': { display: 'block', height: '100%' },
});

const Line = styled('div')({ display: 'flex', justifyContent: 'space-between', gap: '1rem' });

interface LabeledRowProps {
  icon: ReactElement;
  label: ReactNode;
  children: ReactNode;
}

/**
 * The icon is hidden from screen readers, since the label beside it carries the meaning.
 */
const LabeledRow = ({ icon, label, children }: LabeledRowProps) => (
  <Row>
    <IconCell aria-hidden>
      <IconWhite IconComponent={icon} width="100%" height="100%" />
    </IconCell>
    <div>
      <Body3 color="gray" margin="0" textTransform="uppercase">
        {label}
      </Body3>
      {children}
    </div>
  </Row>
);

const Entry = ({ children }: { children: ReactNode }) => (
  <Body2 component="span" color="secondary" textTransform="uppercase">
    {children}
  </Body2>
);

/**
 * `bold` applies to both sides of the line, so that the total stands out from the discount below
 * it.
 */
const Amount = ({ label, amount, bold }: { label: ReactNode; amount: ReactNode; bold?: boolean }) => (
  <Line>
    <Body1 color="secondary" bold={bold}>
      {label}
    </Body1>
    <Body1 color="secondary" bold={bold}>
      {amount}
    </Body1>
  </Line>
);

interface ExcursionSummaryProps {
  excursionHeader: ReactNode;
  excursionTitle: ReactNode;
  confirmedGuestsLabel: ReactNode;
  confirmedGuests: readonly { name: string; price: ReactNode }[];
  /**
   * A falsy value, such as an empty string or the number 0, leaves the line out. The text "$0.00"
   * still shows it.
   */
  surchargeAmount?: ReactNode;
  /**
   * Left out by the same rule as the surcharge. It is not subtracted from `total`, so the caller
   * decides whether the total already includes it.
   */
  discount?: ReactNode;
  total: ReactNode;
  totalLabel: ReactNode;
}

/** Shows what was booked, for whom and for how much. The amounts are passed in already formatted. */
export const ExcursionSummary = ({ surchargeAmount, discount, ...booking }: ExcursionSummaryProps) => (
  <Block>
    <LabeledRow icon={<Icons.Tours />} label={booking.excursionHeader}>
      <Entry>{booking.excursionTitle}</Entry>
    </LabeledRow>
    <LabeledRow icon={<Icons.User2 />} label={booking.confirmedGuestsLabel}>
      <PlainList>
        {booking.confirmedGuests.map(({ name, price }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two guests may share a name, and the list never changes.
          <Line as="li" key={index}>
            <Entry>{name}</Entry>
            <Entry>{price}</Entry>
          </Line>
        ))}
        {surchargeAmount ? (
          <Line as="li">
            <Entry>
              <Text message={messages.surcharge} />
            </Entry>
            <Entry>{surchargeAmount}</Entry>
          </Line>
        ) : null}
      </PlainList>
    </LabeledRow>
    <Divider color={theme.headerBackground} />
    <Amount label={booking.totalLabel} amount={booking.total} bold />
    {discount ? <Amount label={<Text message={messages.discountApplied} />} amount={discount} /> : null}
  </Block>
);
