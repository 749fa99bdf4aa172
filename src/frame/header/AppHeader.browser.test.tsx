/*
 * Checks which links the header offers for a path and a state, and how its left link treats taps
 * meant for an arrow that has just gone. The first part compares the names of all links and
 * buttons with a list. The later tests swap the arrow for "Log in" or "Log out" and see whether a
 * tap changes the path. Those about the 1.5 seconds run on a fake clock, so that a tap can fall
 * just before or just after the limit.
 */
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AppListeners } from '~/app/listeners/AppListeners';
import { SUB_HEADERS } from '~/app/subHeaders';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { mainContentError } from '~/core/actions/errors';
import { updateFeatureFlag } from '~/core/actions/flags';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import type { AppAction } from '~/core/epics/types';
import { AppHeader } from './AppHeader';

const signedIn = loginSuccess({ token: 't' });
/**
 * Both are set for the simplified header, which has neither the logo nor the account and message
 * links.
 */
const aboard = [updateFeatureFlag('HOME_PAGE_V2', true), updateNetworkState('SHIP')];

const show = (path: string, past: readonly AppAction[] = []) =>
  showInApp(<AppHeader subHeaders={SUB_HEADERS} />, { path, past });

/**
 * Names come in document order, so the expected lists are ordered, too. An aria-label wins over an
 * image's alternative text, and that over the plain text. The logo's link, for example, has no
 * label and is named by its image.
 */
const controls = () =>
  [...document.querySelectorAll('a, button')].map(
    element => element.getAttribute('aria-label') ?? element.querySelector('img')?.alt ?? element.textContent,
  );

const HOME = 'Qelmara Line Home page';

// A path counts as below another when it has a slash after the first character: "/shorex/12" has
// one at index 7 and gets the arrow, "/events" does not. "/purchase" gets it by its prefix.
// "/Landing" shows that letter case is ignored.
test.each<[string, AppAction[], string[]]>([
  ['/', [], ['Log in', HOME]],
  ['/', [signedIn], ['Log out', HOME]],
  ['/', [updateFeatureFlag('CHAT', true)], ['Log in', HOME, 'Chat']],
  ['/', [updateFeatureFlag('INBOX', true)], ['Log in', HOME, 'Inbox']],
  ['/login', [updateFeatureFlag('CHAT', true)], [HOME]],
  ['/purchase', [signedIn], ['Go back', HOME]],
  ['/shorex/12', [], ['Go back', HOME]],
  // Going back could lead straight to the broken page again.
  ['/shorex/12', [mainContentError()], ['Log in', HOME]],
  ['/account/bookings', [signedIn], ['Go back', HOME, 'Profile', 'Statement', 'Bookings']],
  ['/events', [], ['Log in', HOME, 'events', 'My Itinerary']],
  ['/events', [updateFeatureFlag('DAILY_PLANNER', true)], ['Log in', HOME]],
  ['/landing', [], []],
  ['/Landing', [], []],
  ['/', aboard, []],
  ['/info-about', aboard, ['Go back']],
])('%s after %j offers %j', (path, past, names) => {
  show(path, past);
  expect(controls()).toEqual(names);
});

test('the sign-in receives the page that the guest came from', async () => {
  const { history } = show('/spa');
  await page.getByRole('link', { name: 'Log in' }).click();
  expect(history.location).toMatchObject({
    pathname: '/landing',
    state: { referrer: { pathname: '/spa' } },
  });
});

test('a double tap on Back does not also press "Log out", which takes its place', async () => {
  const { dispatch, history } = showInApp(
    shown => (
      <>
        <AppHeader subHeaders={[]} />
        <AppListeners history={shown} />
      </>
    ),
    { past: [signedIn] },
  );
  // This adds a history entry above the start page, so that there is something to go back to and
  // the arrow is shown.
  dispatch(navigatePush('/account/profile'));
  // A tap beside the arrow hits the link itself, which React could reuse.
  await page.getByRole('link', { name: 'Go back' }).dblClick({ position: { x: 40, y: 22 } });
  await expect.element(page.getByRole('link', { name: 'Log out' })).toBeVisible();
  // Had the second tap reached "Log out", the path would now be "/logout".
  expect(history.location.pathname).toBe('/');
});

const { guidedFeatureSetActive, guidedFeatureClearActive } = guidedFeatureActions.activeActions;

// The last two actions put an arrow in the link's place and take it away again. A guide does so
// without any change of path.
test.each<[string, AppAction[], string, AppAction, AppAction]>([
  ['the arrow', [signedIn], 'Log out', navigatePush('/spa/12'), navigateReplace('/spa')],
  ['the arrow', [], 'Log in', navigatePush('/spa/12'), navigateReplace('/spa')],
  ['a guide', [signedIn], 'Log out', guidedFeatureSetActive('tour'), guidedFeatureClearActive()],
])('after %s with %j, "%s" ignores taps for 1.5 seconds', (_former, past, name, cover, uncover) => {
  vi.useFakeTimers();
  const { dispatch, history } = show('/spa', past);
  // A direct click runs synchronously, so nothing comes between a step of the clock and the tap.
  const tap = () => (page.getByRole('link', { name }).element() as HTMLElement).click();
  dispatch(cover);
  // The arrow stays for a minute to show that the 1.5 seconds count from its removal and not from
  // its appearance.
  flushSync(() => vi.advanceTimersByTime(60_000));
  dispatch(uncover);
  // The link's handler uses the value from its last render, so flushSync has to render what the
  // timer changed before the tap. At 1499 ms the tap is still ignored, and one more millisecond
  // ends the pause.
  flushSync(() => vi.advanceTimersByTime(1499));
  tap();
  expect(history.location.pathname).toBe('/spa');
  flushSync(() => vi.advanceTimersByTime(1));
  tap();
  expect(history.location.pathname).not.toBe('/spa');
});

test('"Log out" answers the first tap when no arrow was there, and a key at once', () => {
  vi.useFakeTimers();
  const { dispatch, history } = show('/spa', [signedIn]);
  const logOut = () => page.getByRole('link', { name: 'Log out' }).element() as HTMLElement;
  // Both pages are top-level, so no arrow was shown between them and the tap counts at once.
  dispatch(navigatePush('/events'));
  logOut().click();
  expect(history.location.pathname).toBe('/logout');

  dispatch(navigatePush('/spa/12'));
  dispatch(navigateReplace('/spa'));
  // The arrow has just gone and the fake clock stands still, so a tap would be ignored here. A key
  // press is exempt from the pause.
  logOut().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  expect(history.location.pathname).toBe('/logout');
});
