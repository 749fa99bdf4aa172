import { useState } from 'react';
import { clamp } from '~/core/helpers/numbers';

/** The current slide. It stays within the list when that shrinks, as when a deal expires. */
export const useSlideIndex = (count: number) => {
  const [index, setIndex] = useState(0);
  return [clamp(0, index, count - 1), setIndex] as const;
};
