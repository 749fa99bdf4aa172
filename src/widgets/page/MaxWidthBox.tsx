/*
 * Fills its parent up to maxWidth; with no automatic margins, it is not centred.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

export interface MaxWidthBoxProps {
  maxWidth?: CSSProperties['maxWidth'];
}

export const MaxWidthBox = styled(
  'div',
  styleProps('maxWidth'),
)<MaxWidthBoxProps>(({ maxWidth }) => ({ width: '100%', maxWidth }));
