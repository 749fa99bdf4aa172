import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';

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

/** What the shown screen does in place of going back in the history. */
let leaveScreen: (() => void) | undefined;

/** For a screen that has its own way back. The phone's Back button and the header's arrow both call `onBack`. */
export const useScreenBack = (onBack: () => void): void => {
  const leave = useEffectEvent(onBack);
  useBackButton(true, onBack);
  useLayoutEffect(() => {
    leaveScreen = () => leave();
    return () => {
      leaveScreen = undefined;
    };
  }, []);
};

/** Returns what the header's arrow does: it takes the screen's own way back, or goes back in the history. */
export const useHeaderArrow = () => {
  const dispatch = useDispatch();
  return () => {
    if (leaveScreen) leaveScreen();
    else dispatch(navigateBack());
  };
};
