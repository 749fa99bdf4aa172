/*
 * A grid of tiles whose columns depend on the screen. Before the tablet query a tile is at least
 * 270px wide, or as wide as the container if that is less: in 250px there is one 250px column and
 * no overflow. The later queries set two columns, then three, then as many 300px tracks as fit,
 * centred.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface TileGridProps {
  gridGap?: string;
  margin?: string;
  alignItems?: CSSProperties['alignItems'];
}

export const TileGrid = styled(
  'div',
  styleProps('gridGap', 'margin', 'alignItems'),
)<TileGridProps>(({ gridGap, margin, alignItems }) => ({
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(270px, 100%), 1fr))',
  gap: gridGap ?? theme.grid.gap,
  margin: margin ?? theme.grid.gap,
  justifyContent: 'center',
  alignItems,
  [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: 'repeat(2, 1fr)' },
  [`@media ${theme.devices.laptop}`]: { gridTemplateColumns: 'repeat(3, 1fr)' },
  [`@media ${theme.devices.laptopL}`]: { gridTemplateColumns: 'repeat(auto-fit, 300px)' },
}));
