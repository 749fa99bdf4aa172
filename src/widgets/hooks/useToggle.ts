/*
 * Holds a boolean that flips with each event and can also be set directly.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';

interface ToggleOptions<Event> {
  /** Receives the value before the change. */
  callback?(event: Event, value: boolean): void;
  initial?: boolean;
}

export const useToggle = <Event = unknown>({
  callback,
  initial = false,
}: ToggleOptions<Event> = {}): [boolean, (event: Event) => void, Dispatch<SetStateAction<boolean>>] => {
  const [value, setValue] = useState(initial);
  const toggle = (event: Event) => {
    // `value` comes from the render that made `toggle`, so two calls before the next render report
    // the same value.
    callback?.(event, value);
    setValue(current => !current);
  };
  return [value, toggle, setValue];
};
