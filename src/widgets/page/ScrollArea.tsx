import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

interface ScrollAreaProps {
  top?: CSSProperties['top'];
  bottom?: CSSProperties['bottom'];
  height?: CSSProperties['height'];
}

export const ScrollArea = styled(
  'div',
  styleProps('top', 'bottom', 'height'),
)<ScrollAreaProps>(({ top, bottom, height }) => ({ overflowY: 'scroll', top, bottom, height }));

/** A scroll area that takes the remaining space of its flex parent. */
export const FlexScrollArea = styled(ScrollArea)({ flex: '1 1 auto' });
