/*
 * Shows a day picker and the port times of the chosen day. The store holds the choice as a date
 * and a port index, from which the component finds the option to show, falling back to another
 * when the stored one is not on offer. A new choice is turned from the select's text value back
 * into its option, then stored along with requests for fresh data. The current path decides which
 * scroll position is cleared and whether the timeline button is there.
 */
import type { DateTime } from 'luxon';
import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearScrollToIndex } from '~/core/actions/app';
import { startRefreshEvents } from '~/core/actions/events';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { tapEventMyItinerary, toggleItineraryView, updateSelectedDate } from '~/core/actions/schedule';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { SCROLL_KEY_HAPPENING_ON_BOARD, SCROLL_KEY_MY_ITINERARY } from '~/core/constants/events';
import { joinTexts } from '~/core/helpers/text';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DayOption } from '~/state/types/itinerary';
import {
  appSelectedItineraryDay,
  appSelectedPortIndex,
  eventDatePickerOptions,
} from '~/state/voyage/dayPicker';
import { cruiseItineraryFromToday } from '~/state/voyage/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Select } from '~/widgets/fields/Select';
import { Icons } from '~/widgets/icons/Icons';
import { ItineraryDayTimes } from '~/widgets/info/ItineraryDayTimes';
import { SafeAreaBox } from '~/widgets/page/SafeArea';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { dayTitle } from './dayTitle';

const Background = styled(SafeAreaBox)({ background: theme.white });

/**
 * Doubling the & raises the specificity, so that the zero margin wins over a margin from a child's
 * own class. In the sideways row the gap does the spacing instead.
 */
const Column = styled('div')({
  margin: '0 auto',
  maxWidth: theme.breakpoints.mobileL,
  padding: '0.5rem 1rem',
  // All in one row leaves more room for the day itself.
  [`@media ${theme.devices.sideways}`]: {
    display: 'flex',
    alignItems: 'center',
    gap: '1rem',
    maxWidth: theme.breakpoints.tablet,
    padding: '0.25rem 1rem',
    '&& > *': { margin: 0 },
    '& select': { minHeight: '44px' },
  },
});

/**
 * The flex value matters only when the column is itself a row: this part then starts at 45% of the
 * width, may grow and does not shrink.
 */
const Row = styled('div')({ display: 'flex', flex: '1 0 45%', alignItems: 'center', gap: '0.5rem' });

// The select has this margin too.
const TimelineButton = styled(Button)({ display: 'flex', marginTop: '7px', color: theme.primary });

/**
 * Reduces a moment to its calendar day, so that two dates with different times compare as equal. A
 * missing or invalid date becomes undefined.
 */
const isoDay = (date: DateTime | null | undefined) => date?.toISODate() ?? undefined;

/** The date, followed by a number for the second port of the same date. */
const optionValue = ({ date, portIndex }: DayOption) =>
  joinTexts(' ', isoDay(date), portIndex > 0 ? String(portIndex) : null);

/** Returns a handler that refreshes the chosen day's data and scrolls its programme to the top. */
const useChooseDay = (path: string) => {
  const dispatch = useDispatch();
  return ({ date, portIndex }: DayOption) => {
    document.getElementById('scroll-container')?.scrollTo(0, 0);
    dispatch(refreshCruiseItinerary());
    // The path is in lower case, so these comparisons must be too.
    if (path === '/itinerary') {
      dispatch(tapEventMyItinerary());
      dispatch(clearScrollToIndex(SCROLL_KEY_MY_ITINERARY));
    }
    if (path === '/events') dispatch(clearScrollToIndex(SCROLL_KEY_HAPPENING_ON_BOARD));
    dispatch(fetchPurchasesAction());
    dispatch(startRefreshEvents({ force: false }));
    // The index goes along with the date, because two ports can share that date.
    dispatch(updateSelectedDate(isoDay(date), portIndex));
  };
};

/** The header's day picker with the day's port times. `children` stand above it. */
export const DatePickerSubHeader = ({ children }: { children?: ReactNode }) => {
  const dispatch = useDispatch();
  const path = useLowerCasePath();
  const chooseDay = useChooseDay(path);
  const options = useSelector(eventDatePickerOptions);
  const selected = isoDay(useSelector(appSelectedItineraryDay));
  const portIndex = useSelector(appSelectedPortIndex);
  const days = useSelector(cruiseItineraryFromToday);

  // The stored index counts within one date, so the options are narrowed to that date first. With
  // two ports on 2 March, index 1 is the second of them.
  const ports = options.filter(({ date }) => isoDay(date) === selected);
  // An index beyond the date's ports falls back to its first port, and a date that is not offered
  // to the first option of all. Only an empty list leaves nothing to show.
  const shown = ports[portIndex] ?? ports[0] ?? options[0];
  const shownDate = isoDay(shown?.date);
  // Writes the fallback date to the store, so that other readers of the selected day agree with
  // the picker. Once the two dates match, the condition stops further dispatches.
  useEffect(() => {
    if (shownDate && shownDate !== selected) dispatch(updateSelectedDate(shownDate));
  }, [dispatch, shownDate, selected]);

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!shown) return null;
  // Picks the itinerary day by its place within the date, which relies on both lists having the
  // ports of a date in the same order. If there is no such day, the picker shows without times.
  const day = days.filter(({ date }) => isoDay(date) === shownDate)[shown.portIndex];
  return (
    <Background>
      <Column>
        {children}
        <Row>
          <Select
            id="event-date-select"
            displayMargin={false}
            label={<Text message={messages.selectEventsDate} />}
            showLabel={false}
            value={optionValue(shown)}
            onChange={event => {
              // A select reports only text, so the option is found by building the same value
              // again. Values must therefore differ between options, which the port number ensures
              // for a shared date.
              const chosen = options.find(option => optionValue(option) === event.target.value);
              if (chosen) chooseDay(chosen);
            }}
            options={options.map(option => ({
              key: option.key,
              value: optionValue(option),
              title: dayTitle(option),
            }))}
          />
          {path === '/itinerary' && (
            <TimelineButton
              type="button"
              kind={BUTTON_KINDS.ICON}
              aria-label={formatMessage(messages.goItineraryTimeline)}
              onClick={() => dispatch(toggleItineraryView())}
            >
              <Icons.Itinerary width={28} height={28} />
            </TimelineButton>
          )}
        </Row>
        {day && (
          <Body2 component="div" align="center" color="secondary" margin="0.5rem 0 0">
            <ItineraryDayTimes itineraryDay={day} />
          </Body2>
        )}
      </Column>
    </Background>
  );
};
