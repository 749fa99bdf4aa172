/*
 * Renders a redeemed credit in a real browser, because the emphasis on the pending amount can only
 * be read from computed styles.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { FutureCruiseCreditRow } from './FutureCruiseCreditRow';

/**
 * The computed weight is a numeric string such as "700", so it is converted before comparing.
 */
const weightOf = (text: string) => Number(getComputedStyle(page.getByText(text).element()).fontWeight);

test('a redeemed credit names its cruise, and highlights the pending amount', async () => {
  showInApp(
    <FutureCruiseCreditRow
      id="#7"
      info="Applied"
      detail={{ type: 'HISTORY', cruiseName: 'Northern Isles', redeemedOn: 'May 4, 2024' }}
      transaction={{ currency: 'USD', amount: '$100.00', pending: '$40.00', balance: '$60.00' }}
    />,
  );
  for (const text of ['Applied', 'Northern Isles', 'May 4, 2024', '$60.00']) {
    await expect.element(page.getByText(text)).toBeVisible();
  }
  // Compares the two weights instead of fixed values, so a change of fonts in the theme doesn't
  // break the test.
  expect(weightOf('$40.00')).toBeGreaterThan(weightOf('$100.00'));
});
