/*
 * Shows the opening page of check-in: the trip's name, a card with the booking, the list of steps
 * and a button that leads to the guest list. The exported component reads the record and the
 * booking from the store and passes them down, and the other components only render what they get.
 * Without a check-in record it renders the bare page layout, with no heading, card or action.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { mediumDate } from '~/core/helpers/dates';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { olciCheckin } from '~/state/checkin/checkin';
import type { CruiseBooking } from '~/state/types/booking';
import type { CheckInRecord } from '~/state/types/checkIn';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { hasCheckinRecord } from '../data/selectors';
import { GUEST_LIST_PATH } from '../paths';
import { CheckinPageLayout } from '../shell/CheckinPageLayout';
import { Detail, DetailsCard } from '../shell/DetailsCard';
import { CheckinHeading } from '../shell/headings';
import { CHECKIN_STEPS } from './steps';

/**
 * A single column lets each Row arrange its own pair of details. With normal wrapping, the longest
 * word sets the smallest width of a detail, which is what makes a Row wrap instead of breaking
 * words.
 */
const BookingCard = styled(DetailsCard)({ gridTemplateColumns: '1fr', overflowWrap: 'normal' });

/** With very large text, the right side goes below the left one. */
const Row = styled('div')({ display: 'flex', flexWrap: 'wrap', gap: '8px', '& > *': { flex: 1 } });

/**
 * Keeps a date on one line, so its full width counts when the Row decides whether to wrap.
 */
const Day = styled('span')({ whiteSpace: 'nowrap' });

/**
 * The two pseudo-elements draw dashed lines that share the space beside the ship. As a child of
 * Row it would grow like the dates, so its width is capped: in a row 400px wide, 18% gives 72px,
 * which wins over 96px.
 */
const Route = styled('div')({
  display: 'flex',
  alignItems: 'center',
  gap: '4px',
  minWidth: '24px',
  maxWidth: 'min(96px, 18%)',
  color: theme.primary,
  '&::before, &::after': { content: '""', flex: 1, borderTop: '1px dashed' },
  [`@media ${theme.devices.tablet}`]: { maxWidth: '192px' },
});

const StepList = styled('ul')({
  display: 'grid',
  gap: '1rem',
  margin: '1.25rem 0 0',
  padding: 0,
  color: theme.primary,
  li: { display: 'flex', alignItems: 'center', gap: '1rem' },
});

const CheckinBookingCard = ({
  booking,
  record,
}: {
  /**
   * May be null. The booking number and the ship's name then come from the record, and if that
   * lacks them too, the text for "unavailable" is shown. Dates, ports and stateroom are read from
   * the record alone.
   */
  booking: CruiseBooking | null;
  record: CheckInRecord;
}) => {
  const unavailable = formatMessage(messages.unavailable);
  return (
    <BookingCard>
      <Row>
        <Detail label={messages.booking}>
          #{booking?.bookingNumber || record.bookingNumber || unavailable}
        </Detail>
        <Detail label={messages.ship} align="right">
          {booking?.shipName || record.shipName || unavailable}
        </Detail>
      </Row>
      <Row>
        <Detail label={record.fromPortName ?? ''}>
          <Day>{mediumDate(record.sailDate)}</Day>
        </Detail>
        <Route>
          <Icons.Ship width={24} />
        </Route>
        <Detail label={record.toPortName ?? ''} align="right">
          <Day>{mediumDate(record.disembarkDate)}</Day>
        </Detail>
      </Row>
      <Row>
        <Detail label={messages.stateroomNumber}>{record.stateroomNumber}</Detail>
        <Detail label={messages.stateroomType} align="right">
          {record.stateroomType}
        </Detail>
      </Row>
    </BookingCard>
  );
};

const CheckinStepsSummary = ({ guestCount }: { guestCount: number }) => (
  <div>
    <Body2>
      <Text message={messages.OLCIGuests} values={{ guestCount, guestSpan: <b>{guestCount}</b> }} />
    </Body2>
    <StepList>
      {CHECKIN_STEPS.map(({ key, label, icon }) => {
        // JSX takes a lower-case tag for an HTML element, so the looked-up component needs a
        // capitalised name.
        const StepIcon = Icons[icon];
        return (
          <li key={key}>
            <StepIcon width="1.25rem" />
            <Body2 component="span" color="black" textTransform="capitalize">
              <Text message={label} />
            </Body2>
          </li>
        );
      })}
    </StepList>
  </div>
);

export const CheckinOverview = () => {
  const dispatch = useDispatch();
  const record = useSelector(olciCheckin);
  const booking = useSelector(nextUpcomingBooking);
  const hasRecord = useSelector(hasCheckinRecord);

  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!hasRecord) return <CheckinPageLayout />;
  return (
    <CheckinPageLayout
      action={{
        label: formatMessage(messages.continue),
        onClick: () => dispatch(navigateReplace(GUEST_LIST_PATH)),
      }}
    >
      <CheckinHeading
        title={formatMessage(messages.onlineCheckInFor)}
        subtitle={titleCase(record.itineraryName ?? '')}
      />
      <CheckinBookingCard booking={booking} record={record} />
      <CheckinStepsSummary guestCount={record.checkinGuests?.length ?? 0} />
    </CheckinPageLayout>
  );
};
