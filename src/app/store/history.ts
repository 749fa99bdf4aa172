import {
  Action,
  createHashHistory,
  createMemoryHistory,
  type History,
  type MemoryHistory,
  type To,
  type Update,
} from 'history';
import { createReduxHistoryContext } from 'redux-first-history';

/**
 * A route state is valid once: Back, Forward and a reload must not bring an old confirmation back. An
 * external link may lack the leading slash, without which no route would match.
 */
const asShown = ({ action, location }: Update): Update => ({
  action,
  location: {
    ...location,
    pathname: location.pathname.replace(/^\/?/, '/'),
    state: action === Action.Pop ? null : location.state,
  },
});

/** Resolves a relative path such as "./next" against the current path. */
const resolve = (to: To, { pathname }: History['location']): To =>
  typeof to === 'string' && to.startsWith('.')
    ? decodeURI(new URL(to, `app:${pathname || '/'}`).href.slice('app:'.length))
    : to;

/** The `history` package stores each page's index as `idx` in the browser's history state. */
const isFirstPage = (history: History | MemoryHistory) =>
  ('index' in history ? history.index : window.history.state?.idx) === 0;

export const createAppHistory = (history: History): History => ({
  get action() {
    return history.action;
  },
  get location() {
    return asShown(history).location;
  },
  createHref: to => history.createHref(to),
  push: (to, state) => history.push(resolve(to, history.location), state),
  replace: (to, state) => history.replace(resolve(to, history.location), state),
  go: delta => history.go(delta),
  // After a deep link there is no earlier page, so Back leads to the start.
  back: () => (isFirstPage(history) ? history.replace('/') : history.back()),
  forward: () => history.forward(),
  listen: listener => history.listen(update => listener(asShown(update))),
  block: blocker => history.block(blocker),
});

/** Binds a history to the store. */
export const createRouterContext = (history: History) =>
  createReduxHistoryContext({
    history: createAppHistory(history),
    showHistoryAction: true,
    savePreviousLocations: 10,
  });

// Node tests and the build have no document, so they get a memory history.
export const { createReduxHistory, routerMiddleware, routerReducer } = createRouterContext(
  typeof document === 'undefined' ? createMemoryHistory() : createHashHistory(),
);
