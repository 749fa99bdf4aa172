/** Moves the focus to the element and the element to the middle of the screen, clear of header and keyboard. */
export const focusInView = (element: HTMLElement) => {
  element.focus({ preventScroll: true });
  element.scrollIntoView({ block: 'center' });
};
