import { expect, test } from 'vitest';
import { updateNetworkState, waitForNetworkCheck } from '~/core/actions/app';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import type { NetworkState } from '~/core/constants/states';
import { settledFeatureState, userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { rootReducer } from './root';

type Action = Parameters<typeof rootReducer>[1];

const after = (...actions: Action[]) =>
  actions.reduce<RootState | undefined>(rootReducer, undefined) as RootState;

const guestOn = (...networks: NetworkState[]) => [
  loginSuccess({ token: 't', principal: '1001' }),
  ...networks.map(network => updateNetworkState(network)),
];

test('the settled feature state stays as it was while the phone joins a network', () => {
  const joining = after(...guestOn('SHIP', 'PENDING'));
  expect(userFeatureState(joining)).toBe('NO_NETWORK_AUTH');
  expect(settledFeatureState(joining)).toBe('ON_SHIP_AUTH');

  const offline = after(...guestOn('SHIP', 'PENDING', 'OFFLINE', 'PENDING'));
  expect(settledFeatureState(offline)).toBe('NO_NETWORK_AUTH');
});

test('a guest who signs out meanwhile is seen as signed out, still on the ship', () => {
  const signedOut = after(...guestOn('SHIP', 'PENDING'), logoutComplete());
  expect(settledFeatureState(signedOut)).toBe('ON_SHIP_UNAUTH');
});

test('a request that waits for a check counts as running until the check is over', () => {
  const isLoading = (...past: Action[]) => isWaitingFor('TIDES')(after(...past));
  const joining = [...guestOn('SHIP', 'PENDING'), waitForNetworkCheck('TIDES')];
  expect(isLoading(...joining)).toBe(true);
  expect(isLoading(...joining, updateNetworkState('SHIP'))).toBe(false);
});
