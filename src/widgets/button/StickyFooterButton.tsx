import { FOOTER_BAR_HEIGHT } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from './Button';

/** A button that is pinned above the footer on phones, and in the page's flow from tablet width up. */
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
