/*
 * Shows the voyage one day at a time, as the guest's own itinerary or as the daily planner,
 * whichever tab the path selects. The screen works out a date from the voyage's dates, the ship's
 * date and the guest's last choice, and hands it with that day's entries to the tab's Day
 * component. What is fetched depends on the feature state, and an overlay covers the requests
 * listed for it. A tap on a tab only navigates, and the new path then changes the tab.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { cancelXDiningReservation } from '~/core/actions/dining';
import { cancelXDiningEvent, startRefreshEvents } from '~/core/actions/events';
import { navigatePush } from '~/core/actions/navigation';
import { fetchPorts } from '~/core/actions/ports';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { SCHEDULE_VIEW_ITINERARY, SCHEDULE_VIEW_PLANNER } from '~/core/constants/events';
import type { FeatureState } from '~/core/constants/states';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { LoginRequiredModal } from '~/frame/dialogs/LoginRequiredModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { PullToRefresh } from '~/frame/PullToRefresh';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { NO_ITEMS } from '~/state/empty';
import { userFeatureState } from '~/state/featureState';
import { shipDate } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { allEventActivities } from '~/state/voyage/activities';
import { voyageDates } from '~/state/voyage/voyageDates';
import { isOneInFlight } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useOnResume } from '~/widgets/hooks/useOnResume';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageColumn } from '~/widgets/page/PageColumn';
import { SafeAreaBox } from '~/widgets/page/SafeArea';
import { TAB_TYPE_LATEST, TabSelector } from '~/widgets/tabs/TabSelector';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { ListColumn } from '../itinerary/ListColumn';
import { NoCruisePage } from '../itinerary/NoCruisePage';
import { NotLoaded } from '../itinerary/NotLoaded';
import {
  hasNoCruise,
  isProgrammeMissing,
  isScheduleMissing,
  refreshShipSchedule,
  VOYAGE_DAY_LOADS,
} from '../itinerary/useVoyageDayLoad';
import { usePortSearch } from '../ports/usePortSearch';
import { DailyPlannerTab } from './DailyPlannerTab';
import { DaySelector } from './DaySelector';
import type { DayProps } from './ItineraryDayCard';
import { MyItineraryDayView } from './MyItineraryDayView';

/** The day selector and the tabs stay in place, and the open tab scrolls below them. */
const Column = styled(PageColumn)({
  background: theme.sectionBackground,
  '& > [role=tabpanel]': { flex: '1 1 0', overflow: 'hidden auto', overscrollBehaviorY: 'contain' },
});

/**
 * The order matters: the screen takes the first tab for paths that start with "/itinerary" and the
 * second for every other path.
 */
const TABS = [
  { id: SCHEDULE_VIEW_ITINERARY, page: 'itinerary', title: messages.myItinerary, Day: MyItineraryDayView },
  { id: SCHEDULE_VIEW_PLANNER, page: 'events', title: messages.dailyPlanner, Day: DailyPlannerTab },
] as const;

/**
 * The two cancel actions stand beside the loads, so the overlay also shows while a booking is
 * being cancelled.
 */
const COVERING_REQUESTS = [
  ...VOYAGE_DAY_LOADS,
  cancelXDiningEvent.type,
  cancelXDiningReservation.type,
  fetchPorts.type,
];

/**
 * As a component of its own, it keeps the subscription to running requests here, so that their
 * start and end do not render the whole screen again.
 */
const Overlay = () => (
  <LoadingOverlay display={useSelector((state: RootState) => isOneInFlight(state, COVERING_REQUESTS))} />
);

/** Ashore the planner shows what it has stored, and loads only when something has never arrived. */
const needsVoyageLoads = (state: RootState, featureState: FeatureState) =>
  featureState === 'OFF_SHIP_AUTH'
    ? isProgrammeMissing(state) || isScheduleMissing(state) || voyageDates(state).length === 0
    : featureState !== 'NO_NETWORK_AUTH' && featureState !== 'UNAUTHENTICATED';

/** Loads when the screen opens, and again when the tab, the feature state or the itinerary changes. */
const usePlannerLoads = (tabId: string) => {
  const store = useStore<RootState>();
  const featureState = useSelector(userFeatureState);
  const dates = useSelector(voyageDates);
  // A ref survives later runs of the effect, and changing it causes no render.
  const mayForce = useRef(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: A change of tab asks again for what is stale.
  useLayoutEffect(() => {
    // The programme is read when the effect runs and is not subscribed to, so its arrival does not
    // start another round of loads. The voyage's dates are a dependency, so their arrival does.
    const { dispatch, getState } = store;
    // This case has to come first, because needsVoyageLoads would also be true for this state and
    // would ask for the shipboard data.
    if (featureState === 'AUTHENTICATED') {
      dispatch(getPreCruiseItineraryAction());
      dispatch(fetchPurchasesAction());
    } else if (needsVoyageLoads(getState(), featureState)) {
      if (dates.length === 0) dispatch(refreshCruiseItinerary());
      // An empty programme can be the ship's true answer, so it forces one request only.
      dispatch(
        startRefreshEvents({ force: mayForce.current && allEventActivities(getState()).length === 0 }),
      );
      // This is cleared even if the request was not forced. With no activities stored, the first
      // run sends force as true, and a run after a change of tab sends false although the
      // programme is still empty.
      mayForce.current = false;
      dispatch(refreshShipSchedule(getState()));
    }
  }, [store, featureState, dates, tabId]);
};

/** Asks a guest whom the ship does not know to sign in or to add the booking. The programme stays readable. */
const UnknownGuestDialog = ({ isMyItinerary }: { isMyItinerary: boolean }) => {
  const featureState = useSelector(userFeatureState);
  // Only the dialog over the programme can be closed through this flag. Once closed, it stays so
  // until the component is mounted anew.
  const [isOpen, setIsOpen] = useState(true);
  if (featureState !== 'ON_SHIP_UNAUTH' && featureState !== 'ON_SHIP_NO_MATCH') return null;
  const isSignedOut = featureState === 'ON_SHIP_UNAUTH';
  // On the guest's own itinerary the two dialogs get no open flag, so they show for as long as the
  // feature state lasts.
  if (isMyItinerary) return isSignedOut ? <RedirectModal /> : <AddBookingModal />;
  return (
    <LoginRequiredModal isOpen={isOpen} setIsOpen={setIsOpen} modalType={isSignedOut ? 'login' : 'booking'} />
  );
};

const DayPanel = ({
  tab: { Day, title },
  date,
  days,
}: Partial<DayProps> & { tab: (typeof TABS)[number] }) => {
  const dispatch = useDispatch();
  const isPreCruise = useSelector(userFeatureState) === 'AUTHENTICATED';
  // In the pre-cruise state the callback returns true without sending a request.
  usePullRefresh('refreshData', () => isPreCruise || dispatch(refreshCruiseItinerary()));
  return (
    <ListColumn>
      <ScreenReaderPageTitle>{formatMessage(title)}</ScreenReaderPageTitle>
      {date ? <Day date={date} days={days ?? NO_ITEMS} /> : <NotLoaded />}
    </ListColumn>
  );
};

/** "/itinerary" and "/events" as two tabs below a day selector. */
export const ItineraryPlannerScreen = () => {
  const store = useStore<RootState>();
  const { dispatch } = store;
  const tab = useLowerCasePath().startsWith('/itinerary') ? TABS[0] : TABS[1];
  const showsPage = useSelector(hasNoCruise);
  const dates = useSelector(voyageDates);
  const today = useSelector(shipDate)?.toISODate() ?? undefined;
  // "on" is the ship's date when the choice was made, which tells a choice of today from one of an
  // earlier day. A choice outranks today, and today outranks the first day of the voyage.
  const [chosen, setChosen] = useState<{ date: string; on: string | undefined }>();
  const column = useRef<HTMLDivElement>(null);

  // Before sailing, today is no day of the voyage, and the screen opens on the first one.
  const date =
    dates.length > 0 ? (chosen ?? dates.find(day => day.date === today) ?? dates[0])?.date : undefined;
  // This is undefined while the voyage has no dates, or if the chosen date is no longer among
  // them. DayPanel then shows NotLoaded without a date, or the day with no entries.
  const days = dates.find(day => day.date === date)?.days;
  usePlannerLoads(tab.id);
  usePortSearch(showsPage ? NO_ITEMS : (days ?? NO_ITEMS));

  // Both days are shown in the same scrolling panel, so without the reset a new day would open at
  // the offset of the old one. The day selector leaves "on" to its default, while the resume
  // handler passes the date it has just read.
  const changeDay = (day: string, on = today) => {
    column.current?.querySelector('[role=tabpanel]')?.scrollTo(0, 0);
    setChosen({ date: day, on });
  };

  // The morning after a choice, the screen opens on the new day. Before sailing, today is no day of the voyage.
  useOnResume(() => {
    // The date comes from the store because the rendered "today" may be older than the pause. Say
    // the guest chose day 5 on day 3 and resumes on day 4: 3 differs from 4, so the screen moves
    // to day 4 and records 4, and further resumes that day change nothing. Without a choice there
    // is nothing to do, as the date follows today by itself.
    const now = shipDate(store.getState())?.toISODate();
    if (now && chosen && chosen.on !== now && dates.some(day => day.date === now)) changeDay(now, now);
  });

  // Every tab option receives this same element, built for the tab in the path, so a tab's content
  // changes with the navigation and not with the tap itself.
  const content = (
    <PullToRefresh>
      <SafeAreaBox>
        {showsPage ? <NoCruisePage pageId={tab.page} /> : <DayPanel tab={tab} date={date} days={days} />}
      </SafeAreaBox>
    </PullToRefresh>
  );
  return (
    <Column ref={column}>
      <Overlay />
      <UnknownGuestDialog isMyItinerary={tab.id === SCHEDULE_VIEW_ITINERARY} />
      {!showsPage && <DaySelector dates={dates} currentDay={date} today={today} changeDay={changeDay} />}
      <TabSelector
        tabType={TAB_TYPE_LATEST}
        variant="fullWidth"
        stateValue={tab.id}
        setStateValue={id =>
          dispatch(navigatePush(id === SCHEDULE_VIEW_ITINERARY ? '/itinerary' : '/events'))
        }
        tabOptions={TABS.map(({ id, title }) => ({ id, title: formatMessage(title), padding: '0', content }))}
      />
    </Column>
  );
};
