/** Reads the fields that the content server and the spa API send as numbers or as strings. */

import { textOf } from '~/core/helpers/shape';

/** A price as a number, or undefined when it is missing, empty or written in words. */
export const amountOf = (price: unknown) => {
  const amount = Number(textOf(price)?.trim() || Number.NaN);
  return Number.isFinite(amount) ? amount : undefined;
};

const LONGEST_HIDDEN_MINUTES = 15;

/** The catalog shows no duration for short treatments. */
export const durationOf = (minutes: unknown) =>
  Number(minutes) > LONGEST_HIDDEN_MINUTES ? textOf(minutes) : undefined;
