import { theme } from '~/theme/theme';
import type { ButtonState } from '~/theme/widgetStates';

const { quantity: _, ...buttons } = theme.buttons;

export const buttonStateStyle = ({ background, borderColor, textColor, opacity = '1.0' }: ButtonState) => ({
  backgroundColor: background,
  borderColor,
  color: textColor,
  opacity,
});

/** A button with `aria-disabled` looks disabled too, but a press on it can tell the guest what is missing. */
export const DISABLED = '&:disabled, &[aria-disabled=true]';

/** The colours of a button in its default, hover, active and disabled states. */
export function buttonThemeStyles(kind: keyof typeof buttons = 'primaryCTA') {
  const states = buttons[kind];
  return {
    ...buttonStateStyle(states.default),
    // A touch screen keeps the last tapped button hovered.
    '@media (hover: hover)': { '&:hover': buttonStateStyle(states.hovered) },
    '&:active': buttonStateStyle(states.active),
    [DISABLED]: buttonStateStyle(states.disabled),
  };
}
