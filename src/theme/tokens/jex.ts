/*
 * Holds the plain colours and text sizes of JEX. They contain no placeholders, so `alpha` can
 * parse the colours, and the theme combines them with those of the other fleets.
 */
import { labelSizes, textSize } from './typeScale';

const colors = {
  neutral5: '#F4F4F5',
  neutral10: '#E8E9EB',
  neutral15: '#DDDDE0',
  neutral20: '#D1D2D6',
  neutral30: '#BABCC2',
  neutral40: '#A3A5AD',
  neutral50: '#8C8F99',
  neutral60: '#74767E',
  neutral70: '#5B5D64',
  neutral80: '#434449',
  neutral90: '#2A2B2F',
  neutral100: '#121214',
  deepBlue: '#112251',
  deepBlueHover: '#27396E',
  deepBlueLight: '#2345A5',
  oceanBlue: '#224191',
  oceanBlueHover: '#1B3474',
  shoreBlue: '#C1DCEA',
  shoreBlueHover: '#E6F1F7',
  whiteHover: '#E7E9EE',
  darkLime: '#49B28C',
  lightLime: '#88D3BA',
  shell: '#D8666F',
  coral: '#E5928D',
};

/**
 * Shared by both scales, so body text and labels keep their size on wide screens while the
 * headings grow.
 */
const textSizes = {
  body1: textSize('18px', '150%'),
  body2: textSize('1rem', '150%'),
  body3: textSize('.875rem', '150%'),
  body4: textSize('12px', '150%'),
  ...labelSizes,
};

/**
 * Both scales need all the names in `TextStyleName`, as `textStyles` looks up the same names here
 * as in QEL.
 */
export const jexTokens = {
  ...colors,
  typography: {
    family: { faustina: "'Faustina', sans-serif, system-ui" },
    mobile: {
      h1: textSize('32px', '100%'),
      h2: textSize('28px', '100%'),
      h3: textSize('24px', '100%'),
      h4: textSize('24px', '120%', '0'),
      ...textSizes,
    },
    desktop: {
      h1: textSize('50px', '100%'),
      h2: textSize('40px', '100%'),
      h3: textSize('28px', '100%'),
      h4: textSize('28px', '120%', '0'),
      ...textSizes,
    },
  },
};
