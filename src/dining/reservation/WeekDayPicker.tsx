/*
 * Shows the offered days a page at a time, with arrows to turn the pages and a description of the
 * chosen day beneath. The window's width sets the number of days on a page. The chosen day belongs
 * to the caller, so the only state kept here is the page that the guest has turned to.
 */
import { useState } from 'react';
import { clamp } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { OfferedDay } from '~/state/dining/diningForm';
import { styled } from '~/theme/styled';
import { DayButton, PageArrow } from '~/widgets/button/DayPagerButtons';
import { useWindowSize } from '~/widgets/hooks/useWindowSize';
import { ItineraryDayTimes } from '~/widgets/info/ItineraryDayTimes';
import { Text } from '~/widgets/Text';
import { Body2, Body3 } from '~/widgets/typography/Typography';

/** A page has one day for every so many pixels of the window's width. */
const WIDTH_PER_DAY_PX = 75;

const Row = styled('div')({ display: 'flex', alignItems: 'center', gap: '0.25rem' });
const Days = styled('div')({ display: 'flex', flexGrow: 1, overflowX: 'auto' });
/**
 * Gives each day an even share of the row but at least 50px: four to a page take 25% each, and the
 * row scrolls sideways when they don't fit.
 */
const Cell = styled('div')<{ $perPage: number }>(({ $perPage }) => ({
  display: 'grid',
  placeItems: 'center',
  flex: `0 0 max(50px, ${100 / $perPage}%)`,
}));

interface WeekDayPickerProps {
  options: readonly OfferedDay[];
  day: OfferedDay | undefined;
  onDayChange(day: OfferedDay): void;
}

/** The days of the voyage as round buttons, page by page. Until the guest turns a page it shows the chosen day. */
export const WeekDayPicker = ({ options, day, onDayChange }: WeekDayPickerProps) => {
  // A window of 390px gives 5 days, as 390 / 75 is 5.2. The minimum of 1 prevents a division by
  // zero in very narrow windows.
  const perPage = Math.max(1, Math.floor(useWindowSize().width / WIDTH_PER_DAY_PX));
  const [turnedTo, setTurnedTo] = useState<number>();
  // Compares by identity, as `isChosen` does below, so `day` must be one of the objects in
  // `options`.
  const dayIndex = day ? options.indexOf(day) : 0;
  // Pages count from 0: 14 days at 5 to a page give 3 pages and a last page of 2. An empty list
  // would give -1, hence the minimum of 0.
  const lastPage = Math.max(0, Math.ceil(options.length / perPage) - 1);
  // A widened window can leave fewer pages than the guest has turned to. With 14 days, page 2 at 5
  // to a page becomes page 1 at 10 to a page.
  const dayOffset = clamp(0, turnedTo ?? Math.floor(dayIndex / perPage), lastPage);
  // Also numbers the buttons: page 1 at 5 to a page starts at index 5, which is shown as day 6.
  const first = dayOffset * perPage;

  // Gives `false`, which React renders as nothing, when the days don't fill a page. Exactly one
  // full page shows both arrows, disabled.
  const arrow = (step: -1 | 1) =>
    options.length >= perPage && (
      <PageArrow
        step={step}
        aria-label={formatMessage(step < 0 ? messages.previous : messages.next)}
        disabled={dayOffset === (step < 0 ? 0 : lastPage)}
        onClick={() => setTurnedTo(dayOffset + step)}
      />
    );

  return (
    <div>
      <Row>
        {arrow(-1)}
        <Days>
          {options.slice(first, first + perPage).map((option, index) => (
            <Cell key={option.date.toMillis()} $perPage={Math.min(perPage, options.length)}>
              <DayButton
                cruiseDay={first + index + 1}
                isChosen={option === day}
                disabled={option.isDisabled}
                onClick={() => onDayChange(option)}
              />
            </Cell>
          ))}
        </Days>
        {arrow(1)}
      </Row>
      {day && (
        <div aria-live="polite">
          <Body2 align="center" color="secondary" bold margin="0.5rem 0 0">
            <Text message={messages.day} /> {dayIndex + 1}, {day.date.toFormat('MMM d')} -{' '}
            {day.dayDescription}
          </Body2>
          <Body3 component="div" textTransform="uppercase">
            <ItineraryDayTimes itineraryDay={day} />
          </Body3>
        </div>
      )}
    </div>
  );
};
