/*
 * Holds the plain colours and text sizes of VOQ. It has no numbered neutral scale as the other two
 * fleets do; tints of blue and named greys take its place where `perFleet` lines the fleets up.
 */
import { labelSizes, textSize } from './typeScale';

/**
 * Some names share a value, such as `whiteHover` and `blue10`, or `goldHover` and `darkGold`.
 * Changing one leaves the other as it is.
 */
const colors = {
  black: '#231F20',
  darkGray: '#666666',
  gray: '#7A7C81',
  lightGray: '#A8AAAD',
  blue: '#003A59',
  blueHover: '#194E6A',
  blueLight: '#007CBF',
  blue67: '#547B90',
  blue53: '#7897A7',
  blue30: '#B2C3CD',
  blue20: '#CCD8DE',
  blue10: '#E6ECEF',
  blue5: '#F2F5F7',
  whiteHover: '#E6ECEF',
  gold: '#AB8D45',
  goldHover: '#A06C00',
  darkGold: '#A06C00',
  orange: '#ED6B21',
  darkOrange: '#C84800',
  darkBeige: '#F4F0E6',
  lightBeige: '#FBF9F5',
  aqua: '#CBE7E9',
};

/** The keys name the brand's typefaces. The values are the similar open-source typefaces that the app ships. */
const family = {
  gtSuperDisplay: "'Newsreader', sans-serif, system-ui",
  openSans: "'Open Sans', sans-serif, system-ui",
};

/**
 * The body sizes lie below those of the other fleets: `body1` is 1rem here and 18px there.
 */
const textSizes = {
  body1: textSize('1rem', '150%'),
  body2: textSize('14px', '150%'),
  body3: textSize('12px', '150%'),
  body4: textSize('11px', '150%'),
  ...labelSizes,
};

export const voqTokens = {
  ...colors,
  typography: {
    family,
    mobile: {
      h1: textSize('32px', '110%'),
      h2: textSize('28px', '110%'),
      h3: textSize('22px', '120%'),
      h4: textSize('18px', '120%', '0'),
      ...textSizes,
    },
    desktop: {
      h1: textSize('50px', '110%'),
      h2: textSize('40px', '120%'),
      h3: textSize('28px', '120%'),
      h4: textSize('22px', '120%', '0'),
      ...textSizes,
    },
  },
};
