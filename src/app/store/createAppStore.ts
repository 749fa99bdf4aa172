/*
 * Builds the Redux store together with its epics, its persistence and the router's history. The
 * epic runner is made first, because it has to be among the store's middleware, but it is run only
 * after persistence has started. The network layer reads the store through getters and reports
 * changes back as an action. The check for a new version comes last, when the epics are listening.
 */
import { configureStore, type Middleware, type Reducer } from '@reduxjs/toolkit';
import { createEpicMiddleware } from 'redux-observable';
import { persistReducer } from 'redux-persist';
import { resetStateOnVersionChange, updateNetworkState } from '~/core/actions/app';
import { createNetworkApi } from '~/core/api/networkApi';
import { createEpicDependencies } from '~/core/epics/dependencies';
import type { AppAction, EpicDependencies } from '~/core/epics/types';
import { logApp } from '~/core/log';
import { registerTestHook } from '~/core/testHooks';
import { settings } from '~/settings';
import { userInfoToken } from '~/state/account/account';
import { network } from '~/state/app';
import { settledNetwork } from '~/state/featureState';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { rootReducer } from '../reducers/root';
import { rootEpic } from '../rootEpic';
import { createReduxHistory, routerMiddleware } from './history';
import { actionLogMiddleware, crashReportingMiddleware } from './middleware';
import { persistConfig, startPersistence } from './persistence';

type PreloadedState = Partial<RootState>;

const createEpicRunner = () =>
  createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: createEpicDependencies(),
  });

const createStore = (preloadedState: PreloadedState, epics: ReturnType<typeof createEpicRunner>) =>
  configureStore({
    reducer: persistReducer(persistConfig, rootReducer as Reducer<RootState>),
    preloadedState: preloadedState as never,
    // An action passes these in the listed order, after the toolkit's own middleware. The epics
    // get it only once the middleware after them and the reducers are done with it, so an epic
    // that reads the state sees the result of the action. Moving an entry changes what the others
    // get to see.
    middleware: defaults =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(
        actionLogMiddleware,
        epics as Middleware,
        crashReportingMiddleware,
        routerMiddleware,
      ),
    devTools: settings.ENABLE_DEV_TOOLS === 'true' && { maxAge: 100 },
  });

export type AppStore = ReturnType<typeof createStore>;

/** State from an older version may make a reducer throw. The store is then created without it. */
const createStoreFrom = (preloadedState: PreloadedState, epics: ReturnType<typeof createEpicRunner>) => {
  logApp('Initializing store', preloadedState);
  try {
    return createStore(preloadedState, epics);
  } catch (error) {
    logApp('Initializing store error', error);
    // The same runner can serve the second attempt. Redux runs the reducers on the preloaded state
    // before it attaches the middleware, so a reducer that throws leaves the runner without a
    // store.
    return createStore({}, epics);
  }
};

/** Creates the store, and prepares everything that the first screen needs. */
export const createAppStore = async (preloadedState: PreloadedState) => {
  const epics = createEpicRunner();
  const store = createStoreFrom(preloadedState, epics);

  logApp('Creating persisted store');
  // Awaited, so that neither the history nor the epics are set up before persistence has started.
  const persistor = await startPersistence(store);
  logApp('Created persisted store', { store, persistor });

  const history = createReduxHistory(store);
  // Epics miss whatever is dispatched before this call. An action that they should answer, such as
  // the version check below, has to come after it.
  epics.run(rootEpic);
  window.addEventListener('error', event => logApp('window.onError', { event }));

  // The getters read the state at each call, so a request uses the ship and the token of that
  // moment. Plain values would stay those of the start, even after the guest has signed in or out.
  createNetworkApi({
    getShipCode: () => shipCode(store.getState()),
    getNetworkState: () => network(store.getState()),
    getSettledNetworkState: () => settledNetwork(store.getState()),
    getToken: () => userInfoToken(store.getState()),
    onNetworkChanged: state => store.dispatch(updateNetworkState(state)),
  });
  registerTestHook('store', store);

  store.dispatch(resetStateOnVersionChange());
  return { store, persistor, history };
};
