/*
 * Renders the voyage as one long page: a section for each day option, with a sticky header and the
 * bookings of its date, under a floating button that toggles the view. The ISO date joins the day
 * options to the bookings, which come from two selectors. A date with two ports occurs twice, so
 * neighbouring entries are compared to decide which section lists the bookings and which one the
 * page opens at. The row handlers are passed on to the lists unchanged.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toggleItineraryView } from '~/core/actions/schedule';
import { DressCodeTonight } from '~/dining/dressCode/DressCodeTonight';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { NO_ITEMS } from '~/state/empty';
import { eventDatePickerOptions } from '~/state/voyage/dayPicker';
import { userAllMyItineraryEvents } from '~/state/voyage/myItinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CircleButton } from '~/widgets/button/CircleButton';
import { Card } from '~/widgets/cards/Card';
import { Icons } from '~/widgets/icons/Icons';
import { ItineraryDayTimes } from '~/widgets/info/ItineraryDayTimes';
import { Body2, Body3, H3 } from '~/widgets/typography/Typography';
import { dayTitle } from '../dayTitle';
import { NotLoaded } from '../NotLoaded';
import { isScheduleMissing } from '../useVoyageDayLoad';
import { MyItineraryEventList, type RowHandlers } from './MyItineraryEventList';

/** It has no height, so that its button floats over the sticky headers. */
const Corner = styled('div')({ position: 'sticky', top: '0.5rem', zIndex: 3, height: 0, textAlign: 'right' });

const DayViewButton = styled(CircleButton)({
  display: 'inline-grid',
  placeItems: 'center',
  width: '44px',
  height: '44px',
  padding: 0,
  background: theme.primary,
  color: theme.white,
});

/**
 * Lies one layer below `Corner`, and its right padding of 4rem keeps long titles clear of the
 * button. The doubled `&&` raises the specificity, so that the left alignment wins over the styles
 * of the components inside.
 */
const DayHeader = styled('header')({
  position: 'sticky',
  top: 0,
  zIndex: 2,
  minHeight: '60px',
  margin: '0 -0.75rem 0.75rem',
  padding: '0.5rem 4rem 0.5rem 1rem',
  background: theme.white,
  borderBottom: `1px solid ${theme.dividerColor}`,
  '&& div, && p': { justifyContent: 'flex-start', textAlign: 'left' },
});

const NothingYet = styled(Card)({ marginBottom: '15px', padding: '1rem', textAlign: 'center' });

/** Every day of the voyage with the guest's bookings. It opens at today. */
export const MyItineraryAllDaysView = (handlers: RowHandlers) => {
  const dispatch = useDispatch();
  const days = useSelector(eventDatePickerOptions);
  const itemsByDate = useSelector(userAllMyItineraryEvents);
  // When the schedule is missing, an empty day must not claim that nothing is planned.
  const emptyText = useSelector(isScheduleMissing) ? messages.unableToLoadContent : messages.nothingYet;
  const todaySection = useRef<HTMLElement>(null);

  // The effect depends on this flag and not on `days`, so a refresh that brings a new array does
  // not pull the reader back to today. The page scrolls when the days first appear. If today is
  // not among them, no section holds the ref and the page stays where it is.
  const hasDays = days.length > 0;
  useEffect(() => {
    if (hasDays) todaySection.current?.scrollIntoView();
  }, [hasDays]);

  // Runs parallel to `days`, so an index fits both.
  const dates = days.map(({ date }) => date.toISODate() ?? '');
  return (
    <div>
      <Corner>
        <DayViewButton
          borderless
          type="button"
          aria-label={formatMessage(messages.goItineraryDefault)}
          onClick={() => dispatch(toggleItineraryView())}
        >
          <Icons.ItineraryStar width={24} height={24} />
        </DayViewButton>
      </Corner>
      {!hasDays && <NotLoaded />}
      {days.map((day, index) => {
        // For the dates 4, 4 and 5 May, the first section sees the same date after it and lists
        // nothing, while the second lists the bookings of both. The last section compares with
        // `undefined` and so lists its own.
        const date = dates[index] ?? '';
        // On a date with two ports, the bookings are listed once, below the second port.
        const listsItems = dates[index + 1] !== date;
        // Looks the other way: with two ports today, the page opens at the first, so that neither
        // is scrolled past.
        const opensToday = day.isToday && dates[index - 1] !== date;
        // The port is part of the key because the date alone can repeat.
        return (
          <section key={`${date}-${day.portCode}`} ref={opensToday ? todaySection : undefined}>
            <DayHeader>
              <H3 component="h2" margin="0">
                {dayTitle(day)}
              </H3>
              <Body3 component="div">
                <ItineraryDayTimes itineraryDay={day} />
              </Body3>
              {listsItems && <DressCodeTonight date={date} />}
            </DayHeader>
            {listsItems && (
              <MyItineraryEventList
                items={itemsByDate[date] ?? NO_ITEMS}
                whenEmpty={
                  <NothingYet>
                    <Body2>{formatMessage(emptyText)}</Body2>
                  </NothingYet>
                }
                {...handlers}
              />
            )}
          </section>
        );
      })}
    </div>
  );
};
