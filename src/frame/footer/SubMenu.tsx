/*
 * Shows the options of one main entry in a popover above the footer bar. The parent owns the
 * choice: an entry in `menu` opens the popover, `undefined` closes it. Following a link, the
 * corner button and the overlay's own close request all lead to the same `closeMenu`.
 */
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '~/widgets/button/CloseButton';
import { MenuOverlay } from '../menus/MenuOverlay';
import { useAvailableEntries } from '../useAvailableEntries';
import { MenuItem } from './MenuItem';
import type { MenuEntry } from './mainMenu';

/**
 * Space on the right for the corner button. The padding and the computed width both use it, so
 * they stay in step.
 */
const ROOM_TO_CLOSE = '2.5rem';

/**
 * `maxWidth` limits the inline width set below, so a wide menu shrinks to 90vw and its entries
 * wrap.
 */
const Popover = styled(MenuOverlay)({
  '& > .Modal': {
    position: 'absolute',
    bottom: '2.25rem',
    left: '50%',
    transform: 'translateX(-50%)',
    maxWidth: '90vw',
    maxHeight: 'calc(100% - 3rem)',
    overflowY: 'auto',
    background: theme.footer.background,
    borderRadius: '5px',
    padding: `0.5rem ${ROOM_TO_CLOSE} 0.5rem 0.5rem`,
  },
});

const Entries = styled('div')({
  display: 'grid',
  gap: '0.25rem',
  gridTemplateColumns: 'repeat(auto-fit, minmax(64px, 1fr))',
});

/** The width of one row with all entries. On a narrow screen they wrap. */
const widthFor = (count: number) => `calc(${count} * 80px + 0.5rem + ${ROOM_TO_CLOSE})`;

const CornerButton = styled(CloseButton)({ position: 'absolute', top: '0.75rem', right: '0.75rem' });

interface SubMenuProps {
  /** The entry whose options are shown. */
  menu: MenuEntry | undefined;
  closeMenu(): void;
}

export const SubMenu = ({ menu, closeMenu }: SubMenuProps) => {
  // The hook must run even with no menu open, hence the empty list.
  const entries = useAvailableEntries(menu?.options ?? []);
  // The label as key gives each menu a fresh popover instead of reusing the previous one. The
  // width counts only available entries: three give 3 × 80px + 0.5rem + 2.5rem, or 288px at 16px
  // per rem.
  return (
    <Popover
      key={menu?.label}
      className="toasts_at_top"
      isOpen={menu !== undefined}
      onRequestClose={closeMenu}
      role="navigation"
      contentLabel={menu?.label}
      style={{ content: { width: widthFor(entries.length) } }}
    >
      <Entries>
        {entries.map(entry => (
          <MenuItem key={entry.label} entry={entry} closeMenu={closeMenu} />
        ))}
      </Entries>
      <CornerButton color="light" label={messages.closeNav} onClick={closeMenu} />
    </Popover>
  );
};
