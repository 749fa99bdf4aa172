import { type UIEvent, useRef } from 'react';

/** Returns props for a scrolling element, whose handler also receives the element: `<div {...scrollProps}>`. */
export const useScrollHandler = <Scroller extends HTMLElement = HTMLElement>(
  handler: (event: UIEvent, element: Scroller | null) => void,
) => {
  const ref = useRef<Scroller>(null);
  return [{ ref, onScroll: (event: UIEvent) => handler(event, ref.current) }] as const;
};
