import { useEffect, useState } from 'react';

/** After the gesture the browser takes a moment to settle on its new scale. */
const SETTLING_MS = 100;
const SMALLEST_RATIO_CHANGE = 0.0501;

const measure = () => ({
  scale: window.visualViewport?.scale ?? 1,
  pixelRatio: window.devicePixelRatio,
});

/** Whether the guest has zoomed the page since the screen was opened. */
export const useZoomDetected = (): boolean => {
  const [isZoomed, setIsZoomed] = useState(false);

  useEffect(() => {
    const before = measure();
    let settling: number | undefined;
    const check = () => {
      const now = measure();
      setIsZoomed(
        Math.abs(now.scale - before.scale) >= 1 ||
          Math.abs(now.pixelRatio - before.pixelRatio) >= SMALLEST_RATIO_CHANGE,
      );
    };
    const checkSoon = () => {
      settling = window.setTimeout(check, SETTLING_MS);
    };
    window.addEventListener('resize', check);
    window.addEventListener('gesturestart', check);
    window.addEventListener('gestureend', checkSoon);
    window.visualViewport?.addEventListener('resize', check);
    return () => {
      window.clearTimeout(settling);
      window.removeEventListener('resize', check);
      window.removeEventListener('gesturestart', check);
      window.removeEventListener('gestureend', checkSoon);
      window.visualViewport?.removeEventListener('resize', check);
    };
  }, []);

  return isZoomed;
};
