/*
 * Provides the parts of a day pager, arrows and round day buttons, both built on `Button` with a
 * preset kind. Neither keeps state: the caller decides which day is chosen, what a press does and
 * when an arrow is disabled.
 */
import type { ComponentProps } from 'react';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { Text } from '../Text';
import { Button } from './Button';
import { BUTTON_KINDS } from './kinds';

/**
 * An arrow holds just an icon, so its caller should pass `aria-label` to name it.
 */
type ButtonProps = Pick<ComponentProps<typeof Button>, 'aria-label' | 'disabled' | 'onClick' | 'title'>;

/**
 * Without `flexShrink: 0` a crowded row of days would squeeze the arrow.
 */
const Arrow = styled(Button)({
  display: 'flex',
  flexShrink: 0,
  color: theme.primary,
  '&:disabled': { background: 'none', opacity: 0.3 },
});
/**
 * The low line height helps the word and the number fit on two lines inside the 45px circle.
 */
const Circle = styled(Button)({ margin: '4px 0', lineHeight: 1.1 });

/** Turns a row of days to its previous (-1) or next (1) page. */
export const PageArrow = ({ step, ...props }: ButtonProps & { step: -1 | 1 }) => (
  <Arrow type="button" kind={BUTTON_KINDS.ICON} {...props}>
    <Icons.ChevRight width={24} height={24} transform={step < 0 ? 'scale(-1, 1)' : undefined} />
  </Arrow>
);

/** A round button for one day of the voyage, counted from 1. */
export const DayButton = ({
  cruiseDay,
  isChosen,
  ...props
}: ButtonProps & { cruiseDay: number; isChosen: boolean }) => (
  <Circle
    type="button"
    kind={BUTTON_KINDS.DAY_SELECT}
    normalCase
    active={isChosen}
    aria-pressed={isChosen}
    {...props}
  >
    <Text message={messages.day} /> <br />
    {cruiseDay}
  </Circle>
);
