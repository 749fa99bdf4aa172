/*
 * Keeps the window's inner size in state and renders again after a resize.
 */
import { useEffect, useState } from 'react';

const measure = () => ({ width: window.innerWidth, height: window.innerHeight });

export const useWindowSize = () => {
  // Passed uncalled, so React measures only for the first render.
  const [size, setSize] = useState(measure);

  useEffect(() => {
    const update = () => setSize(measure());
    window.addEventListener('resize', update);
    return () => window.removeEventListener('resize', update);
  }, []);

  return size;
};
