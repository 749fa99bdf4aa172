/*
 * Shows the tickets of one shore excursion, one for each guest, and keeps them fresh. Opening the
 * screen and waking the phone both dispatch getShorexTicket; the data is read from the store,
 * where the shorexID of the route selects the ticket. TicketScreenFrame draws the cards, and its
 * terms button opens the drawer whose open state is kept here.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getShorexTicket } from '~/core/actions/shorex';
import { parseDateUtc } from '~/core/helpers/dates';
import { formatTicketTime } from '~/core/helpers/shorexTexts';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorexTicketData } from '~/state/purchase/shorex';
import type { ShorexTicket } from '~/state/types/shorex';
import { isWaitingFor } from '~/state/waiting';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { useOnResume } from '~/widgets/hooks/useOnResume';
import { Text } from '~/widgets/Text';
import { holderFields } from './holderFields';
import type { GuestTicket } from './TicketCard';
import { TicketScreenFrame } from './TicketScreenFrame';

/**
 * Turns "20240305" into "Tue Mar 5, 2024". Text that does not parse is shown as it came, so an
 * unexpected format still tells the guest something.
 */
const formatTicketDate = (text = '') => {
  const date = parseDateUtc(String(text), 'yyyyMd');
  return date.isValid ? date.toFormat('ccc MMM d, yyyy') : text;
};

/**
 * A given countGuests takes precedence over the length of the guest list. The meeting point spans
 * the row when there is no duration to stand beside it. A ticket without guests yields an empty
 * list.
 */
const guestTickets = ({ guests, duration, notes, ...ticket }: ShorexTicket): GuestTicket[] =>
  guests?.map((guest, index) => ({
    barcodeValue: guest.resBoardCC,
    fields: [
      ...holderFields(guest, index, ticket.countGuests ?? guests.length),
      { label: messages.ship, value: ticket.shipName },
      { label: messages.roomNumber, value: guest.cabin },
      { label: messages.meetingTime, value: formatTicketTime(ticket.meetingTimeString) },
      { label: messages.flightDepartureTime, value: formatTicketTime(ticket.departTimeString) },
      { label: messages.meetingPoint, value: ticket.meetingPoint, span: !duration },
      Boolean(duration) && {
        label: messages.duration,
        value: formatMessage(messages.durationValueHours, { duration }),
      },
      Boolean(notes) && { label: messages.pleaseNote, value: notes, span: true },
    ],
  })) ?? [];

/**
 * Fills the lineBreak slot in the terms; the second break makes the empty line between paragraphs.
 */
const BLANK_LINE = (
  <>
    <br />
    <br />
  </>
);

export const ShorexTicketScreen = () => {
  const dispatch = useDispatch();
  const id = useScreenRoute().params?.shorexID;
  // The empty object stands in until a ticket matches, so that the header and the cards can be
  // built without further checks.
  const ticket = useSelector(shorexTicketData)?.find(({ idTourDprt }) => String(idTourDprt) === id) ?? {};
  const isLoading = useSelector(isWaitingFor(getShorexTicket.type));
  const [areTermsOpen, setAreTermsOpen] = useState(false);

  // A layout effect runs before the browser paints. If the dispatch sets the waiting flag at once,
  // the first frame shows the loading state and not the message that there is no ticket.
  useLayoutEffect(() => {
    dispatch(getShorexTicket());
  }, [dispatch]);
  // The ship may have moved the meeting while the phone slept.
  useOnResume(() => dispatch(getShorexTicket()));

  return (
    <TicketScreenFrame
      item={messages.shoreExcursion}
      header={{
        date: formatTicketDate(ticket.departDateString),
        title: ticket.tourName,
        location: ticket.portName,
      }}
      tickets={guestTickets(ticket)}
      isLoading={isLoading}
      onOpenTerms={() => setAreTermsOpen(true)}
    >
      <ModalDrawer
        open={areTermsOpen}
        position={DRAWER_POSITIONS.BOTTOM}
        title={formatMessage(messages.termsAndConditions)}
        message={
          <Text message={messages.shorexTicketTermsAndConditions} values={{ lineBreak: BLANK_LINE }} />
        }
        onButtonPress={() => setAreTermsOpen(false)}
      />
    </TicketScreenFrame>
  );
};
