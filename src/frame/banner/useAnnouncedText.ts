import { useEffect, useRef } from 'react';

const isBusy = (element: Element | null) =>
  element?.matches('input, select, textarea') || element?.closest('[role=dialog]');

/**
 * Moves the focus to a text when it appears, so that screen readers announce it, and back when it disappears. It
 * does not interrupt a guest who is typing or in a dialog. Returns the text's `ref`.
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
