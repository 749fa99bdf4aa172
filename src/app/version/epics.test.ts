/*
 * Starts the whole store with a remembered version and a running one, dispatches
 * resetStateOnVersionChange, and checks what the version check does. The table covers which steps
 * follow and in what order. The later tests cover what must survive an update: the session, the
 * party and the home layout of the voyage. Server requests stay open until a test answers them.
 */
import { expect, test } from 'vitest';
import {
  applicationStart,
  resetState,
  resetStateKeepAuth,
  resetStateOnVersionChange,
  updateNetworkState,
  updateVersion,
} from '~/core/actions/app';
import { getPartySuccess } from '~/core/actions/bookings';
import { fetchHomepageConfigSuccess } from '~/core/actions/content';
import { crewLoginSuccess } from '~/core/actions/crew';
import { loadFeatureFlagsSuccess } from '~/core/actions/flags';
import { loginSuccess, verifyTokenAndRefetchUserData } from '~/core/actions/session';
import { userInfoParty } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { isFeatureOn } from '~/state/app';
import { withSettledNetwork } from '~/state/featureState';
import { appHomepageContent } from '~/state/voyage/home';
import { startStore } from '../testing/startStore';
import { UNREAD_VERSION } from './appVersion';

const TOKEN = '/authentication/v2.0.0/companyCode/QEL/t1';

const onPhone = { phone: { device: { platform: 'iOS', version: '17.0' } } } as const;
const start = applicationStart.type;
/**
 * The order matters: the reset comes first, so that the new version is written into the state that
 * remains.
 */
const update = [
  resetStateKeepAuth.type,
  updateVersion.type,
  verifyTokenAndRefetchUserData.type,
  start,
] as const;

// The columns are the case, the remembered version, the running version, further options and the
// expected steps. From '1' to '2' the full update runs; from '2' to '2' nothing does.
test.each([
  ['the first start in a browser', null, '2', {}, [updateVersion.type, start]],
  ['the first start on a phone', null, '2', onPhone, [resetState.type, updateVersion.type, start]],
  ['the same version', '2', '2', {}, []],
  ['another version', '1', '2', {}, update],
  ['a version that could not be read', '1', UNREAD_VERSION, {}, []],
  ['the first version that could be read', UNREAD_VERSION, '2', {}, [updateVersion.type]],
])('%s', (_case, stored, version, around, expected) => {
  // The epic reads lastVersion once, when it starts. The remembered version therefore has to come
  // from `past`, which is replayed before the epics run.
  const { dispatch, read, actions } = startStore({
    past: stored ? [updateVersion(stored)] : [],
    version,
    ...around,
  });
  dispatch(resetStateOnVersionChange());
  // Other actions are left out of the comparison, such as the updateNetworkState('PENDING') that
  // an update also dispatches.
  const steps: readonly string[] = [resetState.type, ...update];
  expect(actions.map(({ type }) => type).filter(type => steps.includes(type))).toEqual(expected);
  // An unreadable version must not overwrite the remembered one, so '1' stays '1'.
  expect(read(state => state.app.lastVersion)).toBe(version === UNREAD_VERSION ? stored : version);
});

test('a guest who updates the app at sea stays signed in, until the server says no', () => {
  const ann = { token: 't1', principal: '1001' };
  const party = [{ userID: '1001', firstName: 'Ann', lastName: 'Lee' }];
  const { dispatch, request, read } = startStore({
    past: [updateVersion('1'), updateNetworkState('SHIP'), loginSuccess(ann), getPartySuccess(party)],
    version: '2',
  });
  dispatch(resetStateOnVersionChange());
  expect(read(userInfoParty)).toEqual(party);
  // The update has set the network to PENDING, so the ship's network has to be reported again.
  dispatch(updateNetworkState('SHIP'));
  // request() throws if nobody asked for the path, so this also proves that the token check was
  // sent. A lost connection is no refusal and must not sign the guest out.
  request(TOKEN).fail(new Error('No Network'));
  expect(read(userIsAuthenticated)).toBe(true);
});

test('after an update at sea the home opens with the stored layout of the voyage', () => {
  // The header text repeats the phase, so the text on the home tells which layout was chosen.
  const layout = (phase: string) => ({
    id: phase,
    name: phase,
    data: { active: true, category: [phase], header: { text: phase } },
  });
  const { dispatch, read } = startStore({
    past: [
      updateVersion('1'),
      updateNetworkState('SHIP'),
      loginSuccess({ token: 't1', principal: '1001' }),
      fetchHomepageConfigSuccess([layout('NO_CRUISE'), layout('PRE_CRUISE'), layout('ON_CRUISE')]),
    ],
    version: '2',
  });
  dispatch(resetStateOnVersionChange());
  // The network is PENDING here. withSettledNetwork is what lets the selector go by the last known
  // one, SHIP.
  expect(read(state => appHomepageContent(withSettledNetwork(state)).header?.text)).toBe('ON_CRUISE');
});

test('a crew member who updates the app is not sent to the old crew page', () => {
  const { dispatch, read } = startStore({
    past: [
      updateVersion('1'),
      loadFeatureFlagsSuccess([], 'QEL', null, []),
      crewLoginSuccess({ token: 't1', roles: ['CREW'] }),
    ],
    version: '2',
  });
  // No request is answered in this test, so the flag is read from what the update itself leaves in
  // the state.
  dispatch(resetStateOnVersionChange());
  expect(read(isFeatureOn('CREW_REDIRECT_TO_OLD'))).toBe(false);
});
