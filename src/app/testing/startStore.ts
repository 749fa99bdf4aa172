import type { Middleware } from '@reduxjs/toolkit';
import { createEpicMiddleware } from 'redux-observable';
import { vi } from 'vitest';
import { createEpicDependencies } from '~/core/epics/dependencies';
import { scriptedServer } from '~/core/epics/testing/scriptedServer';
import type { AppAction, EpicDependencies } from '~/core/epics/types';
import type { PhoneBridge } from '~/core/phone/bridge';
import type { RootState, Selector } from '~/state/types/root';
import { rootEpic } from '../rootEpic';
import { createRecordedStore, type StoreSetup } from './recordedStore';

interface StartStoreOptions extends StoreSetup {
  phone?: Partial<PhoneBridge>;
  /** The version of the running app. */
  version?: string;
}

/** Stubs the browser globals that the store uses, separately for each test. */
const stubBrowser = ({ phone, version = '1.0.0' }: StartStoreOptions) => {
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

/** Starts the whole store, reducers and epics, with a stubbed phone and a server that the test scripts. */
export const startStore = (options: StartStoreOptions = {}) => {
  // The test controls when the epics' throttle windows end.
  if (!vi.isFakeTimers()) vi.useFakeTimers();
  const browser = stubBrowser(options);
  const { requests, sockets, operations } = scriptedServer();
  const dependencies = createEpicDependencies();
  const logEvent = vi.fn(dependencies.logEvent);
  const epics = createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: { ...dependencies, ...operations, logEvent },
  });
  const { store, history, actions } = createRecordedStore({
    ...options,
    middleware: [epics as Middleware],
  });
  epics.run(rootEpic);

  return {
    ...browser,
    store,
    dispatch: store.dispatch,
    read: <Result>(select: Selector<Result>) => select(store.getState()),
    history,
    /** The actions dispatched since the epics started. Those of `past` reach no epic. */
    actions,
    requests,
    sockets,
    /** The latest request for that path. */
    request(wanted: string) {
      const request = requests.findLast(({ path }) => path === wanted);
      if (!request) throw new Error(`Nobody has asked for ${wanted}`);
      return request;
    },
    logEvent,
  };
};
