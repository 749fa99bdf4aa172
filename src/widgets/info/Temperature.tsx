/*
 * Shows one temperature in both scales, such as "12°C | 54°F".
 */
import { memo } from 'react';

/**
 * The caller supplies both readings; nothing is converted or rounded here.
 */
interface TemperatureProps {
  celsius: number;
  fahrenheit: number;
  /** Fahrenheit first. */
  swapFC?: boolean;
}

export const Temperature = memo(({ celsius, fahrenheit, swapFC = false }: TemperatureProps) => {
  const readings = [`${celsius}°C`, `${fahrenheit}°F`];
  // `reverse` changes the array in place, which is harmless because it is built anew on each
  // render.
  return <span>{(swapFC ? readings.reverse() : readings).join(' | ')}</span>;
});
