/*
 * Checks how a catalogue text and its values become what a guest reads. Most cases go through
 * formatMessage, which joins the filled parts into one string. The later ones cover formatContent,
 * which keeps React elements among the parts, and formatParagraphs, which splits the finished
 * string. Every case passes its own text, so changes to the app's wording can't break these tests.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { describe, expect, test } from 'vitest';
import { formatContent, formatMessage, formatParagraphs } from './format';

/**
 * The fixed id is harmless, because the formatter reads only defaultMessage and caches parsed
 * texts by their wording, not by id.
 */
const message = (defaultMessage: string) => ({ id: 'test.text', defaultMessage });

describe('formatMessage', () => {
  // The first row shows that apostrophes, angle brackets and ampersands are plain characters here:
  // a quote beside a brace doesn't escape it, and nothing is turned into HTML entities. The second
  // allows spaces inside the braces and shows that the number 1200 gets no thousands separator, so
  // a caller who wants "1,300" has to pass it as a string. In the last, a value that was left out
  // becomes blank and the text around it closes up.
  test.each([
    [
      "We don't {name}, {name}'s way: 5 < 6 & <b>'bold'</b>",
      { name: 'Ann' },
      "We don't Ann, Ann's way: 5 < 6 & <b>'bold'</b>",
    ],
    ['{ count } of {total}', { count: 1200, total: '1,300' }, '1200 of 1,300'],
    ['Hello{name}!', {}, 'Hello!'],
  ])('shows %j', (text, values, shown) => {
    expect(formatMessage(message(text), values)).toBe(shown);
  });

  test('prefers an exact word or number option to the plural category', () => {
    // The formatter looks for "=" plus the value first and falls back to one or other. So 0 finds
    // =0 and "limited" finds =limited, while 1 has no =1 here and takes one, and 4 takes other.
    // The {count} inside the last option is filled from the same values, which gives "4 spaces
    // left".
    const spaces = message(
      '{count, plural, =0 {Sold out} =limited {Limited capacity} one {1 space left} other {{count} spaces left}}',
    );
    const shown = [0, 'limited', 1, 4].map(count => formatMessage(spaces, { count }));
    expect(shown).toEqual(['Sold out', 'Limited capacity', '1 space left', '4 spaces left']);
  });

  // In order: a brace that is never closed, a closing brace with no opening one, a plural without
  // the other option that serves as the fallback, and a type other than plural. Each text contains
  // an opening brace, because the formatter returns a text without one as it stands and never
  // parses it.
  test.each(['{name', 'a} {b}', '{count, plural, one {day}}', '{count, number}'])('refuses %j', text => {
    // The call is wrapped in a function so that expect can catch the error; toThrow needs only a
    // part of the error's message to match.
    expect(() => formatMessage(message(text))).toThrow('Malformed');
  });

  // Catalogues differ between fleets, so a screen may ask for a text that its build doesn't have.
  // The values are ignored then, and the result is still a string, which callers can split or join
  // without a check.
  test('gives an empty string for a message that the fleet lacks', () => {
    expect(formatMessage(undefined, { name: 'Ann' })).toBe('');
  });
});

test('places elements in the text without an element around them', () => {
  // The link stands inside a plural option, so this also proves that options are filled with the
  // same values as the outer text. A count of 2 picks other, and the element is passed on as it is
  // instead of being turned into a string.
  const content = formatContent(
    message('There {count, plural, one {is {link} guest} other {are {link} guests}}.'),
    {
      count: 2,
      link: createElement('b', null, '2'),
    },
  );
  // Static markup has no comment nodes between neighbouring pieces of text, so the parts "There "
  // and "are " join up and the result can be compared exactly. Any wrapper element would show in
  // this string.
  expect(renderToStaticMarkup(content)).toBe('There are <b>2</b> guests.');
});

test('splits a text into paragraphs at its line breaks', () => {
  // The values are filled in before the split, so a line break inside a value would start a new
  // paragraph too.
  expect(formatParagraphs(message('Welcome to {appName}.\nTap the icon.'), { appName: 'Chat' })).toEqual([
    'Welcome to Chat.',
    'Tap the icon.',
  ]);
  // An absent message formats to an empty string, whose split gives one empty line; dropping empty
  // lines leaves no paragraphs at all.
  expect(formatParagraphs(undefined)).toEqual([]);
});
