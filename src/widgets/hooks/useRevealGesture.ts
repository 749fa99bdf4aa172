import { useEffect, useState } from 'react';

const THRESHOLD_PX = 100;

/** Turns true, and stays true, once the guest drags or swipes up, or scrolls down, anywhere in the window. */
export function useRevealGesture(): [isRevealed: boolean, reveal: () => void] {
  const [isRevealed, setIsRevealed] = useState(false);

  useEffect(() => {
    if (isRevealed) return;
    const listening = new AbortController();
    const listen = <Name extends keyof WindowEventMap>(
      name: Name,
      handle: (event: WindowEventMap[Name]) => void,
    ) => window.addEventListener(name, handle, { signal: listening.signal, passive: true });
    const revealPast = (distance: number) => distance > THRESHOLD_PX && setIsRevealed(true);

    let startY = Number.NaN;
    let scrolled = 0;
    listen('pointerdown', ({ clientY }) => {
      startY = clientY;
    });
    listen('pointermove', ({ buttons, clientY }) => buttons > 0 && revealPast(startY - clientY));
    // A finger stops sending pointer events once the browser takes its movement for scrolling.
    listen('touchmove', ({ touches: [touch] }) => touch && revealPast(startY - touch.clientY));
    listen('wheel', ({ deltaY }) => {
      scrolled = Math.max(0, scrolled + deltaY);
      revealPast(scrolled);
    });
    return () => listening.abort();
  }, [isRevealed]);

  return [isRevealed, () => setIsRevealed(true)];
}
