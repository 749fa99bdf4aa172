/*
 * Draws one guest's ticket as a white card, divided by a dashed line and two punched holes into a
 * body and a footer. The body holds the event's header and the guest's fields, the footer the
 * barcode and the terms button. Screens build the GuestTicket values, and the frame adds the
 * header, the number and the terms handler that are needed to render a card.
 */
import { joinTexts, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { byFleet } from '~/theme/fleetChoice';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Barcode } from '~/widgets/barcode/Barcode';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { type PassField, PassFields } from '~/widgets/cards/PassFields';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { CutText, cutTo } from '~/widgets/typography/CutText';
import { Body3, H2, ScreenReaderOnly } from '~/widgets/typography/Typography';

/**
 * The height limit keeps the whole card on the screen, and long content scrolls inside it. Under
 * the sideways media query the limit is lifted and the card grows to its full height.
 */
const Card = styled('article')({
  display: 'flex',
  flexDirection: 'column',
  maxWidth: '420px',
  width: 'calc(100% - 3rem)',
  maxHeight: '80dvh',
  [`@media ${theme.devices.sideways}`]: { maxHeight: 'none' },
  margin: '0.5rem auto 1rem',
  borderRadius: '16px',
  overflow: 'hidden',
  // A box shadow would not follow the punched holes.
  filter: 'drop-shadow(0 2px 5px rgba(0, 0, 0, 0.28))',
});

/** A white area with a quarter circle cut from both corners of one edge. Two of them meet to form the holes. */
const punchedAt = (edge: 'top' | 'bottom') =>
  ['left', 'right']
    .map(
      side =>
        `radial-gradient(circle at ${side} ${edge}, transparent 11px, ${theme.white} 11.5px) ${side} / 51% 100% no-repeat`,
    )
    .join(', ');

/**
 * Without minHeight 0 the body could not become lower than its content, and the footer would be
 * pushed out of the clipped card. The lower corners are cut just when a footer follows to complete
 * the holes.
 */
const Body = styled('div')<{ $hasFooter: boolean }>(({ $hasFooter }) => ({
  display: 'flex',
  flexDirection: 'column',
  gap: '1rem',
  minHeight: 0,
  padding: '1.25rem 1.25rem 1rem',
  background: $hasFooter ? punchedAt('bottom') : theme.white,
}));

/** The title is at most 100 px high. */
const Title = styled(CutText)({
  ...cutTo(3),
  [`@media ${theme.devices.tablet}`]: cutTo(2),
  // The lines of JEX are so low that the last one would lose the lower part of a "g".
  marginBottom: byFleet({ JEX: '-4px' }),
  paddingBottom: byFleet({ JEX: '4px' }),
});

const Location = styled(Body3)({
  display: 'flex',
  alignItems: 'center',
  gap: '0.4rem',
  '& svg': { flexShrink: 0 },
});

/**
 * As a scroll container this area can shrink below its content's height, so it takes up the
 * shortage while the title block above keeps its size.
 */
const Fields = styled('div')({ overflowY: 'auto' });

/**
 * The footer does not shrink, so the barcode keeps its height. The side padding of 1.25rem, 20px
 * at the usual root size, starts the dashed line beyond the holes, whose radius is about 11px.
 */
const Footer = styled('div')({
  flexShrink: 0,
  padding: '0 1.25rem 0.75rem',
  background: punchedAt('top'),
  textAlign: 'center',
  '&::before': {
    content: '""',
    display: 'block',
    marginBottom: '0.5rem',
    borderTop: `2px dashed ${theme.gray}`,
  },
});

export interface TicketHeader {
  date?: string;
  title?: string;
  location?: string;
}

export interface GuestTicket {
  barcodeValue?: string;
  /**
   * A false entry lets a screen write a condition in place of an optional field; the list goes to
   * PassFields with such entries still in it.
   */
  fields: readonly (PassField | false)[];
}

interface TicketCardProps extends GuestTicket {
  header: TicketHeader;
  /**
   * Counts from 1 and tells the barcodes apart in their alternate text.
   */
  ticketNumber: number;
  onOpenTerms?(): void;
}

/**
 * The hidden heading reads out the same date, title and location as the visible block, which is
 * therefore hidden from screen readers. A change to one needs the same change in the other.
 */
export const TicketCard = ({ header, fields, barcodeValue, ticketNumber, onOpenTerms }: TicketCardProps) => {
  const { date, title, location } = header;
  // An empty barcode text counts as none. The value also shapes the body, so the holes and the
  // footer come and go together.
  const hasFooter = Boolean(barcodeValue || onOpenTerms);
  return (
    <Card>
      <Body $hasFooter={hasFooter}>
        <ScreenReaderOnly component="h2">
          {titleCase(joinTexts(', ', date, title, location))}
        </ScreenReaderOnly>
        <div aria-hidden>
          <Body3 textTransform="uppercase">{date}</Body3>
          <H2 component="p" margin="0.25rem 0">
            <Title>{title}</Title>
          </H2>
          {location && (
            <Location textTransform="uppercase">
              <Icons.Location width={16} />
              {location}
            </Location>
          )}
        </div>
        <Fields>
          <PassFields fields={fields} />
        </Fields>
      </Body>
      {hasFooter && (
        <Footer>
          {barcodeValue && (
            <Barcode
              value={barcodeValue}
              width={1.5}
              height={75}
              margin={10}
              alt={formatMessage(messages.ticketBarcode, { number: ticketNumber })}
            />
          )}
          {onOpenTerms && (
            <Button kind={BUTTON_KINDS.TEXT} type="button" normalCase onClick={onOpenTerms}>
              <Text message={messages.termsAndConditions} />
            </Button>
          )}
        </Footer>
      )}
    </Card>
  );
};
