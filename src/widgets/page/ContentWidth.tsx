/*
 * Spans its parent on small screens; from tablets on, the theme sets a centred width.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const ContentWidth = styled('div')({
  width: '100%',
  [`@media ${theme.devices.tablet}`]: { width: theme.contentDefaultBreakpointViewWidth, margin: '0 auto' },
});
