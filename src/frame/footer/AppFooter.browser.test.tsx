/*
 * Checks in a browser which footer each path gets, which entries the menus hold for given flags
 * and sign-in state, and how a menu opens and closes. Each test renders the footer through `show`,
 * in a page layout without header or content. State is set up by the actions in `past`, and the
 * assertions find elements by their accessible roles and names.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigateBack } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import type { FeatureFlag } from '~/core/constants/flags';
import type { AppAction } from '~/core/epics/types';
import { PageLayout } from '../PageLayout';
import { AppFooter } from './AppFooter';

/**
 * Gives one switch-on action per flag, ready to be spread into `past`.
 */
const on = (...flags: FeatureFlag[]) => flags.map(flag => updateFeatureFlag(flag, true));
const signedIn = loginSuccess({ token: 't' });

/**
 * The bare input stands in for the chat message box, so a test can find it by its `textbox` role.
 * `setIsMenuOpen` does nothing, so the side menu stays closed throughout.
 */
const show = (path: string, past: readonly AppAction[] = []) =>
  showInApp(
    <PageLayout
      header={null}
      content={null}
      footer={<AppFooter isMenuOpen={false} setIsMenuOpen={() => undefined} messageInput={<input />} />}
    />,
    { path, past },
  );

/**
 * A locator searches anew at each use, so this constant can be shared between tests.
 */
const bar = page.getByRole('navigation', { name: 'Menu' });
/**
 * Reads the links in document order and does not wait for them, so the menu must already be open.
 */
const namesIn = (menu: string) =>
  page
    .getByRole('navigation', { name: menu })
    .getByRole('link')
    .elements()
    .map(link => link.textContent);

// The pairs mark the limits of the path rules: `/shorex/12` is a full-height screen but
// `/shorex/12/cancel` is not, and `/Login` is matched regardless of case. A conversation counts as
// having no footer here because only the message box is shown, without the navigation bar.
test.each([
  ['/', true],
  ['/checkin/overview', false],
  ['/Login/simple/scan', false],
  ['/registration', true],
  ['/registration/step/0', false],
  ['/shorex/12', false],
  ['/shorex/12/cancel', true],
  ['/spa/massage/7/book', false],
  ['/chat/conversation/7', false],
])('%s has the footer: %s', (path, isShown) => {
  show(path);
  // `elements()` gives an empty array when nothing matches, so absence can be compared like
  // presence.
  expect(bar.elements().length > 0).toBe(isShown);
});

test('a conversation has the message box as its footer', () => {
  show('/chat/conversation/7');
  expect(page.getByRole('textbox').elements()).toHaveLength(1);
});

// Each row gives a menu, the actions before it opens, and its entries in exact order. Photo
// Gallery shows for a signed-out guest without its flag, disappears after sign-in, and returns
// once PHOTOS is on.
test.each<[string, AppAction[], string[]]>([
  ['Connect', [], ['Internet', 'News & Magazines', 'Websites']],
  ['Connect', on('CHAT'), ['Internet', 'Chat', 'News & Magazines', 'Websites']],
  [
    'Experiences',
    [],
    ['Daily Program', 'Shore Excursions', 'Dining & Drinks', 'Spa & Salon', 'Photo Gallery', 'About'],
  ],
  [
    'Experiences',
    [signedIn],
    ['Daily Program', 'Shore Excursions', 'Dining & Drinks', 'Spa & Salon', 'About'],
  ],
  [
    'Experiences',
    [signedIn, ...on('PHOTOS', 'ORDERING')],
    [
      'Daily Program',
      'Shore Excursions',
      'Dining & Drinks',
      'Spa & Salon',
      'Photo Gallery',
      'Order Now',
      'About',
    ],
  ],
  // A production build has no developer menu.
  ['Account', [signedIn, ...on('WALLET', 'DEV_TOOLS')], ['My Account', 'Wallet', 'Statement']],
])('%s after %j holds %j', async (menu, past, names) => {
  show('/', past);
  await page.getByRole('button', { name: menu }).click();
  expect(namesIn(menu)).toEqual(names);
});

test('a menu opens and closes by touch and by keyboard, and with the page it was opened on', async () => {
  const { history, dispatch } = show('/');
  // `includeHidden` keeps the button reachable even while an open menu hides the rest of the page
  // from the accessibility tree.
  const plan = page.getByRole('button', { name: 'Plan', includeHidden: true });
  const planMenu = page.getByRole('navigation', { name: 'Plan' });

  await plan.click();
  await expect.element(planMenu).toBeVisible();
  await plan.click();
  await expect.element(planMenu).not.toBeInTheDocument();

  // No element is named here: the key goes to the focused one, so this step relies on the Plan
  // button having focus after its menu closed.
  await userEvent.keyboard('{Enter}');
  await expect.element(planMenu).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(planMenu).not.toBeInTheDocument();
  await expect.element(plan).toHaveFocus();

  // Connect is pressed while Plan is still open, so this covers switching directly between menus.
  // Without flags, Connect holds three entries.
  await plan.click();
  await page.getByRole('button', { name: 'Connect', includeHidden: true }).click();
  expect(namesIn('Connect')).toHaveLength(3);
  await page.getByRole('link', { name: 'News' }).click();
  expect(history.location.pathname).toBe('/news');
  await expect.element(page.getByRole('navigation', { name: 'Connect' })).not.toBeInTheDocument();

  // Plan is opened on `/news`, and going back has to close it although no link was pressed.
  await plan.click();
  dispatch(navigateBack());
  await expect.element(planMenu).not.toBeInTheDocument();
});

test('on board, the footer of home V2 marks the current tab', async () => {
  show('/itinerary', [...on('HOME_PAGE_V2'), updateNetworkState('SHIP')]);
  await expect.element(page.getByRole('link', { name: 'Itinerary' })).toHaveAttribute('aria-current', 'page');
  await expect.element(page.getByRole('link', { name: 'Home' })).not.toHaveAttribute('aria-current');
});
