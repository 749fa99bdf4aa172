/*
 * A flex child that takes its `flex` shorthand and margin from props; `flexSize` is renamed to
 * `flex` on the way.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

interface FlexItemProps {
  flexSize?: CSSProperties['flex'];
  margin?: CSSProperties['margin'];
}

export const FlexItem = styled(
  'div',
  styleProps('flexSize', 'margin'),
)<FlexItemProps>(({ flexSize, margin }) => ({ flex: flexSize, margin }));
