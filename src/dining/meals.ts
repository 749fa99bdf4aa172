import { formatMessage } from '~/messages/format';
import { findMessage } from '~/messages/messages';
import type { Meal, Restaurant } from '~/state/types/dining';

/** The services name a meal in upper case, the content in lower case. */
export const findMeal = ({ meals }: Pick<Restaurant, 'meals'>, mealPeriod: string | undefined) =>
  meals?.find(({ meal }) => meal === mealPeriod?.toLowerCase());

export const mealLabel = ({ meal }: Meal) => formatMessage(findMessage(meal)) || meal;

/** "$59" for a whole amount, "$29.50" for any other. */
export const formatShortPrice = (amount: number) => `$${amount.toFixed(2).replace(/\.00$/, '')}`;
