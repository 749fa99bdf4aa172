/*
 * Draws a grid of days, months, years or decades and reports the day that is clicked. Its state is
 * the zoom level and a date inside the period on show; the tiles, the columns and the bounds check
 * follow from these two through `VIEWS`, `shownPeriod` and `tilesOf`. The chosen day belongs to
 * the parent, which gets it through `onChange` and hands it back as `value`.
 */
import type { DateTime, Interval } from 'luxon';
import { useState } from 'react';
import { FLEET_CODE } from '~/settings';
import { styled } from '~/theme/styled';
import { Body4 } from '../typography/Typography';
import { CalendarNavigation } from './CalendarNavigation';
import { CalendarTile } from './CalendarTile';
import { type CalendarView, shownPeriod, tilesOf, VIEWS } from './views';

/** The view is always six weeks high, so that nothing below it moves when the month changes. */
const ViewContainer = styled('div')({ minHeight: '338px' });

const Grid = styled('div')<{ $columns: number }>(({ $columns }) => ({
  display: 'grid',
  gap: '8px',
  gridTemplateColumns: `repeat(${$columns}, minmax(0, 1fr))`,
}));

const Weekday = styled(Body4)({
  alignItems: 'center',
  display: 'flex',
  height: '40px',
  justifyContent: 'center',
  textTransform: 'uppercase',
  '& abbr': { textDecoration: 'none' },
});

interface CalendarProps {
  /** The chosen day. */
  value: DateTime;
  onChange(day: DateTime): void;
  /** The first and the last day to choose from. */
  minDate?: DateTime;
  maxDate?: DateTime;
}

const fleet = FLEET_CODE.toLowerCase();

/** A date picker. The month and the year in its header open the month, year and decade views. */
export function Calendar({ value, onChange, minDate, maxDate }: CalendarProps) {
  const [view, setView] = useState<CalendarView>('month');
  // `value` is only the starting point: a later change of it moves the mark on the chosen day, not
  // the period on show.
  const [shownDate, setShownDate] = useState(value);
  const { tile: tileKind, columns, closer } = VIEWS[view];
  const period = shownPeriod(view, shownDate);
  // In the month view the first seven tiles run from Sunday to Saturday, so the weekday headings
  // are read off them.
  const tiles = tilesOf(view, shownDate);

  // Tiles exclude their end. With `minDate` on March 3, the tile of March 2 ends at March 3, 00:00
  // and is disabled; with `maxDate` at March 17, 00:00, the 17th is enabled and the 18th is not.
  // Days of the neighbouring months fail the `contains` test.
  const isOutOfReach = ({ start, end }: Interval<true>) =>
    !period.contains(start) ||
    (minDate !== undefined && end <= minDate.startOf('day')) ||
    (maxDate !== undefined && start > maxDate);
  // Only the month view has no `closer`, so a click there is final. In the others it zooms in:
  // 2021 – 2030 leads to the decade view, with 2021 as the date on show.
  const choose = ({ start }: Interval<true>) => {
    if (!closer) return onChange(start);
    setShownDate(start);
    setView(closer);
  };

  return (
    <div data-testid={`${fleet}-calendar`}>
      <CalendarNavigation
        {...{ view, shownDate, minDate, maxDate }}
        onChangeView={setView}
        onChangeDate={setShownDate}
      />
      <ViewContainer className={`${fleet}__viewContainer`} data-testid={`calendar__${view}-view`}>
        {view === 'month' && (
          <Grid $columns={columns} data-testid="calendar__month-view__weekdays">
            {tiles.slice(0, columns).map(({ start }) => (
              <Weekday key={start.weekday} component="div" color="graphite">
                <abbr title={start.toFormat('cccc')}>{start.toFormat('ccc')}</abbr>
              </Weekday>
            ))}
          </Grid>
        )}
        <Grid $columns={columns} data-testid="calendar__content">
          {tiles.map(tile => (
            <CalendarTile
              key={tile.start.toISODate()}
              data-testid={`calendar-tile-${tileKind}`}
              view={view}
              tile={tile}
              isChosen={!closer && tile.start.hasSame(value, 'day')}
              disabled={isOutOfReach(tile)}
              onClick={() => choose(tile)}
            />
          ))}
        </Grid>
      </ViewContainer>
    </div>
  );
}
