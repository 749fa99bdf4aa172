/*
 * Columns of a quarter and three quarters, the second cut by 10px to make room for the gap.
 */
import { styled } from '~/theme/styled';

export const SplitGrid = styled('div')({
  display: 'grid',
  gridTemplateColumns: '25% calc(75% - 10px)',
  gap: '10px',
  alignItems: 'start',
  margin: '20px 0',
});
