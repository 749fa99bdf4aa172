/*
 * Shows what the guest has booked or planned for one day: the day card with the active items and
 * links for booking more, then a second card with the past ones. The store splits the day's items
 * into the two lists, and each item is turned into activities that are grouped by hour. An
 * activity whose options were tapped, or a booking named in the store, is passed to the drawer
 * that offers its removal.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import type { DatedScheduleItem } from '~/state/types/schedule';
import { eventByIdSelector, userMyItineraryEventsByDate } from '~/state/voyage/myItinerary';
import { isUnknownAboard } from '~/state/voyage/plannedEvents';
import { dailyPlannerRemoveId } from '~/state/voyage/schedule';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import { type Activity, toItineraryActivities } from '../itinerary/activities/toItineraryActivity';
import { NotLoaded } from '../itinerary/NotLoaded';
import { isScheduleMissing } from '../itinerary/useVoyageDayLoad';
import { GroupedList } from './GroupedList';
import { type DayProps, ItineraryDayCard } from './ItineraryDayCard';
import { DayCardBody, DayCardFrame, EmptyText, RouteLink, SectionTitle } from './pieces';
import { RemoveOptionsDrawer, useSelectedActivity } from './RemoveOptionsDrawer';

const QuickLinks = styled(Body3)({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: '1rem',
  padding: '0.75rem 0',
  color: theme.textLink,
});

/** An item keeps its activities, so that its card does not render again when another item becomes past. */
const activitiesByItem = new WeakMap<DatedScheduleItem, Activity[]>();

/**
 * The cache goes by object identity. An item that is replaced in the store is converted afresh,
 * and its old entry can be garbage collected. An item changed in place would keep its old
 * activities.
 */
const activitiesOf = (item: DatedScheduleItem) => {
  const activities = activitiesByItem.get(item) ?? toItineraryActivities([item]);
  activitiesByItem.set(item, activities);
  return activities;
};

/** The booking that the undo of an overlap warning names. */
const itemToRemove = (state: RootState) => eventByIdSelector(state, dailyPlannerRemoveId(state) ?? undefined);

const NoActivities = () => (
  <EmptyText>
    <Text
      message={messages.noActivities}
      values={{ button: <RouteLink to="/events" label={messages.dailyPlanner} /> }}
    />
  </EmptyText>
);

const MyItineraryDayContent = ({ date, days }: DayProps) => {
  const { myActiveEvents, myPastEvents } = useSelector((state: RootState) =>
    userMyItineraryEventsByDate(state, date),
  );
  // This tells an empty day from one that has not been loaded. With the schedule loaded, an empty
  // list says that there are no activities. With it missing, NotLoaded appears instead, below any
  // activities that are known, and the past card is left out unless it has something to show.
  const isMissing = useSelector(isScheduleMissing);
  const named = useSelector(itemToRemove);
  const [tapped, select] = useSelectedActivity();
  // A booking named in the store wins over the tapped card, and the first of its activities stands
  // for it. If it yields none, the tapped activity is used.
  const selected = (named && activitiesOf(named)[0]) ?? tapped;
  // An item may yield several activities, so two items with one and two give a list of three. Only
  // the active list gets the select handler, so past activities offer no removal from here.
  const [active, past] = [myActiveEvents.flatMap(activitiesOf), myPastEvents.flatMap(activitiesOf)];

  return (
    <>
      <ItineraryDayCard date={date} days={days}>
        {active.length > 0 && <SectionTitle message={messages.plannedActivities} />}
        {active.length === 0 && !isMissing && <NoActivities />}
        <GroupedList activities={active} isMyItinerary onOptions={select} />
        {isMissing && <NotLoaded />}
        <Divider margin="1rem 0" />
        <Body2 bold align="center" color="secondary">
          {formatMessage(messages.needToBook)}
        </Body2>
        <QuickLinks>
          <RouteLink to="/shorex" label={messages.kvtToursTitle} />
          <RouteLink to="/diningAndDrinks" label={messages.diningAndDrinks} />
          <RouteLink to="/spa" label={messages.spaServices} />
        </QuickLinks>
      </ItineraryDayCard>
      {(past.length > 0 || !isMissing) && (
        <DayCardFrame>
          <DayCardBody>
            <SectionTitle message={messages.pastActivities} />
            {past.length === 0 && <NoActivities />}
            <GroupedList activities={past} isMyItinerary latestFirst />
          </DayCardBody>
        </DayCardFrame>
      )}
      {selected && <RemoveOptionsDrawer activity={selected} />}
    </>
  );
};

/** What the guest has booked and planned for one day. */
export const MyItineraryDayView = (props: DayProps) => {
  usePageTitle(messages.myItinerary);
  // The selector stays in front of the other check so that it runs on every render, as hooks must.
  // A guest unknown aboard sees nothing here, and neither does anyone on a day without itinerary
  // entries.
  return !useSelector(isUnknownAboard) && props.days.length > 0 && <MyItineraryDayContent {...props} />;
};
