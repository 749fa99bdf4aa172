import { createPath } from 'history';
import { goBack, push, replace } from 'redux-first-history';
import type { Destination } from '../routeStates';

const argumentsOf = (to: Destination): [string, unknown?] =>
  typeof to === 'string' ? [to] : [createPath(to), to.state];

export const navigatePush = (to: Destination) => push(...argumentsOf(to));
export const navigateReplace = (to: Destination) => replace(...argumentsOf(to));
/** Goes back, or to the home screen when there is no page to go back to. */
export const navigateBack = () => goBack();
