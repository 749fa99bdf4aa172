/*
 * Draws the bar of main entries and the popover with the options of the open one. The only state
 * is the open entry's label: `MenuItem` sets or clears it, and `SubMenu` receives the entry found
 * by it. At most one menu can thus be open, and opening another replaces it.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FOOTER_BAR_HEIGHT, SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { usePageState } from '../menus/usePageState';
import { useAvailableEntries } from '../useAvailableEntries';
import { MenuItem } from './MenuItem';
import { MAIN_MENU } from './mainMenu';
import { SubMenu } from './SubMenu';

/**
 * A minimum of 0 lets a column become narrower than its word, which the label then cuts off.
 */
const SIDE = 'repeat(2, minmax(0, 1fr))';

/**
 * The grid has exactly five columns, one for each entry of `MAIN_MENU`. With 515px to share, the
 * middle one gets 115px and the others 100px each.
 */
const Bar = styled('nav')({
  background: theme.footer.background,
  display: 'grid',
  // The entry in the middle has the longest name.
  gridTemplateColumns: `${SIDE} minmax(0, 1.15fr) ${SIDE}`,
  height: FOOTER_BAR_HEIGHT,
  padding: `0 calc(0.5rem + ${SAFE_AREA.right}) ${SAFE_AREA.bottom} calc(0.5rem + ${SAFE_AREA.left})`,
  [`@media ${theme.devices.laptop}`]: { gridTemplateColumns: 'repeat(5, 70px)', justifyContent: 'center' },
});

/** The footer of home V1. Each entry opens a page, or a menu of pages above the bar. */
export const BottomNavMenu = () => {
  const [openLabel, setOpenLabel] = usePageState<string>();
  // Entries are filtered before the open label is looked up, so an entry that is no longer
  // available cannot keep its menu open.
  const entries = useAvailableEntries(MAIN_MENU);
  // Calling the setter without a value clears the label, so no entry matches and the popover
  // closes.
  const closeMenu = () => setOpenLabel();

  return (
    <>
      <Bar aria-label={formatMessage(messages.menu, { count: 1 })}>
        {entries.map(entry => (
          <MenuItem
            key={entry.label}
            entry={entry}
            isOpen={entry.label === openLabel}
            openMenu={() => setOpenLabel(entry.label)}
            closeMenu={closeMenu}
          />
        ))}
      </Bar>
      <SubMenu menu={entries.find(({ label }) => label === openLabel)} closeMenu={closeMenu} />
    </>
  );
};
