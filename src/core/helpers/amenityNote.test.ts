/*
 * Checks the text that buildAmenityNote puts together from its three groups of selections.
 */
import { expect, test } from 'vitest';
import { buildAmenityNote } from './amenityNote';

test('lists what is wanted, with numbers for what is brought', () => {
  // "towelsquantity" gets no entry of its own because its value is 3, not true; pillows come
  // without a quantity and count as 1.
  expect(buildAmenityNote({ towels: true, towelsquantity: 3, pillows: true, robes: false }, {}, {})).toBe(
    'Delivery:\ntowels: 3, pillows: 1\n\n',
  );
  expect(buildAmenityNote({}, { laundry: 'yes', shoes: '' }, {})).toBe('Pick up:\nlaundry');
  expect(buildAmenityNote({}, {}, { turndown: true, ice: true })).toBe('Service Request:\nturndown, ice');
  expect(buildAmenityNote({}, {}, {})).toBe('');
});
