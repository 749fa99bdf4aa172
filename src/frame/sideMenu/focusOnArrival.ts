/** A `ref` for the text with which a screen reader begins when the element appears. */
export const focusOnArrival = (element: HTMLElement | null) => element?.focus();
