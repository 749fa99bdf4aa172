import { IntlMessageFormat } from 'intl-messageformat';
import { createElement, Fragment, type ReactNode } from 'react';
import type { Message } from './types';

export type TextValues = Record<string, string | number | null | undefined>;
export type ContentValues = Record<string, ReactNode>;

export interface Intl {
  locale: string;
  /** The text of the message; an absent message gives the empty text. */
  formatMessage(message: Message | undefined, values?: TextValues): string;
}

const DEFAULT_LOCALE = 'en-US';

/**
 * The parser accepts only numbers after "=". A plural with an option for a word becomes a choice between
 * that word and the plural without it.
 */
const PLURAL_WITH_WORD = /\{(\w+), plural,(.*)=([a-z]+) (\{[^{}]*\})(.*)\}$/s;

/** Our texts in the parser's dialect, where a single apostrophe may start a quotation. */
const toParserSyntax = (text: string) =>
  text.replaceAll("'", "''").replace(PLURAL_WITH_WORD, '{$1, select, $3 $4 other {{$1, plural,$2$5}}}');

// Looking for our own locale among all that the phone knows takes 20 ms, and that before the first screen.
IntlMessageFormat.resolveLocale = locale => new Intl.Locale(String(locale));

const parsedTexts = new Map<string, IntlMessageFormat>();

/** Each text is parsed once, when it is first shown. */
const parse = (text: string, locale: string) => {
  const key = `${locale} ${text}`;
  const parsed =
    parsedTexts.get(key) ??
    new IntlMessageFormat(toParserSyntax(text), locale, undefined, { ignoreTag: true });
  parsedTexts.set(key, parsed);
  return parsed;
};

/** The text's literal parts and its values. A value that the caller left out is blank, never an error. */
const formatParts = (text: string, values: ContentValues = {}, locale = DEFAULT_LOCALE): ReactNode[] =>
  text.includes('{')
    ? parse(text, locale)
        .formatToParts<ReactNode>(new Proxy(values, { has: () => true }))
        .map(part => part.value)
    : [text];

export const createIntl = ({ locale = DEFAULT_LOCALE }: { locale?: string }): Intl => ({
  locale,
  formatMessage: (message, values) =>
    message ? formatParts(message.defaultMessage, values, locale).join('') : '',
});

export const { formatMessage } = createIntl({});

/** Whether a value from a form or a route is a text of the catalogue. */
export const isMessage = (value: unknown): value is Message =>
  typeof value === 'object' && value !== null && 'id' in value && 'defaultMessage' in value;

/** The paragraphs of a longer text, which stand on lines of their own in the catalogue. */
export const formatParagraphs = (message: Message | undefined, values?: TextValues): string[] =>
  formatMessage(message, values).split('\n').filter(Boolean);

/** The message with elements among its values: links, bold words, line breaks. Adds no element of its own. */
export const formatContent = (message: Message | undefined, values?: ContentValues): ReactNode =>
  message && createElement(Fragment, null, ...formatParts(message.defaultMessage, values));
