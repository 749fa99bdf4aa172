import { Route, Switch } from 'wouter';
import { useAvailableEntries } from '../useAvailableEntries';
import { PathRedirect } from './Redirect';
import type { RouteEntry } from './routeEntry';

const patternsOf = ({ path, exact }: RouteEntry) =>
  [path].flat().map(pattern => (exact || pattern instanceof RegExp ? pattern : `${pattern}/*?`));

const Destination = ({ entry }: { entry: RouteEntry }) => {
  if ('routes' in entry) return <RouteTable routes={entry.routes} />;
  if ('redirectTo' in entry) return <PathRedirect to={entry.redirectTo} />;
  return <entry.screen />;
};

/**
 * Renders the first entry that matches the current path. There is no fall-through: if that entry's own table has no
 * match, nothing is rendered.
 */
export const RouteTable = ({ routes }: { routes: readonly RouteEntry[] }) => (
  <Switch>
    {useAvailableEntries(routes).flatMap(entry =>
      patternsOf(entry).map(pattern => (
        // Paths of one entry share a key, so that its screen stays open from one to the other.
        <Route key={String(entry.path)} path={pattern}>
          {entry.guard ? (
            <entry.guard>
              <Destination entry={entry} />
            </entry.guard>
          ) : (
            <Destination entry={entry} />
          )}
        </Route>
      )),
    )}
  </Switch>
);
