import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** One row of a password's requirements, with room for its check mark. */
export const RequirementCell = styled('div')({
  display: 'flex',
  alignItems: 'center',
  padding: '0 0.5rem',
  position: 'relative',
  '& .icon-wrapper': { position: 'absolute' },
  [`@media ${theme.devices.tablet}`]: { flexBasis: '33%' },
});
