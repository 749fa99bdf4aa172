/*
 * Keeps two fields side by side at any width, and caps iframes directly inside a cell's div at
 * 43vw so that a pair fits.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const CardFieldPairGrid = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: theme.grid.gap,
  '& > div > iframe': { maxWidth: '43vw' },
});
