import { styled } from '~/theme/styled';

/**
 * Holds a screen and fills the room between the app's bars, whichever are shown. It grows with its
 * content, and the page scrolls. A child that is to take what is left has `flexGrow: 1`.
 */
export const PageBody = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  minHeight: 'var(--page-height, 100dvh)',
  position: 'relative',
  // What lies behind the content, such as a `HeroBackground`, stays above the page's own ground.
  isolation: 'isolate',
});
