/** Moves the focus to the element and the element to the middle of the screen, clear of header and keyboard. */
export const focusInView = (element: HTMLElement) => {
  element.focus({ preventScroll: true });
  element.scrollIntoView({ block: 'center' });
};

/** A ref for a notice that takes the focus when it appears. */
export const focusOnMount = (element: HTMLElement | null) => {
  if (element) focusInView(element);
};
