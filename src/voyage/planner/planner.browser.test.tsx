/*
 * Browser tests that render voyage screens through `showInApp` and check what a guest can see,
 * click or focus. The actions in `past` set up the store; a test then changes it through the
 * returned `dispatch` or by clicks, and reads the page, the recorded `actions` or the state.
 * Fixtures lean on the clock of `ABOARD`, which stands at noon on 1 June 2025, so their dates and
 * times can't be moved freely. Checks with `expect.element` retry until they hold, whereas
 * `elements()` reads the page at that moment and needs the rendering to be done.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { startWaitingFor, updateNetworkState, waitForNetworkCheck } from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { refreshAllEventsSuccess, refreshEventsSuccess } from '~/core/actions/events';
import { drawerModalActions } from '~/core/actions/modals';
import { dailyPlannerActions } from '~/core/actions/planner';
import { fetchPorts } from '~/core/actions/ports';
import { bookingOutcomeUnknown, populateUserSchedule, toggleItineraryView } from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import { incrementShipTime, updateCruiseItinerary } from '~/core/actions/ship';
import { makeReservationPending } from '~/core/actions/tickets';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { parseIsoUtc } from '~/core/helpers/dates';
import { HappeningOnBoardScreen } from '../events/HappeningOnBoardScreen';
import { ShipEventRow } from '../events/ShipEventRow';
import { HomeScreenV2 } from '../home/v2/HomeScreenV2';
import { UpcomingActivity } from '../home/v2/UpcomingActivity';
import { MyItineraryScreen } from '../itinerary/list/MyItineraryScreen';
import { VOYAGE_DAY_LOADS } from '../itinerary/useVoyageDayLoad';
import { PortInfoContent } from '../ports/PortInfoContent';
import { ABOARD, ASHORE, dayRecord } from '../testing/voyageDay';
import { GroupedList } from './GroupedList';
import { ItineraryPlannerScreen } from './ItineraryPlannerScreen';
import { MyItineraryDayView } from './MyItineraryDayView';

const MINUTE = 60_000;

// At noon the three cards are still open. One minute later the 11:00 card is past and loses its
// button, while the one of 11:01 has a minute left.
test('a tick of the clock renders only the card that becomes past', async () => {
  const rendered: string[] = [];
  const activities = ['11:00', '11:01', '13:00'].map(time => ({
    id: time,
    startTime: parseIsoUtc(`2025-06-01T${time}`),
    // A getter serves as a render probe: whoever reads the title to draw a card leaves its time in
    // `rendered`. A plain string would show the same text but could not tell which cards were
    // drawn.
    get title() {
      rendered.push(time);
      return time;
    },
  }));
  const { dispatch } = showInApp(<GroupedList activities={activities} onAdd={() => {}} />, { past: ABOARD });
  expect(page.getByRole('button').elements()).toHaveLength(3);
  // Emptied in place, because the getters hold on to this very array. Without it the reads of the
  // first render would count too.
  rendered.length = 0;
  dispatch(incrementShipTime(MINUTE));
  // The comparison is exact, so a second read of the 11:00 title would fail it just as a render of
  // a neighbouring card would.
  expect(rendered).toEqual(['11:00']);
  expect(page.getByRole('button').elements()).toHaveLength(2);
});

test('an empty programme is forced once and a port is searched once while the planner is open', async () => {
  // A function, so that the second dispatch carries new arrays with equal content. An effect that
  // depends on the identity of the days then runs again, which is the case that could repeat a
  // search.
  const days = () => updateCruiseItinerary([{ date: '2025-06-01', portCode: 'SJU' }, { date: '2025-06-02' }]);
  const { dispatch, actions } = showInApp(<ItineraryPlannerScreen />, { past: [...ABOARD, days()] });
  dispatch(refreshEventsSuccess([]));
  dispatch(days());
  // Leaving the day with the port and coming back gives the planner another chance to ask for
  // `SJU` again.
  await page.getByRole('button', { name: 'Day 2' }).click();
  await page.getByRole('button', { name: 'Today' }).click();
  // Only some actions have a `force` field, hence the `in` check before it is read.
  expect(actions.filter(action => 'force' in action && action.force)).toHaveLength(1);
  expect(actions.filter(fetchPorts.match)).toHaveLength(1);
});

test.each([
  { cruise: 'this', first: 1, opensOn: 'Today' },
  { cruise: 'a future', first: 11, opensOn: 'Day 3' },
])(
  'the morning after a choice, the planner of $cruise cruise opens on $opensOn',
  async ({ first, opensOn }) => {
    // With `first` 1 the days run from 1 to 4 June and include the ship's today; with 11 they run
    // from 11 to 14 June, so the whole cruise is still ahead. Padding turns 1 into `01`, as an ISO
    // date needs.
    const days = [0, 1, 2, 3].map(index => ({ date: `2025-06-${String(first + index).padStart(2, '0')}` }));
    const { dispatch } = showInApp(<ItineraryPlannerScreen />, {
      past: [...ABOARD, updateCruiseItinerary(days)],
    });
    const resume = () => document.dispatchEvent(new Event('resume'));
    // A locator is looked up anew at each use, so `chosen` follows whichever button is pressed at
    // that time.
    const chosen = page.getByRole('button', { pressed: true });
    await page.getByRole('button', { name: 'Day 3' }).click();
    // A resume on the same day must not discard the choice; only one after the date has changed
    // may.
    resume();
    await expect.element(chosen).toHaveTextContent('Day 3');
    // A guest who is still up at midnight keeps the day.
    dispatch(incrementShipTime(13 * 60 * MINUTE));
    // Thirteen hours after noon it is 01:00 on 2 June. The new date alone leaves Day 3 selected,
    // and the resume that follows makes the planner decide again.
    await expect.element(chosen).toHaveTextContent('Day 3');
    // On the running cruise this moves the guest to the new today. On the future one there is no
    // today among the days, so Day 3 stays.
    resume();
    await expect.element(chosen).toHaveTextContent(opensOn);
  },
);

test.each([
  ['planner', ItineraryPlannerScreen],
  ['second home', HomeScreenV2],
  ['itinerary', MyItineraryScreen],
  ['programme', HappeningOnBoardScreen],
])('a read that waits for a check of the network covers nothing on the %s', (_name, Screen) => {
  const days = updateCruiseItinerary([{ date: '2025-06-01' }]);
  // Days, schedule and events are loaded beforehand, so that no screen starts out covered by a
  // first load and `before` holds its real content.
  const loaded = [days, populateUserSchedule([]), refreshAllEventsSuccess([])];
  const { dispatch } = showInApp(<Screen />, { past: [...ABOARD, ...loaded] });
  const shown = () => document.body.textContent;
  const before = shown();
  for (const name of VOYAGE_DAY_LOADS) dispatch(waitForNetworkCheck(name));
  expect(shown()).toBe(before);
  // The counter-check: a read that is really under way does change the text. Without it the test
  // would also pass if the screens ignored waiting altogether, or if the comparison could not
  // notice a cover.
  dispatch(startWaitingFor(WAITING_KEYS.GET_USER_SCHEDULE));
  expect(shown()).not.toBe(before);
});

// The stored days are the same in both cases; only the bookings of the login differ. The booking
// sails on `20250701`, which is the first stored day in compact form, and both days are then
// offered. With no booking the stored voyage stays hidden.
test.each([
  { guest: 'with a cruise ahead', bookings: [{ bookingNumber: 'B2', sailDate: '20250701' }], count: 2 },
  { guest: 'without a cruise', bookings: [], count: 0 },
])('ashore, a guest $guest finds $count days of the stored voyage', ({ bookings, count }) => {
  const days = updateCruiseItinerary([{ date: '2025-07-01' }, { date: '2025-07-02' }]);
  const login = loginSuccess({ token: 't1', principal: '1001', details: { bookings } });
  showInApp(<ItineraryPlannerScreen />, { past: [...ASHORE, login, days] });
  // Both days lie ahead, so they are labelled by number and the pattern finds them.
  expect(page.getByRole('button', { name: /^Day \d/ }).elements()).toHaveLength(count);
});

// Day 2 is chosen first, because a calendar that opened at today would show Day 1 and could not be
// told apart from one that ignores the choice.
test('the calendar opens at the chosen day', async () => {
  const days = updateCruiseItinerary([{ date: '2025-06-01' }, { date: '2025-06-02' }]);
  showInApp(<ItineraryPlannerScreen />, { past: [...ABOARD, days] });
  await page.getByRole('button', { name: 'Day 2' }).click();
  await page.getByRole('button', { name: 'Select events date' }).click();
  await expect.element(page.getByRole('dialog')).toHaveTextContent('Day 2 - Mon Jun 02 2025');
  // Names match by substring unless `exact` is set, so a longer label that contains the word would
  // match as well. Focus must have moved into the dialog once it is open.
  await expect.element(page.getByRole('button', { name: 'Close', exact: true })).toHaveFocus();
});

test('the undo of a booking opens its options, and a table explains why it cannot be cancelled', async () => {
  // The table's id is a number while `setIdToRemove` gets the string `'7'`, so the lookup has to
  // bridge the two types. Its date is 3 June although the view shows 1 June: the message must take
  // the date from the table, not from the open day.
  const table = { id: 7, name: 'Copper Grill', date: '2025-06-03', time: '19:30', passengers: ['1001'] };
  const { read } = showInApp(
    <MyItineraryDayView date="2025-06-01" days={[{ date: parseIsoUtc('2025-06-01') }]} />,
    {
      past: [
        ...ABOARD,
        populateUserSchedule([dayRecord({ DINING: [table] })]),
        dailyPlannerActions.setIdToRemove('7'),
        drawerModalActions.setModalState(true),
      ],
    },
  );
  await page.getByRole('button', { name: 'Remove from itinerary' }).click();
  // `\s` before PM also accepts the narrow no-break space that some versions of `Intl` put there;
  // a plain space in the pattern would not.
  await expect
    .element(page.getByText(/Copper Grill at 6\/3\/2025, 7:30\sPM can't be cancelled/))
    .toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // Confirming must clear the id, or the store would go on naming a booking to remove.
  expect(read(state => state.app.dailyPlanner.idToRemove)).toBeNull();
});

test('treatments that share an id come and go alone, and keep their details open', async () => {
  // Every treatment gets `serviceId` 101, and the two at 14:00 are equal in all their fields.
  // Neither the id nor the id with the time is therefore enough to tell the cards apart.
  const treatmentsAt = (...times: string[]) =>
    populateUserSchedule([
      dayRecord({
        SPA: times.map(serviceTime => ({
          serviceId: 101,
          name: `Massage ${serviceTime}`,
          serviceDate: '2025-06-01',
          serviceTime,
          description: 'Warm stones',
          bookedUsers: ['1001'],
        })),
      }),
    ]);
  const { dispatch } = showInApp(
    <MyItineraryDayView date="2025-06-01" days={[{ date: parseIsoUtc('2025-06-01') }]} />,
    { past: [...ABOARD, treatmentsAt('14:00', '14:00', '14:45')] },
  );
  const labels = () =>
    page
      .getByRole('button', { name: /Massage/ })
      .elements()
      .map(title => title.ariaLabel);
  // Opened before the schedule is replaced, since the open state is what has to survive.
  await page.getByRole('button', { name: 'Expand Massage 14:45 details' }).click();
  dispatch(treatmentsAt('14:30', '14:45'));
  // The 14:45 card moves from third to second place and is still open, while the new 14:30 card
  // starts closed. Had the state been tied to the position or to the shared id, it would be lost
  // or land on the wrong card.
  expect(labels()).toEqual(['Expand Massage 14:30 details', 'Collapse Massage 14:45 details']);
});

test('in the list, a treatment for others names its guest', async () => {
  // Gives the ids `1001` for Ann and `1002` for Hope.
  const party = ['Ann', 'Hope'].map((firstName, index) => ({
    userID: `${1001 + index}`,
    firstName,
    lastName: 'Lee',
  }));
  // The two treatments differ in `bookedUsers` alone, so the guest's name is the only thing that
  // can distinguish their rows.
  const treatments = party.map(({ userID }) => ({
    name: 'Massage',
    serviceDate: '2025-06-01',
    serviceTime: '14:00',
    bookedUsers: [userID],
  }));
  const days = updateCruiseItinerary([{ date: '2025-06-01' }]);
  const schedule = populateUserSchedule([dayRecord({ SPA: treatments })]);
  showInApp(<MyItineraryScreen />, { past: [...ABOARD, days, getPartySuccess(party), schedule] });
  const rows = page.getByRole('listitem');
  // The row of Hope's treatment is awaited first, so the list has rendered by the time the absence
  // of a name is checked on Ann's.
  await expect.element(rows.nth(1)).toHaveTextContent('Guest: Hope Lee');
  await expect.element(rows.first()).not.toHaveTextContent('Guest');
});

/**
 * A tour whose two times are both `00:07`. The date doubles as its id, so tours on different dates
 * stay distinct.
 */
const beachDay = (dateDprt: string) => ({
  idTourDprt: dateDprt,
  name: 'Beach Day',
  dateDprt,
  timeDprt: '00:07',
  meetingTime: '00:07',
  duration: 6,
  bookedUsers: ['1001'],
});

// Taken literally, six hours from 00:07 would end at 06:07, and the tour of 1 June would be past
// by noon. It must stay current for its whole day, whereas the one of 31 May is past.
test.each([
  ['2025-06-01', 'false'],
  ['2025-05-31', 'true'],
])('at noon on 1 June, a tour at leisure on %s is past: %s', async (date, isPast) => {
  showInApp(<MyItineraryDayView date={date} days={[{ date: parseIsoUtc(date) }]} />, {
    past: [...ABOARD, populateUserSchedule([dayRecord({ SHOREX: [beachDay(date)] })])],
  });
  const card = page.getByRole('listitem');
  // The text of neighbouring elements is joined without spaces, hence `leisure6 hoursBeach`.
  await expect.element(card).toHaveTextContent('At your leisure6 hoursBeach Day');
  await expect.element(card).toHaveAttribute('data-past', isPast);
  // No morning time may appear anywhere on the page, which rules out a 12:07 AM taken from the
  // record.
  expect(page.getByText(/\d\sAM/).elements()).toEqual([]);
});

test('the day card shows no arrival at midnight, which nobody entered, but the times off a glacier', async () => {
  // Both entries bear the same date and so share one day. Of their four times three are expected:
  // the `00:00` arrival is left out, while the glacier keeps both of its times although it is
  // `atSea`.
  const days = updateCruiseItinerary([
    { date: '2025-06-01', dayDescription: 'Juneau', arrivalTime: '00:00', departureTime: '08:00' },
    {
      date: '2025-06-01',
      dayDescription: 'Blue Glacier',
      atSea: true,
      arrivalTime: '10:00',
      departureTime: '13:00',
    },
  ]);
  showInApp(<ItineraryPlannerScreen />, { past: [...ABOARD, days] });
  // Waits for the first departure, because the list of times below is read once and does not
  // retry.
  await expect.element(page.getByText(/^Departing/).first()).toHaveTextContent('8:00 AM');
  const times = page
    .getByText(/^(Arriving|Departing): /)
    .elements()
    .map(({ textContent }) => textContent);
  expect(times).toEqual(['Departing: 8:00 AM', 'Arriving: 10:00 AM', 'Departing: 1:00 PM']);
});

test('the list names a tour at leisure so', async () => {
  const days = updateCruiseItinerary([{ date: '2025-06-01' }]);
  const schedule = populateUserSchedule([dayRecord({ SHOREX: [beachDay('2025-06-01')] })]);
  showInApp(<MyItineraryScreen />, { past: [...ABOARD, days, schedule] });
  await expect.element(page.getByRole('listitem')).toHaveTextContent('At your leisure');
});

test('an event whose add the ship has not yet decided can be added again on board, but not ashore', async () => {
  // The ticket belongs to the event through `request.eventId`, which equals the event's `id`. The
  // event itself still says that it is not in the itinerary.
  const ticket = { id: 'T1', type: 'MYEVENTS', request: { eventId: 'E1' } };
  const event = { id: 'E1', title: 'Trivia', addedToItinerary: false, bookingId: undefined };
  const { dispatch } = showInApp(<ShipEventRow event={event} onPress={() => {}} />, {
    past: [...ABOARD, makeReservationPending({ reservationTicket: ticket })],
  });
  const button = page.getByRole('button', { name: 'add Trivia to my itinerary' });
  await expect.element(button).toBeEnabled();
  // Only the network changes here, so the disabled button is due to being ashore and not to the
  // ticket alone.
  dispatch(updateNetworkState('CLOUD'));
  await expect.element(button).toBeDisabled();
});

test('the button that opens an event is not named after the one that adds it', async () => {
  const startTime = parseIsoUtc('2025-06-01T13:00');
  const event = { id: 'E1', title: 'Trivia', startTime, addedToItinerary: false, bookingId: undefined };
  showInApp(<ShipEventRow event={{ ...event, description: 'Six rounds' }} onPress={() => {}} />, {
    past: ABOARD,
  });
  // `exact` requires the whole name to be time and title. If the label of the add button were part
  // of it, this lookup would fail.
  await page.getByRole('button', { name: '1:00 PM Trivia', exact: true }).click();
  await expect.element(page.getByText('Six rounds')).toBeVisible();
});

const firstDay = { date: '2025-06-01', days: [{ date: parseIsoUtc('2025-06-01') }] };

// The list of all days is the same screen after `toggleItineraryView`, which is why a case may
// bring further `past` actions.
test.each([
  { where: 'the planner', content: <MyItineraryDayView {...firstDay} /> },
  { where: 'the list of a day', content: <MyItineraryScreen /> },
  { where: 'the list of all days', content: <MyItineraryScreen />, past: [toggleItineraryView()] },
  { where: 'the home card', content: <UpcomingActivity /> },
])('after a lost answer $where calls no day empty', async ({ content, past = [] }) => {
  const days = updateCruiseItinerary([{ date: '2025-06-01' }, { date: '2025-06-02' }]);
  // The only booking is on 2 June, so 1 June is empty at first and each view has an emptiness
  // message to lose.
  const tomorrow = { id: 7, name: 'Copper Grill', date: '2025-06-02', time: '19:30', passengers: ['1001'] };
  const schedule = populateUserSchedule([dayRecord({ DINING: [tomorrow] })]);
  const { dispatch } = showInApp(content, { past: [...ABOARD, days, schedule, ...past] });
  const emptiness = page.getByText(/No activities|haven't confirmed|Nothing, yet/);
  // Counted beforehand because the views differ in whether they show tomorrow's table. The same
  // count afterwards proves that the lost answer removed no stored booking.
  const booked = page.getByText('Copper Grill').elements().length;
  await expect.element(emptiness.first()).toBeVisible();
  dispatch(bookingOutcomeUnknown());
  // The notice is awaited before the emptiness messages are counted, as that count is taken only
  // once.
  await expect.element(page.getByText('unable to load').first()).toBeVisible();
  expect(emptiness.elements()).toEqual([]);
  expect(page.getByText('Copper Grill').elements()).toHaveLength(booked);
});

test('a port’s description keeps the text of its links, and neither links nor scripts', async () => {
  // An upper-case tag, a line break before its attribute and one inside its text are cases that a
  // simple text replacement would miss.
  const longDescription = '<p>See <A\nhref="/fort">the\nfort</A>.<script>x</script></p>';
  showInApp(<PortInfoContent portInfo={{ id: 'SJU', data: { longDescription } }} dayInfo={{}} />);
  // The text lookup treats the line break as a space, while `innerHTML` keeps it. The exact
  // comparison also shows that the script's own `x` is gone and not merely its tags.
  expect(page.getByText('See the fort.').element().innerHTML).toBe('See the\nfort.');
});
