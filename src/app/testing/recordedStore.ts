import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { createMemoryHistory } from 'history';
import type { AppAction } from '~/core/epics/types';
import { rootReducer } from '../reducers/root';
import { createRouterContext } from '../store/history';

export interface Beginnings {
  /** Where the guest is. */
  path?: string;
  /** What has happened before: it shapes the state. */
  past?: readonly AppAction[];
  /** What hears of the actions beside the reducers. */
  middleware?: readonly Middleware[];
}

/** The real state tree with a history of its own, and a list of all that is dispatched from now on. */
export const createRecordedStore = ({ path = '/', past = [], middleware = [] }: Beginnings) => {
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
