/*
 * Chooses the style object for a button kind. `buttonLook` tries `otherLooks` first and adds the
 * selected colours when the button is active; a kind not found there combines its colours from
 * `callsToAction` with the shared `ctaShape`. A kind belongs in one of the two tables only, since
 * an entry in `otherLooks` hides one in `callsToAction`. `Button` spreads the result last, so a
 * look can replace its typeface, font size and letter case.
 */
import { byFleet } from '~/theme/fleetChoice';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { buttonStateStyle, buttonThemeStyles } from './buttonThemeStyles';
import { type ButtonKind, BUTTON_KINDS as KINDS } from './kinds';

const { devices, typography } = theme;

/**
 * Spread this before a kind's own border: SECONDARY_TEXT adds a `borderBottom` afterwards, which a
 * later `border: 'none'` would erase.
 */
const bare = { background: 'none', border: 'none' };
/**
 * Replaces the 60px height and 100% width from `BaseButton`, so that the content sets the size.
 */
const textSize = { height: 'unset', padding: 0, width: 'auto' };

/**
 * One colour serves both text and border. A disabled button keeps it and fades.
 */
const outlinedIn = (color: string) => ({
  backgroundColor: theme.white,
  border: `1px solid ${color}`,
  color,
  '&:disabled': { opacity: 0.6 },
});

/**
 * The light typeface comes after the theme colours and replaces the button typeface set in
 * `Button`.
 */
const choice = (kind: 'selectable' | 'day_select') => ({
  ...buttonThemeStyles(kind),
  fontFamily: typography.lightFontFamily,
});

/** The looks of the kinds that have a selected state. */
const chosenLooks: Partial<Record<ButtonKind, object>> = {
  [KINDS.SELECTABLE]: buttonStateStyle(theme.buttons.selectable.active),
  [KINDS.DAY_SELECT]: buttonStateStyle(theme.buttons.day_select.active),
};

/** Calls to action share size and shape and differ in their colours. */
const callsToAction = {
  [KINDS.PRIMARY]: {},
  [KINDS.SUBMIT]: {},
  [KINDS.PRIMARY_CTA]: buttonThemeStyles('primaryCTA'),
  [KINDS.SECONDARY_CTA]: {
    ...buttonThemeStyles('secondaryCTA'),
    boxShadow: byFleet({
      QEL: '0px 3px 6px 0px rgba(51, 51, 51, 0.16), 0px -1px 6px 0px rgba(51, 51, 51, 0.16)',
    }),
  },
  [KINDS.TERTIARY_CTA]: buttonThemeStyles('tertiaryCTA'),
  [KINDS.SECONDARY_SUBDUED]: outlinedIn(theme.primary),
  [KINDS.REMOVE]: outlinedIn(theme.errorColor),
  [KINDS.LOGIN]: {
    backgroundColor: theme.button.background,
    borderColor: theme.button.explore,
    color: theme.explore.text,
  },
  [KINDS.MODEST]: bare,
};

/**
 * Later properties win within an entry, so the shared pieces come first and the kind's own values
 * follow. FLIP also cancels the `translate3d` that `BaseButton` sets.
 */
const otherLooks = {
  [KINDS.GUIDED_PAGE]: { ...buttonThemeStyles('primaryCTA'), borderRadius: 0 },
  [KINDS.ICON]: { ...touchTarget, ...bare, ...textSize, color: 'inherit' },
  [KINDS.TEXT]: { ...touchTarget, ...bare, ...textSize, color: theme.textLink, margin: '0 5px' },
  [KINDS.TEXT_LINK]: {
    ...bare,
    ...textSize,
    borderRadius: 0,
    color: theme.textLink,
    margin: 0,
    textDecoration: 'underline',
  },
  [KINDS.SECONDARY_TEXT]: {
    ...touchTarget,
    ...bare,
    borderBottom: `2px solid ${theme.primary}`,
    borderRadius: 0,
    color: theme.primary,
    height: 'auto',
    margin: '20px auto 0',
    padding: '10px 0 7px',
    width: 'auto',
  },
  [KINDS.CHAT_DIALOG]: { ...touchTarget, height: '30px', margin: '0 5px', padding: 0 },
  [KINDS.CHAT_CONTACT]: {
    background: 'none',
    border: 'unset',
    height: 'unset',
    padding: 0,
    textAlign: 'left',
  },
  [KINDS.FLIP]: {
    ...bare,
    color: theme.primary,
    textAlign: 'center',
    textTransform: 'none',
    transform: 'none',
  },
  [KINDS.SELECTABLE]: {
    ...choice('selectable'),
    borderRadius: '5px',
    height: '44px',
    overflow: 'hidden',
    padding: '4px 20px',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
  [KINDS.DAY_SELECT]: {
    ...choice('day_select'),
    borderRadius: '50%',
    fontSize: typography.mobile.body3.size,
    height: '45px',
    minWidth: '45px',
    padding: 0,
    width: '45px',
  },
} as const;

/** The button grows when its label wraps, on a narrow phone or with a large font size. */
const ctaShape = (buttonWidth?: string) => {
  // A button with a width in pixels needs all of it for the label.
  const padding = (sides: string) => `4px ${buttonWidth?.endsWith('px') ? 0 : sides}`;
  // Without a `buttonWidth` the padding is `4px 36px`, then `4px 40px` on larger screens, and the
  // width becomes 320px at the tablet query. With `150px` the padding is `4px 0` at both sizes and
  // the 320px rule is left out, as it would override the caller's width. With `50%` the side
  // padding stays, also without the 320px rule.
  return {
    ...touchTarget,
    height: 'auto',
    minHeight: '40px',
    padding: padding('36px'),
    [`@media ${devices.responsive.tablet}`]: { minHeight: '60px', padding: padding('40px') },
    ...(buttonWidth === undefined && { [`@media ${devices.tablet}`]: { width: '320px' } }),
  };
};

interface ButtonCondition {
  /**
   * Has an effect only on the kinds listed in `chosenLooks`.
   */
  active?: boolean;
  /**
   * Read only for calls to action, to choose the padding and the default width; `BaseButton`
   * applies the width itself.
   */
  buttonWidth?: string;
}

/** An unknown kind looks like PRIMARY. */
export const buttonLook = (kind: ButtonKind = KINDS.PRIMARY, { active, buttonWidth }: ButtonCondition) =>
  kind in otherLooks
    ? { ...otherLooks[kind as keyof typeof otherLooks], ...(active && chosenLooks[kind]) }
    : { ...callsToAction[kind as keyof typeof callsToAction], ...ctaShape(buttonWidth) };
