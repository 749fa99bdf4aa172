/*
 * Builds the style of each text variant from the theme. Sizes come from three scales: the mobile
 * one applies by default, and the tablet and desktop ones override it in media queries. Colours,
 * fonts and margins come from small objects that are spread together, where a later spread
 * replaces the same keys of an earlier one. `Text` takes its style from `textVariants` and its
 * element from `variantElements`.
 */
import { theme } from '~/theme/theme';
import type { TextStyleName } from '~/theme/tokens/typeScale';
import type { TextStyle } from '~/theme/typography';

const { typography } = theme;

/**
 * Picks four properties and gives two of them their CSS names. Whatever else a style holds, such
 * as a `boldWeight`, does not reach the CSS.
 */
const sizes = ({ size, weight, letterSpacing, lineHeight }: TextStyle) => ({
  fontSize: size,
  fontWeight: weight,
  letterSpacing,
  lineHeight,
});

/**
 * Swaps the weight before the sizes are picked: a style with weight 400 and `boldWeight` 700 gives
 * a `fontWeight` of 700.
 */
const boldSizes = ({ boldWeight, ...style }: TextStyle & { boldWeight: string }) =>
  sizes({ ...style, weight: boldWeight });

/** The sizes of a text style, growing with the screen. */
const onScale = (style: TextStyleName) => ({
  ...sizes(typography.mobile[style]),
  [`@media ${theme.devices.tablet}`]: sizes(typography.tablet[style]),
  [`@media ${theme.devices.laptopL}`]: sizes(typography.desktop[style]),
});

/**
 * `boldSizes` requires a `boldWeight`, so a style added to this type must have one on all three
 * scales.
 */
const boldOnScale = (style: 'body2' | 'body3') => ({
  ...boldSizes(typography.mobile[style]),
  [`@media ${theme.devices.tablet}`]: boldSizes(typography.tablet[style]),
  [`@media ${theme.devices.laptopL}`]: boldSizes(typography.desktop[style]),
});

/** For link-like widgets. */
export const underlineOnHoverStyle = {
  textDecoration: 'none',
  '&:focus, &:hover': { textDecoration: 'underline' },
};

/**
 * Sets no font: a variant that starts from it must add one or inherit it from its surroundings.
 */
const heading = { color: theme.textColorHeadingGeneral };
const body = { color: theme.textColorBody, fontFamily: typography.defaultFontFamily };
/**
 * Without a hover rule, unlike `underlineOnHoverStyle`, which the `link` variant uses.
 */
const link = { color: theme.textLink, textDecoration: 'none' };
/**
 * Without `as const` the value would widen to `string`, which the CSS property types do not
 * accept.
 */
const upperCase = { textTransform: 'uppercase' } as const;

const h1 = {
  color: theme.textColorHeading1,
  fontFamily: typography.bookFontFamily,
  margin: '0.6rem 0',
  ...onScale('h1'),
};
/**
 * `heading` replaces only the colour of `h1`, so the book font and the 0.6rem margin stay. The
 * media queries have the same keys as those in `h1`, so `onScale` replaces the sizes at each
 * width.
 */
const h2 = { ...h1, ...heading, ...onScale('h2') };
const h3 = { ...h1, ...heading, ...onScale('h3') };
/**
 * Does not build on `h1`, so it has the default font and no margin of its own.
 */
const h4 = { ...heading, fontFamily: typography.defaultFontFamily, ...onScale('h4') };
/**
 * Has the sizes of `h4` but not its capitals, since those are added only in the `h4` entry of
 * `textVariants`.
 */
const h5 = { ...h4, margin: '10px 0 1rem' };
const body1 = { ...body, ...onScale('body1') };
const body2 = { ...body, ...onScale('body2') };

/**
 * Order matters in these entries. `pageTitle` and `cta` start from `h4` and need their `onScale`
 * after it, or they would keep the sizes of `h4`. Likewise `ctaLink` spreads `link` after `body`
 * to get the link colour. `body4Bold` keeps the normal `body4` weight and gets its look from the
 * semi-bold font.
 */
export const textVariants = {
  h1,
  headline: h1,
  h2,
  title: h2,
  h3,
  subheading: h3,
  h4: { ...h4, ...upperCase },
  h5,
  h6: h5,
  pageTitle: { ...h4, ...upperCase, ...onScale('label4') },
  body1,
  p: body1,
  body2,
  selectorLabel: body2,
  body2Bold: { ...body, fontFamily: typography.boldFontFamily, ...boldOnScale('body2') },
  body3: { ...body, ...onScale('body3') },
  body3Bold: { ...body, fontFamily: typography.boldFontFamily, ...boldOnScale('body3') },
  body4: { ...body, ...onScale('body4') },
  body4Bold: { ...body, fontFamily: typography.semiBoldFontFamily, ...onScale('body4') },
  bodyDisplay: { ...heading, ...onScale('body1') },
  cta: { ...h4, ...upperCase, ...onScale('label1') },
  tabBar: { ...heading, ...upperCase, fontFamily: typography.mediumFontFamily, ...onScale('label2') },
  label: {
    color: theme.labelColors,
    display: 'inline-block',
    fontFamily: typography.defaultFontFamily,
    marginRight: '0.6rem',
    textTransform: theme.labelTextTransform,
    ...onScale('label3'),
  },
  navLabel: {
    display: 'block',
    fontFamily: typography.defaultFontFamily,
    textTransform: theme.titleUppercaseTransform,
    ...onScale('label4'),
  },
  srOnly: {
    position: 'absolute',
    left: '-10000px',
    top: 'auto',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
  },
  link: { color: theme.textLink, fontSize: '1rem', lineHeight: 1.5, ...underlineOnHoverStyle },
  linkBody1: { ...body1, ...link, '&:hover': { cursor: 'pointer' } },
  ctaLink: { ...body, ...link, ...upperCase, ...onScale('label1') },
  ctaLinkButton: {
    ...body2,
    ...upperCase,
    color: theme.primary,
    display: 'inline-block',
    background: 'none',
    border: 0,
    borderBottom: `2px solid ${theme.primary}`,
    borderRadius: 0,
    padding: '10px 0 7px',
    textDecoration: 'none',
  },
} as const;

/**
 * Taken from the keys above, so a new variant is accepted by `Text` at once. Until it gets an
 * entry in `variantElements`, it renders as a paragraph.
 */
export type TextVariant = keyof typeof textVariants;

/** The element of each variant that is not a paragraph. */
export const variantElements: Partial<Record<TextVariant, keyof React.JSX.IntrinsicElements>> = {
  h1: 'h1',
  h2: 'h2',
  h3: 'h3',
  h4: 'h4',
  h5: 'h5',
  h6: 'h6',
  headline: 'h1',
  pageTitle: 'h1',
  title: 'h2',
  subheading: 'h3',
  label: 'label',
  navLabel: 'label',
  selectorLabel: 'label',
  link: 'a',
  ctaLinkButton: 'a',
};
