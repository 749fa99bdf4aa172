const ancestorsOf = (element: Element): HTMLElement[] => {
  const { parentElement } = element;
  return parentElement ? [parentElement, ...ancestorsOf(parentElement)] : [];
};

/** Gives the focus to an element if something around it has the focus, or nothing. It never takes it from a control. */
export const takeFocusFromAround = (element: HTMLElement | null) => {
  if (element && document.activeElement?.contains(element)) element.focus({ preventScroll: true });
};

/** The page, or the dialog that the element is in. */
const layerOf = (element: Element) => element.closest('[role=dialog]') ?? document.body;

/**
 * The last press in each layer, as the pressed element and all around it. Safari focuses what is around a tapped button, but
 * never the button.
 */
const lastPresses = new WeakMap<Element, EventTarget[]>();

const notePress = (event: Event) => {
  if (event.target instanceof Element) lastPresses.set(layerOf(event.target), event.composedPath());
};

/**
 * A ref for an element that disappears once the guest has pressed it, or something in it. The closest element around it that
 * remains takes the focus, unless another control has it, so that a keyboard and a screen reader go on from the same place.
 */
export const keepFocusNearby = (element: HTMLElement | null) => {
  if (!element) return undefined;
  // The browser adds the same listener only once.
  document.addEventListener('click', notePress, true);

  return () => {
    const isPressed = lastPresses.get(layerOf(element))?.includes(element);
    if (!isPressed && !element.contains(document.activeElement)) return;
    const ancestors = ancestorsOf(element);
    // React has yet to remove the element, and maybe some of its ancestors with it.
    queueMicrotask(() => {
      const heir = ancestors.find(({ isConnected }) => isConnected);
      if (!heir || heir === document.body) return;
      if (!heir.hasAttribute('tabindex')) {
        heir.tabIndex = -1;
        heir.style.outline = 'none';
      }
      takeFocusFromAround(heir);
    });
  };
};
