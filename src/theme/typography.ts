/*
 * Combines the fleets' typefaces and text sizes into one `typography` record of placeholders.
 * `textStyles` builds the styles of one scale by lining up the same entry of the three fleets'
 * tokens. Mobile has its own scale, and tablet and desktop share the other.
 */
import { perFleet } from './fleetChoice';
import { baseTokens } from './tokens/base';
import { jexTokens } from './tokens/jex';
import { qelTokens } from './tokens/qel';
import type { TextSize, TextStyleName } from './tokens/typeScale';
import { voqTokens } from './tokens/voq';

const { regular, bold } = baseTokens.fonts.weights;
const { family: qel } = qelTokens.typography;
const { family: voq } = voqTokens.typography;
const { family: jex } = jexTokens.typography;

const families = {
  defaultFontFamily: perFleet(qel.quasimoda, voq.gtSuperDisplay, jex.faustina),
  semiBoldFontFamily: perFleet(qel.quasimodaSemibold, voq.gtSuperDisplay, jex.faustina),
  boldFontFamily: perFleet(qel.quasimodaBold, voq.gtSuperDisplay, jex.faustina),
  bookFontFamily: perFleet(qel.minion, voq.gtSuperDisplay, jex.faustina),
  buttonFontFamily: perFleet(qel.quasimoda, voq.openSans, jex.faustina),
  mediumFontFamily: perFleet(qel.minion, voq.gtSuperDisplay, jex.faustina),
  lightFontFamily: perFleet(qel.minion, voq.gtSuperDisplay, jex.faustina),
  headingFontFamily: perFleet(qel.minion, voq.gtSuperDisplay, jex.faustina),
};

export interface TextStyle extends TextSize {
  weight: string;
}

type TextStyles = Record<TextStyleName, TextStyle> & Record<'body2' | 'body3', { boldWeight: string }>;

function textStyles(scale: 'mobile' | 'desktop'): TextStyles {
  // For the desktop `h1`, `member('h1', 'size')` makes one placeholder that stands for 40px in QEL
  // and 50px in VOQ and JEX.
  const member = (style: TextStyleName, key: keyof TextSize) =>
    perFleet(
      qelTokens.typography[scale][style][key],
      voqTokens.typography[scale][style][key],
      jexTokens.typography[scale][style][key],
    );
  const styles = Object.fromEntries(
    (Object.keys(qelTokens.typography[scale]) as TextStyleName[]).map(style => [
      style,
      {
        size: member(style, 'size'),
        lineHeight: member(style, 'lineHeight'),
        letterSpacing: member(style, 'letterSpacing'),
        weight: regular,
      },
    ]),
  ) as Record<TextStyleName, TextStyle>;
  // Bold `body3` is 700 in QEL but stays at 400 in VOQ and JEX; bold `body2` is 700 in all three.
  return {
    ...styles,
    body2: { ...styles.body2, boldWeight: bold },
    body3: { ...styles.body3, boldWeight: perFleet(bold, regular, regular) },
  };
}

/**
 * Built once and used twice, so that tablet and desktop do not register the same choices again.
 */
const wideScreenStyles = textStyles('desktop');

export const typography = {
  ...families,
  mobile: textStyles('mobile'),
  tablet: wideScreenStyles,
  desktop: wideScreenStyles,
};
