import type { ReactNode } from 'react';
import { ScreenReaderOnly } from './Typography';

/** Names a screen without a visible heading; it stands first on the screen. */
export const ScreenReaderPageTitle = ({ children }: { children: ReactNode }) => (
  <ScreenReaderOnly component="h1" tabIndex={-1}>
    {children}
  </ScreenReaderOnly>
);
