/*
 * Renders text in the look of a named variant. `Text` chooses the element and passes it with the
 * props to `StyledText`, which layers the base rules, the variant's rules and then the look props.
 * `TextElement` finally renders the chosen element. The named components further down are `Text`
 * with a variant bound by `textOf`, so a change on this path reaches all of them.
 */
import type { AllHTMLAttributes, ComponentProps, CSSProperties, ElementType, Ref } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { type TextColor, textColorStyle } from './textColors';
import { type TextVariant, textVariants, variantElements } from './textVariants';

/**
 * A prop added here takes effect only when the last style function of `StyledText` reads it, and
 * its name belongs in the `styleProps` list as well.
 */
interface TextLook {
  variant?: TextVariant;
  /** The element or component to render in place of the variant's own. */
  component?: ElementType;
  color?: TextColor;
  /**
   * When left out, the variant's own margin holds, or 0 if it has none.
   */
  margin?: CSSProperties['margin'];
  align?: CSSProperties['textAlign'];
  textDecoration?: CSSProperties['textDecoration'];
  textTransform?: CSSProperties['textTransform'];
  /**
   * Without it a `span` is set to `inline`, even against its variant: a `Label` rendered as a
   * `span` loses its `inline-block`.
   */
  display?: CSSProperties['display'];
  fontWeight?: CSSProperties['fontWeight'];
  fontSize?: CSSProperties['fontSize'];
  italic?: boolean;
  /**
   * Wins over `fontWeight`: with both, the weight is 700.
   */
  bold?: boolean;
}

/** Properties of the element, or of the `component` given in its place. */
type TextProps<Component extends ElementType> = TextLook & { component?: Component } & Omit<
    ElementType extends Component
      ? AllHTMLAttributes<HTMLElement> & { ref?: Ref<HTMLElement> }
      : ComponentProps<Component>,
    keyof TextLook
  >;

/**
 * Lets one styled component render a different element each time. The capital letter matters,
 * since JSX would take a lower-case `element` for a tag of that name.
 */
const TextElement = ({ element: Element, ...props }: { element: ElementType }) => <Element {...props} />;

const StyledText = styled(
  TextElement,
  styleProps(
    'variant',
    'color',
    'margin',
    'align',
    'textDecoration',
    'textTransform',
    'display',
    'fontWeight',
    'fontSize',
    'italic',
    'bold',
  ),
)<TextLook>(
  { margin: 0, fontVariantNumeric: 'lining-nums proportional-nums' },
  ({ variant = 'body1' }) => textVariants[variant] ?? textVariants.body1,
  // The doubled selector wins over the variant's rules for wider screens.
  ({ element, ...look }) => ({
    '&&': {
      margin: look.margin,
      textAlign: look.align,
      textDecoration: look.textDecoration,
      textTransform: look.textTransform,
      ...textColorStyle(look.color),
      display: look.display ?? (element === 'span' ? 'inline' : undefined),
      fontWeight: look.bold ? 700 : look.fontWeight,
      fontSize: look.fontSize,
      fontStyle: look.italic ? 'italic' : undefined,
    },
  }),
);

/**
 * The component for all visible text. The variant sets the element, typeface, size and colour, and the other props
 * adjust them.
 */
export function Text<Component extends ElementType>({ component, ...props }: TextProps<Component>) {
  // The variant is read but stays in `props`, because `StyledText` needs it for the style. For
  // example, `title` gives an `h2`, `body2` has no entry and gives a `p`, and a `component` of
  // `span` overrides either without changing the variant's style.
  const { variant = 'body1' } = props;
  return <StyledText element={component ?? variantElements[variant] ?? 'p'} {...props} />;
}

/**
 * The caller's props come last, so a `role` passed in replaces the bound one.
 */
const textOf = (variant: TextVariant, role?: string) =>
  Object.assign(
    <Component extends ElementType>(props: TextProps<Component>) => (
      <Text variant={variant} role={role} {...props} />
    ),
    { displayName: variant },
  );

export const Body1 = textOf('body1');
export const Body2 = textOf('body2');
export const Body2Bold = textOf('body2Bold');
export const Body3 = textOf('body3');
export const Body3Bold = textOf('body3Bold');
export const Body4 = textOf('body4');
export const Body4Bold = textOf('body4Bold');
export const BodyDisplay = textOf('bodyDisplay');
export const CTA = textOf('cta');
export const TabBar = textOf('tabBar');
export const H1 = textOf('h1');
export const H2 = textOf('h2');
export const H3 = textOf('h3');
export const H4 = textOf('h4');
export const H5 = textOf('h5');
export const H6 = textOf('h6');
export const PageTitle = textOf('pageTitle');
export const Label = textOf('label');
export const NavLabel = textOf('navLabel');
/**
 * Stays readable for screen readers, because the variant moves the text off the screen and does
 * not use `display: none`.
 */
export const ScreenReaderOnly = textOf('srOnly');
export const SelectorLabel = textOf('selectorLabel');
/**
 * The role is explicit because an `a` without an `href` is not a link to assistive technology.
 */
export const Link = textOf('link', 'link');
/**
 * This variant has no entry in `variantElements`, so it renders a `p` unless a `component` is
 * given.
 */
export const LinkBody1 = textOf('linkBody1', 'link');
export const CTALink = textOf('ctaLink');
export const CTALinkButton = textOf('ctaLinkButton');
