import { byFleet } from '~/theme/fleetChoice';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { DISABLED } from './buttonThemeStyles';

export interface BaseButtonProps {
  /** The same width on every screen. */
  buttonWidth?: string;
  /** Square corners on phones. */
  noMobileBorderRadius?: boolean;
}

export const buttonRadius = byFleet({ QEL: '360px', VOQ: '0', JEX: '0' });

/** The base button style, for widgets with their own typeface and colours. */
export const BaseButton = styled(
  'button',
  styleProps('buttonWidth', 'noMobileBorderRadius'),
)<BaseButtonProps>(({ buttonWidth = '100%', noMobileBorderRadius }) => ({
  background: theme.white,
  border: '1px solid currentColor',
  borderRadius: buttonRadius,
  color: theme.primary,
  ...(noMobileBorderRadius && { [`@media not all and ${theme.devices.tablet}`]: { borderRadius: 0 } }),
  userSelect: 'none',
  height: '60px',
  width: buttonWidth,
  transform: 'translate3d(0, 0, 0)',
  '&:hover': { cursor: 'pointer' },
  [DISABLED]: { cursor: 'not-allowed' },
}));
