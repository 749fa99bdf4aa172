import type { ReactNode } from 'react';

interface AppFooterProps {
  isMenuOpen: boolean;
  /** Opens the side menu, or closes the open one. */
  setIsMenuOpen(): void;
  /** Where the guest writes to the partner of the open conversation. */
  messageInput?: ReactNode;
}

export const AppFooter = (_props: AppFooterProps) => null;
