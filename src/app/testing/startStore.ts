import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { createMemoryHistory } from 'history';
import { createEpicMiddleware } from 'redux-observable';
import { vi } from 'vitest';
import { createEpicDependencies } from '~/core/epics/dependencies';
import { scriptedServer } from '~/core/epics/testing/scriptedServer';
import type { AppAction, EpicDependencies } from '~/core/epics/types';
import type { PhoneBridge } from '~/core/phone/bridge';
import type { RootState, Selector } from '~/state/types/root';
import { rootReducer } from '../reducers/root';
import { rootEpic } from '../rootEpic';
import { createRouterContext } from '../store/history';

interface Beginnings {
  /** What has happened before the app's epics started: it shapes the state and sends nothing. */
  past?: readonly AppAction[];
  phone?: Partial<PhoneBridge>;
  /** Of the running app. */
  version?: string;
}

/** What the store touches of a browser. Each test has its own. */
const stubBrowser = ({ phone, version = '1.0.0' }: Beginnings) => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
    removeItem: (key: string) => stored.delete(key),
  });
  const cookies: string[] = [];
  vi.stubGlobal('document', {
    set cookie(text: string) {
      cookies.push(text);
    },
  });
  vi.stubGlobal('location', { protocol: 'https:' });
  vi.stubGlobal('window', { phone, APP_VERSION_NUMBER: version });
  return { stored, cookies };
};

/**
 * The app's whole store, reducers and epics, on a phone and with a server that the test plays. Use fake timers:
 * epics drop what comes too soon after the last time.
 */
export const startStore = ({ past = [], ...around }: Beginnings = {}) => {
  const browser = stubBrowser(around);
  const { requests, operations } = scriptedServer();
  const dependencies = createEpicDependencies({ updateScheduledNotifications: async () => [] });
  const logEvent = vi.fn(dependencies.logEvent);
  const epics = createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: { ...dependencies, ...operations, logEvent },
  });
  const router = createRouterContext(createMemoryHistory());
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
        epics as Middleware,
        router.routerMiddleware,
      ),
  });
  const history = router.createReduxHistory(store);
  for (const action of past) store.dispatch(action as UnknownAction);
  epics.run(rootEpic);
  actions.length = 0;

  return {
    ...browser,
    dispatch: store.dispatch,
    read: <Result>(select: Selector<Result>) => select(store.getState()),
    history,
    /** All that was dispatched since the epics started. */
    actions,
    requests,
    /** The latest request for that path. */
    request(wanted: string) {
      const request = requests.findLast(({ path }) => path === wanted);
      if (!request) throw new Error(`Nobody has asked for ${wanted}`);
      return request;
    },
    logEvent,
  };
};
