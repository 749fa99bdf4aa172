/*
 * Puts a day select above the list of venue hours. The choice is not kept locally: it is written
 * to the app's selected day, from which the list below takes its venues. If that day is not among
 * the options, the first option is shown and written back to the store. Choosing a day also
 * refreshes the itinerary, purchases and events.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { startRefreshEvents } from '~/core/actions/events';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { updateSelectedDate } from '~/core/actions/schedule';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DayOption } from '~/state/types/itinerary';
import { appSelectedItineraryDay, eventDatePickerOptions } from '~/state/voyage/dayPicker';
import { Select } from '~/widgets/fields/Select';
import { Text } from '~/widgets/Text';
import { H1 } from '~/widgets/typography/Typography';
import { VenueHoursList } from './VenueHoursList';
import { venueHoursTitle } from './venueHours';

/**
 * The ISO date is the value that gets compared with the selected day and dispatched. The title
 * joins "today" or the weekday, month and day number with whether the ship is at sea or in port.
 */
const toOption = ({ key, date, isToday, atSea }: DayOption) => ({
  key,
  value: date.toISODate() ?? '',
  title: [
    isToday ? formatMessage(messages.today) : date.toFormat('cccc, LLLL d'),
    formatMessage(atSea ? messages.atSea : messages.inPort),
  ].join(' - '),
});

/** The content of the planner's "Venue Hours" dialog. Its day is the app's selected day. */
export const VenueHoursModalBody = () => {
  const dispatch = useDispatch();
  const options = useSelector(eventDatePickerOptions).map(toOption);
  const selected = useSelector(appSelectedItineraryDay)?.toISODate() ?? undefined;
  // Undefined only when there are no options at all, as the first one stands in for a missing
  // match.
  const shown = (options.find(({ value }) => value === selected) ?? options[0])?.value;

  // Brings the store in line with what the select shows, or the list would follow another day than
  // the select. Once the two agree nothing more is dispatched, so the effect cannot loop.
  useEffect(() => {
    if (shown !== selected) dispatch(updateSelectedDate(shown));
  }, [dispatch, shown, selected]);

  // Scrolls back to the top first, if the scroll container exists, because the new day's list
  // starts there. The change of date also triggers the dress-code request for that day.
  const chooseDay = (day: string) => {
    document.getElementById('scroll-container')?.scrollTo(0, 0);
    dispatch(refreshCruiseItinerary());
    dispatch(fetchPurchasesAction());
    dispatch(startRefreshEvents({ force: false }));
    dispatch(updateSelectedDate(day));
  };

  // Comes after the effect, since hooks must run on each render.
  if (!shown) return null;
  return (
    <>
      <H1 align="center" margin="0 0 1rem">
        {venueHoursTitle()}
      </H1>
      <Select
        id="venue-hours-select"
        label={<Text message={messages.selectEventsDate} />}
        showLabel={false}
        displayMargin={false}
        options={options}
        value={shown}
        onChange={event => chooseDay(event.target.value)}
      />
      <VenueHoursList inDialog />
    </>
  );
};
