/*
 * Draws the entries available to this guest as rows of one list. An entry with a link becomes a
 * link that is given the closing callback, and one with a submenu becomes a button that reports
 * the submenu and itself to the parent. The same component serves the main lists and the inside of
 * a submenu.
 */
import { bareButton } from '~/theme/bareButton';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { PlainList } from '~/widgets/lists/PlainList';
import { Text } from '~/widgets/Text';
import { Body1, H2 } from '~/widgets/typography/Typography';
import { ClosingLink } from '../menus/ClosingLink';
import { useAvailableEntries } from '../useAvailableEntries';
import type { SideMenuEntry, SubMenu } from './sideMenus';

/**
 * Shared so that links and buttons look alike. `bareButton` is spread first, so the properties
 * below it win where both set one.
 */
const rowLook = {
  ...bareButton,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: `0.75rem calc(1.5rem + ${SAFE_AREA.right}) 0.75rem 1.5rem`,
  textAlign: 'left',
  textDecoration: 'none',
  width: '100%',
} as const;

const LinkRow = styled(ClosingLink)(rowLook);
const ButtonRow = styled('button')(rowLook);

const List = styled(PlainList)({ padding: '0.75rem 0' });

const Chevron = styled(Icons.ChevRight)({
  color: theme.textColorHeadingGeneral,
  flexShrink: 0,
  width: '14px',
});

interface SideMenuListProps {
  entries: readonly SideMenuEntry[];
  /** The main entries are shown larger. */
  isMain?: boolean;
  closeMenu(): void;
  /**
   * Left out by the list inside a submenu, where a row with a further submenu would do nothing
   * when pressed. The opener is the event's `currentTarget`, which is the button itself even if
   * the text or the chevron was hit, so it can take the focus again later.
   */
  openSubMenu?(subMenu: SubMenu, opener: HTMLElement): void;
}

export const SideMenuList = ({ entries, isMain = false, closeMenu, openSubMenu }: SideMenuListProps) => (
  <List>
    {useAvailableEntries(entries).map(({ label, link, subMenu }) => {
      // Drawn as a `span` in both cases, because a heading or paragraph element is not allowed
      // inside a button.
      const name = isMain ? (
        <H2 component="span" color="secondary" fontWeight={900} margin="0" textDecoration="underline">
          <Text message={label} />
        </H2>
      ) : (
        <Body1 component="span" color="graphite" textDecoration="underline">
          <Text message={label} />
        </Body1>
      );
      // The key comes from the label, so two entries of one list must not share a label. An entry
      // should have either a link or a submenu: with both it gets two rows in one item, with
      // neither an empty item.
      return (
        <li key={label.id}>
          {link && (
            <LinkRow to={link} close={closeMenu}>
              {name}
            </LinkRow>
          )}
          {subMenu && (
            <ButtonRow
              type="button"
              aria-haspopup="true"
              onClick={event => openSubMenu?.(subMenu, event.currentTarget)}
            >
              {name}
              <Chevron />
            </ButtonRow>
          )}
        </li>
      );
    })}
  </List>
);
