import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { H2 } from '~/widgets/typography/Typography';
import { BackBar } from '../header/BackBar';
import { focusOnArrival } from './focusOnArrival';
import { SideMenuList } from './SideMenuList';
import type { SubMenu } from './sideMenus';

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

/** Lies over the lists of the side menu. */
export const SubMenuPanel = ({ subMenu: { title, entries }, goBack, closeMenu }: SubMenuPanelProps) => (
  <Panel>
    <BackBar label={messages.backToMainMenu} onPress={goBack} />
    <H2 ref={focusOnArrival} tabIndex={-1} color="graphite" margin="1.5rem 1.5rem 0">
      {titleCase(formatMessage(title))}
    </H2>
    <SideMenuList entries={entries} closeMenu={closeMenu} />
  </Panel>
);
