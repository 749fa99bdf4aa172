/*
 * Checks what becomes of replies that arrive after the token has left the store. One epic calls
 * `getJson` directly, so nothing in the epic itself cancels its request; the others come from
 * `createRequestEpic`. Each test changes the state by hand between request and reply.
 */
import { filter, map, mergeMap } from 'rxjs';
import { expect, test } from 'vitest';
import { doneWaitingFor } from '../actions/app';
import { defineAction } from '../actions/define';
import { logout, logoutSuccess } from '../actions/session';
import { createRequestEpic } from './createRequestEpic';
import { startEpics } from './testing/startEpics';
import type { AppEpic } from './types';

const signedIn = { account: { user: { token: 't1' } } };
const signedOut = { account: { user: {} } };

const load = defineAction('LOAD', (path: string) => ({ path }));
const loaded = defineAction('LOADED', (reply: unknown) => ({ reply }));

/** This epic does not use the factory, so "logout" does not cancel its request. */
const loadEpic: AppEpic = (action$, _state$, { getJson }) =>
  action$.pipe(
    filter(load.match),
    mergeMap(({ path }) => getJson(path)),
    map(reply => loaded(reply)),
  );

// Requests 0 and 2 belong to the guest, request 1 to the authentication path. After the sign-out
// the reply to 2 is withheld, while the reply to 1 still passes although it was sent before.
test('keeps the former guest’s replies out of the emptied store, but not the next guest’s sign-in', () => {
  const { dispatch, requests, emitted, setState } = startEpics([loadEpic], { state: signedIn });
  dispatch(load('/guest/v1.0.0/user/1001/party'));
  dispatch(load('/authentication/v2.0.0/companyCode/QEL'));
  requests[0]?.reply('in time');
  dispatch(load('/guest/v1.0.0/user/1001/party'));
  setState(signedOut);
  requests[2]?.reply('too late');
  requests[1]?.reply('next guest');
  expect(emitted).toEqual([loaded('in time'), loaded('next guest')]);
});

test('frees the waiting name of a request whose reply is withheld, and ends nothing else', () => {
  const epic = createRequestEpic({
    name: 'load',
    triggeringActions: [load],
    apiPath: ({ path }) => path,
    successActionCreator: loaded,
    onCompleteActionCreator: () => loaded('ended'),
  });
  const { dispatch, emitted, setState } = startEpics([epic], { state: signedIn });
  dispatch(load('/party'));
  setState(signedOut);
  // No reply is given: losing the token is enough to end the request. The name is released, but
  // `loaded('ended')` must not appear, because the request did not complete normally.
  expect(emitted.slice(1)).toEqual([doneWaitingFor('LOAD')]);
});

// Here `logout` is the trigger, so `createRequestEpic` leaves it out of the cancelling actions.
test('lets the outcome of signing out through, although it ends the session', () => {
  const epic = createRequestEpic({
    name: 'load',
    triggeringActions: [logout],
    type: 'deleteJson',
    apiPath: '/authentication/v2.0.0/companyCode/QEL/t1',
    successActionCreator: () => logoutSuccess(),
    // This removes the token while the request is still finishing, and the actions that follow
    // must come out all the same. `setState` is declared further down, which works because the
    // effect runs only after the reply.
    onCompleteEffect: () => setState(signedOut),
    onCompleteActionCreator: () => loaded('ended'),
  });
  const { dispatch, requests, emitted, setState } = startEpics([epic], { state: signedIn });
  dispatch(logout());
  requests[0]?.reply(204);
  expect(emitted.slice(1)).toEqual([logoutSuccess(), loaded('ended'), doneWaitingFor('logout')]);
});
