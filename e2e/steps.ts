/** Steps that more than one journey takes. */
import { expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const goTo = async (page: Page, route: string) => {
  await expect(page).not.toHaveURL(/#\/login/);
  await page.evaluate(`location.hash = '${route}'`);
};

// The spa
export const slot = (page: Page, time: string) => button(page, new RegExp(`^${time.replace(' ', '\\s')},`));
export const day = (page: Page, number: number) => button(page, new RegExp(`^Select cruise day ${number},`));

// Excursions
export const confirmBooking = async (page: Page) => {
  await page.getByRole('checkbox', { name: 'I agree' }).check();
  await button(page, 'Confirm Booking').click();
};

// Dining
export const openRestaurant = async (page: Page, name: string) => {
  await expect(page).not.toHaveURL(/#\/login/);
  await page.evaluate("location.hash = '/diningAndDrinks'");
  await page.getByRole('link', { name: new RegExp(`^${name}.*Reservations Available`) }).click();
};

export const openForm = async (page: Page, name: string) => {
  await openRestaurant(page, name);
  await button(page, `Reserve Now: ${name}`).click();
};

// Ordering
export const addItem = async (page: Page, name: string, choose?: () => Promise<void>) => {
  await page.getByRole('link', { name: new RegExp(`^${name}`) }).click();
  await choose?.();
  await button(page, 'Add to Order').click();
  await expect(button(page, /View Cart/)).toBeVisible();
};

// Chat
export const box = (page: Page) => page.getByRole('textbox', { name: 'Chat Input Label' });
export const bubbles = (page: Page) => page.getByRole('article', { name: /^Message sent by/ });
export const write = async (page: Page, text: string) => {
  await box(page).fill(text);
  await button(page, 'Send').click();
};
