/*
 * Guards the catalogues as a whole rather than single wordings. The first group merges the common
 * texts with those of each fleet in turn, so one run covers three fleets whichever one the app is
 * built for. It then counts the entries and formats every one of them. The remaining tests use the
 * app's own merged messages and the helpers that look texts up in them, and they expect the QEL
 * texts there.
 */
import { describe, expect, test } from 'vitest';
import { fleetSettings } from '~/data/fleet';
import { findMessage } from './allMessages';
import { commonTexts } from './common/common';
import { formatMessage } from './format';
import { jexTexts } from './jex';
import { messages } from './messages';
import { qelTexts } from './qel';
import { unlessPlaceholder } from './unlessPlaceholder';
import { voqTexts } from './voq';

/**
 * The number in merged is the least count of distinct keys once the common and fleet texts are put
 * together. Adding texts needs no change here, but removing one on purpose can mean lowering the
 * number for each fleet that loses it.
 */
const catalogues = [
  { fleet: 'QEL', texts: qelTexts(fleetSettings.QEL), merged: 1582 },
  { fleet: 'VOQ', texts: voqTexts(fleetSettings.VOQ), merged: 1566 },
  { fleet: 'JEX', texts: jexTexts(fleetSettings.JEX), merged: 1553 },
];

// Vitest puts the fleet's name into the title in place of $fleet, so a failure tells which
// catalogue is at fault.
describe.each(catalogues)('the texts of a $fleet build', ({ texts, merged }) => {
  // The fleet's texts come last, so they win over common ones with the same key, just as later
  // catalogues do in createMessages. A key found in both counts once.
  const entries = Object.entries<string>(Object.assign({}, ...commonTexts, texts));

  test('are complete', () => {
    // Features add texts of their own, but none may get lost.
    expect(entries.length).toBeGreaterThanOrEqual(merged);
  });

  // A text with broken syntax makes formatMessage throw, which fails the test as well.
  test('can all be shown, with nothing of their syntax left over', () => {
    const odd = entries.filter(([, defaultMessage]) => {
      // Only count gets a value; other placeholders turn blank. As count is 2, a plural on it
      // shows its other option unless it has one for exactly 2, so the wording for one isn't
      // looked at here.
      const shown = formatMessage({ id: '', defaultMessage }, { count: 2 });
      // An empty result is accepted only if the text is nothing but a single placeholder, such as
      // "{ name }", which is blank without its value. An empty text is therefore reported. In a
      // result that isn't empty, a brace or the word plural means syntax that was not consumed,
      // and undefined points to a setting that was missing when the catalogue was built.
      return shown === '' ? !/^\{\s*\w+\s*\}$/.test(defaultMessage) : /[{}]|undefined|\bplural\b/.test(shown);
    });
    // Comparing with an empty list, rather than checking a length, makes a failure print the key
    // and text of each odd entry.
    expect(odd).toEqual([]);
  });
});

test('overrides the common texts with those of the fleet', () => {
  // The id carries the name of the catalogue that supplied the text, so it proves where the text
  // came from: brand was replaced by the fleet, while ok in the next line kept its common entry.
  expect(messages.brand).toEqual({ id: 'qel.brand', defaultMessage: 'Qelmara Line' });
  expect(messages.ok).toEqual({ id: 'common.ok', defaultMessage: 'OK' });
});

test('finds a message by an untrusted key, but not an inherited property', () => {
  // The check is for the very same object, not an equal copy.
  expect(findMessage('dinner')).toBe(messages.dinner);
  // A plain object inherits constructor from Object.prototype, so a bare lookup by that key would
  // return a function instead of a message.
  expect(findMessage('constructor')).toBeUndefined();
});

// The second case depends on QEL having no homeCarouselTitle5 of its own. The JEX catalogue does
// set one, "Our Fleet", so this expectation holds for the QEL build and not for every fleet.
test('skips a placeholder that the fleet has not overridden', () => {
  expect(unlessPlaceholder(messages.brand)).toBe(messages.brand);
  expect(unlessPlaceholder(messages.homeCarouselTitle5)).toBeUndefined();
});
