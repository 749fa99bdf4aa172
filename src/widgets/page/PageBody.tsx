import { styled } from '~/theme/styled';

/**
 * The root element of a screen. It fills the space between the app's bars and grows with its content. Give a child
 * `flexGrow: 1` to take the remaining height.
 */
export const PageBody = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  minHeight: 'var(--page-height, 100dvh)',
  position: 'relative',
  // This keeps children with a negative z-index, such as a `HeroBackground`, above the page's background.
  isolation: 'isolate',
});
