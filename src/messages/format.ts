import { createElement, Fragment, type ReactNode } from 'react';
import { parseText, type TextPart } from './parse';
import type { Message } from './types';

export type TextValues = Record<string, string | number | null | undefined>;
export type ContentValues = Record<string, ReactNode>;

export interface Intl {
  locale: string;
  /** Returns the text of the message. An absent message gives an empty string. */
  formatMessage(message: Message | undefined, values?: TextValues): string;
}

const DEFAULT_LOCALE = 'en-US';

const parsedTexts = new Map<string, readonly TextPart[]>();

/** Each text is parsed once, when it is first shown. */
const parse = (text: string) => {
  const parts = parsedTexts.get(text) ?? parseText(text);
  parsedTexts.set(text, parts);
  return parts;
};

/** A value that the caller left out is blank, never an error. Plurals are English, the app's only language. */
const fill = (parts: readonly TextPart[], values: ContentValues): ReactNode[] =>
  parts.flatMap((part): ReactNode[] => {
    if (typeof part === 'string') return [part];
    const value = values[part.name];
    if (!part.options) return [value === false ? '' : (value ?? '')];
    const selector = [`=${value}`, Math.abs(Number(value)) === 1 ? 'one' : 'other'].find(key =>
      part.options?.has(key),
    );
    return fill(part.options.get(selector ?? 'other') ?? [], values);
  });

/** The text's literal parts and its values. */
const formatParts = (text: string, values: ContentValues = {}): ReactNode[] =>
  text.includes('{') ? fill(parse(text), values) : [text];

export const createIntl = ({ locale = DEFAULT_LOCALE }: { locale?: string }): Intl => ({
  locale,
  formatMessage: (message, values) => (message ? formatParts(message.defaultMessage, values).join('') : ''),
});

export const { formatMessage } = createIntl({});

/** Whether a value from a form or a route is a `Message` of the catalogue. */
export const isMessage = (value: unknown): value is Message =>
  typeof value === 'object' && value !== null && 'id' in value && 'defaultMessage' in value;

/** Splits a long message into its paragraphs, which are separate lines in the catalogue. */
export const formatParagraphs = (message: Message | undefined, values?: TextValues): string[] =>
  formatMessage(message, values).split('\n').filter(Boolean);

/** Formats a message whose values include React elements, such as links or bold words. It adds no wrapper element. */
export const formatContent = (message: Message | undefined, values?: ContentValues): ReactNode =>
  message && createElement(Fragment, null, ...formatParts(message.defaultMessage, values));
