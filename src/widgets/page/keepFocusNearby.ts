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

const LIST_ITEMS = 'li, [role=listitem]';

/** The items that follow the one that the element is in, and then those before it, each time the closest first. */
const neighboursOf = (element: Element): HTMLElement[] => {
  const own = element.closest<HTMLElement>(LIST_ITEMS);
  if (!own) return [];
  const items = [...layerOf(element).querySelectorAll<HTMLElement>(LIST_ITEMS)];
  const place = items.indexOf(own);
  return [...items.slice(place + 1), ...items.slice(0, place).reverse()].filter(item => !own.contains(item));
};

const passFocusTo = (element: HTMLElement) => {
  // A control can take the focus without help, and a negative `tabIndex` would put it out of the keyboard's reach.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  takeFocusFromAround(element);
};

/**
 * A ref for an element that disappears once the guest has pressed it, or something in it. The focus then goes to the next
 * item of its list, to the former one if there is no next, or else to the closest element around it that remains. So a
 * keyboard and a screen reader go on from the same place. The focus stays with another control that has it.
 */
export const keepFocusNearby = (element: HTMLElement | null) => {
  if (!element) return undefined;
  // The browser adds the same listener only once.
  document.addEventListener('click', notePress, true);

  return () => {
    const isPressed = lastPresses.get(layerOf(element))?.includes(element);
    if (!isPressed && !element.contains(document.activeElement)) return;
    const ancestors = ancestorsOf(element);
    const neighbours = neighboursOf(element);
    // React has yet to remove the element, and maybe some of its ancestors with it.
    queueMicrotask(() => {
      const around = ancestors.find(({ isConnected }) => isConnected);
      if (!around || around === document.body) return;
      const neighbour = neighbours.find(item => around.contains(item));
      if (neighbour) passFocusTo(neighbour);
      // A hidden item refuses the focus.
      if (document.activeElement !== neighbour) passFocusTo(around);
    });
  };
};
