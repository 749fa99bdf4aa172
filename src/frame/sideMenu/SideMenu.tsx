/*
 * Slides a panel in from the right edge of the screen and fills it with the menu's content. The
 * parent holds the open state. A close request from the overlay and one from the content both run
 * the same callback, which calls the parent's setter without a value.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isHomePageV2 } from '~/state/voyage/home';
import { SAFE_AREA } from '~/theme/safeArea';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { MenuOverlay } from '../menus/MenuOverlay';
import { SideMenuContent } from './SideMenuContent';

/**
 * Only the start is given, so the panel ends at its own untransformed place. The 100% is the
 * panel's own width, which puts it just outside the right edge at first.
 */
const slideIn = keyframes({ from: { transform: 'translateX(100%)' } });

/**
 * The left inset is `auto`, so the width decides how far the panel reaches. Where the media query
 * matches it stops at 400px and stays at the right edge.
 */
const Panel = styled(MenuOverlay)({
  '& > .Modal': {
    position: 'absolute',
    inset: `${SAFE_AREA.top} 0 0 auto`,
    width: '100%',
    overflow: 'hidden',
    animation: `${slideIn} 0.2s ease-out`,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.2)',
    [`@media ${theme.devices.tablet}`]: { maxWidth: '400px' },
  },
});

interface SideMenuProps {
  isOpen: boolean;
  /** Called without a value it closes the menu. */
  setIsMenuOpen(isOpen?: boolean): void;
}

/** The side menu of home V2, which the footer opens. */
export const SideMenu = ({ isOpen, setIsMenuOpen }: SideMenuProps) => {
  // Wrapped so that no argument of the caller, such as a click event, reaches the setter as its
  // `isOpen`.
  const closeMenu = () => setIsMenuOpen();
  // The hook stands to the left of `&&` so that it runs on every render. The other way round, a
  // closed menu would skip it and break React's order of hooks.
  return (
    <Panel
      isOpen={useSelector(isHomePageV2) && isOpen}
      onRequestClose={closeMenu}
      role="navigation"
      contentLabel={formatMessage(messages.menu, { count: 1 })}
    >
      <SideMenuContent closeMenu={closeMenu} />
    </Panel>
  );
};
