/**
 * Names the twelve text styles and builds the size records that the fleets' tokens are made of,
 * with a letter spacing of '0%' unless the caller passes another.
 */
export type TextStyleName = `h${1 | 2 | 3 | 4}` | `body${1 | 2 | 3 | 4}` | `label${1 | 2 | 3 | 4}`;

export interface TextSize {
  size: string;
  lineHeight: string;
  letterSpacing: string;
}

export const textSize = (size: string, lineHeight: string, letterSpacing = '0%'): TextSize => ({
  size,
  lineHeight,
  letterSpacing,
});

/** Labels are the same in every fleet. */
export const labelSizes = {
  label1: textSize('20px', '100%'),
  label2: textSize('16px', '100%'),
  label3: textSize('14px', '100%'),
  label4: textSize('12px', '100%'),
};
