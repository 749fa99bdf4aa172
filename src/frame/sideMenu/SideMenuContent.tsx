/*
 * Keeps which submenu is open together with the element that opened it. A list row reports both,
 * and the submenu is then drawn next to the lists, which stay mounted but inert. Going back clears
 * the state and returns the focus to that element.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { messages } from '~/messages/messages';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { CloseButton } from '~/widgets/button/CloseButton';
import { Divider } from '~/widgets/layout/Divider';
import { SideMenuAccountHeader } from './SideMenuAccountHeader';
import { SideMenuList } from './SideMenuList';
import { SubMenuPanel } from './SubMenuPanel';
import { MAIN_ENTRIES, SECONDARY_ENTRIES, type SubMenu } from './sideMenus';

const Lists = styled('div')({ height: '100%', overflowY: 'auto' });

const CornerButton = styled(CloseButton)({
  position: 'absolute',
  top: '1rem',
  right: `calc(1rem + ${SAFE_AREA.right})`,
});

export const SideMenuContent = ({ closeMenu }: { closeMenu(): void }) => {
  const [open, setOpen] = useState<{ subMenu: SubMenu; opener: HTMLElement }>();
  // `open` is the value from the render that created this function, so it still holds the opener
  // after the state has been cleared.
  const goBack = () => {
    // An inert element cannot take the focus. The update must therefore reach the page before the
    // next line, and a normal, batched update would come too late.
    flushSync(() => setOpen(undefined));
    open?.opener.focus();
  };
  const list = {
    closeMenu,
    // Both values are set as one object, so a submenu is never open without an opener to return
    // to.
    openSubMenu: (subMenu: SubMenu, opener: HTMLElement) => setOpen({ subMenu, opener }),
  };

  // Since the lists are not unmounted, the opener remains the same element, and `inert` keeps the
  // keyboard out of them while they are covered.
  return (
    <>
      <Lists inert={open !== undefined}>
        <SideMenuAccountHeader closeMenu={closeMenu} />
        <SideMenuList entries={MAIN_ENTRIES} isMain {...list} />
        <Divider />
        <SideMenuList entries={SECONDARY_ENTRIES} {...list} />
        {/* This button is for keyboards and screen readers. Others tap beside the menu or on the footer. */}
        <CornerButton isHidden label={messages.closeNav} onClick={closeMenu} />
      </Lists>
      {open && <SubMenuPanel subMenu={open.subMenu} goBack={goBack} closeMenu={closeMenu} />}
    </>
  );
};
