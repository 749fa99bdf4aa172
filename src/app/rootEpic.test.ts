/*
 * Pins the order in which the combined epics answer a start and a sign-in. Each case gives the
 * store a past, dispatches one action and compares what is recorded after it with a fixed list.
 * The comparison is exact, so an epic that is added, dropped or moved shows up here as soon as it
 * answers one of the two actions.
 */
import { expect, test } from 'vitest';
import { applicationStart, startWaitingFor, updateNetworkState } from '~/core/actions/app';
import { loginSuccess } from '~/core/actions/session';
import { startStore } from './testing/startStore';

const signIn = loginSuccess({ token: 't1', principal: '5' });

// Two epics that handle one of these actions and change places also change its list. A request without a waiting name
// of its own waits under the type of the action.
test.each([
  {
    name: 'a start sets the flags first, then checks the guest, and the keychain last',
    action: applicationStart(),
    outcome: [
      'LOAD_FEATURE_FLAGS_SUCCESS',
      'GET_CMS_FEATURE_FLAGS_PATH',
      'account/user/verifyToken',
      'GET_ALL_CONVERSATIONS',
      'cms/fetchPreloadAnchorPages',
      'guestAction/fetchGuestAction',
      'FETCH_HOMEPAGE_CONFIG',
      'APP_START',
      'APP_START',
      'getAppreciationSelection',
      'lounges/fetchLoungesAction',
      'APP_START',
      'guidedFeatures/features/fetchGuidedPages',
      'guidedFeatures/schedule/fetchSchedule',
      'REFRESH_MAP',
      'fetchMapPorts',
      'venues/fetchOrderingStatus',
      'SHIP_IDENTITY_REFRESH',
      'shorex/images/fetchFallbackShorexImageUrls',
      'SPA_DATA_LOAD',
      'BIOMETRICS_CHECK_AVAILABLE',
      'BIOMETRICS_CHECK_FINGERPRINT_DB_CHANGE',
    ],
  },
  {
    name: 'a sign-in sets the flags first, then loads the party, and the schedule last',
    action: signIn,
    outcome: [
      'LOAD_FEATURE_FLAGS_SUCCESS',
      'GET_CMS_FEATURE_FLAGS_PATH',
      'GET_BOOKING_PARTY',
      'GET_CONTACT_INFO',
      'GET_ALL_CONVERSATIONS',
      'lounges/fetchLoungesAction',
      'THROTTLED_SCHEDULE_REFRESH',
      'UPDATE_SHIP_CRUISE_ITINERARY',
      'venues/fetchOrderingStatus',
      'SHIP_IDENTITY_REFRESH',
      'GET_USER_SCHEDULE',
    ],
  },
])('$name', ({ action, outcome }) => {
  // The past already holds a sign-in, so the start runs for a known guest on the ship's network.
  const { dispatch, actions } = startStore({ past: [updateNetworkState('SHIP'), signIn] });
  dispatch(action);
  // The first record is skipped, since the list holds what follows the dispatched action. A
  // `startWaitingFor` is listed by its `name`, because its type would not tell one request from
  // another.
  expect(actions.slice(1).map(next => (startWaitingFor.match(next) ? next.name : next.type))).toEqual(
    outcome,
  );
});
