/** Steps that more than one journey takes. */
import { expect, type Page } from '@playwright/test';
import type { Simulator } from '../simulator/server/simulator';
import { isoDate } from '../simulator/world/clock';

export const HOME = /#\/$/;

/**
 * How long the app may need to find its servers again. The pause before its next check is no longer than the outage
 * was, and a check takes up to ten seconds.
 */
export const RECOVERY = { timeout: 30_000 };

/** Sets the ship's clock to a day of Ann's voyage or of Dora's ("next"), and returns the date. Day 0 is the eve. */
export const setClock = (
  { world }: Simulator,
  day: number,
  time: string,
  voyage: 'current' | 'next' = 'current',
) => {
  const date = isoDate(world.voyages[voyage].firstDay.plus({ days: day - 1 }));
  world.clock.set(`${date}T${time}`);
  return date;
};

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const goTo = async (page: Page, route: string) => {
  await expect(page).not.toHaveURL(/#\/login/);
  await page.evaluate(`location.hash = '${route}'`);
};

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Waits until the app has no request under way. */
export const untilIdle = (page: Page) =>
  page.waitForFunction('testHooks.store.getState().app.waiting.length === 0');

/** Takes a step while the server has no more code for the page, as in a release that removes the former scripts. */
export const withoutNewCode = async (page: Page, step: () => Promise<void>) => {
  const scripts = '**/assets/*.js';
  await page.route(scripts, route => route.abort());
  await step();
  await page.unroute(scripts);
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
  await goTo(page, '/diningAndDrinks');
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
