/*
 * Renders the boarding pass screen in a browser, on a store prepared with the actions given as
 * `past`, and checks what a guest gets to see: the barcode and the second card, the times in the
 * header and the front's small print, and the words shown when there is no pass.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { getBoardingPassFailure, getBoardingPassSuccess } from '~/core/actions/bookings';
import { atHome } from '~/dining/testing/fixtures';
import { code128Image } from '~/widgets/barcode/code128Image';
import { BoardingPassScreen } from './BoardingPassScreen';

test('the barcode holds the reservation id, and a pass with few fields still shows', async () => {
  // Only the first pass has a `glacenId`, so only its card renders a barcode and the alt text
  // finds a single element. Neither has a `paxSequenceNumber`, so the cards are keyed by their
  // position.
  const passes = [
    { checkinComplete: true, glacenId: '9000000001003', corvelId: '550001003' },
    { checkinComplete: true, firstName: 'EMIL' },
  ];
  showInApp(<BoardingPassScreen />, { past: [getBoardingPassSuccess(passes)] });
  await expect
    .element(page.getByAltText('Boarding Pass Barcode'))
    .toHaveAttribute('src', code128Image('9000000001003')?.src);

  await page.getByRole('button', { name: 'ticket 2' }).click();
  await expect.element(page.getByText('Emil')).toBeVisible();
  expect(document.body.textContent).not.toMatch(/undefined|null|Invalid/);
});

test('a pass names the time of the check-in and that of sailing', async () => {
  // Times without an offset count as UTC, whatever the zone of the browser: 21:30 becomes 9:30 PM
  // and 00:45 becomes 12:45 AM.
  const pass = {
    checkinComplete: true,
    embarkDateTime: '2031-06-01T21:30:00',
    sailDateTime: '2031-06-02T00:45:00',
  };
  showInApp(<BoardingPassScreen />, { past: [getBoardingPassSuccess([pass])] });
  const header = page.getByRole('heading', { name: /^Embark/ });
  await expect.element(header).toHaveTextContent('Embark, Jun 1, 2031, CHECK-IN BEGINS AT 9:30 PM');
  await expect.element(page.getByText('prior to the sailing time of 12:45 AM.')).toBeVisible();
});

test.each([
  ['an empty answer', getBoardingPassSuccess([]), /require online check-in/],
  ['an answer without passes', getBoardingPassSuccess(), /require online check-in/],
  ['a failure', getBoardingPassFailure({ message: 'Failed to fetch' }), /unable to load/],
])('after %s it says why there is no pass', async (_outcome, outcome, words) => {
  // The load error needs a booking number as well as the failure, so the state with a booking has
  // to come before the outcome.
  showInApp(<BoardingPassScreen />, { past: [...atHome, outcome] });
  await expect.element(page.getByText(words)).toBeVisible();
});
