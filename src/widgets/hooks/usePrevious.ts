import { useEffect, useRef } from 'react';

/** Returns the value from the previous render, or undefined on the first. */
export const usePrevious = <Value>(value: Value): Value | undefined => {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
