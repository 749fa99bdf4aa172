import { type DateTime, type DurationLike, Interval } from 'luxon';

/** The calendar's zoom levels. */
export type CalendarView = 'month' | 'year' | 'decade' | 'century';

interface ViewRules {
  /** The period of one tile. */
  tile: 'day' | 'month' | 'year' | 'decade';
  tileLength: DurationLike;
  /** The period by which the arrows move. */
  length: DurationLike;
  start(date: DateTime): DateTime;
  columns: number;
  padding: string;
  text(tile: Interval<true>): string;
  /** The format of the tile's accessible name, where its text is not enough. */
  fullText?: string;
  wider?: CalendarView;
  closer?: CalendarView;
}

/** Decades and centuries begin with the year 1: 2021 to 2030. */
const startOfYears = (count: number) => (date: DateTime) =>
  date.startOf('year').set({ year: date.year - ((date.year - 1) % count) });

export const VIEWS: Readonly<Record<CalendarView, ViewRules>> = {
  month: {
    tile: 'day',
    tileLength: { days: 1 },
    length: { months: 1 },
    start: date => date.startOf('month'),
    columns: 7,
    padding: '0.5rem',
    text: ({ start }) => start.toFormat('d'),
    fullText: 'MMMM d, yyyy',
    wider: 'year',
  },
  year: {
    tile: 'month',
    tileLength: { months: 1 },
    length: { years: 1 },
    start: date => date.startOf('year'),
    columns: 4,
    padding: '1rem',
    text: ({ start }) => start.toFormat('MMM'),
    fullText: 'MMMM yyyy',
    wider: 'decade',
    closer: 'month',
  },
  decade: {
    tile: 'year',
    tileLength: { years: 1 },
    length: { years: 10 },
    start: startOfYears(10),
    columns: 5,
    padding: '0.5rem',
    text: ({ start }) => start.toFormat('yyyy'),
    wider: 'century',
    closer: 'year',
  },
  century: {
    tile: 'decade',
    tileLength: { years: 10 },
    length: { years: 100 },
    start: startOfYears(100),
    columns: 3,
    padding: '0',
    text: ({ start, end }) => `${start.year} – ${end.year - 1}`,
    closer: 'decade',
  },
};

/** The month, year, decade or century around the date. */
export const shownPeriod = (view: CalendarView, date: DateTime) => {
  const start = VIEWS[view].start(date);
  return Interval.fromDateTimes(start, start.plus(VIEWS[view].length)) as Interval<true>;
};

const daysSinceSunday = ({ weekday }: DateTime) => weekday % 7;

/** The tiles of the view. A month is shown in whole weeks, from Sunday on. */
export const tilesOf = (view: CalendarView, date: DateTime): Interval<true>[] => {
  const { start, end } = shownPeriod(view, date);
  const weeks = Interval.fromDateTimes(
    start.minus({ days: daysSinceSunday(start) }),
    end.plus({ days: (7 - daysSinceSunday(end)) % 7 }),
  );
  const shown = view === 'month' ? weeks : Interval.fromDateTimes(start, end);
  return shown.splitBy(VIEWS[view].tileLength) as Interval<true>[];
};
