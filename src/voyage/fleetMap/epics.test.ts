/*
 * Runs the map's epics and reducer together in a store whose requests are answered by hand. A test
 * dispatches an action, replies to or fails the recorded request, and then reads a selector or the
 * list of actions. Time passes only through `advanceTimersByTime`, so the order of replies and
 * clock steps decides which timers are still running.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationPause, updateNetworkState } from '~/core/actions/app';
import {
  fetchShipVoyageData,
  loadShipVoyagesFailure,
  refreshMapAction,
  selectVoyageRequest,
  startMapRefreshPolling,
  stopMapRefreshPolling,
} from '~/core/actions/fleetMap';
import { updateActiveShip } from '~/core/actions/ship';
import type { NetworkState } from '~/core/constants/states';
import { shipTemperatureC } from '~/state/ship';
import { jmpPorts, selectedVoyageEntries, voyagesForSelectedShip } from '~/state/voyage/fleet';

const MINUTE = 60_000;

/**
 * The actions in `past` set the state but send nothing: the half-hour test counts a single status
 * request although a ship is made active here.
 */
const start = (network: NetworkState = 'SHIP') => {
  const store = startStore({ past: [updateNetworkState(network), updateActiveShip({ code: 'AV' })] });
  return {
    ...store,
    // Compares the end of the path only, since its beginning depends on the network.
    statusRequests: () => store.requests.filter(({ path }) => path.endsWith('/fleetStatus')),
    // Answers the newest request for that content type. Without such a request nothing happens,
    // and the expectation that follows fails.
    answer: (type: string, results: unknown) =>
      store.requests.findLast(({ path }) => path.includes(`&t=${type}&`))?.reply({ results }),
  };
};

/**
 * There is no longitude, so the stored one is undefined, while a latitude that cannot be read
 * becomes null.
 */
const status = (FidelioCode: string, CompanyCode: string, latitude: string) => ({
  CompanyCode,
  FidelioCode,
  NauticalInfo: { Position: { Latitude: { Value: latitude } } },
  MeteoInfo: { Temperature: { Value: '27.4', Unit: 'Celsius' } },
});

test('the status is requested once there is a network, and only the fleet of this build is stored', () => {
  const { dispatch, read, request, statusRequests } = start('OFFLINE');
  dispatch(refreshMapAction());
  expect(statusRequests()).toEqual([]);
  dispatch(updateNetworkState('CLOUD'));
  // Of the four entries, null is skipped and VA is dropped for its company code V. The `weather`
  // path follows from the CLOUD network.
  request('/weather/v1.0.0/fleetStatus').reply({
    Content: [status('AV', 'Q', 'n/a'), null, status('EL', 'Q', '47.6'), status('VA', 'V', '1')],
  });
  expect(read(state => state.fleet.map.fleetData)).toMatchObject([
    { shipCode: 'AV', latitude: null, longitude: undefined },
    { shipCode: 'EL', latitude: 47.6 },
  ]);
  // The reading of 27.4 is expected as a whole number.
  expect(read(shipTemperatureC)).toBe(27);
});

test.each(['a success', 'a pause'])(
  'however often it fails, one retry goes out each minute until %s',
  end => {
    const { dispatch, actions, statusRequests } = start();
    // The first refresh is dispatched by the test itself and is not a retry.
    const retries = () => actions.filter(refreshMapAction.match).length - 1;
    dispatch(refreshMapAction());
    for (const count of [1, 2, 3]) {
      // Each failure arrives while the retry timer is running and must not start another. With one
      // timer per failure, the count would rise faster than one a minute.
      statusRequests().at(-1)?.fail(new Error('No Network'));
      vi.advanceTimersByTime(MINUTE);
      expect(retries()).toBe(count);
    }
    if (end === 'a pause') {
      statusRequests().at(-1)?.fail(new Error('No Network'));
      dispatch(applicationPause());
    } else statusRequests().at(-1)?.reply({});
    // Long enough for ten more retries if the timer had survived. The empty reply of the other
    // case counts as a success too, although it holds no ships.
    vi.advanceTimersByTime(10 * MINUTE);
    expect(retries()).toBe(3);
  },
);

test('the open map refreshes every half hour', () => {
  const { dispatch, statusRequests } = start();
  dispatch(startMapRefreshPolling());
  // Starting the polling sends nothing by itself, so this is the first request. The hour after the
  // stop would have room for two more.
  vi.advanceTimersByTime(30 * MINUTE);
  statusRequests()[0]?.reply({});
  dispatch(stopMapRefreshPolling());
  vi.advanceTimersByTime(60 * MINUTE);
  expect(statusRequests().map(({ path }) => path)).toEqual(['/shipinfo/v1.0.0/fleetStatus']);
});

test('a ship’s voyages are grouped by year, and an empty list counts as a failure', () => {
  const { dispatch, answer, actions, read } = start();
  dispatch(fetchShipVoyageData('VM'));
  // Two voyages of 2025 and one of 2024, newest first, give groups of 2 and 1.
  answer(
    'voyages',
    ['2025-03-01', '2025-01-05', '2024-12-01'].map(dateStart => ({ data: { dateStart } })),
  );
  expect(read(voyagesForSelectedShip)?.map(year => year.length)).toEqual([2, 1]);

  // The search has a throttle time of 0, so the same ship can be requested again one millisecond
  // later.
  vi.advanceTimersByTime(1);
  dispatch(fetchShipVoyageData('VM'));
  answer('voyages', []);
  expect(actions).toContainEqual(loadShipVoyagesFailure('No voyages on ship'));
});

test('a voyage’s log entries lie at the positions nearest in time', () => {
  const { dispatch, answer, read } = start();
  const position = (time: string, lat: number) => ({
    timestamp: Date.parse(`2025-01-05T${time}Z`),
    offset: -180 * MINUTE,
    lat,
    long: -60,
  });
  // The entries are requested only after the positions have been answered, so the two answers
  // cannot change places.
  dispatch(selectVoyageRequest('P1'));
  answer('voyagePositions', [{ data: { positions: [position('09:00', -62), position('15:00', -63)] } }]);
  answer('entries', [{ data: { date: '2025-01-05', time: '10:00' } }, { data: { date: 'one day' } }]);
  // The offset of -180 minutes turns 09:00 and 15:00 UTC into 06:00 and 12:00 on the ship's clock.
  // The entry of 10:00 is 4 hours from the first and 2 from the second, so it gets -63; without
  // the offset it would get -62. The second entry has no readable time and stays at 0, 0.
  expect(read(selectedVoyageEntries)).toMatchObject([
    { lat: -63, long: -60 },
    { lat: 0, long: 0 },
  ]);
});

test('only ports with a position are kept', () => {
  const { dispatch, answer, read } = start();
  dispatch(updateActiveShip({ code: 'AV' }));
  // The second port's empty texts parse to NaN, which removes it.
  answer('mapPorts', [
    { data: { lat: '1.5', long: '-2', images: [{ image: 'a' }] } },
    { data: { lat: '', long: '' } },
  ]);
  expect(read(jmpPorts)).toMatchObject([{ lat: 1.5, long: -2, images: ['a'] }]);
});
