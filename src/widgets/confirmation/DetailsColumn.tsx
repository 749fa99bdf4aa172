import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** What a confirmation lists: as wide as the screen on a phone, a centred column on larger ones. */
export const DetailsColumn = styled('div')({
  [`@media ${theme.devices.tablet}`]: { width: '545px', maxWidth: '100%', margin: '0 auto' },
});
