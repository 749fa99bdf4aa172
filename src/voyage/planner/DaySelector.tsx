/*
 * Lets the guest move between the days of the voyage, either with a row of tiles or with a
 * calendar in a drawer. The current day belongs to the parent: both ways report an ISO date
 * through changeDay, and the new currentDay then marks the tile and scrolls it into view. A tile
 * acts at once, whereas the calendar holds its choice until it is confirmed.
 */
import { DateTime } from 'luxon';
import { useEffect, useRef, useState } from 'react';
import { parseIsoUtc } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { VoyageDate } from '~/state/voyage/voyageDates';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Calendar } from '~/widgets/calendar/Calendar';
import { DaySelectPanel } from '~/widgets/calendar/DaySelectPanel';
import { BottomDrawer } from '~/widgets/dialogs/BottomDrawer';
import { Icons } from '~/widgets/icons/Icons';
import { textVariants } from '~/widgets/typography/textVariants';

const Strip = styled('div')({
  display: 'flex',
  flex: 'none',
  height: '50px',
  background: theme.white,
  borderBottom: `1px solid ${theme.dividerColor}`,
});

/**
 * The relative position makes this row the offset parent of its tiles, so their offsetLeft can be
 * used as a scroll position as it is.
 */
const Tiles = styled('div')({
  position: 'relative',
  display: 'flex',
  overflowX: 'auto',
  scrollbarWidth: 'none',
  userSelect: 'none',
  '&::-webkit-scrollbar': { display: 'none' },
});

/**
 * The row clips what overflows it, so the focus outline is drawn inside the tile. The doubled
 * selector raises its specificity above other focus styles.
 */
const Tile = styled('button')({
  ...bareButton,
  ...textVariants.body4,
  flex: 'none',
  width: '60px',
  borderRight: `1px solid ${theme.dividerColor}`,
  color: theme.primary,
  '& b': { display: 'block', fontSize: '1rem', lineHeight: 1.1 },
  '&[aria-pressed=true]': { background: theme.background, color: theme.white },
  '&&:focus': { outlineOffset: '-4px' },
});

const CalendarButton = styled(Tile)({ display: 'grid', placeItems: 'center', width: '50px' });

interface DaySelectorProps {
  /**
   * Must be in voyage order: the position gives the day number, and the first and last entries
   * limit the calendar.
   */
  dates: readonly VoyageDate[];
  /** ISO dates of the ship's calendar. */
  currentDay?: string;
  today?: string;
  changeDay(date: string): void;
}

/** The calendar's choice counts only once the guest has confirmed it, so each opening starts at the current day. */
const DayCalendar = ({ dates, currentDay, changeDay }: DaySelectorProps) => {
  // Used as the starting value at mount alone; a later change of currentDay does not move the
  // picked date. Without a current day the calendar starts at today in UTC.
  const [picked, setPicked] = useState<DateTime>(
    currentDay ? parseIsoUtc(currentDay) : DateTime.utc().startOf('day'),
  );
  // A date outside the voyage gives -1, which is raised to 0, so the panel falls back to the first
  // day. For the third date the index is 2 and the panel gets day 3.
  const index = Math.max(
    0,
    dates.findIndex(({ date }) => date === picked.toISODate()),
  );
  // With no dates the limits are undefined and the location is an empty text. The accepted day is
  // formatted like the dates in the list, so the parent can compare it with them directly.
  return (
    <>
      <Calendar
        value={picked}
        onChange={setPicked}
        minDate={dates[0]?.days[0]?.date}
        maxDate={dates.at(-1)?.days[0]?.date}
      />
      <DaySelectPanel
        dayIndex={index + 1}
        date={picked}
        location={dates[index]?.days[0]?.dayDescription ?? ''}
        onClickAcceptAndSubmit={day => changeDay(day.toFormat('yyyy-MM-dd'))}
      />
    </>
  );
};

/** A tile for each day of the voyage, and a calendar. */
export const DaySelector = ({ dates, currentDay, today, changeDay }: DaySelectorProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const tiles = useRef<HTMLDivElement>(null);
  // This is -1 when the current day is absent or not part of the voyage; no tile is marked then.
  const selectedIndex = dates.findIndex(({ date }) => date === currentDay);

  // Tiles are the row's only children, one for each date, so the index fits both lists. An index
  // of -1 finds no child and the row stays where it is. Since the effect depends on the index, the
  // guest can scroll freely until the day changes.
  useEffect(() => {
    const tile = tiles.current?.children[selectedIndex];
    if (tile instanceof HTMLElement) tiles.current?.scrollTo({ left: tile.offsetLeft, behavior: 'smooth' });
  }, [selectedIndex]);

  const calendarLabel = formatMessage(messages.selectEventsDate);
  // Today's tile shows the word for today in place of its number, but still counts: if the second
  // date is today, the next tile is day 3.
  return (
    <Strip>
      <CalendarButton
        type="button"
        aria-label={calendarLabel}
        aria-haspopup="dialog"
        onClick={() => setIsOpen(true)}
      >
        <Icons.Itinerary width={24} height={24} />
      </CalendarButton>
      <Tiles ref={tiles} role="group" aria-label={formatMessage(messages.daySelector)}>
        {dates.map(({ date }, index) => (
          <Tile key={date} type="button" aria-pressed={date === currentDay} onClick={() => changeDay(date)}>
            {date === today ? (
              formatMessage(messages.today)
            ) : (
              <>
                {formatMessage(messages.day)} <b>{index + 1}</b>
              </>
            )}
          </Tile>
        ))}
      </Tiles>
      <BottomDrawer
        drawerTitle={calendarLabel}
        isOpen={isOpen}
        onCloseHandler={() => setIsOpen(false)}
        padding="0 20px"
      >
        <DayCalendar
          dates={dates}
          currentDay={currentDay}
          changeDay={date => {
            // Reached only when the panel's choice is accepted. Closing the drawer by its own
            // handler leaves the day unchanged.
            changeDay(date);
            setIsOpen(false);
          }}
        />
      </BottomDrawer>
    </Strip>
  );
};
