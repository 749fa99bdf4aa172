/*
 * Lists the guest's past cruises under a heading for each year, with two buttons per cruise: one
 * asks for the PDF, the other opens the statement. The bookings come from the store, but the list
 * requests nothing itself. Both buttons hand the booking to the parent through the same callback,
 * and a flag tells them apart. The parent passes back the number of the booking whose PDF is under
 * way, which turns that row's icon into a spinner.
 */
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { shipOfBooking } from '~/core/helpers/bookings';
import { joinTexts } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { pastStatementBookings } from '~/state/account/bookings';
import type { CruiseBooking } from '~/state/types/booking';
import { bareButton } from '~/theme/bareButton';
import { keyframes, styled } from '~/theme/styled';
import { buttonThemeStyles } from '~/widgets/button/buttonThemeStyles';
import { Card } from '~/widgets/cards/Card';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H1, H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { cruiseDates } from './statementText';

const Row = styled(Card)({
  display: 'grid',
  gridTemplateColumns: '1fr 5fr',
  minHeight: '92px',
  maxWidth: '400px',
  marginBottom: '1rem',
});

/**
 * The tripled selector outranks the border and radius of the button theme. The negative offset
 * draws the focus outline inside the button, so that it does not run over its neighbour or the
 * edge of the card.
 */
const squareButton = { '&&&': { border: 0, borderRadius: 0 }, '&&:focus': { outlineOffset: '-4px' } };

const PdfDownloadButton = styled('button')(bareButton, buttonThemeStyles('primaryCTA'), squareButton, {
  display: 'grid',
  placeContent: 'center',
  justifyItems: 'center',
  gap: '0.25rem',
  position: 'relative',
});

const ViewStatementButton = styled('button')(bareButton, buttonThemeStyles('secondaryCTA'), squareButton, {
  display: 'grid',
  gap: '0.25rem',
  padding: '0.75rem 1rem',
  textAlign: 'start',
  '& > :last-child': { display: 'flex', alignItems: 'center', justifyContent: 'space-between' },
});

const turn = keyframes({ to: { transform: 'rotate(1turn)' } });

/**
 * One transparent side leaves a gap in the ring. Without it the ring would look the same at every
 * angle and the turning could not be seen.
 */
const Progress = styled('span')({
  width: '24px',
  height: '24px',
  border: '3px solid currentColor',
  borderRightColor: 'transparent',
  borderRadius: '50%',
  animation: `${turn} 1s linear infinite`,
});

interface PastStatementListProps {
  /** The number of the booking whose PDF is being made. */
  pdfInProgress: string | undefined;
  /**
   * The flag asPdf is true from the download button and false from the view button.
   */
  onChoose(booking: CruiseBooking, asPdf: boolean): void;
}

const StatementRow = ({
  booking,
  pdfInProgress,
  onChoose,
}: PastStatementListProps & { booking: CruiseBooking }) => {
  const name = joinTexts(' - ', shipOfBooking(booking).name, booking.bookingNumber);
  const dates = cruiseDates(booking);
  // The visible labels are the same in every row, so the accessible labels carry the ship, the
  // booking number and the dates to tell the rows apart.
  const data = joinTexts(', ', name, dates);
  // The test for undefined matters when a booking has no number: without it, undefined would equal
  // undefined and the row would show a spinner while no PDF is being made. Only the download
  // button of the matching row is disabled, and the other buttons can still be tapped.
  const isLoading = pdfInProgress !== undefined && pdfInProgress === booking.bookingNumber;
  return (
    <Row>
      <PdfDownloadButton
        type="button"
        aria-label={formatMessage(messages.pdfDownloadButtonAccessibleLabel, { data })}
        disabled={isLoading}
        onClick={() => onChoose(booking, true)}
      >
        {isLoading ? <Progress /> : <Icons.Download width={24} />}
        <Body3 component="span" color="inherit" textTransform="uppercase">
          <Text message={messages.pdfDownloadButtonLabel} />
        </Body3>
      </PdfDownloadButton>
      <ViewStatementButton
        type="button"
        aria-label={formatMessage(messages.viewStatementButtonAccessibleLabel, { data })}
        onClick={() => onChoose(booking, false)}
      >
        <Body2 component="span" color="inherit" bold>
          {name}
        </Body2>
        <Body3 component="span" color="inherit">
          {dates}
        </Body3>
        <span>
          <Body3 component="span" color="inherit">
            <Text message={messages.viewStatement} />
          </Body3>
          <Icons.ChevRight width={16} />
        </span>
      </ViewStatementButton>
      {isLoading && (
        <ScreenReaderOnly role="alert">
          <Text message={messages.loadingPDF} />
        </ScreenReaderOnly>
      )}
    </Row>
  );
};

/**
 * The year is the first four characters of the sail date, so '20230601' gives '2023'. A missing
 * booking or date gives undefined.
 */
const sailYear = (booking?: CruiseBooking) => booking?.sailDate?.slice(0, 4);

/**
 * A heading is drawn wherever the year differs from that of the booking before. For the first row,
 * bookings[-1] is undefined, so a year of '2023' differs and gets its heading. This relies on the
 * selector's order by date: if the years were mixed, a heading would be repeated.
 */
export const PastStatementList = (props: PastStatementListProps) => {
  const bookings = useSelector(pastStatementBookings);
  return (
    <AccountPage>
      <H1>
        <Text message={messages.previousStatements} />
      </H1>
      {bookings.map((booking, index) => (
        <Fragment key={booking.bookingNumber}>
          {sailYear(booking) !== sailYear(bookings[index - 1]) && (
            <H3 component="h2" margin="1.5rem 0 0.75rem">
              {sailYear(booking)}
            </H3>
          )}
          <StatementRow booking={booking} {...props} />
        </Fragment>
      ))}
    </AccountPage>
  );
};
