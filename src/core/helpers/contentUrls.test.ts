/*
 * Checks the addresses built for editors' files, restaurant pictures and general tour pictures,
 * against a made-up server.
 */
import { expect, test, vi } from 'vitest';
import { getAnchorFileUrl, getItemImageUrl, getShorexFallbackImageUrl } from './contentUrls';

// Vitest moves this call above the imports, so contentUrls already gets the fixed addresses.
vi.mock('../api/networkApi', () => ({
  getNetworkApi: () => ({
    anchorCMSRoot: 'https://ship.example',
    contentRoot: 'https://ship.example/content',
  }),
}));

test('encodes special characters in a file name', () => {
  // The slash stays a separator, while "#", "?" and "%" are encoded; otherwise they would cut the
  // path short or be read as an escape.
  expect(getAnchorFileUrl('content/menu #1 50%?.pdf', { download: 'inline' })).toBe(
    'https://ship.example/anchor/api/content/menu%20%231%2050%25%3F.pdf?download=inline',
  );
});

test('has no address for a picture that is missing', () => {
  expect(getItemImageUrl({ images: { logo: 'a.png', food: null } }, 'food')).toBeUndefined();
  expect(getItemImageUrl({ images: { logo: 'a.png' } }, 'logo')).toMatch('/a.png');
});

test.each([
  ['no digits', '1-full'],
  ['JUN-0007', '1-full'],
  ['JUN-0013', '7-full'],
])('gives the tour %s always the same general picture', (tourNumber, picture) => {
  // The digits modulo 7, plus 1, choose the picture: 7 gives 1, 13 gives 7, and no digits count as
  // 0, which gives 1.
  expect(getShorexFallbackImageUrl(tourNumber)).toContain(`/${picture}.jpg`);
});
