import { applyMiddleware, createStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { Subject, tap } from 'rxjs';
import type { RootState } from '~/state/types/root';
import type { RequestFailure, RequestOptions } from '../../api/types';
import { combineEpics } from '../combineEpics';
import type { RequestType } from '../requestEpicConfig';
import type { AppAction, AppEpic, EpicDependencies } from '../types';

type DeepPartial<T> = T extends object ? { [Key in keyof T]?: DeepPartial<T[Key]> } : T;
export type PartialState = DeepPartial<RootState>;

/** A request that an epic has sent. The test answers it. */
export interface SentRequest {
  type: RequestType;
  path: string;
  options: RequestOptions;
  reply(body: unknown): void;
  fail(failure: RequestFailure): void;
}

const REQUEST_TYPES: readonly RequestType[] = [
  'getJson',
  'postJson',
  'putJson',
  'deleteJson',
  'getJsonAem',
  'postJsonAem',
  'getContentJson',
];

const scriptedServer = () => {
  const requests: SentRequest[] = [];
  const send =
    (type: RequestType) =>
    (path: string, options: RequestOptions = {}) => {
      const reply$ = new Subject<unknown>();
      const reply = (body: unknown) => {
        reply$.next(body);
        reply$.complete();
      };
      requests.push({ type, path, options, reply, fail: failure => reply$.error(failure) });
      return reply$;
    };
  return { requests, operations: Object.fromEntries(REQUEST_TYPES.map(type => [type, send(type)])) };
};

/**
 * Runs epics as the app does, on a store that holds what the test puts there. `requests` lists what they have
 * sent, `emitted` the actions that they gave back. `dependencies` stands in for whatever else they are given.
 */
export const startEpics = (
  epics: readonly AppEpic[],
  { state, dependencies }: { state?: PartialState; dependencies?: Partial<EpicDependencies> } = {},
) => {
  const { requests, operations } = scriptedServer();
  const emitted: AppAction[] = [];
  const epicMiddleware = createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: { ...operations, ...dependencies } as EpicDependencies,
  });

  let current = { account: { user: {} }, app: {}, ship: {}, ...state } as RootState;
  const store = createStore(() => current, applyMiddleware(epicMiddleware as Middleware));
  epicMiddleware.run((...given) =>
    combineEpics(epics)(...given).pipe(tap(action => void emitted.push(action))),
  );

  return {
    requests,
    emitted,
    dispatch: (action: AppAction) => void store.dispatch(action),
    setState(next: PartialState) {
      current = { ...current, ...next } as RootState;
      store.dispatch({ type: 'test/stateChanged' });
    },
  };
};
