/*
 * One column at first, then a one-to-two split with a gap from the tablet query up.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const NarrowWideGrid = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr',
  [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: '1fr 2fr', gap: theme.grid.gap },
});
