import { theme } from '~/theme/theme';

const PIXELS_PER_REM = 16;

const { mobileS, tablet } = theme.breakpoints;

/** A length in rem that grows evenly from the smallest phone to `widest`, which is the tablet by default. */
export const growingLength = (from: string, to: string, widest: string = tablet) => {
  const screenGrowth = (Number.parseFloat(widest) - Number.parseFloat(mobileS)) / PIXELS_PER_REM;
  const slope = (Number.parseFloat(to) - Number.parseFloat(from)) / screenGrowth;
  return `clamp(${from}, calc(${from} + ${slope} * (100vw - ${mobileS})), ${to})`;
};
