import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { Barcode } from './Barcode';

/** The widths of the bars and spaces that a scanner would see along the middle of the image, in pixels. */
async function scan(image: HTMLImageElement) {
  await image.decode();
  const { width, height } = image;
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  canvas?.drawImage(image, 0, 0, width, height);
  const alphas = canvas
    ?.getImageData(0, height / 2, width, 1)
    .data.filter((_value, index) => index % 4 === 3);
  const line = Array.from(alphas ?? [], alpha => (alpha > 127 ? '1' : '0')).join('');
  return line.match(/1+|0+/g)?.map(run => run.length);
}

test('draws the bars of Code 128 at the given width', async () => {
  showInApp(<Barcode value="1234" alt="Pass" width={2} />);
  // The symbols are: start of code set C, "12", "34", the check value 82, stop.
  const modules = ['211232', '112232', '131123', '121241', '2331112'].join('');
  const image = page.getByRole('img', { name: 'Pass' }).element() as HTMLImageElement;
  expect(await scan(image)).toEqual([...modules].map(width => Number(width) * 2));
});

test('shows nothing for an empty value', () => {
  showInApp(<Barcode value="" alt="Pass" />);
  expect(page.getByRole('img').query()).toBeNull();
});
