/**
 * Ties each path that takes a navigation state to the type of that state, for the sender (`navigatePush`) and
 * for the screen (`useRouteState`).
 */
import type { Location } from 'history';

/**
 * Each feature adds its paths in its `routes.tsx`, with `:name` for a parameter:
 *
 *     declare module '~/core/routeStates' {
 *       interface RouteStates { '/tides/:port': { day: string } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: The features add the members.
export interface RouteStates {}

/** What a navigation to any path may carry. */
export interface CommonRouteState {
  /** The page to return to after a detour such as signing in. */
  referrer?: Location | null;
  /** Keeps the scroll position and the focus, for a navigation that stays on the same page. */
  ignoreScrollToTop?: boolean;
}

export type RouteState<Pattern extends keyof RouteStates> = RouteStates[Pattern] & CommonRouteState;

/** The browser's history copies a state, so an object with methods, such as a Luxon date, would lose them. */
type PlainJson<Value> = Value extends (...args: never[]) => unknown
  ? never
  : Value extends object
    ? { [Key in keyof Value]: PlainJson<Value[Key]> }
    : Value;

/** The paths that a pattern stands for: "/tides/:port" gives `/tides/${string}`. */
type PathOf<Pattern> = Pattern extends `${infer Start}:${string}/${infer Rest}`
  ? `${Start}${string}/${PathOf<Rest>}`
  : Pattern extends `${infer Start}:${string}`
    ? `${Start}${string}`
    : Pattern & string;

type KeysOf<Union> = Union extends unknown ? keyof Union : never;
type OnlyCommonState = CommonRouteState & {
  [Key in Exclude<KeysOf<RouteStates[keyof RouteStates]>, keyof CommonRouteState>]?: never;
};

type PathWithState = {
  [Pattern in keyof RouteStates]: {
    pathname: PathOf<Pattern>;
    state: PlainJson<RouteStates[Pattern]> & CommonRouteState;
  };
}[keyof RouteStates];

/** A path, a path with the state that its screen takes, or a location that the guest comes back to. */
export type Destination =
  | string
  | Location
  | ((PathWithState | { pathname: string; state?: OnlyCommonState }) & { search?: string; hash?: string });
