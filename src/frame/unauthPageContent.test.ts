/*
 * Checks the teaser lookup with a path that has an id, a mixed-case path below the account and a
 * path that names no feature.
 */
import { expect, test } from 'vitest';
import { messages } from '~/messages/messages';
import { getUnauthPageContent } from './unauthPageContent';

test('a path finds the teaser page of its feature', () => {
  expect(getUnauthPageContent('/shorex/12')).toEqual({
    title: messages.unauthShorexTitle,
    subtitle: messages.unauthShorexSubtitle,
    link: 'https://www.qelmara.example/en/us/shore-excursions',
    picture: expect.stringContaining('shorex'),
  });
  expect(getUnauthPageContent('/Account/Bookings').title).toBe(messages.unauthAccountBookingsTitle);
  // Every plain object inherits a `constructor`, so a direct index into the table would find
  // something here. `toEqual` ignores undefined properties, so `{}` matches a result whose fields
  // are all undefined.
  expect(getUnauthPageContent('/constructor')).toEqual({});
});
