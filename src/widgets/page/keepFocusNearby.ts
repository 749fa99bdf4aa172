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

/** What was pressed last in each layer. Safari focuses what is around a tapped button, but never the button. */
const lastPressed = new WeakMap<Element, Element>();

const notePress = ({ target }: Event) => {
  if (target instanceof Element) lastPressed.set(layerOf(target), target);
};

/**
 * A ref for an element that disappears once the guest has pressed something in it. If the guest is there at that moment,
 * the closest element around it that remains takes the focus, so that a keyboard and a screen reader go on from the same
 * place.
 */
export const keepFocusNearby = (element: HTMLElement | null) => {
  if (!element) return undefined;
  // The browser adds the same listener only once.
  document.addEventListener('click', notePress, true);

  return () => {
    const { activeElement } = document;
    const isPressed = element.contains(lastPressed.get(layerOf(element)) ?? null);
    if (!element.contains(activeElement) && !(isPressed && activeElement?.contains(element))) return;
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
