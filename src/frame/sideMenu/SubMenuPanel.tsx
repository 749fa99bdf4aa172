/*
 * Covers the side menu with one submenu: a bar that leads back, a title and the list of entries.
 * Going back returns to the main lists, whereas the links get the callback that closes the whole
 * menu.
 */
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useBackButton } from '~/widgets/hooks/useBackButton';
import { BackBar } from '../header/BackBar';
import { MenuTitle } from './MenuTitle';
import { SideMenuList } from './SideMenuList';
import type { SubMenu } from './sideMenus';

/**
 * The zero inset and the opaque background hide the lists beneath, and the panel scrolls on its
 * own.
 */
const Panel = styled('div')({
  position: 'absolute',
  inset: 0,
  background: theme.white,
  overflowY: 'auto',
});

interface SubMenuPanelProps {
  subMenu: SubMenu;
  goBack(): void;
  closeMenu(): void;
}

/** A submenu, which covers the lists of the side menu. */
export const SubMenuPanel = ({ subMenu: { title, entries }, goBack, closeMenu }: SubMenuPanelProps) => {
  // The constant `true` is enough because the parent mounts this panel only while a submenu is
  // open.
  useBackButton(true, goBack);
  return (
    <Panel>
      <BackBar label={messages.backToMainMenu} onPress={goBack} />
      <MenuTitle color="graphite" margin="1.5rem 1.5rem 0">
        {titleCase(formatMessage(title))}
      </MenuTitle>
      <SideMenuList entries={entries} closeMenu={closeMenu} />
    </Panel>
  );
};
