import { code128, drawingSVG } from 'bwip-js/browser';
import { logApp } from '~/core/log';

/**
 * Draws a value in Code 128, as an SVG address that stretches to any box. `modules` is the barcode's width in
 * narrowest bars. A value that cannot be encoded, such as an empty one, gives undefined.
 */
export function code128Image(value: string) {
  try {
    const svg = code128({ bcid: 'code128', text: value, scale: 1 }, drawingSVG());
    const stretching = svg.replace('<svg ', '<svg preserveAspectRatio="none" ');
    return {
      src: `data:image/svg+xml,${encodeURIComponent(stretching)}`,
      modules: Number(/viewBox="0 0 (\d+)/.exec(svg)?.[1]),
    };
  } catch (error) {
    logApp('Barcode could not be drawn', error);
    return undefined;
  }
}
