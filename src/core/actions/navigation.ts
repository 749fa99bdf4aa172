import { push, replace } from 'redux-first-history';

/** A path, or a path with the state that its screen receives. */
export type Destination = string | { pathname: string; state?: unknown };

const argumentsOf = (to: Destination): [string, unknown?] =>
  typeof to === 'string' ? [to] : [to.pathname, to.state];

export const navigatePush = (to: Destination) => push(...argumentsOf(to));
export const navigateReplace = (to: Destination) => replace(...argumentsOf(to));
