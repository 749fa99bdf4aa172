import { expect, test } from 'vitest';
import { createIntl } from '~/messages/format';
import { buildAmenityNote } from './amenityNote';

const note = (...selections: [object, object, object]) =>
  buildAmenityNote(
    ...(selections as [Record<string, unknown>, Record<string, unknown>, Record<string, unknown>]),
    createIntl({}),
  );

test('lists what is wanted, with numbers for what is brought', () => {
  expect(note({ towels: true, towelsquantity: 3, pillows: true, robes: false }, {}, {})).toBe(
    'Delivery:\ntowels: 3, pillows: 1\n\n',
  );
  expect(note({}, { laundry: 'yes', shoes: '' }, {})).toBe('Pick up:\nlaundry');
  expect(note({}, {}, { turndown: true, ice: true })).toBe('Service Request:\nturndown, ice');
  expect(note({}, {}, {})).toBe('');
});
