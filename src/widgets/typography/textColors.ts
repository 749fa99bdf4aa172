import { theme } from '~/theme/theme';

/** The colours of texts by name; `light` is for dark backgrounds. */
const textColors = {
  primary: theme.textColorBody,
  secondary: theme.textColorHeadingGeneral,
  tertiary: theme.textColorTertiary,
  light: theme.textColorLight,
  link: theme.textLink,
  gray: theme.textColorGraySecondary,
  grey: theme.textColorGraySecondary,
  darkGray: theme.darkGray,
  white: theme.white,
  black: theme.black,
  error: theme.errorColor,
  disabled: theme.disabledColor,
  graphite: theme.openingHours.tiles.body.color,
  inherit: 'inherit',
  currentColor: 'currentColor',
};

export type TextColor = keyof typeof textColors;

/** The style for a colour name, or no style without one. */
export const textColorStyle = (name?: TextColor) =>
  name && { color: textColors[name] ?? theme.textColorBody };
