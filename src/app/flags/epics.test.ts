/*
 * Runs the flag epics and reducers together in a store and checks which flags are on after each
 * step. The tests answer the two requests by hand, first the search for the flag file and then the
 * file it names. The earlier actions in "past" give each test a network and three flag definitions
 * to begin with.
 */
import { expect, test, vi } from 'vitest';
import { applicationResume, applicationStart, updateNetworkState } from '~/core/actions/app';
import { loadFeatureFlagsPathSuccess, loadFeatureFlagsSuccess } from '~/core/actions/flags';
import { loginSuccess, logout } from '~/core/actions/session';
import { updateActiveShip } from '~/core/actions/ship';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { SentRequest } from '~/core/epics/testing/scriptedServer';
import { appFeatureFlags } from '~/state/app';
import type { FeatureFlagDefinition } from '~/state/types/flags';
import type { RootState } from '~/state/types/root';
import { startStore } from '../testing/startStore';

const SEARCH = '/anchor/api/search?r=main&t=featureFlags&q=data.active:true&orderby=name&o=&p=&hydrate=true';
/**
 * The path is of unknown type so that a test can also send one that is not a text.
 */
const found = (path: unknown) => ({ results: [{ files: { flags: { path } } }] });
/**
 * One flag depends on a role, one on the ship and one on nothing, so the list of those shown tells
 * which condition was applied.
 */
const flags: readonly FeatureFlagDefinition[] = [
  { key: 'FOR_CREW', on: { role: 'CREW_SHOREX' } },
  { key: 'ON_AVERYN', on: { ship: 'AV' } },
  { key: 'FOR_ALL', active: true },
];
const crewMember = loginSuccess({ token: 't1', roles: ['CREW_SHOREX'] });
/**
 * The flags are loaded without a ship and without roles, which leaves only FOR_ALL on.
 */
const past = [updateNetworkState('CLOUD'), loadFeatureFlagsSuccess(flags, 'QEL', null, [])];

const shown = (state: RootState) => flags.map(({ key }) => key).filter(key => appFeatureFlags(state)?.[key]);

test('the flags follow the user and the ship at once', () => {
  const { dispatch, read } = startStore({ past });
  expect(read(shown)).toEqual(['FOR_ALL']);
  dispatch(crewMember);
  expect(read(shown)).toEqual(['FOR_CREW', 'FOR_ALL']);
  dispatch(updateActiveShip({ code: 'AV' }));
  expect(read(shown)).toEqual(['FOR_CREW', 'ON_AVERYN', 'FOR_ALL']);
});

test.each([
  ['server', ({ reply }) => reply(204)],
  ['network', ({ fail }) => fail(new Error('No Network'))],
] satisfies [string, (session: SentRequest) => void][])(
  'those of the crew are off from a sign-out to the next sign-in, whatever the %s says',
  (_who, answer) => {
    const { dispatch, request, read } = startStore({ past: [...past, crewMember] });
    dispatch(applicationStart());
    expect(read(shown)).toContain('FOR_CREW');
    dispatch(logout());
    // Both a reply and a failure must end the session, so the crew flag has to be off in either
    // case.
    answer(request('/authentication/v2.0.0/companyCode/QEL/t1'));
    expect(read(shown)).toEqual(['FOR_ALL']);
    dispatch(crewMember);
    expect(read(shown)).toEqual(['FOR_CREW', 'FOR_ALL']);
  },
);

test.each([
  ['data/flags.json', '/anchor/api/data/flags.json'],
  ['/flags.json', '/flags.json'],
])('the file %s is looked up, read, and looked up again every hour', (path, address) => {
  const { dispatch, request, requests, read } = startStore({ past });
  dispatch(applicationStart());
  request(SEARCH).reply(found(path));
  // The file replaces the whole list: FOR_CREW is now on for everyone, and FOR_ALL is gone because
  // the file does not name it.
  request(address).reply([{ key: 'FOR_CREW', active: true }]);
  expect(read(shown)).toEqual(['FOR_CREW']);
  // This resume comes within the five seconds in which a repeated search is held back, so the
  // count stays at 1.
  dispatch(applicationResume());
  const searches = () => requests.filter(request => request.path === SEARCH).length;
  expect(searches()).toBe(1);
  vi.advanceTimersByTime(TIME_CONSTANTS.ONE_HOUR_MS);
  // Start and resume have each set an hourly timer, but only the later one is still running. The
  // hour therefore adds one search and not two.
  expect(searches()).toBe(2);
});

test.each([
  ['fails', 'failed', file => file.fail({ message: 'Oops', status: 500 })],
  ['names no path', 'missing', file => file.reply(204)],
] satisfies [string, string, (file: SentRequest) => void][])(
  'a search that %s keeps the last path, and a %s file changes nothing',
  (outcome, _file, answer) => {
    const { dispatch, request, read } = startStore({
      past: [...past, loadFeatureFlagsPathSuccess(found('/flags.json'))],
    });
    dispatch(applicationStart());
    // Either the search fails, or it finds a path that is the number 7. The path from "past" must
    // survive both, or the request for /flags.json below would not exist.
    if (outcome === 'fails') request(SEARCH).fail({ message: 'Oops', status: 500 });
    else request(SEARCH).reply(found(7));
    answer(request('/flags.json'));
    expect(read(shown)).toEqual(['FOR_ALL']);
  },
);
