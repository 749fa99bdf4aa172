import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** The column that holds the planner and the two lists. */
export const ListColumn = styled('div')({
  width: '100%',
  maxWidth: theme.breakpoints.tablet,
  margin: '0 auto',
  padding: '1rem 0.75rem',
});
