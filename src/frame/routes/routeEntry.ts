import type { ComponentType, ReactNode } from 'react';
import type { EntryConditions } from '../useAvailableEntries';

/** A component that renders the screen, or what the guest has to do first, such as signing in. */
export type Guard = ComponentType<{ children: ReactNode }>;

interface Place extends EntryConditions {
  /** Letter case does not matter. `:name` takes one segment, which the screen reads with `useScreenRoute`. */
  path: string | RegExp | readonly string[];
  /** Without it the entry also matches every path below its own. */
  exact?: boolean;
  guard?: Guard;
}

/**
 * One line of a route table: a screen, a table for the paths below, or another path. `on` and `off` say when
 * the entry exists.
 */
export type RouteEntry = Place &
  ({ screen: ComponentType } | { routes: readonly RouteEntry[] } | { redirectTo: string });
