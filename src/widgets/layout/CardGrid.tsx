/*
 * Fits as many cards in a row as there is room for. On phones the columns stretch, and `min(300px,
 * 100%)` keeps a card from overflowing a container narrower than 300px. Wider screens use fixed
 * columns, centred as a group.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const CardGrid = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(300px, 100%), 1fr))',
  gap: theme.grid.gap,
  justifyContent: 'center',
  [`@media ${theme.devices.tablet}`]: {
    gridTemplateColumns: 'repeat(auto-fit, 300px)',
    width: theme.contentDefaultBreakpointViewWidth,
    margin: '0 auto',
  },
  [`@media ${theme.devices.laptopL}`]: { gridTemplateColumns: 'repeat(auto-fit, 400px)' },
});
