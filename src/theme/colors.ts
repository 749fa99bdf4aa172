/*
 * Builds the colour tables once, when the module loads: one flat by role, one nested by widget.
 * Nothing here asks which fleet is shown, so a value that differs by fleet is stored as a
 * `perFleet` choice, with its arguments in the order QEL, VOQ, JEX. The stylis plugin in
 * `ThemeRoot` later passes the value of each declaration through `resolveFleetChoices`, which
 * picks the value for the current fleet. Code that reads such a constant outside a compiled style
 * therefore holds the choice and not a finished colour. A role that is given a plain token looks
 * the same in every fleet.
 */
import { alpha } from '@mui/material/styles';
import { perFleet } from './fleetChoice';
import { baseTokens } from './tokens/base';
import { jexTokens as jex } from './tokens/jex';
import { qelTokens as qel } from './tokens/qel';
import { voqTokens as voq } from './tokens/voq';

/**
 * These tokens are shared between fleets. They serve alone where a role looks alike everywhere, as
 * in `white`, and also fill single places within a choice. For example, `red` is the system red
 * for QEL and VOQ but `jex.shell` for JEX, whereas `errorColor` stays the system red for all
 * three. Changing one system token thus changes several roles and fleets at once.
 */
const { systemColors: system } = baseTokens;

/** Each fleet's own blue, which most roles share. */
export const brandBlue = perFleet(qel.qelBlue, voq.blue, jex.deepBlue);

/** The colours by role. A name does not promise a hue: QEL's `yellow` is an orange. */
export const colorRoles = {
  primary: brandBlue,
  secondary: perFleet(qel.mesOrange, voq.gold, jex.shoreBlue),
  secondaryAccent: perFleet(qel.neutral60, voq.blue, jex.deepBlue),
  secondaryAccent3: perFleet(qel.neutral40, voq.aqua, jex.lightLime),
  gray: perFleet(qel.neutral60, voq.lightGray, jex.neutral60),
  darkGray: perFleet(qel.neutral90, voq.darkGray, jex.neutral90),
  lightGray: perFleet(qel.neutral15, voq.blue10, jex.neutral10),
  red: perFleet(system.red, system.red, jex.shell),
  black: perFleet(qel.neutral100, voq.black, jex.neutral100),
  white: system.white,
  yellow: perFleet(qel.mesOrange, voq.darkBeige, jex.shoreBlue),
  inactive: perFleet(qel.neutral50, voq.darkGray, jex.deepBlue),
  disabledColor: perFleet(qel.neutral50, voq.gray, jex.neutral60),
  errorColor: system.red,

  background: brandBlue,
  /** The background of a section, light enough for any text. */
  sectionBackground: perFleet(qel.neutral5, voq.blue5, jex.neutral5),
  backgroundColorPrimary: perFleet(qel.qelBlue, system.white, jex.deepBlue),
  borderColor: perFleet(qel.neutral30, voq.lightGray, jex.neutral30),
  insetBorderColor: qel.neutral10,
  dividerColor: perFleet(qel.neutral15, voq.lightGray, jex.neutral30),
  dividerColorBlue: perFleet(qel.seaFroth, voq.blue67, jex.deepBlue),

  headerBackground: brandBlue,
  headerColor: perFleet(qel.neutral40, voq.darkBeige, system.white),
  footerBackground: brandBlue,
  footerIcon: perFleet(qel.neutral40, voq.orange, jex.deepBlue),
  footerIconSelected: system.white,
  tabForeground: brandBlue,
  activeTabBackground: system.white,
  inactiveTabBackground: perFleet(qel.neutral40, voq.gray, jex.neutral60),
  itineraryToggleText: system.white,

  textColorBody: perFleet(qel.neutral60, voq.darkGray, jex.neutral70),
  textColorHeadingGeneral: brandBlue,
  textColorHeading1: brandBlue,
  textColorLight: perFleet(qel.duskFog, voq.lightGray, jex.shoreBlue),
  textColorTertiary: perFleet(qel.mediumBlue, voq.darkGold, jex.neutral70),
  textColorGraySecondary: perFleet(qel.mediumBlue, voq.darkGray, jex.neutral70),
  labelColors: perFleet(qel.qelBlue, voq.blue, jex.neutral70),
  labelSecondary: perFleet(qel.delftBlue, voq.blue67, jex.neutral70),
  labelColorPrimary: perFleet(system.white, voq.blue, system.white),
  textLink: perFleet(qel.delftBlue, voq.blue, jex.oceanBlue),
  statementRefund: perFleet(qel.qelBlueLight, voq.blue, jex.oceanBlue),
  orderListItemColor: perFleet(qel.qelBlue, voq.darkGold, jex.deepBlue),

  chatBubbleForeground: perFleet(system.white, system.white, jex.deepBlue),
  chatBubbleBackground: perFleet(system.red, voq.darkGold, jex.shoreBlue),
  chatInitialsBackground: perFleet(qel.delftBlue, voq.darkGold, jex.oceanBlue),
  chatInitialsText: system.white,
  unreadIconColor: perFleet(system.red, voq.blue, jex.deepBlue),

  bannerColor: perFleet(qel.mesOrange, voq.darkGold, jex.shoreBlue),
  bannerTextColor: perFleet(qel.qelBlue, system.white, jex.deepBlue),
  inputFieldColor: perFleet(qel.neutral60, voq.blue, jex.neutral60),
  iconGrey: perFleet(qel.neutral60, voq.blue, jex.deepBlue),
  iconLightGrey: perFleet(qel.duskFog, voq.gold, jex.neutral60),
  iconAccent: perFleet(qel.qelBlue, voq.gold, jex.deepBlue),
  checkMarkIconColor: perFleet(qel.qelBlue, system.white, jex.deepBlue),
  dressCodeIconFill: perFleet(qel.duskFog, voq.gold, jex.shoreBlue),
};

/** JEX's reds are too light for white text. */
const ribbonText = perFleet(system.white, system.white, jex.neutral100);

/**
 * A choice can hold any CSS value, not just a colour: `tileBadge.bold` gives the weight 700 for
 * VOQ and 400 for the other two, and `cardBanner.padding` differs by fleet too. `alpha` has to
 * parse a real colour as soon as the module loads, so it wraps the plain white inside the choice;
 * it could not work on the result of `perFleet`. `as const` keeps literal types such as
 * 'capitalize', which a style object accepts for `textTransform` where a plain string would fail
 * the type check. The `guidedWifi` colours are system tokens, so each connection state looks the
 * same in every fleet.
 */
export const colorGroups = {
  /** Whole declarations, to be spread into the style of an outlined panel. */
  outlined: { borderColor: perFleet(qel.duskFog, voq.blue30, jex.deepBlue), borderRadius: '4px' },
  /** The login button, which lies on a picture, and the letter case of every button. */
  button: {
    explore: perFleet(system.white, voq.gold, jex.deepBlue),
    background: perFleet(system.transparent, system.transparent, alpha(system.white, 0.55)),
    textTransform: 'capitalize',
  },
  explore: { text: perFleet(system.white, system.white, jex.deepBlue) },
  tileBadge: {
    bold: perFleet('400', '700', '400'),
    text: perFleet(system.white, system.white, jex.deepBlue),
    background: perFleet(qel.qelBlue, system.red, jex.shoreBlue),
    secondaryText: perFleet(qel.qelBlue, system.white, jex.deepBlue),
    secondaryBackground: perFleet(qel.seaFroth, voq.blue, jex.shoreBlue),
  },
  cardBanner: {
    primary: { text: ribbonText, background: perFleet(system.red, system.red, jex.shell) },
    secondary: { text: brandBlue, background: perFleet(qel.duskFog, voq.lightGray, jex.neutral30) },
    tertiary: { text: ribbonText, background: perFleet(qel.hullRed, voq.darkOrange, jex.coral) },
    padding: perFleet('0.2rem 1.5rem', '0 1.5rem .2rem 1.5rem', '0 1.5rem .3rem 1.5rem'),
  },
  nestedListIcon: { open: brandBlue, close: brandBlue },
  openingHours: { tiles: { body: { color: perFleet(qel.neutral90) } } },
  pagination: { color: perFleet(qel.neutral15, voq.blue20, jex.shoreBlue), activeColor: brandBlue },
  guidedWifi: {
    offline: { background: system.red, color: system.white },
    connected: { background: system.lightGreen, color: system.green },
    disconnected: { background: system.lightRed, color: system.red },
  },
} as const;
