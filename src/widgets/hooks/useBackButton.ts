import { useEffectEvent, useLayoutEffect } from 'react';

type Handler = (event: Event) => void;

/** The last handler belongs to what has opened last, and lies on top. */
const handlers: Handler[] = [];

const runLast = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
  handlers.at(-1)?.(event);
};

/**
 * While `isOpen`, the phone's Back button calls `onBack` instead of going back in the history. Some phones stop
 * going back as soon as anything listens, and only one listener may answer a press. Use this hook instead of a
 * listener.
 */
export const useBackButton = (isOpen: boolean, onBack: Handler): void => {
  const answer = useEffectEvent(onBack);
  useLayoutEffect(() => {
    if (!isOpen) return;
    const handler: Handler = event => answer(event);
    handlers.push(handler);
    if (handlers.length === 1) document.addEventListener('backbutton', runLast);
    return () => {
      handlers.splice(handlers.indexOf(handler), 1);
      if (handlers.length === 0) document.removeEventListener('backbutton', runLast);
    };
  }, [isOpen]);
};
