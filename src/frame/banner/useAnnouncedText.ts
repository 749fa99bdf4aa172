import { useEffect, useRef } from 'react';

const isBusy = (element: Element | null) =>
  element?.matches('input, select, textarea') || element?.closest('[role=dialog]');

/**
 * Leads a screen reader to a text that has appeared by itself, unless the guest is writing or answering, and
 * back when the text has gone. Returns the text's `ref`.
 */
export const useAnnouncedText = (subject: string | undefined) => {
  const text = useRef<HTMLElement>(null);
  const cameFrom = useRef<Element>(null);

  useEffect(() => {
    if (!subject) {
      if (document.activeElement === document.body) (cameFrom.current as HTMLElement | null)?.focus();
      cameFrom.current = null;
      return;
    }
    if (isBusy(document.activeElement)) return;
    cameFrom.current ??= document.activeElement;
    text.current?.focus({ preventScroll: true });
  }, [subject]);

  return text;
};
