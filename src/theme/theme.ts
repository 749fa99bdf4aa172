/*
 * Assembles the one `theme` object that styles read, from the fleets' tokens, the colour groups,
 * the typography and the widget states. Values that differ by fleet pass through `perFleet` or
 * `byFleet` and are stored as placeholders, so the object is built once, when the module loads,
 * and serves all fleets. The groups are spread side by side into the top level, where a key in a
 * later group replaces the same key in an earlier one.
 */
import { alpha } from '@mui/material/styles';
import { colorGroups, colorRoles } from './colors';
import { byFleet, perFleet } from './fleetChoice';
import { baseTokens } from './tokens/base';
import { jexTokens as jex } from './tokens/jex';
import { qelTokens as qel } from './tokens/qel';
import { voqTokens as voq } from './tokens/voq';
import { typography } from './typography';
import { widgetStates } from './widgetStates';

const { breakpoints, shadows, systemColors } = baseTokens;

type Breakpoint = keyof typeof breakpoints;

/**
 * The cast restores the breakpoint names, which `Object.fromEntries` widens to plain strings.
 */
const mediaQueries = (query: (width: string) => string) =>
  Object.fromEntries(Object.entries(breakpoints).map(([name, width]) => [name, query(width)])) as Record<
    Breakpoint,
    string
  >;

/**
 * In landscape the height is the shorter side. A phone of 844 by 390 px held sideways matches the
 * plain `tablet` query, as 844 is over 768, but not `responsive.tablet`, as 390 is below it.
 */
const devices = {
  ...mediaQueries(width => `(min-width: ${width})`),
  landscape: mediaQueries(width => `(min-height: ${width}) and (orientation: landscape)`),
  portrait: mediaQueries(width => `(min-width: ${width}) and (orientation: portrait)`),
  /** The shorter side decides, so that a phone in landscape still counts as a phone. */
  responsive: mediaQueries(
    width =>
      `screen and (min-width: ${width}) and (orientation: portrait), ` +
      `screen and (min-height: ${width}) and (orientation: landscape)`,
  ),
  /** A phone held sideways. An upright one with its keyboard open is as low, but narrower. */
  sideways: '(max-height: 480px) and (min-width: 560px)',
};

const layout = {
  breakpoints,
  devices,
  contentDefaultBreakpointViewWidth: '80vw',
  grid: { template: { columns: '1fr', rows: '1fr' }, gap: '1rem' },
  modal: {
    borderRadius: '4px',
    closeButton: { height: '20px', width: '20px', paddingTop: '2.5rem', paddingRight: '2.5rem' },
    maxHeight: '90vh',
    padding: {
      vertical: { mobile: '2.5rem', tablet: '2.5rem', desktop: '2.5rem' },
      horizontal: { mobile: '1.5rem', tablet: '4rem', desktop: '7.5rem' },
    },
    width: { mobile: '300px', tablet: '670px', desktop: '1000px' },
  },
  icons: {
    size: { mobile: '48px', tablet: '70px', desktop: '100px' },
    profileCardOffset: { mobile: '24px', tablet: '35px', desktop: '50px' },
    colors: { primary: perFleet(qel.iconBlue) },
  },
};

/**
 * `perFleet` skips empty or undefined arguments, but the string '0' is truthy and so stays a real
 * value, as in `time.margin` for QEL.
 */
const frame = {
  header: { height: perFleet('86px', '86px', '96px') },
  headerToggle: { height: '32px', activeTabColor: perFleet(systemColors.white, voq.gold, jex.shoreBlue) },
  headingImage: { width: perFleet('50%', '50%', '30%') },
  footer: {
    height: '4.2rem',
    active: perFleet(systemColors.white, systemColors.white, jex.shoreBlue),
    background: perFleet(qel.qelBlue, voq.blue, jex.deepBlue),
    backgroundHover: perFleet(qel.qelBlueLight, voq.blueLight, jex.deepBlueLight),
    color: perFleet(qel.duskFog, voq.gray, jex.shoreBlue),
    logo: {
      size: perFleet('55px', '50px', '60px'),
      transform: perFleet('translateY(-20px)', 'translateY(-30px)', 'translateY(-10px)'),
    },
  },
  time: { margin: perFleet('0', '6px 0 0 0', '3px 0 0 0') },
};

/**
 * At 0deg a gradient runs from bottom to top, so `from` is the lower colour at 75% opacity and
 * `to` the upper one at 25%. `alpha` has to parse its argument, so pass plain token colours here,
 * not fleet placeholders.
 */
const upwards = (from: string, to: string) =>
  `linear-gradient(0deg, ${alpha(from, 0.75)}, ${alpha(to, 0.25)})`;

/**
 * `opacity` goes through `byFleet` because its values are numbers, which `perFleet` does not
 * accept.
 */
const overlays = {
  backdrop: alpha('#000000', 0.15),
  overlay: {
    color: perFleet(qel.neutral100, voq.black, systemColors.white),
    opacity: byFleet({ QEL: 0.53, VOQ: 0.53, JEX: 0.28 }),
  },
  backgroundOverlay: perFleet(
    upwards(qel.qelBlue, qel.qelBlue),
    upwards(voq.blue, voq.blue),
    upwards(jex.deepBlue, systemColors.white),
  ),
};

const focusColor = perFleet(qel.duskFog, voq.gray, jex.oceanBlue);

/**
 * Every style value of the app. Most are strings for use as CSS values. A few records (`boxShadow`, `outlined`,
 * `olci.appButton`, `focus.baseOutline`) hold whole declarations and are spread into a style.
 */
export const theme = {
  systemColors,
  ...colorRoles,
  ...colorGroups,
  ...shadows,
  ...overlays,
  ...frame,
  ...layout,
  ...widgetStates,
  typography,
  titleUppercaseTransform: 'uppercase',
  labelTextTransform: perFleet('uppercase', 'uppercase'),
  focus: {
    outline: { color: focusColor, style: 'auto', width: '5px' },
    baseOutline: { outline: `auto 5px ${focusColor}` },
  },
} as const;
