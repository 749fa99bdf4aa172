import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** A column of cards with a readable maximum width. */
export const ContentColumn = styled('div')({
  margin: '0 auto 1rem',
  maxWidth: '500px',
  [`@media ${theme.devices.tablet}`]: { maxWidth: '550px' },
  [`@media ${theme.devices.laptop}`]: { maxWidth: '600px' },
});
