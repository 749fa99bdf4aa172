/*
 * Shows a fixed toggle button, and a nearly full-screen panel over the app while the toggle is on.
 */
import { type ReactNode, useState } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * One layer above the panel, so that the button stays within reach to close it.
 */
const Toggle = styled('button')({
  position: 'fixed',
  zIndex: 9999,
  top: SAFE_AREA.top,
  left: 'calc(50vw - 2.5rem)',
  width: '5rem',
  maxHeight: '96vh',
  background: theme.white,
});

/**
 * Starts 1rem below the safe area. The height takes off that area and 2rem, which leaves 1rem free
 * at the bottom.
 */
const Panel = styled('div')({
  position: 'fixed',
  zIndex: 9998,
  top: `calc(1rem + ${SAFE_AREA.top})`,
  left: '1rem',
  width: 'calc(100vw - 2rem)',
  height: `calc(100vh - 2rem - ${SAFE_AREA.top})`,
  background: 'wheat',
  opacity: 0.9,
  overflowY: 'scroll',
});

/** A button that floats over every screen and opens the developer tools. */
export function DebugPanel({ children }: { children: ReactNode }) {
  // The children are mounted while this is true, so closing the panel discards their local state.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      <Toggle type="button" aria-expanded={isExpanded} onClick={() => setIsExpanded(!isExpanded)}>
        DEBUG
      </Toggle>
      {isExpanded && <Panel>{children}</Panel>}
    </>
  );
}
