/*
 * Builds the tickets of one booked event from the store and hands them to TicketScreenFrame, one
 * card for each guest. The event is chosen by the eventID of the route, and the screen sends no
 * request of its own.
 */
import { useSelector } from 'react-redux';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userEventTickets } from '~/state/voyage/eventTickets';
import { holderFields } from './holderFields';
import type { GuestTicket } from './TicketCard';
import { TicketScreenFrame } from './TicketScreenFrame';

export const EventTicketScreen = () => {
  const id = useScreenRoute().params?.eventID;
  // The route parameter is text, so a numeric id has to become text before the strict comparison
  // can match.
  const ticket = useSelector(userEventTickets).find(candidate => String(candidate.id) === id);
  // Without a matching event the guests default to an empty list, and the frame then shows its
  // message instead of cards.
  const { startTime, endTime, title, location, inventoryIds, guests = [] } = ticket ?? {};

  // Times and seating are the same on each card; barcode, holder and room belong to the guest.
  // Missing inventory ids put false in the list in place of the seating field.
  const tickets = guests.map(
    (guest, index): GuestTicket => ({
      barcodeValue: guest.onBoardCC,
      fields: [
        ...holderFields(guest, index, guests.length),
        Boolean(inventoryIds?.length) && { label: messages.seating, value: inventoryIds?.join(', ') },
        { label: messages.roomNumber, value: guest.cabin },
        { label: messages.eventTime, value: startTime?.toFormat('h:mm a') },
        { label: messages.eventEnd, value: endTime?.isValid ? endTime.toFormat('h:mm a') : undefined },
        { label: messages.pleaseNote, value: formatMessage(messages.arriveEarly), span: true },
      ],
    }),
  );

  return (
    <TicketScreenFrame
      item={messages.events}
      header={{ date: startTime?.toFormat('ccc MMM d, yyyy'), title, location }}
      tickets={tickets}
    />
  );
};
