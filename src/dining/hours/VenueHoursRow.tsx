/*
 * Renders one venue of the day: its name, its deck, and its hours in sorted order. Name and deck
 * share a link wrapper that falls back to plain text when there is no target. The `inDialog` flag
 * runs through the row and selects smaller text, a plain deck and lighter labels.
 */
import type { ReactNode } from 'react';
import { hrefOf } from '~/core/helpers/links';
import { ariaTitleProps } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { VenueOfTheDay } from '~/state/dining/venueHours';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { Icons } from '~/widgets/icons/Icons';
import { Flex } from '~/widgets/layout/Flex';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Body2, Body3, H5 } from '~/widgets/typography/Typography';
import { compareVenueHours, formatVenueHours } from './venueHours';

/** Room service comes to the stateroom, so its row shows no deck. */
const VENUE_WITHOUT_DECK = 'In Suite Dining';

const Row = styled('li')({ borderBottom: `1px solid ${theme.dividerColor}`, padding: '0.75rem 0' });
const Anchor = styled(AccessibleLink)({ ...touchTarget, color: theme.textLink, textDecoration: 'none' });
/**
 * Keeps the deck from shrinking, so a long venue name wraps instead.
 */
const Deck = styled(Body3)({ flexShrink: 0, '& svg': { marginRight: '0.25rem', verticalAlign: '-3px' } });
const RangeLabel = styled('span')<{ $bold: boolean }>(({ $bold }) => ({
  fontWeight: $bold ? 700 : undefined,
  textTransform: 'capitalize',
}));

/** Renders plain text when the link leads nowhere. */
const OptionalLink = ({ link, label, children }: { link?: string; label: string; children: ReactNode }) => {
  // Called before the early return, because a hook must not depend on whether there is a link.
  const openLink = useLinkHandler();
  const href = hrefOf(link);
  // A missing link, or one that `hrefOf` gives no address for, leaves the children without an
  // anchor around them. Otherwise the anchor gets the resolved address, while the click handler
  // gets the original link.
  if (!href) return children;
  return (
    <Anchor href={href} callback={() => openLink(link)} {...ariaTitleProps(label)}>
      {children}
    </Anchor>
  );
};

/**
 * Only a deck made up of digits is linked: 7 or "7" leads to `/deckplans?deck=7`. For "7A" the
 * link is undefined, so the wrapper shows the icon and the text alone.
 */
const DeckLink = ({ deckNumber, text }: { deckNumber: number | string; text: string }) => (
  <OptionalLink
    link={/^\d+$/.test(String(deckNumber)) ? `/deckplans?deck=${deckNumber}` : undefined}
    label={formatMessage(messages.viewItem, { item: text })}
  >
    <Icons.DeckPlans width={16} height={16} />
    {text}
  </OptionalLink>
);

interface VenueHoursRowProps {
  venue: VenueOfTheDay;
  /** The dialog uses smaller text, and its deck is no link. */
  inDialog: boolean;
}

export const VenueHoursRow = ({ venue, inDialog }: VenueHoursRowProps) => {
  // A venue without a deck gets an empty string, which the markup tests to leave the deck out. The
  // test compares with the empty string and not for truthiness, so a deck numbered 0 would still
  // be shown.
  const { venueName, link, deckNumber = '', selectedDateHours, venueSubtext } = venue;
  const deck = formatMessage(messages.deck, { deckNumber });
  // Used for both the hours and the venue's subtext, so they keep the same size. The hours are
  // sorted as a copy, which leaves the array from the store as it was.
  const Line = inDialog ? Body3 : Body2;
  return (
    <Row>
      <Flex alignItems="baseline" justifyContent="space-between" gap="1rem">
        <H5 component="h3" margin="0 0 0.25rem">
          <OptionalLink link={link} label={formatMessage(messages.viewItemDetails, { item: venueName })}>
            {venueName}
          </OptionalLink>
        </H5>
        {venueName !== VENUE_WITHOUT_DECK && deckNumber !== '' && (
          <Deck>{inDialog ? deck : <DeckLink deckNumber={deckNumber} text={deck} />}</Deck>
        )}
      </Flex>
      {[...selectedDateHours].sort(compareVenueHours).map((range, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ranges have no id, and two of them may be equal
        <Line key={index} color={inDialog ? 'graphite' : undefined}>
          {range.subtext && <RangeLabel $bold={!inDialog}>{range.subtext}: </RangeLabel>}
          {formatVenueHours(range)}
        </Line>
      ))}
      {venueSubtext && <Line italic>{venueSubtext}</Line>}
    </Row>
  );
};
