import type { Location } from 'history';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { shownLocation } from '~/state/router';

/** Like `useState`, but the value is reset on every navigation to another page. */
export const usePageState = <Value>() => {
  const location = useSelector(shownLocation);
  const [memory, setMemory] = useState<{ value?: Value; location?: Location | null }>({});
  const remember = (value?: Value) => setMemory({ value, location });
  return [memory.location === location ? memory.value : undefined, remember] as const;
};
