const ancestorsOf = (element: Element): HTMLElement[] => {
  const { parentElement } = element;
  return parentElement ? [parentElement, ...ancestorsOf(parentElement)] : [];
};

/** A ref for an element that takes the focus over from what is around it, but never from another control. */
export const takeFocusFromAround = (element: HTMLElement | null) => {
  if (element && document.activeElement?.contains(element)) element.focus({ preventScroll: true });
};

/**
 * A ref for an element that disappears once the guest has pressed something in it. If it has the focus then, the closest
 * element around it that remains takes the focus over, so that a keyboard and a screen reader go on from the same place.
 */
export const keepFocusNearby = (element: HTMLElement | null) => {
  if (!element) return undefined;
  const hasFocus = () => element.contains(document.activeElement);
  // Safari does not focus a button that is tapped.
  const focusPressed = ({ target }: Event) => {
    if (!hasFocus()) (target as Element).closest('button')?.focus({ preventScroll: true });
  };
  element.addEventListener('click', focusPressed);

  return () => {
    element.removeEventListener('click', focusPressed);
    if (!hasFocus()) return;
    const ancestors = ancestorsOf(element);
    // React has yet to remove the element, and maybe some of its ancestors with it.
    queueMicrotask(() => {
      const heir = ancestors.find(({ isConnected }) => isConnected);
      if (!heir || heir === document.body || document.activeElement !== document.body) return;
      if (!heir.hasAttribute('tabindex')) {
        heir.tabIndex = -1;
        heir.style.outline = 'none';
      }
      heir.focus({ preventScroll: true });
    });
  };
};
