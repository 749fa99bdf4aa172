import { type RefObject, useEffect, useState } from 'react';

/**
 * By how many pixels the keyboard covers the bottom of an element in the footer. Some phones lay the keyboard
 * over the page, and only the visual viewport shows it.
 */
export const useKeyboardInset = (element: RefObject<HTMLElement | null>): number => {
  const [inset, setInset] = useState(0);

  useEffect(() => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    const measure = () => {
      const bottom = element.current?.getBoundingClientRect().bottom ?? 0;
      const isZoomed = viewport.scale > 1.01;
      setInset(isZoomed ? 0 : Math.max(0, Math.round(bottom - viewport.offsetTop - viewport.height)));
    };
    viewport.addEventListener('resize', measure);
    viewport.addEventListener('scroll', measure);
    return () => {
      viewport.removeEventListener('resize', measure);
      viewport.removeEventListener('scroll', measure);
    };
  }, [element]);

  return inset;
};
