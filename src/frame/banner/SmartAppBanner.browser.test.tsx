/*
 * Checks that closing the app banner hides it for a day, and that it can be closed even if the
 * browser refuses storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { updateFeatureFlag } from '~/core/actions/flags';
import { settings } from '~/settings';
import { SmartAppBanner } from './SmartAppBanner';

// The banner needs all three to appear: the web platform, an address for the app and a phone or
// tablet.
beforeEach(() => {
  vi.spyOn(settings, 'PLATFORM', 'get').mockReturnValue('web');
  vi.spyOn(settings, 'SMART_BANNER_APP_URL', 'get').mockReturnValue('https://apps.example');
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('Android');
});

const show = () => showInApp(<SmartAppBanner />, { past: [updateFeatureFlag('SMART_BANNER', true)] });
const offer = page.getByRole('link', { name: 'View' });

test('the closed app banner comes back after a day', async () => {
  // Only `Date` is faked, because `expect.element` needs real timers to retry.
  vi.useFakeTimers({ toFake: ['Date'] });
  show();
  await expect.element(offer).toHaveAttribute('href', 'https://apps.example');
  await page.getByRole('button', { name: 'Close' }).click();
  // A new banner has no state from the closed one, so it can only know of the closing through the
  // storage.
  show();
  expect(offer.query()).toBeNull();

  // 25 hours is just past the 24 for which the banner stays hidden.
  vi.setSystemTime(Date.now() + 25 * 3_600_000);
  show();
  await expect.element(offer).toBeVisible();
});

test('the banner can be closed when the storage is unusable', async () => {
  for (const operation of ['getItem', 'setItem'] as const) {
    vi.spyOn(Storage.prototype, operation).mockImplementation(() => {
      throw new Error('denied');
    });
  }
  show();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.element(offer).not.toBeInTheDocument();
});
