import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Meal } from '~/state/types/dining';
import { formatShortPrice } from '../meals';

const totalOf = (meal: Meal | undefined, guestCount: number) => (meal?.pricing ?? 0) * guestCount;

/** The price in the classic form and on the confirmation: "$59", "$88.50" or "à la carte". */
export const shortTotal = (meal: Meal | undefined, guestCount: number) =>
  meal?.isFixedPrice ? formatShortPrice(totalOf(meal, guestCount)) : formatMessage(messages.aLaCarte);

/** The price in the day-picker form. */
export const totalWithServiceCharge = (meal: Meal | undefined, guestCount: number) => {
  if (meal?.hidePrice) return '';
  if (!meal?.isFixedPrice) return formatMessage(messages.aLaCarte);
  const total = totalOf(meal, guestCount);
  return total
    ? `${formatPrice(total)} ${formatMessage(messages.serviceCharge)}`
    : formatMessage(messages.complimentary);
};
