import { styled } from '~/theme/styled';

/** Spread into the style of a `CutText` that is to show more or less than two lines. */
export const cutTo = (lines: number) => ({ WebkitLineClamp: lines });

/** Keeps a text to its first lines. */
export const CutText = styled('span')({
  display: '-webkit-box',
  WebkitBoxOrient: 'vertical',
  overflow: 'hidden',
  ...cutTo(2),
});
