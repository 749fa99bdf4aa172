import { type UIEvent, useRef } from 'react';

/** Props for a scrolling element, whose handler is told the element as well: `<div {...scrollProps}>`. */
export const useScrollHandler = <Scroller extends HTMLElement = HTMLElement>(
  handler: (event: UIEvent, element: Scroller | null) => void,
) => {
  const ref = useRef<Scroller>(null);
  return [{ ref, onScroll: (event: UIEvent) => handler(event, ref.current) }] as const;
};
