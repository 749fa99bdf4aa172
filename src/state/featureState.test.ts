/*
 * Tests how the network, the session, the ship's clock and the voyage dates combine into a guest's
 * feature state, cruise phase and sailing flags. Each case describes a situation as a `Guest`,
 * which `stateOf` turns into a root state for the selectors.
 */
import { describe, expect, test } from 'vitest';
import {
  appCruiseStatus,
  userFeatureState,
  userIsLastDayOfCruise,
  userIsPreCruise,
  userIsSailing,
} from './featureState';
import { shipClockAt, stateWith } from './testing';
import type { UserSession } from './types/account';
import type { AppState } from './types/app';

/**
 * The voyage lasts from 1 to 8 March 2024; the clocks in the cases lie within it or just outside.
 */
const guest = {
  userID: 'p1',
  firstName: 'Ann',
  lastName: 'Lee',
  estimatedEmbarkationDate: '2024-03-01',
  estimatedDisembarkationDate: '2024-03-08',
};
/**
 * A guest whom the ship knows but who has no token, so matching can be tested apart from being
 * signed in.
 */
const onTheList = { principal: 'p1', party: [guest] };

interface Guest {
  network?: AppState['network'];
  user?: Partial<UserSession>;
  clock?: string;
  hasConnectedToShip?: boolean;
  cruiseBookings?: { sailDate: string }[];
}

/**
 * The rest fields, `hasConnectedToShip` and `cruiseBookings`, go into the account slice beside the
 * user. Without a clock the ship has no time, so off its network the guest does not count as
 * sailing.
 */
const stateOf = ({ network = null, user, clock, ...account }: Guest) =>
  stateWith({
    app: { network },
    account: { user, ...account },
    ship: clock ? { time: shipClockAt(clock) } : {},
  });

const during = '2024-03-05T12:00';
const signedIn = { ...onTheList, token: 't' };

// The rules are tried in order, so several cases differ in one field. Ashore during the voyage, a
// signed-in, matched guest is PRE_BOARDING until `hasConnectedToShip` is set, then OFF_SHIP_AUTH.
// Once 8 March is over, the token alone decides and gives AUTHENTICATED.
test.each<[string, Guest]>([
  ['UNAUTHENTICATED', {}],
  ['NO_NETWORK_AUTH', { network: 'PENDING', user: onTheList }],
  ['NO_NETWORK_AUTH', { network: 'OFFLINE', user: signedIn, clock: during }],
  ['AUTHENTICATED', { network: 'PENDING', user: { token: 't' } }],
  ['ON_SHIP_UNAUTH', { network: 'SHIP' }],
  ['ON_SHIP_UNAUTH', { network: 'SHIP', user: { token: 't', invalidAuthTokenDetected: true } }],
  ['ON_SHIP_NO_MATCH', { network: 'SHIP', user: { token: 't' } }],
  ['ON_SHIP_AUTH', { network: 'SHIP', user: onTheList }],
  ['PRE_BOARDING', { network: 'CLOUD', user: signedIn, clock: during }],
  ['OFF_SHIP_AUTH', { network: 'CLOUD', user: signedIn, clock: during, hasConnectedToShip: true }],
  [
    'OFF_SHIP_AUTH',
    { network: 'CLOUD', user: onTheList, clock: '2024-03-08T23:59:59.999', hasConnectedToShip: true },
  ],
  [
    'AUTHENTICATED',
    { network: 'CLOUD', user: signedIn, clock: '2024-03-09T00:00', hasConnectedToShip: true },
  ],
  ['UNAUTHENTICATED', { network: 'CLOUD', user: onTheList, clock: '2024-02-29T23:59' }],
  ['AUTHENTICATED', { network: 'CLOUD', user: signedIn }],
])('is %s for %o', (featureState, situation) => {
  expect(userFeatureState(stateOf(situation))).toBe(featureState);
});

describe('the phase of the cruise', () => {
  const cruiseBookings = [{ sailDate: '20240401' }];

  // The status and the flag can differ: in the third case the guest is PRE_BOARDING, which gives
  // the status PRE_CRUISE, but `userIsPreCruise` demands AUTHENTICATED and stays false.
  test.each<[string, boolean, Guest]>([
    ['NO_CRUISE', false, { network: 'CLOUD', user: { token: 't' } }],
    ['PRE_CRUISE', true, { network: 'CLOUD', user: { token: 't' }, clock: during, cruiseBookings }],
    ['PRE_CRUISE', false, { network: 'CLOUD', user: signedIn, clock: during, cruiseBookings }],
    ['ON_CRUISE', false, { network: 'CLOUD', user: signedIn, clock: during, hasConnectedToShip: true }],
    ['ON_CRUISE', false, { network: 'SHIP' }],
  ])('is %s, with an upcoming cruise: %s, for %o', (status, isPreCruise, situation) => {
    expect(appCruiseStatus(stateOf(situation))).toBe(status);
    expect(userIsPreCruise(stateOf(situation))).toBe(isPreCruise);
  });
});

test.each([
  ['2024-02-29T23:59', false, false],
  ['2024-03-01T00:00', true, false],
  ['2024-03-07T23:59', true, false],
  ['2024-03-08T00:00', true, true],
  ['2024-03-08T23:59', true, true],
  ['2024-03-09T00:00', false, false],
])('at %s on the ship: sailing %s, last day %s', (clock, sailing, lastDay) => {
  // The network is CLOUD because on SHIP the guest counts as sailing whatever the dates. Both the
  // first and the last day count in full, from midnight to midnight.
  const state = stateOf({ network: 'CLOUD', user: onTheList, clock });
  expect(userIsSailing(state)).toBe(sailing);
  expect(userIsLastDayOfCruise(state)).toBe(lastDay);
});
