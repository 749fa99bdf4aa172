/*
 * Formats a help message into separate paragraphs, filling in the shared brand names.
 */
import { formatMessage, formatParagraphs } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Body2 } from '~/widgets/typography/Typography';

/**
 * Formatted once, when the module loads, not on each render.
 */
export const BRAND_NAMES = { brand: formatMessage(messages.brand), appName: formatMessage(messages.appName) };

/**
 * The text serves as key, so paragraphs within one message must differ.
 */
export const ChatHelpText = ({ message }: { message: Message | undefined }) =>
  formatParagraphs(message, BRAND_NAMES).map(paragraph => (
    <Body2 key={paragraph} margin="0 0 1rem">
      {paragraph}
    </Body2>
  ));
