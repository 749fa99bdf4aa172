/*
 * Switches content with CSS alone, so the children stay mounted on both sides of the breakpoint.
 * The plain display value holds until the media query overrides it: with TABLET the box is none,
 * then block once devices.tablet matches, and invert swaps the two.
 */
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { devices } = theme;

const queries = {
  MOBILE_S: devices.mobileS,
  MOBILE_M: devices.mobileM,
  MOBILE_L: devices.mobileL,
  TABLET: devices.tablet,
  LAPTOP: devices.laptop,
  LAPTOP_L: devices.laptopL,
  DESKTOP: devices.desktop,
};

interface ShowAtBreakpointProps {
  breakpoint: keyof typeof queries;
  /** Shows the content below the breakpoint instead of above it. */
  invert?: boolean;
}

export const ShowAtBreakpoint = styled(
  'div',
  styleProps('breakpoint', 'invert'),
)<ShowAtBreakpointProps>(({ breakpoint, invert }) => ({
  display: invert ? 'block' : 'none',
  [`@media ${queries[breakpoint]}`]: { display: invert ? 'none' : 'block' },
}));
