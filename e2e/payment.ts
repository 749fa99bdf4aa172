import { expect, type Page } from '@playwright/test';
import { TEST_CARDS } from '../simulator/server/families/gateway';

/** Types a card into the gateway's fields, once the gateway has taken them over. */
export async function enterCard(page: Page, number = TEST_CARDS.accepted) {
  await page.getByLabel('Card number').fill(number);
  await page.getByLabel('CVV', { exact: true }).fill('123');
  await page.getByLabel('Expiry Month').selectOption('12');
  await page.getByLabel('Expiry Year').selectOption({ index: 3 });
}

/** Fills in the purchase screen with the guest's home address, and sends it. */
export async function payByCard(page: Page, number = TEST_CARDS.accepted) {
  await enterCard(page, number);
  // The button does nothing until the contact info has loaded.
  await expect(async () => {
    await page.getByRole('button', { name: 'Copy from Home Address' }).click();
    await expect(page.getByLabel('City')).not.toBeEmpty({ timeout: 500 });
  }).toPass();
  // A guest who comes from the cart has accepted the terms there.
  for (const terms of await page.getByRole('checkbox', { name: /I agree/ }).all()) await terms.check();
  await page.getByRole('button', { name: 'Complete Transaction' }).click();
}

/** Accepts the terms in the open cart drawer and goes on: to the purchase screen, if there is something to pay. */
export async function checkOutCart(page: Page) {
  const cart = page.getByRole('dialog', { name: 'My Cart' });
  await cart.getByRole('checkbox', { name: /I agree/ }).check();
  await cart.getByRole('button', { name: 'Complete Transaction' }).click();
}
