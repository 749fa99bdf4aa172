/*
 * Shows the schedule tabs and keeps the store in step with the route. The path decides which tab
 * is open: choosing one only navigates, and the new path then gives the index that an effect
 * copies to the store. The list of tabs on offer is also written to the store by an effect and
 * read back for display.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { setItineraryOptions, tapEventMyItinerary, toggleItinerary } from '~/core/actions/schedule';
import { ON_CRUISE_STATES } from '~/core/constants/states';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { messages } from '~/messages/messages';
import { appItineraryOptions } from '~/state/app';
import { appOpeningHours } from '~/state/dining/venueHours';
import { userFeatureState } from '~/state/featureState';
import { appItineraryActiveToggle } from '~/state/voyage/dayPicker';
import { Text } from '~/widgets/Text';
import { BadgedTabSelector } from '~/widgets/tabs/BadgedTabSelector';

/** In the order in which they are shown; the index is the tab's number in the store. */
const TABS = [
  { id: 'events', index: 0, path: '/events', name: messages.events },
  { id: 'hours', index: 2, path: '/hours', name: messages.hoursName },
  { id: 'itinerary', index: 1, path: '/itinerary', name: messages.myItinerary },
];

/** The tabs for events, hours and itinerary. The store holds the open one, because the day picker depends on it. */
export const ScheduleTabsSubHeader = () => {
  const dispatch = useDispatch();
  const path = useLowerCasePath();
  const options = useSelector(appItineraryOptions);
  const storedIndex = useSelector(appItineraryActiveToggle);
  const featureState = useSelector(userFeatureState);
  const hasHours = Boolean(useSelector(appOpeningHours)?.length);

  // The cruise states offer the hours tab even before any hours are loaded; NO_NETWORK_AUTH does
  // so only if the store has some.
  const offersHours =
    ON_CRUISE_STATES.includes(featureState) || (featureState === 'NO_NETWORK_AUTH' && hasHours);
  // The order of this list does not affect the display, which filters TABS.
  useEffect(() => {
    dispatch(setItineraryOptions(['events', 'itinerary', ...(offersHours ? ['hours'] : [])]));
  }, [dispatch, offersHours]);

  // A path that belongs to no tab counts as events.
  const index = TABS.find(tab => tab.path === path)?.index ?? 0;
  useEffect(() => {
    if (index !== storedIndex) dispatch(toggleItinerary(index));
  }, [dispatch, index, storedIndex]);

  // Receives the tab's store number, not its position: hours stands second but arrives as 2, so
  // the tab is searched for and not taken from TABS by position.
  const open = (chosen: number) => {
    const tab = TABS.find(({ index }) => index === chosen);
    if (!tab) return;
    if (tab.id === 'itinerary') dispatch(tapEventMyItinerary());
    dispatch(navigateReplace(tab.path));
  };
  return (
    <BadgedTabSelector
      current={index}
      options={TABS.filter(({ id }) => options.includes(id)).map(({ index, name }) => ({
        index,
        tabProps: { tab: <Text message={name} /> },
      }))}
      toggle={open}
    />
  );
};
