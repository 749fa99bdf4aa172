import { type ContentValues, formatContent } from '~/messages/format';
import type { Message } from '~/messages/types';

interface TextProps {
  /** Nothing is shown for a text that the build's fleet lacks. */
  message: Message | undefined;
  values?: ContentValues;
}

/** Renders a message inline, without a wrapper element. For attributes use `formatMessage`. */
export const Text = ({ message, values }: TextProps) => formatContent(message, values);
