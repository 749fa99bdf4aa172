import { styled } from '~/theme/styled';

/** Spread this into a `CutText`'s style to show a number of lines other than two. */
export const cutTo = (lines: number) => ({ WebkitLineClamp: lines });

/** Clamps a text to its first two lines. */
export const CutText = styled('span')({
  display: '-webkit-box',
  WebkitBoxOrient: 'vertical',
  overflow: 'hidden',
  ...cutTo(2),
});
