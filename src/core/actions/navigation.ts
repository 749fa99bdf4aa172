import { createPath, type Path } from 'history';
import { goBack, push, replace } from 'redux-first-history';

/** A path, or a path with the state that its screen receives, such as a location that the guest comes back to. */
export type Destination = string | ({ pathname: string; state?: unknown } & Partial<Path>);

const argumentsOf = (to: Destination): [string, unknown?] =>
  typeof to === 'string' ? [to] : [createPath(to), to.state];

export const navigatePush = (to: Destination) => push(...argumentsOf(to));
export const navigateReplace = (to: Destination) => replace(...argumentsOf(to));
/** Leads home when there is no page to go back to. */
export const navigateBack = () => goBack();
