/*
 * Tests how the store learns which ship it is on and keeps the ship's clock right through sleep,
 * restarts and wrong phone dates. Replies are given by hand, so a test decides what happens
 * between a request and its answer. `advanceTimersByTime` moves the date and fires timers, while
 * `setSystemTime` moves the date alone, as a sleeping phone or a changed date does.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { applicationResume, applicationStart, updateNetworkState } from '~/core/actions/app';
import {
  refreshShip,
  refreshShipTime,
  stopUpdatingShipTime,
  updateActiveShip,
  updateShipTime,
} from '~/core/actions/ship';
import { shipCode, shipDateTime, shipName, shipTimeObject } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { startStore } from '../testing/startStore';

const SHIP = '/shipinfo/v1.0.0/ship';
const TIME = '/shipinfo/v1.0.0/shipDateTime';
const MINUTE = 60_000;

const past = [updateNetworkState('SHIP')];
const wallClock = (state: RootState) => shipDateTime(state)?.toFormat('HH:mm');
/** It is 10:00 on board and 12:00 UTC. */
const tenOClock = { shipTimeMillis: Date.parse('2025-06-01T12:00:00Z'), shipTimeZoneOffset: -120 * MINUTE };

// The tests start 20 seconds into a minute, so the first tick is due after 40 seconds and not
// after 60.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2025-06-01T12:00:20Z') }));
test('the ship tells who it is, and then its time', () => {
  const { dispatch, request, read } = startStore({ past });
  dispatch(applicationStart());
  request(SHIP).reply({ code: 'AV', name: 'ms Averyn' });
  request(TIME).reply(tenOClock);
  expect([read(shipCode), read(shipName), read(wallClock)]).toEqual(['AV', 'ms Averyn', '10:00']);
});

// The second answer has a name but no code. The reducers would turn that into a null code and the
// name `Nobody`, so it must not reach them as an active ship.
test.each([{ code: 'PUBLIC', name: 'Public' }, { name: 'Nobody' }])(
  'the app stays with its ship when the cloud answers %o',
  answer => {
    const { dispatch, request, read } = startStore({
      past: [...past, updateActiveShip({ code: 'AV', name: 'ms Averyn' })],
    });
    dispatch(refreshShip());
    request(SHIP).reply(answer);
    expect([read(shipCode), read(shipName)]).toEqual(['AV', 'ms Averyn']);
  },
);

test('a ship that gave no answer is asked again at once', () => {
  const { dispatch, request, requests, read } = startStore({ past });
  dispatch(applicationStart());
  request(SHIP).fail(new Error('No Network'));
  dispatch(refreshShip());
  request(SHIP).reply({ code: 'AV', name: 'ms Averyn' });
  expect(read(shipCode)).toBe('AV');
  dispatch(refreshShip());
  // The two requests are the failed one and its repeat. The refresh after the good answer adds
  // none.
  expect(requests.filter(({ path }) => path === SHIP)).toHaveLength(2);
});

test('the clock runs between two answers, and through the phone’s sleep', () => {
  const { dispatch, request, requests, read } = startStore({ past });
  dispatch(updateActiveShip({ code: 'AV' }));
  request(TIME).reply(tenOClock);
  vi.advanceTimersByTime(39_999);
  expect(read(wallClock)).toBe('10:00');
  vi.advanceTimersByTime(1);
  expect(read(wallClock)).toBe('10:01');

  // The phone sleeps from 12:01 to 15:01 UTC without a tick. The next tick, at 15:02, has to add
  // 181 minutes to 10:01, which gives 13:02.
  vi.setSystemTime(Date.now() + 180 * MINUTE);
  vi.advanceTimersByTime(MINUTE);
  expect(read(wallClock)).toBe('13:02');

  vi.advanceTimersByTime(14 * MINUTE);
  expect(requests.filter(({ path }) => path === TIME)).toHaveLength(2);
});

test('a wake without a network catches up at once, also after the phone was set back', () => {
  const { dispatch, read } = startStore({ past });
  dispatch(updateShipTime(tenOClock));
  const wakeAfter = (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    dispatch(applicationResume());
    return read(wallClock);
  };
  // The phone wakes at 15:00:50, so the next tick is due in 10 seconds. A timer that kept its old
  // rhythm would miss the change of the minute.
  expect(wakeAfter(180.5)).toBe('13:00');
  vi.advanceTimersByTime(9_999);
  expect(read(wallClock)).toBe('13:00');
  vi.advanceTimersByTime(1);
  expect(read(wallClock)).toBe('13:01');
  // A second wake within the same minute adds nothing, because the first one stored the minute up
  // to which it had counted.
  expect(wakeAfter(0)).toBe('13:01');

  // The phone goes back from 15:01 to 14:01, and the ship's clock stays. An hour is far below the
  // full day from which `withRightDate` returns to the last reply.
  expect(wakeAfter(-60)).toBe('13:01');
  vi.advanceTimersByTime(5 * MINUTE);
  expect(read(wallClock)).toBe('13:06');
  expect(wakeAfter(30)).toBe('13:36');
});

test.each([
  ['runs on', [updateShipTime(tenOClock)], '13:00'],
  ['starts with it when there was none', [], '10:00'],
])(
  'an answer that waited while the phone slept is asked for again, and the clock %s',
  (_what, earlier, shown) => {
    const { dispatch, request, requests, read } = startStore({ past: [...past, ...earlier] });
    const state = () => [read(wallClock), requests.filter(({ path }) => path === TIME).length];
    dispatch(updateActiveShip({ code: 'AV' }));
    vi.setSystemTime(Date.now() + 180 * MINUTE);
    // The request left at 12:00:20 and its reply arrives at 15:00:20, so its 10:00 is three hours
    // old. A clock that already runs ignores it and shows 13:00; without one, the old time is
    // shown for now.
    request(TIME).reply(tenOClock);
    dispatch(applicationResume());
    expect(state()).toEqual([shown, 2]);
    request(TIME).fail(new Error('No Network'));
    // The failure does not start another request by itself. The third one comes from the explicit
    // refresh below.
    expect(state()).toEqual([shown, 2]);

    dispatch(refreshShipTime());
    request(TIME).reply({ ...tenOClock, shipTimeMillis: tenOClock.shipTimeMillis + 180 * MINUTE });
    expect(state()).toEqual(['13:00', 3]);
  },
);

test('a start without a network continues the clock from its last reply, whatever the phone’s date was meanwhile', () => {
  const firstRun = startStore({ past });
  firstRun.dispatch(updateActiveShip({ code: 'AV' }));
  firstRun.request(TIME).reply(tenOClock);
  // `stored` plays the phone's storage: each start begins with the time that the start before it
  // left. It is read right after the start, so later ticks are not carried over.
  let stored = firstRun.read(shipTimeObject);
  const startAt = (phoneTime: string) => {
    vi.setSystemTime(phoneTime);
    const { dispatch, read } = startStore({ past: [updateShipTime({ ...stored })] });
    dispatch(applicationStart());
    stored = read(shipTimeObject);
    return { dispatch, clock: () => read(shipDateTime)?.toFormat('yyyy-MM-dd HH:mm') };
  };
  const { clock } = startAt('2025-06-02T01:00:20Z');
  expect(clock()).toBe('2025-06-01 23:00');
  vi.advanceTimersByTime(20 * MINUTE);
  expect(clock()).toBe('2025-06-01 23:20');

  // The phone's date is a year ahead and the clock follows it. Once the date is right, the clock
  // leads by more than a day, so it is counted again from the reply: 10:00 plus 14 hours 30
  // minutes is 00:30.
  const withWrongDate = startAt('2026-06-02T02:30:00Z');
  expect(withWrongDate.clock()).toBe('2026-06-02 00:30');
  vi.setSystemTime('2025-06-02T02:30:00Z');
  withWrongDate.dispatch(applicationResume());
  expect(withWrongDate.clock()).toBe('2025-06-02 00:30');
  // The stored clock still has the wrong year here, and a start corrects it too, as it counts from
  // the reply.
  expect(startAt('2025-06-02T03:00:00Z').clock()).toBe('2025-06-02 01:00');

  // This date lies an hour before the reply, so nothing can be added. The clock resumes at the
  // stored 01:00 and ticks on to 01:05.
  const beforeReply = startAt('2025-06-01T11:00:00Z');
  vi.advanceTimersByTime(5 * MINUTE);
  expect(beforeReply.clock()).toBe('2025-06-02 01:05');

  const withLostDate = startAt('2024-06-02T04:00:00Z');
  vi.setSystemTime('2025-06-02T04:00:00Z');
  // No start or wake follows the corrected date here, so the tick alone has to put the clock
  // right: 16 hours and 1 minute after the reply it is 02:01.
  vi.advanceTimersByTime(MINUTE);
  expect(withLostDate.clock()).toBe('2025-06-02 02:01');
});

test('a static ship time advances each minute, and the server is not asked again', () => {
  const { dispatch, read, requests } = startStore({ past });
  dispatch(updateShipTime(tenOClock));
  dispatch(stopUpdatingShipTime());
  vi.advanceTimersByTime(60 * MINUTE);
  expect(read(wallClock)).toBe('11:00');
  expect(requests.filter(({ path }) => path === TIME)).toEqual([]);
});

// `1e20` is a finite number but lies outside the range of a JavaScript date, so a check of the
// type alone would let it through.
test.each([
  { ...tenOClock, shipTimeZoneOffset: '-02:00' },
  { ...tenOClock, shipTimeZoneOffset: undefined },
  { ...tenOClock, shipTimeMillis: 'noon' },
  { ...tenOClock, shipTimeMillis: 1e20 },
  {},
])('the clock reply %o is a failed request, and the last good clock stays', reply => {
  const { dispatch, request, read, actions } = startStore({ past: [...past, updateShipTime(tenOClock)] });
  dispatch(updateActiveShip({ code: 'AV' }));
  request(TIME).reply(reply);
  // The state also holds fields such as `phoneMinute`, so only those of the good reply are
  // compared.
  expect(read(shipTimeObject)).toMatchObject(tenOClock);
  expect(actions.map(({ type }) => type)).toContain('error/epicError');
});
