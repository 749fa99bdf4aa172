import { theme } from '~/theme/theme';

const PIXELS_PER_REM = 16;

const { mobileS, tablet } = theme.breakpoints;
const screenGrowth = (Number.parseFloat(tablet) - Number.parseFloat(mobileS)) / PIXELS_PER_REM;

/** A length in rem that grows evenly from the smallest phone to the tablet. */
export const growingLength = (from: string, to: string) => {
  const slope = (Number.parseFloat(to) - Number.parseFloat(from)) / screenGrowth;
  return `clamp(${from}, calc(${from} + ${slope} * (100vw - ${mobileS})), ${to})`;
};
