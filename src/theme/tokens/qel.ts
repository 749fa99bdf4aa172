/*
 * Holds the plain colours and text sizes of QEL, the first value in `perFleet`. The colours lie at
 * the top level of `qelTokens`, beside `typography`, where the headings have their own sizes for
 * each scale and the body and label sizes are shared.
 */
import { labelSizes, textSize } from './typeScale';

const colors = {
  neutral5: '#F2F3F4',
  neutral10: '#E6E7E9',
  neutral15: '#D9DBDE',
  neutral20: '#CDCFD2',
  neutral30: '#B4B7BC',
  neutral40: '#9A9FA5',
  neutral50: '#81878F',
  neutral60: '#686F79',
  neutral70: '#4F5763',
  neutral80: '#353F4C',
  neutral90: '#1D2736',
  neutral100: '#030F1F',
  qelBlue: '#022658',
  qelBlueHover: '#1C4379',
  qelBluePressed: '#141d38',
  qelBlueLight: '#0451BC',
  delftBlue: '#2C5E93',
  delftBlueHover: '#234B76',
  delftBluePressed: '#1A3858',
  mediumBlue: '#507199',
  iconBlue: '#022658',
  duskFog: '#A3B3BB',
  seaFroth: '#E9EFE9',
  dutchCream: '#F8EDDC',
  dutchOrange: '#FF7F32',
  mesOrange: '#E46C24',
  hullRed: '#AE3B28',
  whiteHover: '#EDF0F1',
  whitePressed: '#E3E8EB',
};

/** The keys name the brand's typefaces. The values are the similar open-source typefaces that the app ships. */
const family = {
  minion: "'Crimson Pro', sans-serif, system-ui",
  quasimoda: "'Figtree', sans-serif, system-ui",
  quasimodaSemibold: "'Figtree SemiBold', sans-serif, system-ui",
  quasimodaBold: "'Figtree Bold', sans-serif, system-ui",
};

/**
 * `1rem` and `.875rem` follow the root font size (16px and 14px at a root of 16px), while the
 * pixel sizes stay fixed.
 */
const textSizes = {
  body1: textSize('18px', '150%'),
  body2: textSize('1rem', '150%'),
  body3: textSize('.875rem', '150%'),
  body4: textSize('12px', '150%'),
  ...labelSizes,
};

/**
 * `textStyles` takes its list of style names from this record, so a style missing here is missing
 * for all fleets, even if the others define it.
 */
export const qelTokens = {
  ...colors,
  typography: {
    family,
    mobile: {
      h1: textSize('28px', '120%', '-1%'),
      h2: textSize('24px', '120%', '-1%'),
      h3: textSize('20px', '120%', '-1%'),
      h4: textSize('20px', '120%', '0'),
      ...textSizes,
    },
    desktop: {
      h1: textSize('40px', '120%', '-1%'),
      h2: textSize('32px', '120%', '-1%'),
      h3: textSize('24px', '120%', '-1%'),
      h4: textSize('24px', '150%', '0'),
      ...textSizes,
    },
  },
};
