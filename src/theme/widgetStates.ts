/*
 * Maps the states of buttons, fields, cards and date pickers to colours and a few sizes. A value
 * is either a plain string or a placeholder made by `perFleet`, whose arguments stand for QEL, VOQ
 * and JEX in that order. An argument left out means that the fleet has no value, and a style that
 * uses the placeholder then loses that declaration. The constants at the top are reused by several
 * widgets, so a change to one shows in all of its users.
 */
import { brandBlue } from './colors';
import { perFleet } from './fleetChoice';
import { baseTokens } from './tokens/base';
import { jexTokens as jex } from './tokens/jex';
import { qelTokens as qel } from './tokens/qel';
import { voqTokens as voq } from './tokens/voq';

const { systemColors: system, shadows } = baseTokens;

/**
 * Values may be fleet placeholders, so code that needs the real colour outside a style sheet has
 * to pass them through `plainValue`.
 */
export interface ButtonState {
  background: string;
  borderColor: string;
  textColor: string;
  opacity?: string;
}

const state = (
  background: string,
  borderColor: string,
  textColor: string,
  opacity?: string,
): ButtonState => ({
  background,
  borderColor,
  textColor,
  opacity,
});

/** A background and a border of the same colour. */
const filled = (color: string, textColor: string) => state(color, color, textColor);

/** Disabled text is pale but readable, because it may still matter, as a sold-out excursion's name does. */
const disabledText = perFleet(qel.neutral60, voq.blue67, jex.neutral60);
/**
 * QEL uses neutral60 here as in `disabledText`. The other two differ: VOQ takes the grey #666666
 * instead of #547B90, and JEX the darker neutral70.
 */
const disabledFieldText = perFleet(qel.neutral60, voq.darkGray, jex.neutral70);
const disabledChoice = state(system.white, perFleet(qel.seaFroth, voq.blue67, jex.deepBlue), disabledText);
/**
 * Serves as both `hovered` and `active` of `day_select`, so pressing a day changes nothing that
 * hovering has not already changed.
 */
const pickedDay = state(
  perFleet(qel.qelBlueLight, voq.blueLight, jex.deepBlueLight),
  brandBlue,
  system.white,
);
const selectedCheck = {
  background: perFleet(qel.seaFroth, voq.lightGray, jex.shoreBlue),
  checkMark: brandBlue,
};

/**
 * Each kind except `quantity` has the states default, hovered, active and disabled. The theme test
 * loops over them, so a new kind needs all four, with a text colour that differs from the
 * background in each fleet. `primaryCTA.active` shows a gap: its border colour is stored for QEL
 * and VOQ, so for JEX the placeholder resolves to undefined and the declaration is dropped.
 */
const buttons = {
  primaryCTA: {
    default: filled(
      perFleet(qel.qelBlue, voq.darkGold, jex.shoreBlue),
      perFleet(system.white, system.white, jex.deepBlue),
    ),
    hovered: filled(
      perFleet(qel.qelBlueHover, voq.darkGold, jex.shoreBlueHover),
      perFleet(system.white, system.white, jex.deepBlue),
    ),
    active: state(
      perFleet(qel.qelBluePressed, voq.blue, jex.deepBlue),
      perFleet(qel.qelBluePressed, voq.blue),
      system.white,
    ),
    disabled: filled(
      perFleet(qel.neutral10, voq.blue20, jex.neutral10),
      perFleet(qel.neutral60, voq.darkGray, jex.neutral70),
    ),
  },
  secondaryCTA: {
    default: state(
      perFleet(system.white, voq.blue, system.white),
      perFleet(system.white, voq.blue, jex.shoreBlue),
      perFleet(qel.qelBlue, system.white, jex.deepBlue),
    ),
    hovered: state(
      perFleet(qel.whiteHover, voq.blueHover, jex.deepBlue),
      perFleet(qel.whiteHover, voq.blueHover, jex.whiteHover),
      perFleet(qel.qelBlue, system.white, system.white),
    ),
    active: filled(
      perFleet(qel.whitePressed, voq.darkGold, jex.deepBlue),
      perFleet(qel.qelBlue, system.white, system.white),
    ),
    disabled: state(system.white, perFleet(qel.duskFog, voq.gold, jex.shoreBlue), brandBlue, '0.6'),
  },
  tertiaryCTA: {
    default: state(
      perFleet(qel.delftBlue, system.white, jex.deepBlue),
      perFleet(qel.delftBlue, voq.blue, jex.deepBlue),
      perFleet(system.white, voq.blue, system.white),
    ),
    hovered: state(
      perFleet(qel.delftBlueHover, voq.whiteHover, jex.deepBlueHover),
      perFleet(qel.qelBlueHover, voq.black),
      perFleet(system.white, voq.blue, system.white),
    ),
    active: state(
      perFleet(qel.qelBluePressed, voq.whiteHover, jex.deepBlueHover),
      perFleet(qel.qelBluePressed, voq.blue, jex.deepBlueHover),
      perFleet(system.white, voq.blue, system.white),
    ),
    disabled: state(
      perFleet(qel.neutral10, system.white, system.white),
      perFleet(qel.neutral10, voq.blue, jex.neutral10),
      brandBlue,
      '0.6',
    ),
  },
  quantity: { default: { background: system.white, color: perFleet(qel.qelBlue, voq.gold, jex.deepBlue) } },
  selectable: {
    default: state(system.white, brandBlue, brandBlue),
    hovered: filled(brandBlue, system.white),
    active: filled(brandBlue, system.white),
    disabled: disabledChoice,
    selectedCheck,
  },
  day_select: {
    default: state(system.white, perFleet(qel.seaFroth, voq.blue67, jex.deepBlue), brandBlue),
    hovered: pickedDay,
    active: pickedDay,
    disabled: disabledChoice,
    badge: { color: brandBlue, disabled: disabledText },
  },
};

/**
 * `#02265826` is `qelBlue` with an alpha byte: hex 26 is 38, and 38 / 255 gives about 15% opacity,
 * so the surface beneath a hovered link shows through.
 */
const fields = {
  linkWithArrow: {
    default: { color: brandBlue },
    hover: { backgroundColor: perFleet('#02265826', voq.blue20, jex.shoreBlue) },
    focus: { borderColor: system.focusBlue },
    disabled: { color: perFleet(qel.neutral20, voq.lightGray, jex.neutral20) },
  },
  inputField: {
    borderColor: perFleet(qel.duskFog, voq.gold, jex.deepBlue),
    backgroundColor: system.white,
    color: perFleet(qel.neutral90, voq.black, jex.neutral90),
  },
  inputFieldDisabled: {
    backgroundColor: perFleet(qel.neutral5, voq.blue5, jex.neutral5),
    color: disabledFieldText,
  },
  selectField: {
    disabled: {
      backgroundColor: perFleet(qel.neutral5, voq.blue5, jex.neutral5),
      borderColor: perFleet(qel.neutral10, voq.blue20, jex.neutral10),
      color: disabledFieldText,
    },
  },
};

/**
 * Shared by `shorex` and `spa`, so their catalogue cards keep one size. The spa booking card has
 * its own, with 7rem instead of 10rem on mobile.
 */
const catalogCard = {
  background: brandBlue,
  size: { mobile: '10rem', tablet: '12rem' },
  content: { padding: '0.5rem' },
};

/**
 * Gaps in the hover states matter. The hovered `daySelectButton` has no background or border for
 * JEX, so where it is laid over the default look, the deep blue stays. The hovered
 * `appointmentSelectButton` names `transparent` as JEX's border, which is a value and does replace
 * an earlier one. The `wallet` colours are plain tokens rather than placeholders, so they do not
 * vary with the fleet. In `guestCard` the spread adds a `boxShadow` key beside the colours.
 */
const cards = {
  shorex: {
    detail: { activity: { background: perFleet(qel.seaFroth, voq.aqua, jex.shoreBlue) } },
    catalogCard,
    bookingConfirmation: { icon: perFleet(qel.seaFroth, voq.aqua, system.white) },
  },
  /** The picture's size limits, from the smallest phone to the tablet. */
  horizontalCard: { size: { min: '5rem', max: '12rem' } },
  spa: {
    catalogCard,
    bookingCard: {
      background: brandBlue,
      size: { mobile: '7rem', tablet: '12rem' },
      content: { padding: '0.7rem' },
    },
    selectedCheck,
    /** `hovered` is also the look of the selected day, and of the selected time below. */
    daySelectButton: {
      default: {
        background: perFleet(system.white, system.white, jex.deepBlue),
        borderColor: perFleet(qel.seaFroth, voq.blue67, jex.deepBlue),
        textColor: perFleet(qel.qelBlue, voq.blue, system.white),
      },
      hovered: {
        background: perFleet(qel.qelBlueHover, voq.blue),
        borderColor: perFleet(qel.seaFroth, voq.blue67),
        textColor: system.white,
      },
    },
    appointmentSelectButton: {
      default: {
        background: system.white,
        borderColor: perFleet(qel.qelBlue, voq.blue),
        textColorTime: brandBlue,
        textColorPrice: perFleet(qel.qelBlueHover, voq.darkGray),
      },
      hovered: {
        background: perFleet(qel.qelBlue, voq.blue, jex.shoreBlue),
        borderColor: perFleet(qel.qelBlue, voq.blue, system.transparent),
        textColorTime: perFleet(system.white, system.white, jex.deepBlue),
        textColorPrice: perFleet(qel.neutral15, voq.lightGray),
      },
    },
  },
  giftCard: {
    background: {
      active: perFleet(qel.delftBlue, voq.darkGold, jex.deepBlue),
      disabled: perFleet(qel.qelBluePressed, voq.darkGold, jex.deepBlueHover),
    },
    statusBar: {
      expired: { backgroundColor: system.lightRed, color: system.red },
      redeemed: { backgroundColor: system.lightGreen, color: system.green },
    },
  },
  wallet: { cruiseExtras: { background: { adult: jex.oceanBlue, child: jex.lightLime } } },
  olci: {
    guestCard: {
      background: perFleet(qel.neutral5, voq.blue5, jex.neutral15),
      body: perFleet(qel.neutral90, voq.black, jex.neutral90),
      ...shadows.boxShadow,
    },
    /** Whole declarations, to be spread into the style of the button's container. */
    appButton: { marginBottom: perFleet('20px'), padding: perFleet('0 20px') },
  },
};

/**
 * The disabled arrow and the disabled day have the same colours, written out twice, so change them
 * together. The tab colours pass one argument to `perFleet`, which leaves VOQ and JEX with
 * whatever the rest of the style gives them.
 */
const pickers = {
  calendar: {
    navigation: {
      buttons: {
        arrow: { background: perFleet(qel.neutral20, voq.blue20, jex.neutral20) },
        focus: { borderColor: system.focusBlue },
        disabled: { background: perFleet(qel.neutral10, voq.blue10, jex.neutral10), color: disabledText },
      },
    },
    tile: {
      default: {
        common: {
          background: perFleet(qel.neutral20, voq.blue20, jex.neutral20),
          color: perFleet(qel.neutral90, voq.black, jex.neutral90),
        },
        today: { background: brandBlue, color: system.white },
      },
      disabled: { background: perFleet(qel.neutral10, voq.blue10, jex.neutral10), color: disabledText },
      hover: { background: perFleet(qel.delftBlue, voq.blueLight, jex.oceanBlue), color: system.white },
    },
  },
  /** Only QEL has its own tab colours. */
  tabSelector: {
    tab: {
      background: { selected: perFleet(qel.neutral10), default: perFleet(system.white) },
      activeColor: perFleet(qel.qelBlue),
    },
  },
};

/**
 * The fields, cards and pickers are spread flat, which yields `theme.spa` and `theme.calendar`,
 * while the buttons stay under `theme.buttons`. Keys must be unique across the three groups, or
 * the later one replaces the earlier.
 */
export const widgetStates = { buttons, ...fields, ...cards, ...pickers };
