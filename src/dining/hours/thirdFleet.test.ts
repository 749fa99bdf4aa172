/*
 * Checks the title and the category order of the venue hours as the JEX fleet sees them.
 */
import { expect, test, vi } from 'vitest';
import { compareVenueCategories, venueHoursTitle } from './venueHours';

// The category order is picked while venueHours loads. Vitest hoists this mock above the imports,
// so the JEX list is the one picked.
vi.mock('~/settings', async original => ({
  ...(await original<object>()),
  FLEET_CODE: 'JEX',
  byFleetCode: ({ JEX }: { JEX: unknown }) => JEX,
}));

test('the hours have a title, although this fleet has no text "Venue Hours"', () => {
  expect(venueHoursTitle()).toBe('Hours for Dining and Drinks');
});

test("the categories follow this fleet's order", () => {
  expect(['drinks', 'dining', 'bars'].sort(compareVenueCategories)).toEqual(['bars', 'dining', 'drinks']);
});
