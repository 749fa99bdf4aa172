/*
 * A table of full width whose columns adapt to their content.
 */
import { styled } from '~/theme/styled';

export const StatementTable = styled('table')({
  width: '100%',
  borderCollapse: 'collapse',
  tableLayout: 'auto',
});
