import { Action, createHashHistory, createMemoryHistory, type History, type To, type Update } from 'history';
import { createReduxHistoryContext } from 'redux-first-history';

/** The state of a navigation holds once: back, forward and reload must not bring old confirmations back. */
const withoutOldState = ({ action, location }: Update): Update => ({
  action,
  location: action === Action.Pop ? { ...location, state: null } : location,
});

/** "./next" leads to the neighbour of the current path. */
const resolve = (to: To, { pathname }: History['location']): To =>
  typeof to === 'string' && to.startsWith('.')
    ? decodeURI(new URL(to, `app:${pathname || '/'}`).href.slice('app:'.length))
    : to;

export const createAppHistory = (history: History): History => ({
  get action() {
    return history.action;
  },
  get location() {
    const { location } = withoutOldState(history);
    return { ...location, pathname: location.pathname || '/' };
  },
  createHref: to => history.createHref(to),
  push: (to, state) => history.push(resolve(to, history.location), state),
  replace: (to, state) => history.replace(resolve(to, history.location), state),
  go: delta => history.go(delta),
  back: () => history.back(),
  forward: () => history.forward(),
  listen: listener => history.listen(update => listener(withoutOldState(update))),
  block: blocker => history.block(blocker),
});

/** Binds the address bar to the store. */
export const { createReduxHistory, routerMiddleware, routerReducer } = createReduxHistoryContext({
  // Without a page, in tests of the store, the addresses lie in memory.
  history: createAppHistory(typeof document === 'undefined' ? createMemoryHistory() : createHashHistory()),
  showHistoryAction: true,
  savePreviousLocations: 10,
});
