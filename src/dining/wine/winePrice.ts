/*
 * Turns a wine's price into display text: strings pass through unchanged, positive numbers are
 * formatted, anything else reads as complimentary.
 */
import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Wine } from '~/state/types/dining';

/**
 * The default covers only a missing price, which then counts as 0.
 */
export const winePrice = ({ price = 0 }: Wine) => {
  if (typeof price === 'string') return price;
  return price > 0 ? formatPrice(price) : formatMessage(messages.complimentary);
};
