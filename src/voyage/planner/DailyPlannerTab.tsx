/*
 * Shows one day of the programme with its filter, upcoming and past activities, and the dialogs
 * that adding or changing an activity needs. The tab passes the date down; the list selects that
 * day's activities, already filtered by the category in the store. Pressing a card's action comes
 * back to the list, which dispatches the add, asks who the guest is or opens the options drawer.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { messages } from '~/messages/messages';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { activeEventCategory, filteredEventActivitiesByDate } from '~/state/voyage/activities';
import { isUnknownAboard } from '~/state/voyage/plannedEvents';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { UnknownGuestQuestion } from '../events/dialogs';
import { type Activity, shipEventIdOf } from '../itinerary/activities/toItineraryActivity';
import { NotLoaded } from '../itinerary/NotLoaded';
import { isProgrammeMissing } from '../itinerary/useVoyageDayLoad';
import { ActivityFilter } from './ActivityFilter';
import { GroupedList } from './GroupedList';
import { type DayProps, ItineraryDayCard } from './ItineraryDayCard';
import { EmptyText, RouteLink, SectionTitle } from './pieces';
import { RemoveOptionsDrawer, useSelectedActivity } from './RemoveOptionsDrawer';
import { addEventToItinerary } from './thunks';

/**
 * The order of the checks decides the explanation. A land tour day points to the itinerary even if
 * the programme is missing, and a missing programme is reported as not loaded before the day is
 * called empty.
 */
const NoActivities = ({ isLandTour }: { isLandTour: boolean }) => {
  // This changes only the last text: such guests are told to come back closer to the voyage, not
  // that the day has no activities.
  const isPreCruise = useSelector(userFeatureState) === 'AUTHENTICATED';
  const isMissing = useSelector(isProgrammeMissing);
  if (isLandTour) {
    return (
      <EmptyText>
        <Text
          message={messages.dailyPlannerNoActivitiesLandTour}
          values={{ button: <RouteLink to="/itinerary" label={messages.itinerary} /> }}
        />
      </EmptyText>
    );
  }
  if (isMissing) return <NotLoaded />;
  return (
    <EmptyText>
      <Text
        message={
          isPreCruise ? messages.dailyPlannerComeBackCloser : messages.dailyPlannerNoActivitiesForThisDay
        }
      />
    </EmptyText>
  );
};

/**
 * Past activities get their own list without add or options handlers, so a past card has nothing
 * to press for them.
 */
const PlannerActivityList = ({ date, isLandTour }: { date: string; isLandTour: boolean }) => {
  const dispatch = useThunkDispatch();
  const { activeEventActivities: active, pastEventActivities: past } = useSelector((state: RootState) =>
    filteredEventActivitiesByDate(state, date),
  );
  const offersFilter = useSelector(isFeatureOn('EVENT_ACTIVITY_FILTER'));
  const isFiltered = useSelector(activeEventCategory) !== 'SHOW_ALL';
  const isUnknown = useSelector(isUnknownAboard);
  const [selected, select] = useSelectedActivity();
  const [isAskingWho, setIsAskingWho] = useState(false);

  // While it is unknown who is aboard, an add opens the question and dispatches nothing, so the
  // activity is not added by that press. The callback is kept between renders because ActivityCard
  // is memoised and a new function would defeat that.
  const add = useCallback(
    (activity: Activity) =>
      isUnknown ? setIsAskingWho(true) : dispatch(addEventToItinerary(shipEventIdOf(activity))),
    [dispatch, isUnknown],
  );

  // Counts both groups, so a day whose activities are all over still shows its past list and not
  // the empty text.
  const isEmpty = active.length + past.length === 0;
  // The filter stays visible when a category matches nothing; without it the guest could not get
  // back to the full list. With SHOW_ALL and no activities there is nothing to filter, and the bar
  // is hidden.
  return (
    <>
      {offersFilter && (isFiltered || !isEmpty) && <ActivityFilter />}
      {isEmpty && <NoActivities isLandTour={isLandTour} />}
      <GroupedList activities={active} onAdd={add} onOptions={select} />
      {past.length > 0 && (
        <>
          {active.length > 0 && <Divider margin="1rem 0" />}
          <SectionTitle message={messages.pastActivities} />
          <GroupedList activities={past} latestFirst />
        </>
      )}
      {selected && <RemoveOptionsDrawer activity={selected} />}
      {isAskingWho && <UnknownGuestQuestion onClose={() => setIsAskingWho(false)} />}
    </>
  );
};

/** The ship's programme for one day. */
export const DailyPlannerTab = ({ date, days }: DayProps) => {
  usePageTitle(messages.dailyPlanner);
  // Without days nothing is rendered. The comparison with false is strict, so a day whose shipDay
  // is undefined does not count as a land tour day, while a single false among the days is enough.
  return (
    days.length > 0 && (
      <ItineraryDayCard date={date} days={days}>
        <PlannerActivityList date={date} isLandTour={days.some(({ shipDay }) => shipDay === false)} />
      </ItineraryDayCard>
    )
  );
};
