/*
 * Runs the side menu together with the footer that opens it, and checks its focus, its layout and
 * the ways to close it. The tests start aboard with the menu open and its greeting focused. From
 * there they use the keyboard, links, the phone's Back button or dispatched actions. Closing is
 * checked by the greeting leaving the document.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { updateFeatureFlag } from '~/core/actions/flags';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import { AppFooter } from '../footer/AppFooter';
import { usePageState } from '../menus/usePageState';
import { PageLayout } from '../PageLayout';
import { SideMenu } from './SideMenu';

/**
 * Holds the open state that footer and menu share. As it is page state, a navigation to another
 * page forgets it, and the default then makes it false. The footer's button toggles it, so the
 * same button opens and closes the menu.
 */
const Frame = () => {
  const [isOpen = false, setIsOpen] = usePageState<boolean>();
  return (
    <>
      <PageLayout
        header={null}
        content={null}
        footer={<AppFooter isMenuOpen={isOpen} setIsMenuOpen={() => setIsOpen(!isOpen)} />}
      />
      <SideMenu isOpen={isOpen} setIsMenuOpen={setIsOpen} />
    </>
  );
};

const ABOARD = [
  updateFeatureFlag('HOME_PAGE_V2', true),
  updateFeatureFlag('FEEDBACK', true),
  updateNetworkState('SHIP'),
];

/**
 * Hidden elements are included so that the button is found even if the open menu takes the page
 * behind it out of the accessibility tree.
 */
const opener = page.getByRole('button', { name: 'Menu', includeHidden: true });
const greeting = page.getByRole('heading', { name: 'Welcome!' });
const activities = page.getByRole('button', { name: 'Book activities' });

const openMenu = async () => {
  const app = showInApp(<Frame />, { past: ABOARD });
  await opener.click();
  // Waiting for the focus gives the keyboard tests a known starting point.
  await expect.element(greeting).toHaveFocus();
  return app;
};

test('works by keyboard, and traps the focus until it closes', async () => {
  await openMenu();
  await userEvent.keyboard('{Tab}{Tab}');
  await expect.element(activities).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('heading', { name: 'Activities' })).toHaveFocus();

  // Shift and Tab lead from the submenu's title to the control before it, which returns to the
  // menu. The focus then goes back to the button that had opened the submenu.
  await userEvent.keyboard('{Shift>}{Tab}{/Shift}{Enter}');
  await expect.element(activities).toHaveFocus();
  // The names tell the reader which stops to expect, and the last one is checked. To get there,
  // the focus has to wrap from the end of the menu to its beginning instead of leaving it.
  for (const _entry of ['Free Resources', 'About', 'Send us feedback', 'Close navigation', 'Log in'])
    await userEvent.keyboard('{Tab}');
  await expect.element(page.getByRole('link', { name: 'Log in' })).toHaveFocus();

  await userEvent.keyboard('{Escape}');
  await expect.element(greeting).not.toBeInTheDocument();
  await expect.element(opener).toHaveFocus();
});

test('"Log in" stands at the right, and for a signed-in guest "Account" at the left and "Log out" at the right', async () => {
  const { dispatch } = await openMenu();
  // Measures anew at each call, because signing in replaces the links while the menu stays open.
  // Both edges of a comparison are read without a pause between them, so a running animation
  // shifts them alike.
  const edgesOf = (role: 'heading' | 'link', name: string) =>
    page.getByRole(role, { name }).element().getBoundingClientRect();
  // The menu may still be sliding in, so the links are compared with the greeting, which is as wide as their row.
  expect(edgesOf('link', 'Log in').right).toBeCloseTo(edgesOf('heading', 'Welcome!').right);
  dispatch(loginSuccess({ token: 't' }));
  expect(edgesOf('link', 'Account').left).toBeCloseTo(edgesOf('heading', 'Welcome!').left);
  expect(edgesOf('link', 'Log out').right).toBeCloseTo(edgesOf('heading', 'Welcome!').right);
});

test('closes when a link is followed, and reopens at its top level', async () => {
  const { history } = await openMenu();
  await activities.click();
  await page.getByRole('link', { name: 'Spa' }).click();
  expect(history.location.pathname).toBe('/spa');
  await expect.element(greeting).not.toBeInTheDocument();
  await opener.click();
  await expect.element(greeting).toHaveFocus();
  // The submenu was open when the link was followed, and must not be remembered.
  await expect.element(page.getByRole('heading', { name: 'Activities' })).not.toBeInTheDocument();
});

test('the phone’s Back button leads from a submenu to the menu, and then closes it', async () => {
  await openMenu();
  await activities.click();
  pressBack();
  // The first press closes just the submenu, and the focus returns to the button that led there.
  await expect.element(activities).toHaveFocus();
  pressBack();
  await expect.element(greeting).not.toBeInTheDocument();
  expect(pressBack()).toBe(true);
});

test('closes when an external link opens', async () => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  const { history } = await openMenu();
  await page.getByRole('button', { name: 'Free Resources' }).click();
  await page.getByRole('link', { name: 'Websites' }).click();
  expect(openWindow.mock.calls[0]?.[0]).toMatch(/^https:/);
  // The path has not changed, so the page state is not reset by a navigation. Following the link
  // has to close the menu itself.
  expect(history.location.pathname).toBe('/');
  await expect.element(greeting).not.toBeInTheDocument();
  openWindow.mockRestore();
});

// Each function receives the mounted app and leaves the menu in its own way. The navigation closes
// it through the page state, whereas going ashore does not dispatch any navigation here.
test.each<[string, (app: ReturnType<typeof showInApp>) => unknown]>([
  ['the footer', () => opener.click()],
  ['another way to another page', ({ dispatch }) => dispatch(navigatePush('/inbox'))],
  ['going ashore', ({ dispatch }) => dispatch(updateNetworkState('CLOUD'))],
])('is closed by %s', async (_name, leave) => {
  await leave(await openMenu());
  await expect.element(greeting).not.toBeInTheDocument();
});

test('on a wide screen, is closed by a press beside it', async () => {
  // On a wide screen the menu leaves part of the overlay uncovered. The press below lands there,
  // 50px from its left edge.
  await page.viewport(1024, 768);
  await openMenu();
  await userEvent.click(document.querySelector('.Overlay') as Element, { position: { x: 50, y: 300 } });
  await expect.element(greeting).not.toBeInTheDocument();
  // The size belongs to the browser page and not to the test, so it has to be set back to that of
  // a phone.
  await page.viewport(375, 812);
});
