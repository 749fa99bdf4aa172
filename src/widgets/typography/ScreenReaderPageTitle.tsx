import type { ReactNode } from 'react';
import { ScreenReaderOnly } from './Typography';

/** The title of a screen without a visible heading. Render it first on the screen. */
export const ScreenReaderPageTitle = ({ children }: { children: ReactNode }) => (
  <ScreenReaderOnly component="h1" tabIndex={-1}>
    {children}
  </ScreenReaderOnly>
);
