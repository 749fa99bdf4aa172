/**
 * A tagged template for request paths. It encodes each value, so that input from a guest, a barcode or a link stays
 * inside its segment: path`/guest/v1.0.0/user/${principal}/party`.
 */
export const path = (texts: TemplateStringsArray, ...values: readonly (string | number)[]): string =>
  String.raw({ raw: texts }, ...values.map(encodeSegment));

/** Browsers resolve dots as steps up the path even when they are encoded, unless they are encoded twice. */
const encodeSegment = (value: string | number) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, dots => dots.replaceAll('.', '%252E'));
