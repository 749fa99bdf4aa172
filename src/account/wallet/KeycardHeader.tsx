/*
 * Draws the front of the keycard, with the names at the top and the barcode row at the bottom.
 * Screen readers get the names as one joined title, and the visible names are hidden from them so
 * that nothing is read twice. The barcode row stays open to them through the image's alternate
 * text.
 */
import { formatFullName, joinTexts } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DigitalKeycard } from '~/state/types/account';
import { styled } from '~/theme/styled';
import { Barcode } from '~/widgets/barcode/Barcode';
import { Card } from '~/widgets/cards/Card';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body3, Body4, H1, H2, H3 } from '~/widgets/typography/Typography';
import { firstPackage } from './keycardLook';

/**
 * The negative bottom margin pulls the next element up under the card, and the position with its
 * zIndex keeps the card painted above it. The column's minimum of 0 lets it become narrower than
 * its text, so that a long name ends in an ellipsis instead of widening the card.
 */
const Surface = styled(Card)({
  position: 'relative',
  zIndex: 1,
  display: 'grid',
  gridTemplate: '1fr auto / minmax(0, 1fr)',
  width: 'calc(100% - 4rem)',
  maxWidth: '420px',
  minHeight: '13rem',
  margin: '3rem auto -3rem',
  padding: '0.75rem 0.5rem 0.5rem',
  borderRadius: '12px',
  textAlign: 'center',
  '&& p': { lineHeight: 1.3, overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
});

/**
 * The outer columns share the free space equally, which centres the barcode. In a row 400px wide,
 * a barcode that takes the full 250px leaves 75px on each side.
 */
const BarcodeRow = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(2rem, 1fr) fit-content(250px) minmax(2rem, 1fr)',
  alignItems: 'center',
  // Where large type leaves too little room, the empty first column is cut off, and not the package.
  justifyContent: 'end',
});

/**
 * Keeps the barcode from being squeezed below 100px when the row gets narrow.
 */
const KeycardBarcode = styled(Barcode)({ minWidth: '100px' });

/**
 * The fixed column keeps the package on the right even when there is no barcode to fill the
 * middle. The third "&" outweighs the two in the card's nowrap rule, so these short texts may
 * wrap.
 */
const Marks = styled('div')({ gridColumn: 3, textTransform: 'uppercase', '&&& p': { whiteSpace: 'normal' } });

/** The face of the keycard: ship, guest and barcode. */
export const KeycardHeader = ({ keycard }: { keycard: DigitalKeycard }) => {
  const { shipName, voyageId, resBoardCC, firstName, lastName } = keycard;
  const passName = formatMessage(messages.cruisePass);
  const guestName = formatFullName({ firstName, lastName });
  // The voyage id fills the bookingNumber slot of the message; without an id no such text is
  // built.
  const voyage = voyageId && formatMessage(messages.bookingNumberWithValue, { bookingNumber: voyageId });
  return (
    <Surface elevation={5}>
      <ScreenReaderPageTitle>{joinTexts(', ', passName, shipName, voyage, guestName)}</ScreenReaderPageTitle>
      <div aria-hidden>
        <H3 component="p" margin="0" fontSize="1.125rem">
          {passName}
        </H3>
        <H1 component="p" margin="0">
          {shipName}
        </H1>
        <Body3>{voyageId}</Body3>
        <H2 component="p" margin="0">
          {guestName}
        </H2>
      </div>
      <div>
        <BarcodeRow>
          <div />
          {resBoardCC && (
            <KeycardBarcode
              value={resBoardCC}
              height={40}
              margin={10}
              alt={formatMessage(messages.barcodeAlternateText)}
            />
          )}
          <Marks>
            <Body4 bold>{firstPackage(keycard)}</Body4>
            {keycard.minor && <Body4 bold>{formatMessage(messages.minorStatus)}</Body4>}
          </Marks>
        </BarcodeRow>
        <Body4>{keycard.serviceStaffName}</Body4>
      </div>
    </Surface>
  );
};
