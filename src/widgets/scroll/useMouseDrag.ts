import { type MouseEvent as ReactMouseEvent, useRef } from 'react';

/** A shorter mouse movement still counts as a click. */
const SHORTEST_DRAG = 5;

/** Lets the mouse drag a scrolling element sideways. The click that ends a drag is suppressed. */
export const useMouseDrag = (moveSpeed: number) => {
  const hasDragged = useRef(false);

  const onMouseDown = ({ clientX, currentTarget: element }: ReactMouseEvent<HTMLElement>) => {
    const { scrollLeft } = element;
    const end = new AbortController();
    const move = (event: MouseEvent) => {
      event.preventDefault();
      const distance = event.clientX - clientX;
      hasDragged.current ||= Math.abs(distance) > SHORTEST_DRAG;
      element.scrollLeft = scrollLeft - distance * moveSpeed;
    };
    window.addEventListener('mousemove', move, { signal: end.signal });
    const release = () => {
      end.abort();
      // Only the click that directly follows the drag is suppressed, not a later one from the keyboard.
      setTimeout(() => {
        hasDragged.current = false;
      });
    };
    window.addEventListener('mouseup', release, { signal: end.signal });
  };

  return {
    onMouseDown,
    onClickCapture: (event: ReactMouseEvent) => {
      if (!hasDragged.current) return;
      event.preventDefault();
      event.stopPropagation();
    },
    // The browser's native dragging of pictures and links would interrupt the drag.
    onDragStart: (event: ReactMouseEvent) => event.preventDefault(),
  };
};
