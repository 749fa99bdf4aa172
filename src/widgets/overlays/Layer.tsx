import { createContext, type ReactNode, use, useState } from 'react';
import { createPortal } from 'react-dom';

const TopLayer = createContext<HTMLElement | null>(null);

/**
 * Renders its children in a portal above the screen, or above the dialog that they belong to. Cards and buttons
 * contain their `position: fixed` descendants, so overlays cannot be rendered inside them.
 */
export const AboveContent = ({ children }: { children: ReactNode }) =>
  createPortal(children, use(TopLayer) ?? document.body);

/** Wraps the content of a dialog, which lies above the layers of the page. */
export const DialogLayers = ({ children }: { children: ReactNode }) => {
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  return (
    <TopLayer value={layer}>
      {children}
      <div ref={setLayer} style={{ display: 'contents' }} />
    </TopLayer>
  );
};
