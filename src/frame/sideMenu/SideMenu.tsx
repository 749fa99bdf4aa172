interface SideMenuProps {
  isOpen: boolean;
  /** Called without a value it closes the menu. */
  setIsMenuOpen(isOpen?: boolean): void;
}

export const SideMenu = (_props: SideMenuProps) => null;
