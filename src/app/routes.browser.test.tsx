/*
 * Checks which screen the app's route table opens for a path, and where its redirects and its
 * fallback lead. The real `ROUTES` are rendered in their real order, with labels in place of the
 * screens. The guards are removed, yet flags, session and network still decide which entries
 * match, so the cases set them through past actions.
 */
import { expect, test, vi } from 'vitest';
import { updateNetworkState } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import type { FeatureFlag } from '~/core/constants/flags';
import type { AppAction } from '~/core/epics/types';
import { FallbackRoute } from '~/frame/routes/FallbackRoute';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { ROUTES } from './routes';
import { showInApp } from './testing/showInApp';

/**
 * Shows the matched pattern and its values in one text: `/shorex/:id` with the `id` 12 reads
 * `/shorex/<12>`. A parameter that the route did not supply reads `<undefined>`, so it fails the
 * comparison instead of vanishing.
 */
const Signpost = ({ path }: { path: string }) => {
  const { params = {} } = useScreenRoute();
  return <p>{path.replace(/:(\w+)/g, (_, name) => `<${params[name]}>`)}</p>;
};

/** The app's route table without guards, and with a label in place of each screen. */
const withSignposts = (routes: readonly RouteEntry[]): readonly RouteEntry[] =>
  routes.map(({ guard: _guard, ...entry }) => {
    if ('routes' in entry) return { ...entry, routes: withSignposts(entry.routes) };
    // Redirects and the fallback keep their real behaviour, because the tests below check where
    // they lead.
    if ('redirectTo' in entry || entry.screen === FallbackRoute) return entry;
    // An entry may have one path or a list, and the first one names the screen. A path that is no
    // string cannot be printed as a pattern, so its label is `step :step`, which turns
    // `/login/simple/verify` into `step <verify>`.
    const [path] = [entry.path].flat();
    return { ...entry, screen: () => <Signpost path={typeof path === 'string' ? path : 'step :step'} /> };
  });

const SIGNPOSTS = withSignposts(ROUTES);

const open = (path: string, past: readonly AppAction[] = []) => {
  const app = showInApp(<RouteTable routes={SIGNPOSTS} />, { path, past });
  // `shown` reads the page anew at each call, so it follows later dispatches. It gives undefined
  // when no label is rendered, which is what the cases without a screen expect.
  return { ...app, shown: () => document.querySelector('p')?.textContent };
};

const on = (...flags: FeatureFlag[]) => flags.map(flag => updateFeatureFlag(flag, true));
const aboard = updateNetworkState('SHIP');
const ashore = updateNetworkState('CLOUD');
const signedIn = loginSuccess({ token: 't' });

// The columns are the path, the expected label and the actions that come before the first render.
// Patterns ignore case, but values keep theirs: `/Spa/Massage/7/BOOK` still gives `<Massage>`.
test.each<[string, string | undefined, (readonly AppAction[])?]>([
  ['/', '/'],
  ['/Spa/Massage/7/BOOK', '/spa/<Massage>/<7>/book'],
  ['/spa/massage/7', '/spa/<massage>/<7>'],
  ['/spa/drdravik/services/menu', '/spa/drdravik/services/menu'],
  ['/shorex/12/cancel/confirmation', '/shorex/<12>/cancel/confirmation'],
  ['/shorex/a%20b', '/shorex/<a b>'],
  ['/login/simple/verify', 'step <verify>'],
  ['/login/anything', '/login'],
  ['/content/main/guide/7', '/content/<main>/guide/<7>'],
  ['/barclays-card/redirect', '/barclays-card/redirect'],

  // A path that a section has matched does not fall through to later routes.
  ['/registration', undefined],
  ['/forgotPassword', undefined],
  ['/content/main/nowhere', undefined],
  ['/content/main/venues/3', undefined],
  ['/content/main/venues/3', '/content/<main>/venues', on('FOOD_DRINK')],

  ['/events/5/reserve', '/events/<5>/reserve', on('EVENT_TICKETING', 'DAILY_PLANNER')],
  ['/events/5/reserve', '/events', on('DAILY_PLANNER')],
  ['/events', '/events'],
  ['/crewAppreciation/x', '/crewAppreciation', [...on('CREW_APPRECIATION'), aboard]],
  ['/photos', '/photos'],
  ['/photos', '/photos', [...on('PHOTOS'), signedIn]],
  ['/barclays-card', '/barclays-card', [aboard]],
])('%s shows %s', (path, screen, past) => {
  const { history, shown } = open(path, past);
  expect(shown()).toBe(screen);
  // The unchanged path proves that no redirect took part. It also stays encoded: the label shows
  // `a b` while the location keeps `a%20b`.
  expect(history.location.pathname).toBe(path);
});

// Several of these paths open a screen in the table above under another past. `/photos`, for
// example, is shown to a guest without a sign-in, and to a signed-in one only with its flag.
test.each<[string, (readonly AppAction[])?]>([
  ['/no/such/path'],
  ['/hours/x'],
  ['/events/5/reserve'],
  ['/chat'],
  ['/photos', [signedIn]],
  ['/barclays-card', [signedIn, ashore]],
  ['/crewAppreciation', [...on('CREW_APPRECIATION'), signedIn, ashore]],
  ['/crewAppreciation', [aboard]],
])('%s leads home', (path, past) => {
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  const { history } = open(path, past);
  expect(history.location.pathname).toBe('/');
  // Exactly one complaint is allowed, so a fallback that ran twice for the same path would fail
  // here.
  expect(complain.mock.calls).toEqual([[`Navigated to unknown route: ${path}`]]);
});

test.each([
  ['/login/simple?a=1', '/login/simple/scan?a=1'],
  ['/login/simple/other', '/login/simple/scan'],
  ['/content/main/guidedPages/7', '/content/main/guide/7'],
])('%s leads on to %s with the navigation’s state', (from, to) => {
  // The app opens at home first, because the state can only come along with a dispatched
  // navigation.
  const { history, dispatch } = open('/');
  dispatch(navigatePush({ pathname: from, state: { ignoreScrollToTop: true } }));
  // `createHref` includes the query, which `pathname` alone would leave out, so a redirect that
  // lost `?a=1` would be noticed.
  expect(history.createHref(history.location)).toBe(to);
  expect(history.location.state).toEqual({ ignoreScrollToTop: true });
});

test('a screen stays open while the phone joins a network, and closes with its feature', () => {
  // Closing the screen at the end leads through the fallback, which writes to the console.
  vi.spyOn(console, 'error').mockReturnValue();
  const past = [signedIn, aboard, ...on('CREW_APPRECIATION')];
  const { dispatch, history, shown } = open('/crewAppreciation', past);
  dispatch(updateNetworkState('PENDING'));
  expect(shown()).toBe('/crewAppreciation');
  dispatch(updateFeatureFlag('CREW_APPRECIATION', false));
  expect(history.location.pathname).toBe('/');
});
