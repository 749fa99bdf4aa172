import { useLayoutEffect, useState } from 'react';

/** In pixels: 0 on most phones, where the bar floats. */
export const getScrollBarWidth = (element: HTMLElement | null | undefined): number =>
  element ? element.offsetWidth - element.clientWidth : 0;

/** The width of the element's vertical scroll bar, measured again when the window changes. */
export const useScrollBarWidth = (
  element: HTMLElement | null = document.body,
): { scrollBarWidth: number } => {
  const [scrollBarWidth, setScrollBarWidth] = useState(0);

  useLayoutEffect(() => {
    const measure = () => setScrollBarWidth(getScrollBarWidth(element));
    measure();
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, [element]);

  return { scrollBarWidth };
};
