/*
 * Shows one event as a panel that expands to its details, with a button whose look follows the
 * state of the guest's plan. The row changes nothing itself: it reads from the store whether an
 * add is pending or allowed, and hands a press with the whole event to its parent.
 */
import { useSelector } from 'react-redux';
import { formatTime } from '~/core/helpers/dates';
import { joinTexts } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import type { eventsSelectedDate } from '~/state/voyage/events';
import { isAddPending, offersAddButton } from '~/state/voyage/plannedEvents';
import { theme } from '~/theme/theme';
import { ExpansionPanel } from '~/widgets/collapsibles/ExpansionPanel';
import { EventRow } from '~/widgets/lists/EventRow';
import { Body3 } from '~/widgets/typography/Typography';
import { invitation, placeText } from '../itinerary/placeTexts';

/**
 * Derived from the selector, so the row's type follows whatever the list delivers.
 */
export type ListedEvent = ReturnType<typeof eventsSelectedDate>[number];

/**
 * Both tags can appear together. ShipEventRow asks for them for ticketed dinners only.
 */
const tagsOf = ({ allowReservation, isSoldOut }: ListedEvent) => [
  ...(allowReservation
    ? [
        {
          content: formatMessage(messages.reservationRequired),
          backgroundColor: theme.tileBadge.secondaryBackground,
        },
      ]
    : []),
  ...(isSoldOut ? [{ content: formatMessage(messages.soldOut) }] : []),
];

/** One event of the ship's programme, with the button that adds, reserves or removes it. */
export const ShipEventRow = ({
  event,
  onPress,
}: {
  event: ListedEvent;
  onPress(event: ListedEvent): void;
}) => {
  const { id, title, addedToItinerary, xDiningEvent, isAvailable } = event;
  // A planned event is not shown as pending, even if an add is still under way.
  const isPending = useSelector((state: RootState) => !addedToItinerary && isAddPending(state, id));
  // A dinner must also be available, while an ordinary event just needs an id. This limits adding
  // only: a planned event keeps its button, so a sold-out dinner can still be cancelled.
  const mayAdd = useSelector(offersAddButton) && Boolean(id) && (!xDiningEvent || isAvailable);
  // An empty description falls back to the invitation.
  const details = event.description || invitation(title, event);
  const time = formatTime(event.startTime);
  const label = addedToItinerary ? messages.removeEventFromMyItinerary : messages.addEventToMyItinerary;
  const settledType = addedToItinerary ? 'CHECKMARK' : 'ADD';
  return (
    <ExpansionPanel
      role="listitem"
      name={joinTexts(' ', time, title)}
      details={details && <Body3>{details}</Body3>}
      summary={
        <EventRow
          time={time}
          name={title}
          content={<Body3>{placeText(event)}</Body3>}
          tags={xDiningEvent && tagsOf(event)}
          hideEventButton={!addedToItinerary && !mayAdd}
          eventButton={{
            type: isPending ? 'PENDING' : settledType,
            label: formatMessage(label, { event: title }),
            disabled: isPending,
            onClick: () => onPress(event),
          }}
        />
      }
    />
  );
};
