import type { History } from 'history';

export const START_ROUTE = '/landing';

/** Opens the start route, unless a deep link has already named a path. */
export const openStartRoute = (history: History) => {
  if (history.location.pathname === '/') history.push(START_ROUTE);
};
