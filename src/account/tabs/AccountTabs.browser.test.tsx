/*
 * Clicks through the account tabs in a real browser and follows the router's history.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { AccountTabs } from './AccountTabs';

const tab = (name: string) => page.getByRole('tab', { name });

test('a tab opens its page, and the open tab does not navigate', async () => {
  const { history } = showInApp(<AccountTabs activeTabIndex={0} />, { path: '/account/profile' });
  // The spy still calls the real `push`, so the second click does change the path.
  const push = vi.spyOn(history, 'push');
  await tab('Profile').click();
  expect(push).not.toHaveBeenCalled();
  await tab('Bookings').click();
  expect(history.location.pathname).toBe('/account/bookings');
  // This tab depends on the feature flag `WALLET`, which the test does not set.
  expect(tab('Wallet').elements()).toEqual([]);
});
