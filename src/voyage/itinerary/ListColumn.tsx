import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** The column in which the planner and the two lists stand. */
export const ListColumn = styled('div')({
  width: '100%',
  maxWidth: theme.breakpoints.tablet,
  margin: '0 auto',
  padding: '1rem 0.75rem',
});
