import type { ComponentType, ReactNode } from 'react';
import type { EntryConditions } from '../useAvailableEntries';

/** Shows the screen, or what its guest has to do first. */
export type Guard = ComponentType<{ children: ReactNode }>;

interface Place extends EntryConditions {
  /** Letter case does not matter. `:name` takes one segment, which the screen reads with `useScreenRoute`. */
  path: string | RegExp | readonly string[];
  /** Without it the entry answers every path below its own, too. */
  exact?: boolean;
  guard?: Guard;
}

/**
 * One line of a route table: a screen, a table for the paths below, or another path. `on` and `off` say when
 * the entry exists.
 */
export type RouteEntry = Place &
  ({ screen: ComponentType } | { routes: readonly RouteEntry[] } | { redirectTo: string });
