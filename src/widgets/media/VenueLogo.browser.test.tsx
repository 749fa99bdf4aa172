/*
 * Checks that a venue's name stands in for a logo that fails, and that the failure does not count
 * against the next address.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { galleryPicture } from './galleryPicture';
import { VenueLogo } from './VenueLogo';

/**
 * Keeps one VenueLogo mounted while its src changes, so the failure it remembers is still there
 * when the second address arrives.
 */
const Venue = () => {
  const [src, setSrc] = useState('/missing.png');
  return (
    <>
      <VenueLogo name="Copper Grill" src={src} />
      <button type="button" onClick={() => setSrc(galleryPicture(40))}>
        Next
      </button>
    </>
  );
};

test('shows the name while the logo cannot be loaded, and then the next logo', async () => {
  showInApp(<Venue />);
  // Waiting for the heading makes sure that the first picture has failed before Next is pressed.
  await expect.element(page.getByRole('heading', { name: 'Copper Grill' })).toBeVisible();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect.element(page.getByRole('img', { name: 'Copper Grill' })).toBeVisible();
});
