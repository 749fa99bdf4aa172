/*
 * A row with a line below it and padded, left-aligned cells.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const TableRow = styled('tr')({
  borderBottom: `1px solid ${theme.gray}`,
  '& th, & td': { padding: '0.5rem 10px', textAlign: 'left' },
});
