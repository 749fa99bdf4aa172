/*
 * A div that takes its margin, display and text centring from props. Without center it sets no
 * alignment, so the inherited one applies.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

interface MarginBoxProps {
  margin?: CSSProperties['margin'];
  display?: CSSProperties['display'];
  /** Centres the text. */
  center?: boolean;
}

export const MarginBox = styled(
  'div',
  styleProps('margin', 'display', 'center'),
)<MarginBoxProps>(({ margin, display, center }) => ({
  margin,
  display,
  textAlign: center ? 'center' : undefined,
}));
