import type { History } from 'history';

export const START_ROUTE = '/landing';

/** A guest who opens the app begins at its first screen; a link into the app leads straight to its own. */
export const openStartRoute = (history: History) => {
  if (history.location.pathname === '/') history.push(START_ROUTE);
};
