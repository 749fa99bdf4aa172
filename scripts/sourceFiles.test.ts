/*
 * Checks namedTexts on short sources: one that names its keys, and several that use the catalogue
 * in ways that hide them.
 */
import { expect, test } from 'vitest';
import { namedTexts } from './sourceFiles.mjs';

const IMPORT = "import { messages } from '~/messages/messages';\n";

test('knows which texts a file names', () => {
  // The trailing comment has the word messages without a key after it. If comments were not
  // removed first, the result would be undefined.
  expect(
    namedTexts(`${IMPORT}const labels = [messages.ok, messages.cancel]; // messages of the server`),
  ).toEqual(['ok', 'cancel']);
});

test.each([
  "import { messages as texts } from '~/messages/messages';\ntexts.ok;",
  "import { formatMessage, messages } from '~/messages/messages';\nmessages.ok;",
  "import * as catalogue from '~/messages/messages';\ncatalogue['messages'].ok;",
  "export * from '~/messages/messages';",
  "export { messages as texts } from '~/messages/messages';",
  `${IMPORT}export { messages };`,
  `${IMPORT}const { ok } = messages;`,
  `${IMPORT}const texts = messages;`,
  `${IMPORT}messages[key];`,
])('takes a file for one that may need every text: %s', source => {
  expect(namedTexts(source)).toBeUndefined();
});
