/*
 * Checks in a browser what the itinerary and the programme show while the schedule loads again.
 * Each test fills the store with past actions, renders a screen and then dispatches waiting
 * actions or swipes. The waiting names stand in for real requests, so the order of
 * `startWaitingFor` and `doneWaitingFor` decides what the screen believes to be under way.
 * Together the tests separate a quiet reload, which may leave content on view, from a
 * cancellation, which must cover it.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { cancelXDiningEvent, refreshAllEventsSuccess } from '~/core/actions/events';
import { populateUserSchedule, throttledScheduleRefresh, toggleItineraryView } from '~/core/actions/schedule';
import { updateCruiseItinerary } from '~/core/actions/ship';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { PageLayout } from '~/frame/PageLayout';
import { swipe } from '~/frame/testing/swipe';
import { HappeningOnBoardScreen } from '../../events/HappeningOnBoardScreen';
import { ABOARD, dayRecord } from '../../testing/voyageDay';
import { MyItineraryScreen } from './MyItineraryScreen';

const { GET_USER_SCHEDULE } = WAITING_KEYS;

const event = { id: 'E1', title: 'Team Trivia', startTime: '2025-06-01T20:00:00' };
const programme = refreshAllEventsSuccess([event]);
/**
 * Builds the action that stores a schedule with one event at 20:00 on the given date. The ship's
 * own copy is nested as `event`, as a planned event carries it.
 */
const planned = (date: string) =>
  populateUserSchedule([
    dayRecord({ EVENT: [{ id: 'P1', title: 'Team Trivia', startTime: `${date}T20:00:00`, event }] }),
  ]);
const days = updateCruiseItinerary([{ date: '2025-06-01' }, { date: '2025-06-02' }]);
/**
 * Both plans hold the same event and differ only in the date, so `tomorrow` provides a loaded
 * schedule that leaves the first day empty.
 */
const [today, tomorrow] = [planned('2025-06-01'), planned('2025-06-02')];

// `isKept` is false where the view has no plans for the day or no schedule at all. The list of all
// days stays even when empty.
test.each([
  { name: 'a day with plans', Screen: MyItineraryScreen, past: [today], isKept: true },
  { name: 'a day without plans', Screen: MyItineraryScreen, past: [tomorrow], isKept: false },
  {
    name: 'the list of all days, even without plans',
    Screen: MyItineraryScreen,
    past: [toggleItineraryView(), populateUserSchedule([])],
    isKept: true,
  },
  { name: 'the programme', Screen: HappeningOnBoardScreen, past: [programme, today], isKept: true },
  {
    name: 'the programme without a schedule',
    Screen: HappeningOnBoardScreen,
    past: [programme],
    isKept: false,
  },
])('$name stays on view while the schedule loads again: $isKept', ({ Screen, past, isKept }) => {
  const { dispatch } = showInApp(<Screen />, { past: [...ABOARD, days, ...past] });
  const before = document.body.textContent;
  // Makes sure the screen showed real content first; otherwise two equal blank or loading screens
  // would pass as kept.
  expect(before).toMatch(/Team Trivia|confirmed any plans|Nothing, yet/);
  dispatch(startWaitingFor(GET_USER_SCHEDULE));
  expect(document.body.textContent === before).toBe(isKept);
});

test.each([MyItineraryScreen, HappeningOnBoardScreen])(
  'a cancellation covers the list until the schedule has loaded',
  Screen => {
    const { dispatch } = showInApp(<Screen />, { past: [...ABOARD, days, programme, today] });
    const row = page.getByRole('listitem');
    // The schedule request starts before the cancellation ends, so the two waits overlap without a
    // gap. The row must be gone after each step, and the last one proves that the schedule's wait
    // alone keeps the list covered.
    for (const step of [
      startWaitingFor(cancelXDiningEvent.type),
      startWaitingFor(GET_USER_SCHEDULE),
      doneWaitingFor(cancelXDiningEvent.type),
    ]) {
      dispatch(step);
      expect(row.query()).toBeNull();
    }
    // Only now is nothing awaited any more, so the row has to come back.
    dispatch(doneWaitingFor(GET_USER_SCHEDULE));
    expect(row.query()).not.toBeNull();
  },
);

test.each([
  { path: '/itinerary', Screen: MyItineraryScreen },
  { path: '/events', Screen: HappeningOnBoardScreen },
])('pulling $path down loads the schedule again', ({ path, Screen }) => {
  const { actions } = showInApp(<PageLayout header={null} content={<Screen />} footer={null} />, {
    path,
    past: [...ABOARD, days, programme, today],
  });
  // Empties the recorded actions in place, so that a request made on opening the screen cannot
  // pass for the one caused by the swipe.
  actions.length = 0;
  swipe(100, 200);
  // The pull asks without force, so it is expected to be the ordinary throttled request.
  expect(actions).toContainEqual(throttledScheduleRefresh({ force: false }));
});
