/*
 * Calls the processor directly, without a store or a server, and compares the complete list of
 * actions it returns for a user record. Order matters in these lists: the sign-in comes first,
 * then the ship, the network state and the optional extras.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootState } from '~/state/types/root';
import { updateNetworkState } from '../actions/app';
import { storeBiometricPassword } from '../actions/biometrics';
import { crewLoginSuccess } from '../actions/crew';
import { navigateReplace } from '../actions/navigation';
import { ownIdLogInSuccess } from '../actions/passkey';
import { loginSuccess, startLogin, type UserRecord } from '../actions/session';
import { updateActiveShip } from '../actions/ship';
import { authSuccessProcessor } from './authSuccessProcessor';
import type { AuthSuccessOptions, EpicDependencies } from './types';

/**
 * The held user has no token and nothing is waiting, so the actions that end a former session stay
 * out of every list expected here.
 */
const state = { app: { network: 'CLOUD' }, account: { user: {} } } as RootState;
const processUser = (user: UserRecord, options?: AuthSuccessOptions) =>
  authSuccessProcessor(startLogin({ password: '' }), state, {} as EpicDependencies, options)(user);

const onNetwork = updateNetworkState('CLOUD');
const past = { bookingNumber: '1', sailDate: '20250101', disembarkationDate: '20250108', shipCode: 'BM' };
const next = { bookingNumber: '2', sailDate: '20250701', disembarkationDate: '20250708' };

// The clock stands at 1 June 2025, as months count from 0. The January voyage is therefore over
// and the July one is still to come.
beforeEach(() => void vi.useFakeTimers({ now: Date.UTC(2025, 5, 1) }));

test.each([
  [
    'takes the ship of the next voyage',
    { shipCode: 'AV', shipName: 'ms Averyn' },
    { code: 'AV', name: 'ms Averyn' },
  ],
  ['finds the ship by its name', { shipName: 'ms Averyn' }, { code: 'AV', name: 'ms Averyn' }],
  ['finds the name by the ship', { shipCode: 'AV' }, { code: 'AV', name: 'ms Averyn' }],
  ['leaves an unknown ship alone', { shipName: 'ms Nowhere' }, undefined],
  ['leaves the guest’s own ship alone', { shipCode: 'CO' }, undefined],
])('%s', (_case, ship, expected) => {
  const user = { token: 't1', shipCode: 'CO', details: { bookings: [past, { ...next, ...ship }] } };
  expect(processUser(user)).toEqual([
    loginSuccess(user),
    ...(expected ? [updateActiveShip(expected)] : []),
    onNetwork,
  ]);
  // With a principal the bookings are not consulted, so just the sign-in and the network state
  // remain, even in the rows that expect a ship.
  expect(processUser({ ...user, principal: '1001' })).toHaveLength(2);
});

test('keeps the password for the next sign-in, and remembers a passkey, when asked to', () => {
  const options = { enableBiometrics: true, password: 'hunter22', fromPasswordReset: true, isOwnId: true };
  expect(processUser({ token: 't1' }, options)).toEqual([
    loginSuccess({ token: 't1' }, true, true),
    onNetwork,
    storeBiometricPassword('LOGIN')('hunter22'),
    ownIdLogInSuccess(),
  ]);
});

test('sends crew members to crew mode', () => {
  const user = { token: 't1', principal: '7', roles: ['CREW'] };
  expect(processUser(user)).toEqual([crewLoginSuccess(user), navigateReplace('/crew')]);
});

test('does not treat a reply without a token as a sign-in', () => {
  // The crew role makes sure that the token is checked before the roles; otherwise this reply
  // would open crew mode.
  expect(() => processUser({ roles: ['CREW'] })).toThrow(TypeError);
});
