import { type ContentValues, formatContent } from '~/messages/format';
import type { Message } from '~/messages/types';

interface TextProps {
  /** Nothing is shown for a text that the build's fleet lacks. */
  message: Message | undefined;
  values?: ContentValues;
}

/** A display text, inline and without an element around it. For attributes use `formatMessage`. */
export const Text = ({ message, values }: TextProps) => formatContent(message, values);
