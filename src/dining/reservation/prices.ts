import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Meal } from '~/state/types/dining';
import { formatShortPrice, mealPrice } from '../meals';

/** The price in the classic form and on the confirmation: "$59", "$88.50" or "à la carte". */
export const shortTotal = (meal: Meal | undefined, guestCount: number) =>
  meal?.isFixedPrice ? formatShortPrice((meal.pricing ?? 0) * guestCount) : formatMessage(messages.aLaCarte);

/** The price in the day-picker form. */
export const totalWithServiceCharge = (meal: Meal | undefined, guestCount: number) =>
  mealPrice(meal, amount => `${formatPrice(amount * guestCount)} ${formatMessage(messages.serviceCharge)}`);
