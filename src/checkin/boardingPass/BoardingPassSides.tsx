/*
 * Renders the two sides of one boarding pass: the front with barcode, name, ship and room, and the
 * back with the details of voyage, dining, ports and transfers. Both turn the pass into a list of
 * labels and values for `PassFields`, and nearly any field of the pass may be missing. Dates and
 * times go through `passDate` and `passTime`, so they appear in UTC. Neither side holds state; the
 * front asks its parent for the flip through `onFlip`.
 */
import { formatFullName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import type { BoardingPass } from '~/state/types/booking';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Barcode } from '~/widgets/barcode/Barcode';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { PassFields } from '~/widgets/cards/PassFields';
import { Icons } from '~/widgets/icons/Icons';
import { LoyaltyLevelImage } from '~/widgets/media/LoyaltyLevelImage';
import { Text } from '~/widgets/Text';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import { passDate, passTime } from './passTimes';
import { withBrand } from './withBrand';

/**
 * Only worded in the disclaimer on the front, next to the sailing time. No time is calculated from
 * it.
 */
const MINUTES_BEFORE_SAILING = 90;

const DottedRule = styled('div')({ margin: '1rem 0', borderTop: `2px dotted ${theme.borderColor}` });

const BarcodeRow = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '1.25rem',
  marginBottom: '1.25rem',
});

const FlipButton = styled(Button)({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '0.5rem',
});

/**
 * Leaves out missing and empty parts together with their separator: `joined(' / ', 'D5', '')`
 * gives "D5" and not "D5 / ". If all parts are missing, the result is an empty string.
 */
const joined = (separator: string, ...parts: readonly (string | undefined)[]) =>
  parts.filter(Boolean).join(separator);

interface BoardingPassFrontProps {
  pass: BoardingPass;
  /**
   * Disables the flip button while the back is showing.
   */
  isFlipped: boolean;
  onFlip(): void;
}

export const BoardingPassFront = ({ pass, isFlipped, onFlip }: BoardingPassFrontProps) => {
  // Only this fleet puts the brand in front of the name. There, a missing name becomes an empty
  // string, so the brand does not stand alone; for other fleets the name is passed on as it is,
  // even when undefined.
  const shipName =
    FLEET_CODE === 'VOQ' ? withBrand(formatMessage(messages.brand), pass.shipName) : pass.shipName;
  // The values are elements and not strings, so that both stand out in bold inside the translated
  // sentence. Without a sailing time, `passTime` gives an empty string and the bold part stays
  // empty.
  const disclaimer = {
    duration: <b>{formatMessage(messages.durationValueMinutes, { duration: MINUTES_BEFORE_SAILING })}</b>,
    sailTime: <b>{passTime(pass.sailDateTime)}</b>,
  };
  return (
    <>
      {pass.glacenId && (
        <BarcodeRow>
          <LoyaltyLevelImage level={pass.corvelLevel} />
          <Barcode value={pass.glacenId} alt={formatMessage(messages.boardingPassBarcode)} />
        </BarcodeRow>
      )}
      <PassFields
        fields={[
          { label: messages.guestName, value: formatFullName(pass) },
          { label: messages.ship, value: shipName },
          Boolean(pass.priorityBoarding) && {
            label: messages.priority,
            value: titleCase(formatMessage(messages.priorityBoarding)),
          },
          { label: messages.roomNumber, value: pass.stateroomNumber },
        ]}
      />
      <FlipButton type="button" kind={BUTTON_KINDS.FLIP} disabled={isFlipped} onClick={onFlip}>
        <Text message={messages.flipForMoreInformation} />
        <Icons.Flip width={20} />
      </FlipButton>
      <Body3 align="center">
        * <Text message={messages.boardingPassSailTimeDisclaimer} values={disclaimer} />
      </Body3>
      <Body3 component={SanitizedHtml} align="center" html={formatMessage(messages.missingCheckIns)} />
    </>
  );
};

export const BoardingPassBack = ({ pass }: { pass: BoardingPass }) => {
  // Each way has its own flag: an included transfer shows its description, any other one the
  // invitation to select it. An included transfer without a description is dropped by `joined`
  // below, so it leaves no blank line.
  const transfers = [
    pass.preCruiseTransferIncluded
      ? pass.preCruiseTransferDescription
      : formatMessage(messages.selectPreCruiseTransfer),
    pass.postCruiseTransferIncluded
      ? pass.postCruiseTransferDescription
      : formatMessage(messages.selectPostCruiseTransfer),
  ];
  // `timeUpdated` is not a time of the voyage. The epic sets it to the moment at which the reply
  // arrived, in epoch milliseconds, so this is when the pass was loaded, shown in UTC.
  const created = { date: passDate(pass.timeUpdated), time: passTime(pass.timeUpdated) };
  // Handed to `PassFields` as the value of a single field, so that the text stands under its own
  // title like the other entries.
  const finePrint = (
    <>
      <SanitizedHtml html={formatMessage(messages.nonTransferableInformation, created)} />
      <SanitizedHtml html={formatMessage(messages.boardingPassFinePrint)} />
    </>
  );
  return (
    <>
      <PassFields
        fields={[
          { label: messages.userID, value: pass.corvelId },
          { label: messages.booking, value: pass.bookingNumber },
          {
            label: messages.voyageName,
            value: joined(' - ', titleCase(pass.voyageName ?? ''), pass.voyageNumber),
          },
          { label: messages.numberNights, value: pass.numberCruiseNights },
          {
            label: messages.suiteCategory,
            value: joined(' / ', pass.stateroomCategory, titleCase(pass.stateroomDeck ?? '')),
          },
          { label: messages.galaEvenings, value: pass.numberFormalNights, span: true },
          { label: messages.confirmedDining, value: pass.diningDescription },
          { label: messages.disembarkDate, value: passDate(pass.disembarkDateTime) },
          { label: messages.disembarkTime, value: passTime(pass.disembarkDateTime) },
          { label: messages.disembarkPort, value: joined('\n', pass.disembarkPort, pass.disembarkPier) },
          { label: messages.embarkPort, value: joined('\n', pass.embarkPort, pass.embarkPier) },
          { label: messages.prePostTransfer, value: joined('\n', ...transfers), span: true },
        ]}
      />
      <DottedRule />
      {pass.agencyInfo && (
        <Body2 margin="0 0 1rem">
          <Text message={messages.travelAgentInformation} values={{ agent: pass.agencyInfo }} />
        </Body2>
      )}
      <PassFields
        fields={[{ label: messages.nonTransferableInformationTitle, value: finePrint, span: true }]}
      />
    </>
  );
};
