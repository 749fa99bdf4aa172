import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { AppListeners } from '~/app/listeners/AppListeners';
import { SUB_HEADERS } from '~/app/subHeaders';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { mainContentError } from '~/core/actions/errors';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import type { AppAction } from '~/core/epics/types';
import { AppHeader } from './AppHeader';

const signedIn = loginSuccess({ token: 't' });
const aboard = [updateFeatureFlag('HOME_PAGE_V2', true), updateNetworkState('SHIP')];

const show = (path: string, past: readonly AppAction[] = []) =>
  showInApp(<AppHeader subHeaders={SUB_HEADERS} />, { path, past });

const controls = () =>
  [...document.querySelectorAll('a, button')].map(
    element => element.getAttribute('aria-label') ?? element.querySelector('img')?.alt ?? element.textContent,
  );

const HOME = 'Qelmara Line Home page';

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
  dispatch(navigatePush('/account/profile'));
  // A tap beside the arrow hits the link itself, which React could reuse.
  await page.getByRole('link', { name: 'Go back' }).dblClick({ position: { x: 40, y: 22 } });
  await expect.element(page.getByRole('link', { name: 'Log out' })).toBeVisible();
  expect(history.location.pathname).toBe('/');
});
