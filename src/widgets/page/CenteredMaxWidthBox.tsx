/*
 * Automatic side margins centre the box once maxWidth is narrower than its parent.
 */
import { styled, styleProps } from '~/theme/styled';
import type { MaxWidthBoxProps } from './MaxWidthBox';

export const CenteredMaxWidthBox = styled(
  'div',
  styleProps('maxWidth'),
)<MaxWidthBoxProps>(({ maxWidth }) => ({ maxWidth, margin: '0 auto' }));
