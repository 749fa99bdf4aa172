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
 * The state of a navigation holds once: back, forward and reload must not bring old confirmations back. Links
 * from outside may lack the first slash, without which no route would match.
 */
const asShown = ({ action, location }: Update): Update => ({
  action,
  location: {
    ...location,
    pathname: location.pathname.replace(/^\/?/, '/'),
    state: action === Action.Pop ? null : location.state,
  },
});

/** "./next" leads to the neighbour of the current path. */
const resolve = (to: To, { pathname }: History['location']): To =>
  typeof to === 'string' && to.startsWith('.')
    ? decodeURI(new URL(to, `app:${pathname || '/'}`).href.slice('app:'.length))
    : to;

/** The library numbers the pages of the app in the browser's own history. */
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
  // A link may have led the guest straight to this page.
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

// Tests of the store and the build have no page, and so no address bar.
export const { createReduxHistory, routerMiddleware, routerReducer } = createRouterContext(
  typeof document === 'undefined' ? createMemoryHistory() : createHashHistory(),
);
