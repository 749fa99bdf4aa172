/*
 * Runs the reminders of dinners, tours and events from store to phone, with a simulated plugin,
 * clock request and permission. Most tests start with the ship's clock at 06:00 on 4 May, play a
 * schedule and compare the pending texts, which begin with the hours and minutes left. Later tests
 * disturb that course with moved bookings, sleep, clock changes, a failing plugin, a sign-out or a
 * restart. Actions are played in order, and a run waits for a clock request that is still open.
 */
import { expect, test, vi } from 'vitest';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { diningReservationSuccessOffShip, populateRestaurants } from '~/core/actions/dining';
import { epicError } from '~/core/actions/errors';
import { updateUserEventAdd, updateUserEventRemove } from '~/core/actions/events';
import { syncNotifications } from '~/core/actions/notifications';
import { logoutComplete } from '~/core/actions/session';
import { refreshShipTime, updateActiveShip, updateCruiseItinerary } from '~/core/actions/ship';
import { userNotifications } from '~/state/account/account';
import { shipClockAt } from '~/state/testing';
import { syncScheduleNotifications } from './backgroundSync';
import { GUEST, scheduleOf, startOnPhone, table, tour } from './testing/phoneWithReminders';

const CLOCK_PATH = '/shipinfo/v1.0.0/shipDateTime';
const TOUR = "Ready for your adventure ashore? You're scheduled to go on Turtle Cove today.";
/**
 * Due at 09:00 on the ship, three hours after the start.
 */
const MORNING = '3:00 Your reservation at Copper Grill is today at 7:30 PM for 2. Enjoy your dinner.';
/**
 * Due 15 minutes before the table: 19:15 is 13 hours and 15 minutes after 06:00.
 */
const DINNER = '13:15 Your dining reservation is at 7:30 PM';

const restaurants = populateRestaurants([{ id: 'MAIN', data: { name: 'Main Dining Room' } }], true);
/**
 * The tours without a usable time depend on these arrivals. The one at 00:00 stands for a port
 * without an arrival time.
 */
const portCall = updateCruiseItinerary([
  { date: '2031-05-05', arrivalTime: '07:00', departureTime: '17:00' },
  { date: '2031-05-06', arrivalTime: '00:00', departureTime: '17:00' },
]);
/**
 * Formatted times can have a no-break space before AM or PM, depending on the runtime, which would
 * make equal texts differ.
 */
const plain = (texts: string[]) => texts.map(text => text.replace(/\s/g, ' '));

/** The ship's clock answers 06:00, and the schedule arrives. */
const startWith = async (...items: { type: string }[]) => {
  // The schedule comes after the clock because reminders are not scheduled until the ship's clock
  // has answered.
  const app = startOnPhone({ past: [restaurants, portCall] });
  await app.setClock();
  await app.play(scheduleOf(...items));
  return { ...app, pending: () => plain(app.pending()) };
};

// A tour is announced 90 minutes before it leaves, or before the ship arrives if it has no usable
// time: arrival at 07:00 on 5 May gives 05:30, 23:30 after the start. Without an arrival either,
// the reminder falls at 08:00 on the day of the tour, hence 2:00 and 50:00. Two tables on a day
// share one morning message, which names the earlier.
test.each([
  ['a dinner', [table()], [MORNING, DINNER]],
  [
    'two tables on a day',
    [table(), table({ id: 'D2', time: '08:00', mealPeriod: 'BREAKFAST' })],
    [
      '1:45 Your dining reservation is at 8:00 AM',
      '3:00 Your reservation at Copper Grill is today at 8:00 AM for 2. Enjoy your meal.',
      DINNER,
    ],
  ],
  ['the main dining room', [table({ restaurantKey: 'MAIN' })], [DINNER]],
  ['a ticketed table', [table({ type: 'XDINING', users: [GUEST] })], [MORNING, DINNER]],
  ['a table on the wait list', [table({ type: 'XDINING', users: [GUEST], status: 'WaitList' })], []],
  ['a table in the past', [table({ date: '2031-05-03' })], []],
  ['a tour, listed twice', [tour(), tour()], [`3:30 ${TOUR}`]],
  ['a tour without a time in port', [tour({ timeDprt: '', dateDprt: '2031-05-05' })], [`23:30 ${TOUR}`]],
  ['a tour at leisure', [tour({ timeDprt: '00:07:00', dateDprt: '2031-05-05' })], [`23:30 ${TOUR}`]],
  [
    'a tour at leisure in a port without an arrival time',
    [tour({ timeDprt: '00:07', dateDprt: '2031-05-06' })],
    [`50:00 ${TOUR}`],
  ],
  ['a tour without a time or a port call', [tour({ timeDprt: '' })], [`2:00 ${TOUR}`]],
  ['a tour on the wait list', [tour({ bookedUsers: ['1002'], waitingUsers: [GUEST] })], []],
  [
    'broken bookings beside a sound one',
    [table({ id: 'D0', time: 'soon' }), tour({ dateDprt: 'never' }), { type: 'EVENT' }, table()],
    [MORNING, DINNER],
  ],
])('reminds of %s', async (_case, items, expected) => {
  const { pending, pendingNotifications, play, actions } = await startWith(...items);
  expect(pending()).toEqual(expected);
  const first = pendingNotifications();
  await play(scheduleOf(...items));
  // The same schedule again must leave the same notifications under the same ids, neither doubled
  // nor replaced.
  expect(pendingNotifications()).toEqual(first);
  // A broken booking has to be skipped quietly. An exception would end in an epicError and could
  // cost the sound bookings their reminders.
  expect(actions.filter(epicError.match)).toEqual([]);
});

test('replaces the reminders of moved bookings, and cancels those of lost ones', async () => {
  const { pending, play } = await startWith(table(), tour());
  // The morning message stays at 09:00 and changes only its text, while the other two move with
  // their bookings: 08:00 less 90 minutes is 06:30, half an hour ahead.
  await play(scheduleOf(table({ time: '20:00' }), tour({ timeDprt: '08:00' })));
  expect(pending()).toEqual([
    `0:30 ${TOUR}`,
    MORNING.replace('7:30', '8:00'),
    '13:45 Your dining reservation is at 8:00 PM',
  ]);
  // The table is missing from this schedule, and the guest has dropped from the tour to its wait
  // list. Both count as lost.
  await play(scheduleOf(tour({ timeDprt: '08:00', bookedUsers: [], waitingUsers: [GUEST] })));
  expect(pending()).toEqual([]);
});

test('follows an added event, a removed one and a confirmed ticket without a schedule load', async () => {
  const { pending, play } = await startWith();
  const trivia = { id: 'mine', location: 'Lido', startTime: '2031-05-04T13:00:00Z', event: { id: 'E1' } };
  await play(updateUserEventAdd(trivia as never));
  expect(pending()).toEqual(['6:45 starts at 1:00 PM - Lido']);
  await play(updateUserEventRemove('E1'));
  expect(pending()).toEqual([]);

  // The confirmation brings the table in its own reply, so both dinner reminders appear although
  // no schedule has been loaded.
  const userScheduleForDay = { schedule: [{ type: 'DINING', data: [table()] }] };
  await play(diningReservationSuccessOffShip({ userScheduleForDay } as never));
  expect(pending()).toEqual([MORNING, DINNER]);
});

test('an event is reminded of once, at the time that it has now, and not while it is cancelled', async () => {
  // The item keeps its start at 22:00 throughout, and only the time inside `event` moves. The
  // expected texts follow the inner one.
  const planned = (time: string, fields: object = {}) => ({
    type: 'EVENT',
    location: 'Lido',
    startTime: '2031-05-04T22:00',
    event: { id: 'E1', startTime: `2031-05-${time}`, ...fields },
  });
  const { pending, play } = await startWith(planned('04T22:00'));
  // The steps build on each other. The last brings back the event that the third has cancelled, so
  // a cancelled reminder must not block a new one: 21:45 is 15:45 after 06:00.
  const steps = [
    [planned('04T20:30'), ['14:15 starts at 8:30 PM - Lido']],
    [planned('05T07:00'), ['24:45 starts at 7:00 AM - Lido']],
    [planned('04T22:00', { active: false }), []],
    [planned('04T22:00'), ['15:45 starts at 10:00 PM - Lido']],
  ] as const;
  for (const [item, expected] of steps) {
    await play(scheduleOf(item));
    expect(pending()).toEqual(expected);
  }
});

test('schedules nothing by the stored clock, and catches up when the clock answers', async () => {
  const { pending, play, setClock } = startOnPhone();
  await play(scheduleOf(tour()));
  expect(pending()).toEqual([]);
  // The tour's reminder is due at 09:30, so half an hour is left once the clock has answered.
  await setClock('2031-05-04T09:00');
  expect(pending()).toEqual([`0:30 ${TOUR}`]);
});

test('waits for a clock request that is under way, also one that starts during a run', async () => {
  const { pending, play, request } = await startWith();
  // The clock request starts right behind the schedule, while its run may be under way. Going by
  // the old 06:00 would give 3:30 and not the 0:30 expected below.
  await play(scheduleOf(tour()), refreshShipTime(true));
  expect(pending()).toEqual([]);
  request(CLOCK_PATH).reply(shipClockAt('2031-05-04T09:00'));
  await play();
  expect(pending()).toEqual([`0:30 ${TOUR}`]);
});

test.each([
  ['a wake-up in the background', []],
  ['a wake', [applicationResume()]],
])('counts the time that the phone has slept when the clock request of %s fails', async (_wake, actions) => {
  const { pending, play, request } = await startWith(tour());
  // Timers stand still during sleep, so the ship's clock has not ticked yet.
  vi.setSystemTime('2031-05-04T07:00Z');
  await play(...actions, refreshShipTime(true), syncNotifications());
  // With no answer, the ship's time has to come from the phone's: three hours have passed since
  // the start, so 06:00 becomes 09:00.
  request(CLOCK_PATH).fail(new Error('No Network'));
  await play();
  expect(pending()).toEqual([`0:30 ${TOUR}`]);

  // A minute of ordinary ticking must take off just that minute. If the sleep were added again,
  // the reminder would be long past.
  await vi.advanceTimersByTimeAsync(60_000);
  await play(syncNotifications());
  expect(pending()).toEqual([`0:29 ${TOUR}`]);
});

test('counts the sleep once when the app starts anew after it', async () => {
  const { pending, play, request } = await startWith(table());
  await play(refreshShipTime(true));
  request(CLOCK_PATH).reply(shipClockAt('2031-05-04T06:00'));
  vi.setSystemTime('2031-05-04T05:00Z');
  // One hour has passed since the clock answered 06:00. Counting it twice would leave 1:00 and
  // 11:15.
  await play(applicationStart(), syncNotifications());
  expect(pending()).toEqual([MORNING.replace('3:00', '2:00'), DINNER.replace('13:15', '12:15')]);
});

test('retimes a pending reminder when the ship sets its clocks back, but never repeats one that has fired', async () => {
  const { pending, play, setClock, shownNotifications, plugin } = await startWith(table());
  vi.setSystemTime('2031-05-04T07:10Z');
  // The phone has shown the morning message at 09:00, and ten minutes later the ship goes back to
  // 08:10. By its clock the message lies ahead again, but only the dinner reminder may be retimed:
  // from 08:10 to 19:15 is 11:05.
  await setClock('2031-05-04T08:10');
  await play(syncNotifications());
  const later = ['11:05 Your dining reservation is at 7:30 PM'];
  expect(pending()).toEqual(later);
  expect(shownNotifications()).toHaveLength(1);

  // Once the phone's list is empty, the next run has to restore the dinner reminder and still know
  // that the morning message has been shown.
  plugin.cancelAll();
  await play(syncNotifications());
  expect(pending()).toEqual(later);
});

test('leaves other notifications and broken entries alone, and records where all of them lead', async () => {
  const { plugin, play, read, shownNotifications } = await startWith();
  // Neither has a trigger, so both are shown at once. The second looks like an event reminder, but
  // `dataProcessed` marks it as a push message, which a run leaves alone.
  plugin.schedule([
    { id: 9001, data: { destination: '/chat' } },
    { id: 9002, data: { eventId: 'E1', notifyTime: '2031-05-04T09:00Z' }, dataProcessed: true },
  ]);
  const { getAll } = plugin;
  // Adds an entry whose data cannot be parsed and one that is null, so the run has to get past
  // both before it can schedule the tour.
  plugin.getAll = done => getAll(all => done([...all, { id: 9003, data: '{' }, null as never]));
  await play(updateActiveShip({ code: 'AV' }));
  await play(scheduleOf(tour()));
  await vi.advanceTimersByTimeAsync(31_000);
  expect(shownNotifications()).toHaveLength(2);
  // Notifications without a destination are recorded too, with undefined, and are left out here.
  const destinations = () => Object.values(read(userNotifications) ?? {}).filter(Boolean);
  await play(scheduleOf(tour()));
  expect(destinations()).toEqual(['/chat', '/account/wallet/shorexticket/81']);

  // Naming the same ship again, or PUBLIC, keeps the map. Only the move to another ship below
  // empties it.
  await play(updateActiveShip({ code: 'AV' }), updateActiveShip({ code: 'PUBLIC' }));
  expect(destinations()).toHaveLength(2);
  await play(updateActiveShip({ code: 'GA' }));
  expect(destinations()).toEqual([]);
});

test.each([
  [
    'throws',
    () => {
      throw new Error('broken');
    },
  ],
  ['never answers', () => {}],
])('a plugin that %s costs only that run', async (_case, failure) => {
  const { plugin, play, pending, actions } = await startWith();
  // Only the first call fails, so the second schedule meets a working plugin.
  vi.spyOn(plugin, 'schedule').mockImplementationOnce(failure);
  await play(scheduleOf(tour()), scheduleOf(tour()));
  // Long enough for the run to give up on a plugin that does not answer. Until then the second
  // schedule may have to wait.
  await vi.advanceTimersByTimeAsync(31_000);
  const failed = actions.filter(epicError.match).map(({ payload }) => payload.epic);
  expect(failed).toContain('updateNotificationsOnScheduleRefresh');
  expect(pending()).toHaveLength(1);
});

test('schedules nothing without the permission, and everything once it is granted', async () => {
  const { play, pending, setPermission } = await startWith();
  setPermission('refused');
  await play(scheduleOf(tour()));
  setPermission('granted');
  // Granting the permission starts no run by itself, so nothing is pending until the sync below.
  expect(pending()).toEqual([]);
  await play(syncNotifications());
  expect(pending()).toHaveLength(1);
});

test.each([0, 1, 2, 3, 4, 5])('a sign-out after %i answers of the plugin leaves nothing', async answers => {
  const { dispatch, play, pending, read } = await startWith();
  // Dispatched without `play`, which would carry the run to its end. The loop below takes it
  // forward timer by timer, so the sign-out lands at a different point of the run in each case.
  dispatch(scheduleOf(table(), tour()));
  for (let step = 0; step < answers; step++) await vi.advanceTimersToNextTimerAsync();
  await play(logoutComplete());
  expect(pending()).toEqual([]);
  // The destinations must go as well, since a run that finishes after the sign-out could write
  // them back.
  expect(read(userNotifications)).toEqual({});
});

test('the background sync ends after its last changes, even if APP_START empties the waiting list', async () => {
  const { store, play, pending, request, requests } = startOnPhone({ past: [scheduleOf(tour())] });
  // Reads the pending list at the moment the sync ends. Reading it later would not show whether
  // the sync ended too soon.
  const onFinished = vi.fn(pending);
  // Not awaited, because the sync cannot end before the requests below are answered.
  void syncScheduleNotifications(store).then(onFinished);
  await play(applicationStart());
  for (const wanted of ['/schedule', 't=notifications']) {
    // Takes the latest matching request, as the start of the app may have sent one of its own. The
    // failures show that the sync also ends without these replies.
    requests.findLast(({ path }) => path.includes(wanted))?.fail(new Error('No Network') as never);
    await play();
  }
  // The clock request is still open here, so the sync has to outlast this second start.
  await play(applicationStart());
  expect(onFinished).not.toHaveBeenCalled();

  // The answer lets the last run go ahead: at 09:00 the tour's reminder is half an hour away.
  request(CLOCK_PATH).reply(shipClockAt('2031-05-04T09:00'));
  await play();
  expect(onFinished).toHaveReturnedWith([`0:30 ${TOUR}`]);
});
