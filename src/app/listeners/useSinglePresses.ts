import { useEffect } from 'react';

const DOUBLE_TAP_MS = 400;
const SAME_PLACE_PX = 24;

/** When nothing seems to happen, guests tap again after about a second. */
const REPEATED_TAP_MS = 1200;
/** The tap after that comes just as soon, so a button that was new to the repeated tap ignores touches for this long. */
const UNREAD_BUTTON_MS = 800;

const CONTROL = 'a, button, input, label, select, textarea, [role], [tabindex]';

/** A label sends its field a click of its own, so both count as the field. */
const controlOf = ({ target }: Event) => {
  const element = target as Element;
  return element.closest?.('label')?.control ?? element.closest?.(CONTROL) ?? target;
};

/**
 * A double tap would open a menu and close it again. Other buttons, such as a stepper's, may be tapped
 * quickly.
 */
const opensSomething = (control: EventTarget | null) =>
  control instanceof Element && control.hasAttribute('aria-expanded');

const isSamePlace = (one: MouseEvent, other: MouseEvent) =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) < SAME_PLACE_PX;

const isRepeated = (second: PointerEvent, first: PointerEvent, withinMs: number) =>
  second.timeStamp - first.timeStamp < withinMs && isSamePlace(second, first);

/** The browser counts a mouse's clicks. A touch has no such count, so the two taps are compared here. */
const isDoubleTap = (second: PointerEvent, first: PointerEvent, clicks: number) =>
  second.pointerType === 'mouse' ? clicks > 1 : isRepeated(second, first, DOUBLE_TAP_MS);

const submitButtonOf = (target: EventTarget | null) => {
  const button = target instanceof Element ? target.closest('button') : null;
  return button?.type === 'submit' && button.form ? button : undefined;
};

/**
 * Under the finger and around it, because a guest who just misses a button tries again, and the browser moves a tap that
 * just misses one onto it.
 */
const STEPS = [0, -SAME_PLACE_PX, SAME_PLACE_PX];
const REACH = STEPS.flatMap(x => STEPS.map(y => [x, y] as const));

const submitButtonsNear = ({ clientX, clientY, target }: PointerEvent) => {
  // The search is slow in a long chat, which has no form.
  if (document.forms.length === 0) return [];
  // A guest who closes a dialog goes on with the form under it. Under a spinner, nothing can be read.
  const isOnButton = target instanceof Element && target.closest('button')?.type === 'button';
  return REACH.flatMap(([x, y]) => {
    const layers = document.elementsFromPoint(clientX + x, clientY + y);
    return (isOnButton ? layers : layers.slice(0, 1)).map(submitButtonOf);
  });
};

/**
 * Keeps the second tap from pressing whatever the first one has put under the finger, such as a button of the next page
 * or of a dialog. Many guests double-tap. On a slow ship they also tap again after about a second, which would send a
 * form that they have not read.
 */
export const useSinglePresses = () => {
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let first: PointerEvent | undefined;
    let second: PointerEvent | undefined;
    /**
     * What the last click has hit since the first of several quick taps, or null before that click. On a busy phone, the
     * clicks come only after all of these taps.
     */
    let clicked: EventTarget | null = null;
    let submitButtons: ReturnType<typeof submitButtonsNear> = [];
    /** When a repeated tap met a submit button that was not there for the tap before. */
    const unreadSince = new WeakMap<HTMLButtonElement, number>();

    const remember = (press: PointerEvent) => {
      if (!second || !isRepeated(press, second, DOUBLE_TAP_MS)) clicked = null;
      [first, second] = [second, press];
      const known = submitButtons;
      submitButtons = submitButtonsNear(press);
      if (!first || !isRepeated(press, first, REPEATED_TAP_MS)) return;
      for (const button of submitButtons)
        if (button && !known.includes(button)) unreadSince.set(button, press.timeStamp);
    };

    /** A touch that scrolls the page is no tap. */
    const forget = () => {
      second = undefined;
    };

    const isUnread = ({ target }: MouseEvent, press: PointerEvent) => {
      const button = submitButtonOf(target);
      if (!button || press.pointerType === 'mouse') return false;
      // The button may have come under the finger since the touch began. If it is still not near the touch, the phone has
      // reported the wrong place.
      if (!submitButtons.includes(button) && submitButtonsNear(press).includes(button))
        unreadSince.set(button, press.timeStamp);
      return press.timeStamp - (unreadSince.get(button) ?? -Infinity) < UNREAD_BUTTON_MS;
    };

    const answerOnce = (click: MouseEvent) => {
      // Keyboards and screen readers click without a pointer. An iPhone's screen reader reports a touch before that, but
      // at the wrong place.
      if (click.detail === 0 || !second) return;
      const control = controlOf(click);
      const isExtra =
        first &&
        // A click elsewhere belongs to an earlier tap that a busy phone has yet to answer.
        isSamePlace(click, second) &&
        isDoubleTap(second, first, click.detail) &&
        (control === clicked ? opensSomething(control) : control !== controlOf(first));
      if (!isExtra) clicked = control;
      if (!isExtra && !isUnread(click, second)) return;
      click.preventDefault();
      click.stopPropagation();
    };
    window.addEventListener('pointerdown', remember, options);
    window.addEventListener('pointercancel', forget, options);
    window.addEventListener('click', answerOnce, options);
    return () => listening.abort();
  }, []);
};
