import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationPause, updateNetworkState } from '~/core/actions/app';
import { crewGetPartySuccess, crewPopulateUserSchedule } from '~/core/actions/crew';
import { navigatePush } from '~/core/actions/navigation';
import { fetchPurchasesAction, paymentOutcomeUnknown } from '~/core/actions/purchase';
import {
  bookingOutcomeUnknown,
  rereadSchedule,
  startScheduleRefresh,
  tapEventMyItinerary,
  throttledScheduleRefresh,
} from '~/core/actions/schedule';
import { loginSuccess } from '~/core/actions/session';
import { isScheduleOutdated } from '~/state/voyage/schedule';
import { ABOARD, dayRecord, SCHEDULE_PATH, TODAY } from '../testing/voyageDay';
import { EMPTY_SCHEDULE, mergeDaySchedule, normalizeUserSchedule } from './normalizeUserSchedule';

test('items get the derived fields of their type', () => {
  const schedule = normalizeUserSchedule(
    [
      dayRecord({
        SHOREX: [{ idTourDprt: 456, idBlockMgmt: 123 }, { idTourDprt: 7 }],
        DINING_EVENT: [{ serviceDate: '2024-05-02' }],
        TOUR_EVENT: [{ date: '2024-05-02', portCode: 'XYZ', tourEvents: [{ type: 'HOTEL' }, null] }],
      }),
    ],
    [{ id: '1001' }],
  );
  expect(schedule).toMatchObject({
    SHOREX: [{ type: 'SHOREX', idTourDprt: 123 }, { idTourDprt: 7 }],
    DINING_EVENT: [{ date: '2024-05-02', guests: ['1001'], restaurantKey: 'VELMO' }],
    TOUR_EVENT: [
      {
        id: '2024-05-02XYZ',
        tourEvents: [
          { type: 'TOUR_EVENT', subType: 'HOTEL', portCode: 'XYZ', date: '2024-05-02T23:59:59.999Z' },
        ],
      },
    ],
  });
});

test('a broken item or an unknown type costs only that item', () => {
  const days = [
    null,
    { schedule: 'none' },
    dayRecord({
      EXCURSION: [{ id: 1 }],
      SHOREX: [{ dateDprt: 7 }],
      SPA: [null, { bookedUsers: '1001' }, { name: {} }, { serviceId: 2 }],
    }),
  ];
  expect(normalizeUserSchedule(days)).toEqual({ ...EMPTY_SCHEDULE, SPA: [{ type: 'SPA', serviceId: 2 }] });
});

test('a dropped item is reported without the names of its guests', () => {
  const logEvent = vi.fn();
  vi.stubGlobal('window', { phone: { device: { platform: 'iOS' }, push: { logEvent } } });
  normalizeUserSchedule([dayRecord({ DINNER: [{ id: 'M1', guestNames: ['Ann Lee'] }] })]);
  expect(logEvent).toHaveBeenCalledWith(
    'CAUGHT_REDUX_EXCEPTION',
    expect.objectContaining({ type: 'DINNER', event: 'M1', error: 'The type is unknown' }),
  );
});

test('a confirmed day adds what is new, and knows a held excursion by its block', () => {
  const held = { idTourDprt: 456, idBlockMgmt: 123 };
  const merged = mergeDaySchedule(
    normalizeUserSchedule([dayRecord({ SHOREX: [held], DINING: [{ id: 'D1' }] })]),
    dayRecord({ SHOREX: [held], DINING: [{ id: 'D2' }], SPA: [{ serviceId: 2 }] }),
  );
  expect(merged).toMatchObject({
    SHOREX: [{ idTourDprt: 123 }],
    DINING: [{ id: 'D1' }, { id: 'D2' }],
    SPA: [],
  });
});

test('taps load the schedule every two minutes, a change at once, and a failure keeps it', () => {
  const { dispatch, request, requests, read } = startStore({ past: ABOARD });
  const loads = () => requests.filter(({ path }) => path === SCHEDULE_PATH).length;
  dispatch(tapEventMyItinerary());
  request(SCHEDULE_PATH).reply([dayRecord({ DINING: [{ id: 'D1' }] })]);
  vi.advanceTimersByTime(119_000);
  dispatch(tapEventMyItinerary());
  expect(loads()).toBe(1);

  dispatch(startScheduleRefresh());
  expect(loads()).toBe(2);
  request(SCHEDULE_PATH).reply('<html>');
  expect(read(state => state.account.schedule.DINING)).toHaveLength(1);

  vi.advanceTimersByTime(1);
  dispatch(updateNetworkState('CLOUD'));
  dispatch(startScheduleRefresh());
  expect(loads()).toBe(2);
});

test.each([
  ['aboard', 'SHIP', 1],
  ['ashore', 'CLOUD', 0],
] as const)(
  'a read that is only wanted aboard waits for the check of the network, and %s goes out',
  (_where, network, count) => {
    const { dispatch, requests } = startStore({ past: [...ABOARD, updateNetworkState('PENDING')] });
    dispatch(throttledScheduleRefresh({ onlyAboard: true }));
    dispatch(updateNetworkState(network));
    expect(requests.filter(({ path }) => path === SCHEDULE_PATH)).toHaveLength(count);
  },
);

test('the schedule of a picked guest is loaded into crew mode at every pick', () => {
  const { dispatch, request, actions, read } = startStore({ past: ABOARD });
  for (const _pick of [1, 2]) {
    dispatch(crewGetPartySuccess([], 'A1'));
    request('/guest/v1.0.0/user/A1/schedule?includeCabin=true').reply([
      dayRecord({ DINING: [{ id: 'D1' }] }),
    ]);
    vi.advanceTimersByTime(10);
  }
  expect(actions.filter(crewPopulateUserSchedule.match)).toHaveLength(2);
  expect(read(state => state.account.schedule)).toEqual(EMPTY_SCHEDULE);
});

const PURCHASES_PATH = '/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/B1';
const bookings = [{ bookingNumber: 'B1', sailDate: '20250901', disembarkationDate: '20250908' }];
const AT_HOME = [updateNetworkState('CLOUD'), loginSuccess({ token: 't', details: { bookings } })];

test('before sailing the purchases fill the schedule, and a failed load can be repeated at once', () => {
  vi.useFakeTimers({ now: TODAY });
  const { dispatch, request, read } = startStore({ past: AT_HOME });
  const purchases = () => request(PURCHASES_PATH);
  dispatch(fetchPurchasesAction());
  purchases().fail({ message: 'Down', status: 500 });
  dispatch(fetchPurchasesAction());
  purchases().reply({ userSchedule: [dayRecord({ SPA: [{ serviceId: 2 }] })], guests: [] });
  expect(read(state => state.account.schedule.SPA)).toHaveLength(1);
});

describe.each([
  {
    what: 'the purchases',
    past: AT_HOME,
    network: 'CLOUD',
    lost: () => paymentOutcomeUnknown(null),
    load: fetchPurchasesAction(),
    path: PURCHASES_PATH,
    reply: { userSchedule: [], guests: [] },
  },
  {
    what: 'the ship’s schedule',
    past: ABOARD,
    network: 'SHIP',
    lost: bookingOutcomeUnknown,
    load: throttledScheduleRefresh(),
    path: SCHEDULE_PATH,
    reply: [],
  },
] as const)('after a lost answer, $what', ({ past, network, lost, load, path, reply }) => {
  const start = () => {
    vi.useFakeTimers({ now: TODAY });
    const app = startStore({ past, path: '/itinerary' });
    const reads = () => app.requests.filter(request => request.path === path);
    const { dispatch } = app;
    return {
      ...app,
      count: () => reads().length,
      answer: () => reads().at(-1)?.reply(reply),
      fail: () => reads().at(-1)?.fail({ message: 'Failed to fetch' }),
      seconds: (count: number) => vi.advanceTimersByTime(count * 1000),
      isOutdated: () => app.read(isScheduleOutdated),
      lose: () => dispatch(lost()),
    };
  };

  test('stay outdated until a read succeeds that began two minutes later', () => {
    const { dispatch, count, answer, seconds, isOutdated, lose, read } = start();
    dispatch(load);
    lose();
    // The running read is dropped: it may have been answered before the server took the booking.
    expect(count()).toBe(2);
    answer();
    dispatch(load);
    expect(count()).toBe(3);
    seconds(29);
    answer();

    for (const reads of [4, 5, 6]) {
      seconds(30);
      expect(count()).toBe(reads);
      // The open screen keeps its content.
      expect(read(state => state.app.waiting)).toEqual([rereadSchedule.type]);
      if (reads < 6) answer();
    }
    // This read began after 119 seconds.
    seconds(2);
    answer();
    expect(isOutdated()).toBe(true);
    seconds(30);
    answer();
    expect(isOutdated()).toBe(false);

    const total = count();
    dispatch(updateNetworkState('OFFLINE'));
    dispatch(updateNetworkState(network));
    seconds(600);
    expect(count()).toBe(total);
  });

  test.each([
    { what: 'another answer is lost', change: (lose: () => void) => lose() },
    { what: 'the phone’s clock is set back', change: () => vi.setSystemTime(TODAY - 3_600_000) },
  ])('stay outdated for two more minutes when $what', ({ change }) => {
    const { answer, seconds, isOutdated, lose } = start();
    lose();
    answer();
    seconds(29);
    change(lose);
    seconds(1);
    for (const _read of [1, 2, 3, 4]) {
      answer();
      expect(isOutdated()).toBe(true);
      seconds(30);
    }
    answer();
    expect(isOutdated()).toBe(false);
  });

  test('are read less often while the reads fail, and at once when the network is back', () => {
    const { dispatch, count, fail, seconds, lose } = start();
    lose();
    for (const pause of [60, 120, 240, 300, 300]) {
      fail();
      const before = count();
      seconds(pause - 1);
      expect(count()).toBe(before);
      seconds(1);
      expect(count()).toBe(before + 1);
    }
    fail();
    const before = count();
    dispatch(updateNetworkState('OFFLINE'));
    seconds(600);
    expect(count()).toBe(before);
    dispatch(updateNetworkState(network));
    expect(count()).toBe(before + 1);
  });

  test.each([
    { when: 'another screen shows', leave: navigatePush('/spa') },
    { when: 'the phone is paused', leave: applicationPause() },
  ])('are not read while $when', ({ leave }) => {
    const { dispatch, count, answer, seconds, lose } = start();
    lose();
    dispatch(leave);
    answer();
    seconds(600);
    expect(count()).toBe(1);
  });
});
