import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { BehaviorSubject } from 'rxjs';

const TopLayer = createContext<HTMLElement | null>(null);

/** The layers of the open dialogs. The last one belongs to the dialog on top. */
export const openLayers$ = new BehaviorSubject<readonly HTMLElement[]>([]);

/**
 * Renders its children in a portal above the screen, or above the dialog that they belong to. Cards and buttons
 * contain their `position: fixed` descendants, so overlays cannot be rendered inside them.
 */
export const AboveContent = ({ children }: { children: ReactNode }) =>
  createPortal(children, use(TopLayer) ?? document.body);

/** Wraps the content of a dialog, which lies above the layers of the page. */
export const DialogLayers = ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => {
  const [layer, setLayer] = useState<HTMLElement | null>(null);
  useLayoutEffect(() => {
    if (!isOpen || !layer) return;
    openLayers$.next([...openLayers$.value, layer]);
    return () => openLayers$.next(openLayers$.value.filter(other => other !== layer));
  }, [isOpen, layer]);
  return (
    <TopLayer value={layer}>
      {children}
      <div ref={setLayer} style={{ display: 'contents' }} />
    </TopLayer>
  );
};
