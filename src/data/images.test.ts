/*
 * Checks how folder entries become a table from picture names to addresses, first with small
 * made-up folders and then with the tables built from the real pictures. The made-up folders pass
 * their own `resolve`, so the expected addresses follow from the entries alone.
 */
import { expect, test } from 'vitest';
import { BRAND_LOGOS, buildImageMap } from './images';
import { SECTION_IMAGES, SHIP_PHOTOS } from './screenImages';

test('names pictures after their files and leaves out the folder and its index', () => {
  const images = buildImageMap({
    entries: ['./', './a.png', './b-c.svg', './index', './index.js'],
    // Drops only the leading dot, so "./a.png" becomes "assets/a.png".
    resolve: entry => `assets${entry.slice(1)}`,
  });

  // The last four characters of a file name are cut off, which turns "b-c.svg" into "b-c" and
  // leaves the hyphen in the key.
  expect({ ...images }).toEqual({ a: 'assets/a.png', 'b-c': 'assets/b-c.svg' });
});

test('lets the later of two files with one name win', () => {
  const images = buildImageMap({
    entries: ['./logo.png', './logo.svg', './logo.png'],
    resolve: entry => entry,
  });

  // The repeated "./logo.png" at the end does not win: duplicates are removed first and keep their
  // earliest place, which leaves the PNG before the SVG, and the SVG then overwrites it under the
  // shared key "logo".
  expect(images.logo).toBe('./logo.svg');
});

test("packs the pictures of the build's fleet and of all fleets", () => {
  expect(BRAND_LOGOS.white).toContain('white');
  expect(SECTION_IMAGES.dining).toContain('dining');
  expect(SHIP_PHOTOS.CW).toBeUndefined();
  // A plain object would answer with the constructor that it inherits from `Object.prototype`. The
  // table must find nothing under such a key.
  expect(SECTION_IMAGES.constructor).toBeUndefined();
});
