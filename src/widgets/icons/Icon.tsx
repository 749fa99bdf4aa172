/*
 * Draws an SVG in a sized and coloured box, with an optional value and label after it. `Icon`
 * takes out the props for its content and passes the rest to `Box`, which looks the colour names
 * up in two tables and turns the look into CSS. The SVG fills the box, and takes on its colour
 * where it is drawn in `currentColor`. The components at the end are `Icon` with a preset colour.
 */
import type { ComponentProps, CSSProperties, ReactElement, ReactNode } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1, PageTitle, ScreenReaderOnly } from '../typography/Typography';

const drawingColors = {
  primary: theme.primary,
  secondary: theme.secondary,
  tertiary: theme.textColorHeadingGeneral,
  black: theme.black,
  white: theme.white,
  gray: theme.iconGrey,
  grey: theme.iconGrey,
  lightGrey: theme.iconLightGrey,
  light: theme.textColorLight,
  link: theme.textLink,
  toast: theme.checkMarkIconColor,
  accent: theme.iconAccent,
};

/**
 * A name can differ from its drawing colour: `gray` is `theme.iconGrey` for a drawing but
 * `theme.lightGray` here.
 */
const backgrounds = {
  primary: theme.primary,
  secondary: theme.secondary,
  tertiary: theme.textColorHeadingGeneral,
  gray: theme.lightGray,
  grey: theme.lightGray,
  lightGrey: theme.iconLightGrey,
  light: theme.textColorLight,
  link: theme.textLink,
  error: theme.errorColor,
  red: theme.errorColor,
  transparent: 'transparent',
};

type DrawingColor = keyof typeof drawingColors;
type Background = keyof typeof backgrounds;

interface BoxLook {
  width?: CSSProperties['width'];
  height?: CSSProperties['height'];
  /** A colour name, or any other colour as a theme value. */
  color?: DrawingColor | (string & {});
  background?: Background;
  /**
   * Defaults to 0.7rem with a background, which keeps the drawing off the edge, and to 0 without
   * one.
   */
  padding?: CSSProperties['padding'];
  /** A square box in place of a round one. */
  square?: boolean;
  /**
   * Replaces the whole margin, so `mb`, `ml` and `mr` then have no effect.
   */
  margin?: string;
  /**
   * With `mb` of 1rem alone, the margin becomes `0 auto 1rem auto`.
   */
  mb?: string;
  ml?: string;
  mr?: string;
}

const Wrapper = styled('span')({ display: 'inline-block', textAlign: 'center' });

/**
 * A `color` missing from the table is used as it stands, which lets a theme value through. A
 * `background` has no such fallback and must be one of the names.
 */
const Box = styled(
  'span',
  styleProps('width', 'height', 'color', 'background', 'padding', 'square', 'margin', 'mb', 'ml', 'mr'),
)<BoxLook>(({ width = 40, height = 40, color, background, ...look }) => ({
  display: 'block',
  width,
  height,
  color: color && (drawingColors[color as DrawingColor] ?? color),
  background: background && backgrounds[background],
  borderRadius: look.square ? 0 : '50%',
  padding: look.padding ?? (background ? '0.7rem' : 0),
  margin: look.margin ?? `0 ${look.mr ?? 'auto'} ${look.mb ?? 0} ${look.ml ?? 'auto'}`,
  '& > svg': { display: 'block', width: '100%', height: '100%' },
}));

interface IconProps extends BoxLook, Omit<ComponentProps<'span'>, keyof BoxLook> {
  /** The drawing, such as `<Icons.Wallet />`. */
  IconComponent: ReactElement;
  /** Shown under the box. */
  value?: ReactNode;
  /**
   * An empty string renders no element, whereas an empty string as `value` still renders its
   * `Body1`.
   */
  label?: ReactNode;
  /** The label is for screen readers only. */
  srOnly?: boolean;
}

/** A drawing in a sized and coloured box. */
export const Icon = ({ IconComponent, value, label, srOnly, className = '', ...boxProps }: IconProps) => (
  <Wrapper className={`icon-wrapper ${className}`}>
    <Box {...boxProps}>{IconComponent}</Box>
    {value !== undefined && (
      <Body1 component="span" display="block" margin="0">
        {value}
      </Body1>
    )}
    {label &&
      (srOnly ? (
        <ScreenReaderOnly component="span">{label}</ScreenReaderOnly>
      ) : (
        <PageTitle component="span">{label}</PageTitle>
      ))}
  </Wrapper>
);

/**
 * The preset stands before the spread, so a `color` in the props wins over it.
 */
const iconIn = (color: DrawingColor) => (props: IconProps) => <Icon color={color} {...props} />;

export const IconAccent = iconIn('accent');
export const IconGray = iconIn('gray');
export const IconLightGrey = iconIn('lightGrey');
export const IconPrimary = iconIn('primary');
export const IconSecondary = iconIn('secondary');
export const IconTertiary = iconIn('tertiary');
export const IconWhite = iconIn('white');
