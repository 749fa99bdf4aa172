/*
 * Drives the gallery's examples in a browser to check how the searchable selects filter, clear,
 * and move options to chips and back. The expected lists rest on the gallery's five countries and
 * on Chile and France being chosen at the start.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { OneValue, SeveralValues } from './SearchableSelect.gallery';

const select = page.getByRole('combobox');
/**
 * A function, so that `expect.poll` can read the list again until it has settled.
 */
const offered = () =>
  page
    .getByRole('option')
    .elements()
    .map(option => option.textContent);

test('finds an option by any part of its label, and clears the choice', async () => {
  showInApp(<OneValue />);
  // Both France and New Zealand contain `an`, in lower case, so this also shows that case is
  // ignored.
  await select.fill('AN');
  await expect.poll(offered).toEqual(['France', 'New Zealand']);
  await page.getByRole('option', { name: 'New Zealand' }).click();
  await expect.element(select).toHaveValue('New Zealand');
  // Text that matches nothing is dropped when the focus leaves, and the earlier choice shows
  // again.
  await select.fill('Atlantis');
  await expect.element(page.getByText('No options')).toBeVisible();
  await userEvent.tab();
  await expect.element(select).toHaveValue('New Zealand');
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect.element(select).toHaveValue('');
});

test('moves options between the list and the chips', async () => {
  showInApp(<SeveralValues />);
  // Only Portugal matches, and `autoHighlight` has already marked it, so Enter picks it without an
  // arrow key.
  await select.fill('port');
  await userEvent.keyboard('{Enter}');
  await expect.element(select).toHaveValue('');
  await page.getByRole('button', { name: 'Remove Chile' }).click();
  await select.click();
  // France and Portugal are still chosen. Chile returns to its old place, because the list is
  // filtered from the full options.
  await expect.poll(offered).toEqual(['Argentina', 'Chile', 'New Zealand']);
});

test('counts the chips beyond the limit while it has no focus', async () => {
  showInApp(<SeveralValues />);
  const third = page.getByRole('button', { name: 'Remove Portugal' });
  await select.fill('port');
  await userEvent.keyboard('{Enter}');
  await expect.element(third).toBeVisible();
  // With a limit of two, Portugal as the third chip gives way to `+1` once the focus is gone.
  (select.element() as HTMLElement).blur();
  await expect.element(third).not.toBeInTheDocument();
  // This button hands the focus to the first chip, which unfolds the others.
  await page.getByRole('button', { name: '+1' }).click();
  await expect.element(third).toBeVisible();
});
