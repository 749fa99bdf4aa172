/*
 * Mounts guards and the redirect dialog in a browser and checks what the guest sees and where the
 * history ends up. Past actions bring the store and the history into a starting state, then a test
 * presses a dialog button or dispatches a sign-in. The dialog tests also compare the actions
 * recorded after that start. The last test puts its guards into a route table, because it depends
 * on a guard being mounted on arrival at the sign-in page.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess, logout } from '~/core/actions/session';
import { messages } from '~/messages/messages';
import { RedirectModal } from '../dialogs/RedirectModal';
import { RouteTable } from '../routes/RouteTable';
import type { Guard } from '../routes/routeEntry';
import { CrewRoute } from './CrewRoute';
import { ProtectedRoute } from './ProtectedRoute';
import { UnauthenticatedRoute } from './UnauthenticatedRoute';

/**
 * The query and the navigation state are there to show that a referrer keeps the whole location
 * and not just its path. The matchers below ignore other fields of a location, such as its
 * generated key.
 */
const visitCabin = navigatePush({ pathname: '/cabin?deck=7', state: { ignoreScrollToTop: true } });
const cabin = expect.objectContaining({
  pathname: '/cabin',
  search: '?deck=7',
  state: { ignoreScrollToTop: true },
});
const login = expect.objectContaining({ pathname: '/login' });
const home = expect.objectContaining({ pathname: '/' });
const byPassword = loginSuccess({ token: 't' });
/**
 * This role makes it a simple sign-in: UnauthenticatedRoute turns such a guest away by default and
 * admits them with simpleAuthCanAccess.
 */
const byKeycard = loginSuccess({ token: 't', roles: ['KEYCARD_GUEST_LOGGED_IN'] });

/**
 * A Guard receives nothing but children, so the option has to be bound in a component of its own.
 */
const SignInRoute: Guard = props => <UnauthenticatedRoute simpleAuthCanAccess {...props} />;

const screen = page.getByText('The screen');
const dialog = page.getByRole('dialog');
const press = (name: string) => page.getByRole('button', { name }).click();

test('a guest who is not signed in is sent to the sign-in, with the page to return to', async () => {
  const { actions, dispatch, history } = showInApp(<ProtectedRoute>The screen</ProtectedRoute>, {
    past: [visitCabin],
  });
  await expect.element(dialog).toHaveTextContent('redirecting to login page');
  await press('Yes');
  expect(history.location).toMatchObject({ pathname: '/landing', state: { referrer: cabin } });
  // Nobody was signed in, so continuing must not trigger a sign-out.
  expect(actions.filter(logout.match)).toEqual([]);

  // The guard is mounted without a route table, so its screen appears although the path is still
  // that of the landing page.
  dispatch(byPassword);
  await expect.element(screen).toBeVisible();
});

test('a keycard sign-in is not enough for some routes, and a guest who continues is signed out first', async () => {
  const { actions, history } = showInApp(<ProtectedRoute requireFullLogin>The screen</ProtectedRoute>, {
    past: [byKeycard, visitCabin],
  });
  await expect.element(dialog).toHaveTextContent('log in with your email and password');
  await press('Yes');
  // The whole list is compared: pressing the button dispatches the sign-out and nothing else. The
  // next page travels inside that action as its target, which is why the path below is still the
  // cabin's.
  expect(actions).toEqual([logout({ target: '/login', referrer: cabin })]);
  expect(history.location.pathname).toBe('/cabin');
});

test('an external page opens outside the app, after a sign-out', async () => {
  // The mock keeps the browser from opening a real window during the test.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const address = 'https://health.example/questions';
  const { actions, history } = showInApp(<RedirectModal message={messages.redirect} to={address} />, {
    past: [byPassword, visitCabin],
  });
  await press('Yes');
  expect(open.mock.calls[0]?.[0]).toBe(address);
  expect(actions).toContainEqual(logout());
  await vi.waitFor(() => expect(history.location.pathname).toBe('/'));
});

test('during a sign-in the guest waits, and is not asked for another', async () => {
  const { dispatch } = showInApp(<ProtectedRoute>The screen</ProtectedRoute>, {
    past: [startWaitingFor('LOGIN')],
  });
  await expect.element(page.getByRole('alert')).toHaveTextContent('loading');
  expect(dialog.query()).toBeNull();
  dispatch(byPassword);
  // The wait ends after the sign-in has arrived. In the reverse order there would be a moment with
  // neither a wait nor a sign-in, the state in which the first test gets the dialog.
  dispatch(doneWaitingFor('LOGIN'));
  await expect.element(screen).toBeVisible();
});

// The route accepts two roles and the guest has one of them at most, so a single match is enough.
// The last row shows that the role does not help while the flag is off.
test.each([
  ['opens for the crew', true, ['CREW'], 'The screen'],
  ['keeps guests out', true, [], messages.insufficientRole.defaultMessage],
  ['is closed without crew mode', false, ['CREW'], messages.insufficientRole.defaultMessage],
])('crew mode %s', async (_case, isCrewModeOn, roles, text) => {
  showInApp(<CrewRoute roles={['CREW', 'CREW_IT']}>The screen</CrewRoute>, {
    past: [loginSuccess({ token: 't', roles }), updateFeatureFlag('CREW_HELMCAST', isCrewModeOn)],
  });
  await expect.element(page.getByText(text)).toBeVisible();
});

// The number is how many minutes the sign-in page stays open. After 59 minutes, 3,540,000 ms have
// passed, which is under an hour, so the referrer is used. After exactly 60 the strict comparison
// in the guard fails and the guest goes to the home.
test.each<[string, Guard, ReturnType<typeof loginSuccess>, number, unknown]>([
  ['by password returns to where they came from', UnauthenticatedRoute, byPassword, 59, cabin],
  ['by keycard does so, too', UnauthenticatedRoute, byKeycard, 0, cabin],
  ['by keycard may stay where more can be had', SignInRoute, byKeycard, 0, login],
  ['on a page that somebody has left open gets to the home', UnauthenticatedRoute, byPassword, 60, home],
])('a guest who signs in %s', async (_case, guard, signIn, minutes, place) => {
  // Just the date is faked. It stands still until it is set, which makes the 60-minute row exact,
  // while the real timers let the polling assertions go on.
  vi.useFakeTimers({ toFake: ['Date'] });
  const { dispatch, history } = showInApp(
    <RouteTable
      routes={[
        { path: '/login', guard, screen: () => 'The screen' },
        { path: '*', screen: () => null },
      ]}
    />,
    { past: [visitCabin] },
  );
  dispatch(navigatePush({ pathname: '/login', state: { referrer: history.location } }));
  // The guard notes its opening time when it mounts, so the screen has to be there before the
  // clock is moved.
  await expect.element(screen).toBeVisible();
  vi.setSystemTime(Date.now() + minutes * 60_000);
  dispatch(signIn);
  // There is no waiting here: the redirect has to be complete by the time the dispatch returns.
  expect(history.location).toEqual(place);
});
