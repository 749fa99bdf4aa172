import type { CommonRouteState, RouteState, RouteStates } from '~/core/routeStates';
import type { RootState } from './types/root';

/** The path parameters of the current screen. */
export interface ScreenRoute {
  params?: Readonly<Record<string, string | undefined>>;
}

export const routeParams = (_state: RootState, route?: ScreenRoute) => route?.params;

/** Reads one parameter of the path, for selectors that depend on nothing else of the route. */
export const routeParam = (name: string) => (state: RootState, route?: ScreenRoute) =>
  routeParams(state, route)?.[name];

/** The history of locations, with the current one first. */
export const locationHistoryStack = (state: RootState) => state.router?.previousLocations;

/** The current location. It is a new value after every navigation, even one to the same path. */
export const shownLocation = (state: RootState) => state.router?.location;

/** What any navigation may carry, such as the page to return to. */
export const commonRouteState = (state: RootState) =>
  (shownLocation(state)?.state ?? undefined) as CommonRouteState | undefined;

const matchesPattern = (pathname: string, pattern: string) =>
  new RegExp(`^${pattern.replace(/:\w+/g, '[^/]+')}/?$`, 'i').test(pathname);

/** The navigation state, while the shown path matches the pattern. */
export const routeStateAt = <Pattern extends keyof RouteStates>(state: RootState, pattern: Pattern) =>
  matchesPattern(shownLocation(state)?.pathname ?? '', pattern)
    ? (commonRouteState(state) as RouteState<Pattern> | undefined)
    : undefined;

const pathAt = (index: number) => (state: RootState) =>
  locationHistoryStack(state)?.[index]?.location?.pathname ?? '';

export const currentLocation = pathAt(0);
export const previousLocation = pathAt(1);
