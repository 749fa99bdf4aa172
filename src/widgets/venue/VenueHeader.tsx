import { styled, styleProps } from '~/theme/styled';

/** A transparent block at the top of the scrolling content, through which the `VenueBackdrop` shows. */
export const VenueHeader = styled(
  'div',
  styleProps('height'),
)<{ height?: string }>(({ height = '10vh' }) => ({
  display: 'grid',
  alignContent: 'end',
  flexShrink: 0,
  height,
  minHeight: '10vh',
  maxHeight: '50vh',
  padding: '1rem 1.5rem 0',
}));
