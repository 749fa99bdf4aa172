/*
 * Gives epic tests a small store whose state changes only when the test says so. Actions from
 * `dispatch` reach the combined epics, their requests wait at the scripted server for the test to
 * answer, and what the epics emit is recorded on its way back into the store.
 */
import { applyMiddleware, createStore, type Middleware } from 'redux';
import { createEpicMiddleware } from 'redux-observable';
import { tap } from 'rxjs';
import type { RootState } from '~/state/types/root';
import { combineEpics } from '../combineEpics';
import type { AppAction, AppEpic, EpicDependencies } from '../types';
import { scriptedServer } from './scriptedServer';

type DeepPartial<T> = T extends object ? { [Key in keyof T]?: DeepPartial<T[Key]> } : T;
export type PartialState = DeepPartial<RootState>;

/**
 * Runs epics against a store with the given state. `requests` lists what they have sent and `emitted` their
 * actions. `dependencies` overrides the other epic dependencies.
 */
export const startEpics = (
  epics: readonly AppEpic[],
  { state, dependencies }: { state?: PartialState; dependencies?: Partial<EpicDependencies> } = {},
) => {
  const { requests, operations } = scriptedServer();
  const emitted: AppAction[] = [];
  // Given dependencies come last, so they can also replace a scripted operation.
  const epicMiddleware = createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: { ...operations, ...dependencies } as EpicDependencies,
  });

  // The merge is shallow: a test that passes `account` replaces the default whole and must bring
  // its own `user`.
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
      // The reducer hands out `current` only when an action runs, so the dispatch is what makes
      // the new state visible to the epics.
      current = { ...current, ...next } as RootState;
      store.dispatch({ type: 'test/stateChanged' });
    },
  };
};
