import { FOOTER_BAR_HEIGHT } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { BaseModal } from '~/widgets/dialogs/BaseModal';

/** A menu over the page. It does not cover the footer, whose buttons close the menu or open another. */
export const MenuOverlay = styled(BaseModal)({
  bottom: FOOTER_BAR_HEIGHT,
  '& > .Overlay': { background: 'none', bottom: FOOTER_BAR_HEIGHT },
});
