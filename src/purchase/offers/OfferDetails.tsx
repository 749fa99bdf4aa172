/*
 * Lays out one gift offer: its texts, a gift card with the recipient and the amount, a status bar
 * once the offer has ended, and the terms. The caller decides the status and formats the date, so
 * nothing here compares dates. A single check for the two ended statuses drives both the card's
 * background and the bar.
 */
import {
  type OFFER_STATUS_ACTIVE,
  OFFER_STATUS_EXPIRED,
  OFFER_STATUS_REDEEMED,
} from '~/core/constants/purchase';
import { toNumberOrZero } from '~/core/helpers/numbers';
import { plainName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { OfferDetails as Offer } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { IconWhite } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Stack } from '~/widgets/page/pageParts';
import { Body1, Body2, Body3, BodyDisplay, H2 } from '~/widgets/typography/Typography';

const { background, statusBar } = theme.giftCard;

/**
 * Text and look of the bar for each status that ends an offer. A further one needs an entry here
 * and a place in the `hasEnded` check. The active status has no entry, as it shows no bar.
 */
const STATUS_BARS = {
  [OFFER_STATUS_EXPIRED]: { text: messages.expiredOn, look: statusBar.expired },
  [OFFER_STATUS_REDEEMED]: { text: messages.redeemedOn, look: statusBar.redeemed },
};

/**
 * Derived from the table, so that `StatusBar` can't be given a status that has no look.
 */
type EndedStatus = keyof typeof STATUS_BARS;

/**
 * When the content is lower than the minimum height, `space-between` pushes the two rows to the
 * top and bottom edges. Longer texts make the card grow, and a narrow screen makes it shrink below
 * 327px.
 */
const GiftCard = styled('div')<{ $isActive: boolean }>(({ $isActive }) => ({
  display: 'grid',
  alignContent: 'space-between',
  gap: '1rem',
  width: '327px',
  maxWidth: '100%',
  minHeight: '175px',
  margin: '0.5rem auto',
  padding: '1.25rem',
  borderRadius: '0.75rem',
  background: $isActive ? background.active : background.disabled,
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
}));

const Row = styled('div')<{ $align: string }>(({ $align }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: $align,
  gap: '1rem',
}));

const StatusBar = styled('div')<{ $status: EndedStatus }>(({ $status }) => ({
  ...STATUS_BARS[$status].look,
  padding: '0.5rem 1rem',
  borderRadius: '0.25rem',
}));

/**
 * The amount shows in whole dollars and is rounded down, so 25.99 reads `$25`.
 */
const OfferGiftCard = ({ offer, isActive }: { offer: Offer; isActive: boolean }) => (
  <GiftCard $isActive={isActive}>
    <Row $align="start">
      <div>
        <Body1 color="white" bold>
          {offer.offer}
        </Body1>
        <Body3 color="white">{formatMessage(messages.forUser, { user: plainName(offer) })}</Body3>
      </div>
      <BodyDisplay color="white">{`$${Math.floor(toNumberOrZero(offer.amount))}`}</BodyDisplay>
    </Row>
    <Row $align="end">
      <IconWhite IconComponent={<Icons.Gift />} width={50} height={50} square />
      <Body3 color="white" align="right">
        {formatMessage(messages.redeemLocation, { location: offer.location })}
      </Body3>
    </Row>
  </GiftCard>
);

interface OfferDetailsProps {
  offer: Offer;
  status: typeof OFFER_STATUS_ACTIVE | EndedStatus;
  /**
   * Already formatted for display. It fills the status bar and also the disclosure after the
   * terms, which an active offer shows too.
   */
  dueDate: string;
}

/**
 * `dueDate` is renamed because the messages take their value under the name `date`.
 */
export function OfferDetails({ offer, status, dueDate: date }: OfferDetailsProps) {
  // TypeScript carries this check over to `status` wherever `hasEnded` is tested, so the table
  // lookup below needs no cast. That holds only as long as `status` is not reassigned.
  const hasEnded = status === OFFER_STATUS_EXPIRED || status === OFFER_STATUS_REDEEMED;
  return (
    <Stack $gap="1rem">
      <H2 component="h1">
        {offer.offerTitle} {status === OFFER_STATUS_EXPIRED && formatMessage(messages.expiredInParenthesis)}
      </H2>
      <Body2>{offer.offerMessage}</Body2>
      <OfferGiftCard offer={offer} isActive={!hasEnded} />
      {hasEnded && (
        <StatusBar $status={status} className={status.toLowerCase()}>
          <Body2 color="inherit" align="center">
            {formatMessage(STATUS_BARS[status].text, { date })}
          </Body2>
        </StatusBar>
      )}
      <Body2 component="h2" bold>
        {formatMessage(messages.termsAmpersandConditions)}
      </Body2>
      <Body3>
        {offer.terms} <b>{formatMessage(messages.disclosure, { date })}</b>
      </Body3>
    </Stack>
  );
}
