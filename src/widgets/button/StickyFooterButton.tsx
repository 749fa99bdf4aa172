import { FOOTER_BAR_HEIGHT } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from './Button';

/** Stands just above the footer bar on phones, in the flow of the page from the tablet on. */
export const StickyFooterButton = styled(Button)({
  [`@media ${theme.devices.mobileS}`]: {
    borderRadius: 0,
    position: 'fixed',
    left: 0,
    bottom: FOOTER_BAR_HEIGHT,
    zIndex: 1,
  },
  [`@media ${theme.devices.tablet}`]: { position: 'inherit' },
});
