/*
 * Checks what the app believes about the network while a check is running. Actions are folded
 * through the root reducer and the result is read with selectors, so the reducers and the
 * selectors are tested together.
 */
import { expect, test } from 'vitest';
import { startWaitingFor, updateNetworkState, waitForNetworkCheck } from '~/core/actions/app';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import type { NetworkState } from '~/core/constants/states';
import { settledFeatureState, userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { isOneInFlight, isWaitingFor } from '~/state/waiting';
import { rootReducer } from './root';

type Action = Parameters<typeof rootReducer>[1];

const after = (...actions: Action[]) =>
  actions.reduce<RootState | undefined>(rootReducer, undefined) as RootState;

/**
 * Signs the guest in before the networks follow in the given order, the last one being the current
 * one.
 */
const guestOn = (...networks: NetworkState[]) => [
  loginSuccess({ token: 't', principal: '1001' }),
  ...networks.map(network => updateNetworkState(network)),
];

test('the settled feature state stays as it was while the phone joins a network', () => {
  const joining = after(...guestOn('SHIP', 'PENDING'));
  expect(userFeatureState(joining)).toBe('NO_NETWORK_AUTH');
  expect(settledFeatureState(joining)).toBe('ON_SHIP_AUTH');

  // The guest went offline between two checks, so OFFLINE is now the settled state and SHIP is
  // forgotten.
  const offline = after(...guestOn('SHIP', 'PENDING', 'OFFLINE', 'PENDING'));
  expect(settledFeatureState(offline)).toBe('NO_NETWORK_AUTH');
});

test('a guest who signs out meanwhile is seen as signed out, still on the ship', () => {
  const signedOut = after(...guestOn('SHIP', 'PENDING'), logoutComplete());
  expect(settledFeatureState(signedOut)).toBe('ON_SHIP_UNAUTH');
});

test('a request that waits for a check may still bring something, but is not in flight', () => {
  // TIDES is put on the list during a check. The SHIP result below ends the check and empties the
  // list, while `startWaitingFor` marks a request that is really under way.
  const joining = [...guestOn('SHIP', 'PENDING'), waitForNetworkCheck('TIDES')];
  const stateOf = (...past: Action[]) => {
    const state = after(...past);
    return [isWaitingFor('TIDES')(state), isOneInFlight(state, ['TIDES'])];
  };
  expect(stateOf(...joining)).toEqual([true, false]);
  expect(stateOf(...joining, updateNetworkState('SHIP'))).toEqual([false, false]);
  expect(stateOf(startWaitingFor('TIDES'))).toEqual([true, true]);
});
