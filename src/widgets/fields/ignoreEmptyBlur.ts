import type { FocusEvent } from 'react';

/** `onBlur` of a field that has the focus from the start: to leave it empty is no mistake yet. */
export const ignoreEmptyBlur = (event: FocusEvent, value: string) => {
  if (!value) event.preventDefault();
};
