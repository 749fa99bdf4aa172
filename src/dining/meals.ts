import { findMessage } from '~/messages/allMessages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Meal, Restaurant } from '~/state/types/dining';

/** The services name a meal in upper case, the content in lower case. */
export const findMeal = ({ meals }: Pick<Restaurant, 'meals'>, mealPeriod: string | undefined) =>
  meals?.find(({ meal }) => meal === mealPeriod?.toLowerCase());

export const mealLabel = ({ meal }: Meal) => formatMessage(findMessage(meal)) || meal;

/** What a meal costs, in words or as the amount that `format` writes. A hidden price is an empty string. */
export const mealPrice = (meal: Meal | undefined, format: (amount: number) => string) => {
  if (meal?.hidePrice) return '';
  if (!meal?.isFixedPrice) return formatMessage(messages.aLaCarte);
  return meal.pricing ? format(meal.pricing) : formatMessage(messages.complimentary);
};

/** "$59" for a whole amount, "$29.50" for any other. */
export const formatShortPrice = (amount: number) => `$${amount.toFixed(2).replace(/\.00$/, '')}`;
