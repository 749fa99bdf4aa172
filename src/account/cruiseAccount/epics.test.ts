import { isAnyOf } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { refreshUserData, startMyCruiseConnectionPolling, updateUserData } from '~/core/actions/account';
import {
  applicationStart,
  locationChanged,
  resetStateBookingsUpdate,
  updateNetworkState,
} from '~/core/actions/app';
import { loginSuccess, logout, verifyTokenAndRefetchUserData } from '~/core/actions/session';
import { updateActiveShip, updateShipTime } from '~/core/actions/ship';
import { shipClockAt } from '~/state/testing';

const VERIFY = '/registration/v2.0.0/companyCode/QEL/mycruise/verify';
const SYNC = '/registration/v2.0.0/companyCode/QEL/syncUserData/corvelId/C%2F1';

const averyn = { code: 'AV', name: 'ms Averyn' };
const belmara = { code: 'BM', name: 'ms Belmara' };
const voyageOn = ({ code, name }: typeof averyn) => ({
  bookingNumber: 'B1',
  sailDate: '20250530',
  disembarkationDate: '20250606',
  shipCode: code,
  shipName: name,
});
const guest = (shipCode?: string, ...bookings: ReturnType<typeof voyageOn>[]) => ({
  token: 't1',
  shipCode,
  details: { userName: 'ann+sea@example.com', corvelId: 'C/1', bookings },
});
const past = [
  updateNetworkState('CLOUD'),
  loginSuccess(guest('AV', voyageOn(averyn))),
  updateActiveShip(averyn),
];

beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2025-06-01T12:00:00Z') }));
describe('the refreshed bookings', () => {
  const newShip = [resetStateBookingsUpdate, updateActiveShip, applicationStart, updateUserData];
  const noShip = [resetStateBookingsUpdate, verifyTokenAndRefetchUserData, applicationStart, updateUserData];
  const isStep = isAnyOf(...newShip, ...noShip);

  test.each([
    ['name the same ship', guest('AV', voyageOn(averyn)), [updateUserData], averyn],
    ['come from another ship', guest('BM', voyageOn(averyn)), newShip, belmara],
    ['name another ship', guest(undefined, voyageOn(belmara)), newShip, belmara],
    ['name no ship any more', guest(), noShip, { code: null, name: null }],
  ])('%s', (_case, reply, steps, ship) => {
    const { dispatch, request, read, actions } = startStore({ past });
    dispatch(refreshUserData());
    const { type, options } = request(SYNC);
    expect([type, options.body]).toEqual(['putJson', undefined]);
    request(SYNC).reply(reply);
    expect(actions.filter(isStep).map(step => step.type)).toEqual(steps.map(step => step.type));
    expect(read(state => state.ship)).toMatchObject(ship);
    expect(read(state => state.account.cruiseBookings)).toEqual(reply.details.bookings);
  });

  test.each([
    ['ashore', 'CLOUD', undefined, '2025-06-01', belmara],
    ['ashore, with a phone that is behind', 'CLOUD', undefined, '2025-05-24', belmara],
    ['ashore, when the reply names the old ship', 'CLOUD', 'AV', '2025-06-01', averyn],
    ['aboard', 'SHIP', undefined, '2025-06-01', averyn],
  ] as const)("after a voyage, lead to the next booking's ship: %s", (_where, network, code, phone, ship) => {
    vi.setSystemTime(`${phone}T12:00:00Z`);
    const last = { ...voyageOn(averyn), sailDate: '20250520', disembarkationDate: '20250527' };
    const next = { ...voyageOn(belmara), bookingNumber: 'B2', sailDate: '20250801' };
    const dates = [last, { ...next, disembarkationDate: '20250808' }];
    const user = guest(code, ...dates.map(one => ({ ...one, itineraryEndDate: one.disembarkationDate })));
    const { dispatch, request, read } = startStore({
      past: [
        updateNetworkState(network),
        updateShipTime(shipClockAt('2025-06-01T12:00')),
        loginSuccess(user),
        updateActiveShip(averyn),
      ],
    });
    dispatch(refreshUserData());
    request(SYNC).reply(user);
    expect(read(state => state.ship)).toMatchObject(ship);
  });

  test('are not asked for after a sign-in by keycard', () => {
    const { dispatch, requests } = startStore({
      past: [...past, loginSuccess({ roles: ['KEYCARD_GUEST_LOGGED_IN'] })],
    });
    dispatch(refreshUserData());
    expect(requests).toEqual([]);
  });
});

describe('the connection to the web account', () => {
  const asked = ({ requests }: ReturnType<typeof startStore>) =>
    requests.filter(({ path }) => path === VERIFY).length;

  test('counts as connected unless the request fails', () => {
    const store = startStore({ past });
    store.dispatch(startMyCruiseConnectionPolling());
    vi.advanceTimersByTime(60_000);
    expect(store.request(VERIFY).options.searchParams).toEqual({ email: 'ann+sea@example.com' });
    store.request(VERIFY).reply({ verified: false });
    expect(store.read(state => state.account.user.myCruiseConnection)).toBe(true);
    vi.advanceTimersByTime(60_000);
    store.request(VERIFY).fail({ message: 'Oops', status: 500 });
    expect(store.read(state => state.account.user.myCruiseConnection)).toBe(false);
  });

  test('is checked every minute until the guest leaves the profile', () => {
    const store = startStore({ past });
    store.history.push('/account/profile');
    store.dispatch(startMyCruiseConnectionPolling());
    vi.advanceTimersByTime(180_000);
    expect(asked(store)).toBe(3);
    store.history.push('/account/wallet');
    store.dispatch(locationChanged(store.history.location));
    vi.advanceTimersByTime(180_000);
    expect(asked(store)).toBe(3);
  });

  test('is checked until the guest signs out', () => {
    const store = startStore({ past });
    store.dispatch(startMyCruiseConnectionPolling());
    store.dispatch(logout());
    vi.advanceTimersByTime(180_000);
    expect(asked(store)).toBe(0);
  });
});
