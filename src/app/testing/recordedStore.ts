import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { createMemoryHistory } from 'history';
import type { AppAction } from '~/core/epics/types';
import { rootReducer } from '../reducers/root';
import { createRouterContext } from '../store/history';

export interface StoreSetup {
  /** The initial path. */
  path?: string;
  /** Actions that are dispatched before the recording starts, to set up the state. */
  past?: readonly AppAction[];
  /** Extra middleware, such as a stand-in for an epic. */
  middleware?: readonly Middleware[];
}

/** Creates a store with the real reducers and a memory history, and records the actions dispatched to it. */
export const createRecordedStore = ({ path = '/', past = [], middleware = [] }: StoreSetup) => {
  const router = createRouterContext(createMemoryHistory({ initialEntries: [path] }));
  const actions: AppAction[] = [];
  const recorder: Middleware = () => next => action => {
    actions.push(action as AppAction);
    return next(action);
  };
  const store = configureStore({
    reducer: rootReducer,
    middleware: defaults =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(
        recorder,
        ...middleware,
        router.routerMiddleware,
      ),
  });
  const history = router.createReduxHistory(store);
  for (const action of past) store.dispatch(action as UnknownAction);
  actions.length = 0;
  return { store, history, actions };
};
