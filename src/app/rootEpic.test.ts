import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { applicationStart, startWaitingFor, updateNetworkState } from '~/core/actions/app';
import { biometricsCheckAvailable } from '~/core/actions/biometrics';
import { loadFeatureFlagsSuccess } from '~/core/actions/flags';
import { loginSuccess, verifyToken } from '~/core/actions/session';
import { EPIC_GROUPS } from './rootEpic';
import { startStore } from './testing/startStore';

test('the groups of epics keep their order', () => {
  expect(Object.keys(EPIC_GROUPS)).toEqual([
    'featureFlags',
    'accountCheckInAndStatement',
    'analytics',
    'signInAndAccount',
    'chat',
    'content',
    'crewAppreciation',
    'crewMode',
    'dayStartAndTimeSetting',
    'dining',
    'dressCode',
    'eventsAndSchedule',
    'pushMessages',
    'guidedFeatures',
    'inbox',
    'feedback',
    'itinerary',
    'fleetMap',
    'surveyKit',
    'localNotifications',
    'offers',
    'ordering',
    'cartAndPurchase',
    'shipIdentityAndTime',
    'excursions',
    'spa',
    'toasts',
    'cardOffer',
    'biometricKeychain',
    'rating',
    'versionCheck',
    'delayedActions',
  ]);
});

test('a start sets the flags first, then checks the guest, and the keychain last', () => {
  const { dispatch, actions } = startStore({
    past: [updateNetworkState('CLOUD'), loginSuccess({ token: 't1' })],
  });
  dispatch(applicationStart());
  const waitsFor = (name: string) => (action: unknown) => isDeepStrictEqual(action, startWaitingFor(name));
  const places = [
    actions.findIndex(loadFeatureFlagsSuccess.match),
    actions.findIndex(waitsFor(verifyToken.type)),
    actions.findIndex(waitsFor(biometricsCheckAvailable.type)),
  ];
  expect(places).not.toContain(-1);
  expect(places).toEqual(places.toSorted((one, other) => one - other));
});
