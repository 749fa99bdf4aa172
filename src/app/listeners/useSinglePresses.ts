import { useEffect } from 'react';

const DOUBLE_TAP_MS = 400;
const SAME_PLACE_PX = 24;

const CONTROL = 'a, button, input, label, select, textarea, [role], [tabindex]';
const controlOf = ({ target }: Event) => (target as Element).closest?.(CONTROL) ?? target;

/**
 * A double tap would open a menu and close it again. Other buttons, such as a stepper's, may be tapped
 * quickly.
 */
const opensSomething = (control: EventTarget | null) =>
  control instanceof Element && control.hasAttribute('aria-expanded');

/** The browser counts a mouse's clicks. A touch has no such count, so the two taps are compared here. */
const isDoubleTap = (second: PointerEvent, first: PointerEvent, clicks: number) =>
  second.pointerType === 'mouse'
    ? clicks > 1
    : second.timeStamp - first.timeStamp < DOUBLE_TAP_MS &&
      Math.hypot(second.clientX - first.clientX, second.clientY - first.clientY) < SAME_PLACE_PX;

/**
 * Many guests double-tap. This hook keeps the second tap from pressing whatever the first one has put under
 * the finger, such as a button of the next page or of a dialog.
 */
export const useSinglePresses = () => {
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let first: PointerEvent | undefined;
    let second: PointerEvent | undefined;
    /** Keyboards and screen readers click without a pointer. */
    let isByPointer = false;

    const remember = (press: PointerEvent) => {
      [first, second] = [second, press];
      isByPointer = true;
    };
    const answerOnce = (click: MouseEvent) => {
      const isPress = isByPointer;
      isByPointer = false;
      if (!isPress || !first || !second || !isDoubleTap(second, first, click.detail)) return;
      const control = controlOf(second);
      if (control === controlOf(first) && !opensSomething(control)) return;
      click.preventDefault();
      click.stopPropagation();
    };
    window.addEventListener('pointerdown', remember, options);
    window.addEventListener('click', answerOnce, options);
    return () => listening.abort();
  }, []);
};
