/*
 * Checks that the last word of a ship's name is used in title case, and that null gives the fixed
 * word.
 */
import { expect, test } from 'vitest';
import { shipWifiWord } from './shipWifiWord';

test.each([
  ['ms Averyn', 'Averyn'],
  ['VOQUENNE SOLANE', 'Solane'],
  [null, 'WiFi'],
])('the network of %s is named after %s', (shipName, word) => {
  expect(shipWifiWord(shipName)).toBe(word);
});
