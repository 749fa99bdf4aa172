import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { mobile, tablet, desktop } = theme.modal.width;

/** A centred column as wide as a dialog. */
export const CardColumn = styled('div')({
  width: '100%',
  maxWidth: mobile,
  margin: '0 auto 2rem',
  [`@media ${theme.devices.tablet}`]: { maxWidth: tablet },
  [`@media ${theme.devices.laptopL}`]: { maxWidth: desktop },
});
