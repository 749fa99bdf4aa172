import { textOf } from '~/core/helpers/shape';

const LONGEST_HIDDEN_MINUTES = 15;

/** The catalog shows no duration for short treatments. */
export const durationOf = (minutes: unknown) =>
  Number(minutes) > LONGEST_HIDDEN_MINUTES ? textOf(minutes) : undefined;
