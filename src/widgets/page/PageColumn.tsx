import { styled, styleProps } from '~/theme/styled';

/** A column for a `PageColumnBody` with bars above and below it. */
export const PageColumn = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  height: 'var(--page-height, 100%)',
});

/** The scrolling part of a `PageColumn`. */
export const PageColumnBody = styled(
  'div',
  styleProps('backgroundColor'),
)<{ backgroundColor?: string }>(({ backgroundColor = 'inherit' }) => ({
  backgroundColor,
  flex: '1 1 0',
  overflow: 'hidden auto',
}));
