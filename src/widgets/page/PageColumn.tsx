import { styled, styleProps } from '~/theme/styled';

/** Bars above and below a `PageColumnBody`. */
export const PageColumn = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  height: 'var(--page-height, 100%)',
});

/** Scrolls in the room that the bars of the column leave. */
export const PageColumnBody = styled(
  'div',
  styleProps('backgroundColor'),
)<{ backgroundColor?: string }>(({ backgroundColor = 'inherit' }) => ({
  backgroundColor,
  flex: '1 1 0',
  overflow: 'hidden auto',
}));
