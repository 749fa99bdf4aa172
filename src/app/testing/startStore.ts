import type { Middleware } from '@reduxjs/toolkit';
import { createEpicMiddleware } from 'redux-observable';
import { onTestFinished, vi } from 'vitest';
import { createEpicDependencies } from '~/core/epics/dependencies';
import { scriptedServer } from '~/core/epics/testing/scriptedServer';
import type { AppAction, EpicDependencies } from '~/core/epics/types';
import type { PhoneBridge } from '~/core/phone/bridge';
import type { RootState, Selector } from '~/state/types/root';
import { rootEpic } from '../rootEpic';
import { type Beginnings, createRecordedStore } from './recordedStore';

interface Surroundings extends Beginnings {
  phone?: Partial<PhoneBridge>;
  /** The version of the running app. */
  version?: string;
}

/** What the store touches of a browser. Each test has its own. */
const stubBrowser = ({ phone, version = '1.0.0' }: Surroundings) => {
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

/** The time passes when the test says so, for epics drop what comes too soon after the last time. */
const holdTime = () => {
  if (!vi.isFakeTimers()) vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
};

/** The app's whole store, reducers and epics, on a phone and with a server that the test plays. */
export const startStore = (surroundings: Surroundings = {}) => {
  holdTime();
  const browser = stubBrowser(surroundings);
  const { requests, sockets, operations } = scriptedServer();
  const dependencies = createEpicDependencies({ updateScheduledNotifications: async () => [] });
  const logEvent = vi.fn(dependencies.logEvent);
  const epics = createEpicMiddleware<AppAction, AppAction, RootState, EpicDependencies>({
    dependencies: { ...dependencies, ...operations, logEvent },
  });
  const { store, history, actions } = createRecordedStore({
    ...surroundings,
    middleware: [epics as Middleware],
  });
  epics.run(rootEpic);

  return {
    ...browser,
    dispatch: store.dispatch,
    read: <Result>(select: Selector<Result>) => select(store.getState()),
    history,
    /** All that was dispatched since the epics started; what came before has sent nothing. */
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
