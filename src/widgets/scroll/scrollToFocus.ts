import type { FocusEvent } from 'react';

/**
 * Scrolls to what the keyboard has just reached. By itself a browser does so only for what is wholly out of sight. A
 * tap gives the focus too, but must not move the list under the finger.
 */
export const scrollToFocus = ({ target }: FocusEvent, inline: ScrollLogicalPosition) => {
  if (target.matches(':focus-visible')) target.scrollIntoView({ block: 'nearest', inline });
};
