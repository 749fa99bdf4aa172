/*
 * A table with collapsed black borders, where the last row of a row group ends in a thicker line.
 */
import { styled } from '~/theme/styled';

const line = '1px solid black';

export const BorderedTable = styled('table')({
  border: line,
  borderCollapse: 'collapse',
  fontSize: '14px',
  '& th, & td': { border: line, padding: '7px', textAlign: 'center' },
  '& tr:last-of-type': { borderBottom: '4px solid black' },
});
