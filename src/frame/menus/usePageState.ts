import type { Location } from 'history';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { shownLocation } from '~/state/router';

/** A value that is forgotten as soon as the guest goes to another page, by whatever way. */
export const usePageState = <Value>() => {
  const location = useSelector(shownLocation);
  const [memory, setMemory] = useState<{ value?: Value; location?: Location | null }>({});
  const remember = (value?: Value) => setMemory({ value, location });
  return [memory.location === location ? memory.value : undefined, remember] as const;
};
