/*
 * Drives a check-in of six steps: opening one guest's step, filling in its labelled fields, and
 * sending a document to reach the flight details. The exported entries are keyed by visible label,
 * so a caller can spread them into one record and replace single values before passing it to
 * `sendDocument`.
 */
import { expect, type Page } from '@playwright/test';

export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** Fills text fields and chooses options, each by its exact label. */
export const fillIn = async (within: Pick<Page, 'getByLabel'>, entries: Record<string, string>) => {
  for (const [label, value] of Object.entries(entries)) {
    const field = within.getByLabel(label, { exact: true });
    // Playwright's `fill` rejects a select element, so the tag name decides which call is used.
    if (await field.evaluate(({ tagName }) => tagName === 'SELECT')) await field.selectOption(value);
    else await field.fill(value);
  }
};

/** Opens a step from the guest list. */
export const openStep = async (page: Page, guest: string, step: string) => {
  await page.getByRole('listitem', { name: guest }).getByRole('button', { name: step }).click();
  await expect(page.getByRole('heading', { name: /^Step \d of 6$/ })).toBeVisible();
};

export const EXPIRY = 'Expiration Date (MM/DD/YYYY)';
const ISSUE = 'Issue Date (MM/DD/YYYY)';
export const NUMBER = { 'Document #': 'AB123456', 'Confirm Document #': 'AB123456' };
export const DATES = { [ISSUE]: '2020-05-01', [EXPIRY]: '2099-05-01' };

export const sendDocument = async (page: Page, entries: Record<string, string>) => {
  // This must run before the fields are filled, because it expects a form that is still
  // incomplete.
  await expect(page.getByRole('button', { name: /^Next: / })).toBeDisabled();
  await fillIn(page, entries);
  await page.getByRole('checkbox', { name: /I acknowledge/ }).check();
  await press(page, /^Next: /);
  await expect(page).toHaveURL(/flightDetails$/);
};
