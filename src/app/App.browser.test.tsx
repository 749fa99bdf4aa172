/*
 * Checks that an error in one part of the app stays in that part, and that the guest can recover
 * when the whole frame fails. Stubs replace the real parts: each prints its name, or throws while
 * that name is in the shared `broken` set. A test fills the set, causes a render, and empties it
 * again to let the part recover.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { caughtErrorBoundary } from '~/core/actions/errors';
import { navigatePush } from '~/core/actions/navigation';
import { App } from './App';
import { showInApp } from './testing/showInApp';

/**
 * Vitest moves vi.mock calls above the imports, so what their factories use must be created in
 * vi.hoisted to exist in time. The stubs look into the set at each render, not when they are made.
 */
const { broken, part } = vi.hoisted(() => {
  const broken = new Set<string>();
  const part = (name: string) => () => {
    if (broken.has(name)) throw new Error(`The ${name} is broken`);
    return `The ${name}.`;
  };
  return { broken, part };
});

vi.mock('~/frame/header/AppHeader', () => ({ AppHeader: part('header') }));
vi.mock('~/frame/footer/AppFooter', () => ({ AppFooter: part('footer') }));
vi.mock('~/frame/PageTitle', () => ({ PageTitle: part('title') }));
vi.mock('~/app/AppModals', () => ({ AppModals: part('dialogs') }));
vi.mock('~/app/routes', () => ({ ROUTES: [{ path: '*', screen: part('content') }] }));

const PARTS = ['header', 'content', 'footer', 'dialogs'];

test.each(PARTS)('an error in the %s leaves the rest as it is, until the next page', async name => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { actions, dispatch, history } = showInApp(history => <App history={history} />);
  broken.add(name);
  // Changing the set draws nothing by itself. The navigation causes the render in which the part
  // throws.
  dispatch(navigatePush('/'));
  for (const other of PARTS)
    expect(document.body.textContent?.includes(`The ${other}.`), other).toBe(other !== name);
  expect(actions.filter(caughtErrorBoundary.match)).toHaveLength(1);

  broken.clear();
  // Going to the same location again is enough to make the boundary try its part once more.
  dispatch(navigatePush(history.location));
  await expect.element(page.getByText(`The ${name}.`)).toBeVisible();
});

test('when the frame itself fails the guest can draw it anew, and the phone still has one listener', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const on = vi.fn();
  const hasPermission = (done: (isAllowed: boolean) => void) => done(true);
  vi.stubGlobal('phone', { isReady: true, localNotifications: { hasPermission, on } });
  // The title has no boundary of its own in the frame, so its error reaches the one around the
  // whole frame.
  broken.add('title');
  showInApp(history => <App history={history} />);
  const refresh = page.getByRole('button', { name: 'Refresh and try current page again.' });
  await expect.element(refresh).toBeVisible();

  broken.clear();
  await refresh.click();
  await expect.element(page.getByText('The content.')).toBeVisible();
  // One call in total, after the failure and the new drawing, shows that the listeners were not
  // mounted a second time.
  expect(on).toHaveBeenCalledOnce();
});
