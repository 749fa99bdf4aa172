import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** The details of a confirmation: full width on a phone, a centred column on larger screens. */
export const DetailsColumn = styled('div')({
  [`@media ${theme.devices.tablet}`]: { width: '545px', maxWidth: '100%', margin: '0 auto' },
});
