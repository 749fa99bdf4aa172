/*
 * Lists the ship's events of the selected day and handles a press on their buttons. Events decides
 * between placeholders, a load notice, an empty text and the rows; EventList starts the load, also
 * on a pull, and owns the two dialogs. A press goes from a row up to EventList, which adds the
 * event, opens the reservation screen or asks a question first. The rows change when the store
 * does, not through local state.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearScrollToIndex } from '~/core/actions/app';
import { addUserEvent, cancelXDiningEvent, removeUserEvent } from '~/core/actions/events';
import { navigatePush } from '~/core/actions/navigation';
import { ACTION_TYPES } from '~/core/actions/types';
import { SCROLL_KEY_HAPPENING_ON_BOARD } from '~/core/constants/events';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { PullToRefresh } from '~/frame/PullToRefresh';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { userDisembarkationDateIsSelected } from '~/state/voyage/dayPicker';
import { eventsSelectedDate, noEventsString } from '~/state/voyage/events';
import { isUnknownAboard } from '~/state/voyage/plannedEvents';
import { isOneInFlight } from '~/state/waiting';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { PlaceholderRows } from '~/widgets/overlays/PlaceholderRows';
import { SafeAreaBox } from '~/widgets/page/SafeArea';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body1 } from '~/widgets/typography/Typography';
import { ListColumn } from '../itinerary/ListColumn';
import { NoCruisePage } from '../itinerary/NoCruisePage';
import { NotLoaded } from '../itinerary/NotLoaded';
import {
  hasNoCruise,
  isProgrammeMissing,
  isScheduleMissing,
  useVoyageDayLoad,
} from '../itinerary/useVoyageDayLoad';
import { RemoveEventQuestion, UnknownGuestQuestion } from './dialogs';
import { type ListedEvent, ShipEventRow } from './ShipEventRow';

/**
 * Kept apart from the other loads because Events also uses it alone, to give up the current list
 * while a cancellation runs.
 */
const isCancelling = (state: RootState) => isOneInFlight(state, [cancelXDiningEvent.type]);

/**
 * Includes the cancellation, so that all three kinds of request can cover the list.
 */
const isLoadingEvents = (state: RootState) =>
  isCancelling(state) || isOneInFlight(state, [WAITING_KEYS.GET_USER_SCHEDULE, ACTION_TYPES.EVENTS_REFRESH]);

/** Ticketed dinners are offered only during the voyage. */
const isTicketingOn = (state: RootState) =>
  isFeatureOn('EVENT_TICKETING')(state) && userFeatureState(state) !== 'AUTHENTICATED';

/** Whether the schedule that marks the planned events has yet to load. */
const lacksOwnSchedule = (state: RootState) => Boolean(userInfoPrincipal(state)) && isScheduleMissing(state);

/**
 * Returns a message, not text; Events formats it.
 */
const emptyText = (state: RootState) =>
  userDisembarkationDateIsSelected(state) ? messages.emptyItineraryOnDisembarkDate : noEventsString(state);

const Events = ({ onPress }: { onPress(event: ListedEvent): void }) => {
  const isMissing = useSelector(isProgrammeMissing);
  const hasTicketing = useSelector(isTicketingOn);
  // Filtering outside the selector matters: inside, it would return a new array each time, and
  // useSelector would render again after every store change. If ticketing is off and the day has
  // nothing but ticketed dinners, the list counts as empty.
  const events = useSelector(eventsSelectedDate).filter(({ xDiningEvent }) => hasTicketing || !xDiningEvent);
  const whenEmpty = useSelector(emptyText);
  const isPlanMissing = useSelector(lacksOwnSchedule);
  // Without the schedule, a planned event would offer "add". A cancellation has no other sign of progress.
  const keepsList = !useSelector(isCancelling) && !isPlanMissing && events.length > 0;
  // Rows that may be kept are passed on as keepsList, so that a plain refresh need not replace
  // them with placeholders.
  const isCovered = useIsCovered(isLoadingEvents, keepsList);

  const placeholders = <PlaceholderRows count={6} />;
  if (isCovered) return placeholders;
  // Checked before the length, so that a programme that has not been loaded is not reported as a
  // day without events.
  if (isMissing) return <NotLoaded whileLoading={placeholders} />;
  return events.length === 0 ? (
    <Body1 align="center" margin="1.5rem 1rem">
      {formatMessage(whenEmpty)}
    </Body1>
  ) : (
    // biome-ignore lint/a11y/useSemanticElements: The panels are no `li` elements.
    <div role="list">
      {events.map((event, index) => (
        <ShipEventRow key={event.id ?? index} event={event} onPress={onPress} />
      ))}
    </div>
  );
};

const EventList = () => {
  const dispatch = useDispatch();
  const isUnknown = useSelector(isUnknownAboard);
  // Holds the event as it was when pressed, so title and ids stay the same if the list reloads
  // under the dialog. Question calls onClose before onConfirm; the removal still works because the
  // handler of that render has captured the event.
  const [toRemove, setToRemove] = useState<ListedEvent>();
  const [isAskingWho, setIsAskingWho] = useState(false);
  const load = useVoyageDayLoad({ alsoAshore: true });
  // Runs again when `load` changes its identity, not just when the list is first shown.
  useLayoutEffect(load, [load]);
  usePullRefresh('refreshData', load);
  usePageTitle(messages.happeningOnBoard);

  // The order of the checks counts. An unknown guest is asked who they are even for a planned
  // event, and a planned event leads to the removal question. Otherwise a dinner with the id E1
  // opens /events/E1/reserve, while any other event is added at once. An unplanned event without
  // an id does nothing more.
  const press = (event: ListedEvent) => {
    const { id, addedToItinerary, xDiningEvent } = event;
    dispatch(clearScrollToIndex(SCROLL_KEY_HAPPENING_ON_BOARD));
    if (isUnknown) setIsAskingWho(true);
    else if (addedToItinerary) setToRemove(event);
    else if (id)
      dispatch(xDiningEvent ? navigatePush(`/events/${encodeURIComponent(id)}/reserve`) : addUserEvent(id));
  };
  // Needs both ids, though a cancellation sends just the booking id. For an ordinary event,
  // bookingId is the id of the guest's own entry and goes out as userEventId.
  const remove = ({ id, bookingId, xDiningEvent }: ListedEvent) => {
    if (!id || !bookingId) return;
    dispatch(
      xDiningEvent
        ? cancelXDiningEvent({ bookingId })
        : removeUserEvent({ eventId: id, userEventId: bookingId }),
    );
  };

  return (
    <ListColumn>
      <ScreenReaderPageTitle>{formatMessage(messages.events)}</ScreenReaderPageTitle>
      <Events onPress={press} />
      {toRemove && (
        <RemoveEventQuestion
          eventTitle={toRemove.title}
          onConfirm={() => remove(toRemove)}
          onClose={() => setToRemove(undefined)}
        />
      )}
      {isAskingWho && <UnknownGuestQuestion onClose={() => setIsAskingWho(false)} />}
    </ListColumn>
  );
};

/** "/events" without the daily planner: the ship's events of the day that the header's picker shows. */
export const HappeningOnBoardScreen = () => (
  <PullToRefresh>
    <SafeAreaBox>{useSelector(hasNoCruise) ? <NoCruisePage pageId="events" /> : <EventList />}</SafeAreaBox>
  </PullToRefresh>
);
