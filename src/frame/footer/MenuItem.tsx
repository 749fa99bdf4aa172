/*
 * Draws one entry, both in the footer bar and in the popover above it. An entry with a link
 * becomes a link that also closes the menu; one without becomes a button that opens or closes its
 * options. Both share the same look and content. The component holds no open state: the parent
 * passes it in along with the callbacks that change it.
 */
import type { FleetCode } from '~/settings';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { useThemeMode } from '~/theme/ThemeRoot';
import { theme } from '~/theme/theme';
import { type IconKey, Icons } from '~/widgets/icons/Icons';
import { ClosingLink } from '../menus/ClosingLink';
import type { MenuEntry } from './mainMenu';

const { active, background, backgroundHover, logo } = theme.footer;

/**
 * The `Record` type makes the compiler demand a mark for every fleet code.
 */
const FLEET_MARKS: Record<FleetCode, IconKey> = {
  QEL: 'QELLogoSolid',
  VOQ: 'VOQLogoSolid',
  JEX: 'JEXLogo',
};

interface ItemLook {
  $isOpen?: boolean;
}

/**
 * `minWidth: 0` lets the item shrink below the width of its text in the grid; without it the label
 * would not be cut off.
 */
const itemLook = ({ $isOpen }: ItemLook) => ({
  ...bareButton,
  color: $isOpen ? active : theme.textColorLight,
  display: 'flex',
  flexDirection: 'column' as const,
  alignItems: 'center',
  gap: '5px',
  minWidth: 0,
  padding: '0.5rem 0',
  textDecoration: 'none',
  WebkitTapHighlightColor: 'transparent',
  '@media (hover: hover)': { '&:hover': { background: backgroundHover, color: active } },
});

const ItemLink = styled(ClosingLink)<ItemLook>(itemLook);
const ItemButton = styled('button')<ItemLook>(itemLook);

/**
 * An ordinary icon grows when its menu opens, from 26px to 31.2px on screen (26 × 1.2). A fleet
 * mark keeps its size, and `flexShrink: 0` stops the 30px box from squeezing it if `logo.size` is
 * larger.
 */
const IconBox = styled('span')<ItemLook & { $isMark: boolean }>(({ $isMark, $isOpen }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '30px',
  height: '30px',
  scale: $isOpen && !$isMark ? '1.2' : undefined,
  '& > svg': $isMark
    ? {
        flexShrink: 0,
        width: logo.size,
        height: logo.size,
        padding: '4px',
        background,
        borderRadius: '50%',
        transform: logo.transform,
      }
    : { width: '26px', height: '26px' },
}));

/** With a large font size, a long word is cut off so that it does not overlap the next entry. */
const Label = styled('span')({
  maxWidth: '100%',
  overflow: 'hidden',
  paddingBottom: '1px',
  textOverflow: 'ellipsis',
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: theme.typography.mobile.label4.size,
  lineHeight: 1.1,
  textAlign: 'center',
  '[aria-expanded="true"] > &': { color: theme.white },
});

interface MenuItemProps {
  entry: MenuEntry;
  /**
   * Left out for entries in the popover, which are links and have nothing to expand.
   */
  isOpen?: boolean;
  /** Opens the menu of the entry's options. */
  openMenu?(): void;
  /**
   * Called when a link is followed, and when the button of an open menu is pressed again.
   */
  closeMenu(): void;
}

export const MenuItem = ({ entry, isOpen, openMenu, closeMenu }: MenuItemProps) => {
  // The default makes `$isMark` a real boolean, as `IconBox` requires.
  const { label, icon, brandIcon = false, link } = entry;
  const fleet = useThemeMode();
  // With `brandIcon` in fleet JEX this picks `JEXLogo`, and the entry's own `icon` is ignored.
  const Drawing = Icons[brandIcon ? FLEET_MARKS[fleet] : icon];
  const content = (
    <>
      <IconBox $isMark={brandIcon} $isOpen={isOpen}>
        <Drawing />
      </IconBox>
      <Label>{label}</Label>
    </>
  );
  // The link is tested first, so an entry with both `link` and `options` would never open its
  // options. The label's open colour depends on the button's `aria-expanded`, so that attribute
  // affects the look too.
  return link ? (
    <ItemLink to={link} close={closeMenu}>
      {content}
    </ItemLink>
  ) : (
    <ItemButton type="button" $isOpen={isOpen} aria-expanded={isOpen} onClick={isOpen ? closeMenu : openMenu}>
      {content}
    </ItemButton>
  );
};
