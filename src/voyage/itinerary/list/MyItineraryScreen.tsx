/*
 * Shows the guest's bookings for one day or for the whole voyage, once the state of the guest
 * allows it. The screen starts the load and then chooses between a dialog, a page for guests
 * without a cruise, and the itinerary. Within the itinerary, `Bookings` weighs what is loading,
 * missing or empty to pick placeholders, a list or a notice. A tap in a row puts its item into
 * local state, which opens the matching dialog, and closing the dialog clears it.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearScrollToIndex } from '~/core/actions/app';
import { cancelXDiningReservation } from '~/core/actions/dining';
import { cancelXDiningEvent } from '~/core/actions/events';
import { SCROLL_KEY_MY_ITINERARY } from '~/core/constants/events';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { PullToRefresh } from '~/frame/PullToRefresh';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appItineraryIsDefaultView } from '~/state/app';
import { userFeatureState, userIsSailing } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import type { DatedScheduleItem } from '~/state/types/schedule';
import { hasEventsSelectedDate } from '~/state/voyage/events';
import { userAllMyItineraryEvents, userMyItineraryEvents } from '~/state/voyage/myItinerary';
import { isOneInFlight } from '~/state/waiting';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { useIsCovered } from '~/widgets/hooks/useSettled';
import { PlaceholderRows } from '~/widgets/overlays/PlaceholderRows';
import { SafeAreaBox } from '~/widgets/page/SafeArea';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { Body1 } from '~/widgets/typography/Typography';
import { ListColumn } from '../ListColumn';
import { NoCruisePage } from '../NoCruisePage';
import { NotLoaded } from '../NotLoaded';
import { hasNoCruise, isScheduleMissing, useVoyageDayLoad } from '../useVoyageDayLoad';
import { EventChangedDialog, RemoveItemDialog } from './itemDialogs';
import { MyItineraryAllDaysView } from './MyItineraryAllDaysView';
import { MyItineraryEventList, type RowHandlers } from './MyItineraryEventList';

/**
 * Kept apart from the other loads because it covers the list even when there are bookings to show.
 */
const isCancelling = (state: RootState) =>
  isOneInFlight(state, [cancelXDiningEvent.type, cancelXDiningReservation.type]);

const isLoadingItinerary = (state: RootState) =>
  isCancelling(state) ||
  isOneInFlight(state, [WAITING_KEYS.GET_USER_ITINERARY, WAITING_KEYS.GET_USER_SCHEDULE]);

/**
 * While sailing, two lines are shown. Otherwise there is one, which invites the guest to add
 * events if the selected date has some and asks them to come back later if not.
 */
const EmptyDay = () => {
  const isSailing = useSelector(userIsSailing);
  const hasEvents = useSelector(hasEventsSelectedDate);
  const texts = isSailing
    ? [messages.haveNotConfirmedPlans, messages.addEventsToItinerary]
    : [hasEvents ? messages.addEventsToCalendar : messages.comeBackLaterForItinerary];
  return texts.map(text => (
    <Body1 key={text.id} align="center" margin="1.5rem 1rem">
      {formatMessage(text)}
    </Body1>
  ));
};

/**
 * Looks at the whole voyage, not at the selected day: the object has a key for each date with
 * bookings.
 */
const hasNoBookings = (state: RootState) => Object.keys(userAllMyItineraryEvents(state)).length === 0;

/** What has loaded stays readable while bookings may be missing from it. */
const Bookings = (handlers: RowHandlers) => {
  // Tells that bookings may be absent from what has loaded, so an empty list proves nothing while
  // it is true.
  const isMissing = useSelector(isScheduleMissing);
  const isDayView = useSelector(appItineraryIsDefaultView);
  const items = useSelector(userMyItineraryEvents);
  const isEmpty = useSelector(hasNoBookings);
  // A day without bookings is covered, because the load may bring one. The list of all days would lose its place. A
  // cancellation has no other sign of progress.
  const keepsList = !useSelector(isCancelling) && (!isDayView || items.length > 0);
  // With two bookings in the day view, `keepsList` is true during an ordinary load and false
  // during a cancellation.
  const isCovered = useIsCovered(isLoadingItinerary, keepsList);
  // A missing schedule takes precedence over the placeholders, so that the notice and whatever has
  // loaded stay in sight during another attempt.
  if (isCovered && !isMissing) return <PlaceholderRows count={3} />;
  // While the schedule is missing, an empty day passes `false` and not `EmptyDay`, which would
  // wrongly say that there are no plans. The list of all days is left out if it has no bookings at
  // all, and the notice then stands alone.
  return (
    <>
      {isDayView && (
        <MyItineraryEventList items={items} whenEmpty={!isMissing && <EmptyDay />} {...handlers} />
      )}
      {!isDayView && !(isMissing && isEmpty) && <MyItineraryAllDaysView {...handlers} />}
      {isMissing && <NotLoaded />}
    </>
  );
};

const MyItineraryView = () => {
  usePageTitle(messages.myItinerary);
  // Pulling down repeats the load that `MyItineraryScreen` starts when it opens.
  usePullRefresh('refreshData', useVoyageDayLoad({ alsoAshore: true }));
  // Holds the item whose dialog is open; `undefined` means closed. The changed event below works
  // the same way, and the two are independent.
  const [toRemove, setToRemove] = useState<DatedScheduleItem>();
  const [changed, setChanged] = useState<DatedScheduleItem>();
  const dispatch = useDispatch();
  // Keeps one identity across renders, so that opening a dialog does not render the memoised rows
  // again. `setChanged` needs no such wrapper, since React keeps state setters stable.
  const askToRemove = useCallback(
    (item: DatedScheduleItem) => {
      dispatch(clearScrollToIndex(SCROLL_KEY_MY_ITINERARY));
      setToRemove(item);
    },
    [dispatch],
  );
  return (
    <ListColumn>
      <ScreenReaderPageTitle>{formatMessage(messages.myItinerary)}</ScreenReaderPageTitle>
      <Bookings onRemove={askToRemove} onAlert={setChanged} />
      {toRemove && <RemoveItemDialog item={toRemove} onClose={() => setToRemove(undefined)} />}
      {changed && <EventChangedDialog item={changed} onClose={() => setChanged(undefined)} />}
    </ListColumn>
  );
};

/** "/itinerary" without the daily planner: the guest's bookings for one day, or for all days. */
export const MyItineraryScreen = () => {
  const featureState = useSelector(userFeatureState);
  const showsPage = useSelector(hasNoCruise);
  const load = useVoyageDayLoad({ alsoAshore: true });
  // Runs before the browser paints, so a load that begins at once can show its placeholders in the
  // first frame. It runs again if the hook returns a new function. It has to stay above the early
  // returns below, because hooks must be called in the same order on each render; the load is
  // therefore also started for guests who then see a dialog.
  useLayoutEffect(load, [load]);

  // These two states replace the whole page, so they are settled before the question of whether
  // there is a cruise.
  if (featureState === 'ON_SHIP_NO_MATCH') return <AddBookingModal />;
  if (featureState === 'ON_SHIP_UNAUTH') return <RedirectModal />;
  return (
    <PullToRefresh>
      <SafeAreaBox>{showsPage ? <NoCruisePage pageId="itinerary" /> : <MyItineraryView />}</SafeAreaBox>
    </PullToRefresh>
  );
};
