/*
 * Pins the gallery's tooltip with a tap and checks that a second tap, the loss of focus and Escape
 * each close it.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { Interactive } from './Tooltips.gallery';

const anchor = page.getByRole('button');

test.each([
  ['a second tap', () => anchor.click()],
  ['the loss of focus', () => (anchor.element() as HTMLElement).blur()],
  ['Escape', () => userEvent.keyboard('{Escape}')],
])('a tap pins the tooltip, and %s closes it', async (_name, close) => {
  // React logs an error if the tooltip, which does not fit beside the anchor here, keeps flipping.
  const logError = vi.spyOn(console, 'error');
  // Restores the console even when a check fails, so that later tests do not inherit the spy.
  onTestFinished(() => logError.mockRestore());
  showInApp(<Interactive />);
  await anchor.click();
  await expect.element(page.getByRole('tooltip')).toBeVisible();
  await close();
  await expect.element(page.getByRole('tooltip')).not.toBeInTheDocument();
  // Checked last, so that it covers opening as well as closing.
  expect(logError).not.toHaveBeenCalled();
});
