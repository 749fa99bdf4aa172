import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { mobile, tablet, desktop } = theme.modal.width;

/** As wide as a dialog, and centred. */
export const CardColumn = styled('div')({
  width: '100%',
  maxWidth: mobile,
  margin: '0 auto 2rem',
  [`@media ${theme.devices.tablet}`]: { maxWidth: tablet },
  [`@media ${theme.devices.laptopL}`]: { maxWidth: desktop },
});
