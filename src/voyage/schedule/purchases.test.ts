import { expect, test, vi } from 'vitest';
import { annSignedIn, bookingOf } from '~/account/testing/guest';
import { startStore } from '~/app/testing/startStore';
import { applicationStart, updateNetworkState } from '~/core/actions/app';
import { getPartySuccess, getPrecruisePartySuccess } from '~/core/actions/bookings';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { populatePreCruiseSchedule, throttledScheduleRefresh } from '~/core/actions/schedule';
import { userSpa } from '~/state/voyage/schedule';
import { isScheduleMissing } from '../itinerary/useVoyageDayLoad';
import { dayRecord, SCHEDULE_PATH } from '../testing/voyageDay';

const PURCHASES_PATH = '/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/QX1';
const [EMBARKATION_DAY, SECOND_DAY] = ['2024-03-04T10:00', '2024-03-05T10:00'];

const treatment = (name: string, userID: string) => dayRecord({ SPA: [{ name, bookedUsers: [userID] }] });
const BOUGHT = { userSchedule: [treatment('Massage', '901')] };

const ann = { firstName: 'Ann', lastName: 'Lee', corvelId: '55', bookingNumber: 'QX1' };
const signedIn = (now: string, principal?: string) =>
  annSignedIn({ bookings: [bookingOf('QX1', '20240304', '20240311')], now, principal });
const dates = { estimatedEmbarkationDate: '2024-03-04', estimatedDisembarkationDate: '2024-03-11' };
const bookingParty = getPrecruisePartySuccess([{ ...ann, userID: '901' }]);
const shipsParty = getPartySuccess([{ ...ann, ...dates, userID: '1001' }]);

const start = (now: string) => {
  const past = [...signedIn(now, '1001'), bookingParty, shipsParty];
  const app = startStore({ past: [...past, populatePreCruiseSchedule(BOUGHT)] });
  return {
    ...app,
    readShips: () => {
      vi.advanceTimersByTime(1);
      app.dispatch(throttledScheduleRefresh({ force: true }));
      return app.request(SCHEDULE_PATH);
    },
    treatments: () => app.read(userSpa).map(({ name }) => name),
    isMissing: () => app.read(isScheduleMissing),
  };
};

test('before boarding, an empty schedule of the ship leaves the purchases alone at every visit', () => {
  const { readShips, treatments, isMissing, dispatch } = start(EMBARKATION_DAY);
  for (const reply of [[], 204, [dayRecord({})]]) {
    readShips().reply(reply);
    expect([treatments(), isMissing()]).toEqual([['Massage'], false]);
  }
  readShips().reply([treatment('Facial', '1001')]);
  expect(treatments()).toEqual(['Facial']);

  dispatch(populatePreCruiseSchedule(BOUGHT));
  dispatch(updateNetworkState('SHIP'));
  readShips().reply([]);
  expect([treatments(), isMissing()]).toEqual([[], false]);
});

test('purchases that arrive after an empty schedule of the ship show on embarkation day', () => {
  const { dispatch, request, read } = startStore({
    past: [...signedIn(EMBARKATION_DAY, '1001'), bookingParty],
  });
  dispatch(fetchPurchasesAction());
  dispatch(shipsParty);
  dispatch(throttledScheduleRefresh());
  request(SCHEDULE_PATH).reply([]);
  expect(read(isScheduleMissing)).toBe(false);
  request(PURCHASES_PATH).reply(BOUGHT);
  expect(read(userSpa)).toHaveLength(1);
});

test('from the second day on, purchases count as incomplete until the ship’s schedule has loaded', () => {
  const { readShips, treatments, isMissing } = start(SECOND_DAY);
  expect([treatments(), isMissing()]).toEqual([['Massage'], true]);
  readShips().fail({ message: 'Down', status: 503 });
  expect([treatments(), isMissing()]).toEqual([['Massage'], true]);
  readShips().reply([]);
  expect([treatments(), isMissing()]).toEqual([[], false]);
});

test('purchases are all that a guest without a principal can have', () => {
  const past = [...signedIn(SECOND_DAY), bookingParty, populatePreCruiseSchedule(BOUGHT)];
  expect(startStore({ past }).read(isScheduleMissing)).toBe(false);
});

test('each start on the voyage loads the missing schedule, and no purchases replace it while the party is late', () => {
  const past = [...signedIn(SECOND_DAY, '1001'), bookingParty, populatePreCruiseSchedule(BOUGHT)];
  const { dispatch, request, requests, read } = startStore({ past });
  // Before the start the app cannot send anything.
  dispatch(bookingParty);
  expect(requests.filter(({ path }) => path === SCHEDULE_PATH)).toEqual([]);
  dispatch(applicationStart());
  request(SCHEDULE_PATH).reply([treatment('Facial', '1001')]);
  dispatch(fetchPurchasesAction());
  request(PURCHASES_PATH).reply(BOUGHT);
  expect(read(userSpa)).toMatchObject([{ name: 'Facial' }]);
});
