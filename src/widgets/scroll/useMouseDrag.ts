import { type MouseEvent as ReactMouseEvent, useRef } from 'react';

/** Below it, a press with a trembling hand is still a press. */
const SHORTEST_DRAG = 5;

/** Lets the mouse drag a scrolling element sideways. The press that ends a drag opens nothing. */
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
      // The press that ends the drag follows at once. A later one, by keyboard, is meant.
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
    // The browser's own dragging of pictures and links would take the mouse over.
    onDragStart: (event: ReactMouseEvent) => event.preventDefault(),
  };
};
