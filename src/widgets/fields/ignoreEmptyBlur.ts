import type { FocusEvent } from 'react';

/** The `onBlur` for an auto-focused field. Leaving it empty does not mark it as touched. */
export const ignoreEmptyBlur = (event: FocusEvent, value: string) => {
  if (!value) event.preventDefault();
};
