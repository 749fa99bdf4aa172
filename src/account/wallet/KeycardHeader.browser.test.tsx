/*
 * Checks in a real browser that enlarged type on a narrow screen leaves the keycard's barcode and
 * package in full view.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { KeycardHeader } from './KeycardHeader';

test('with type of twice the size, the narrowest phone shows a readable barcode and the package', async () => {
  await page.viewport(320, 812);
  // Lengths in rem double with the root size while the viewport stays 320px wide, which makes the
  // barcode row as tight as it gets here.
  document.documentElement.style.fontSize = '200%';
  showInApp(<KeycardHeader keycard={{ resBoardCC: '700100123', packages: ['Bev'] }} />);

  const barcode = page.getByRole('img');
  expect(barcode.element().clientWidth).toBe(80);
  // The card clips what lies outside it.
  await expect.element(barcode).toBeInViewport({ ratio: 1 });
  await expect.element(page.getByText('Bev')).toBeInViewport({ ratio: 1 });
});
