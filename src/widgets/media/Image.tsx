/*
 * An image that stays within its container unless maxWidth says otherwise, and keeps its
 * proportions while width or height is auto. As a block it leaves no gap for a text baseline below
 * it.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

interface ImageProps {
  maxWidth?: CSSProperties['maxWidth'];
  width?: CSSProperties['width'];
  height?: CSSProperties['height'];
  maxHeight?: CSSProperties['maxHeight'];
}

export const Image = styled(
  'img',
  styleProps('maxWidth', 'width', 'height', 'maxHeight'),
)<ImageProps>(({ maxWidth = '100%', width = 'auto', height = 'auto', maxHeight }) => ({
  display: 'block',
  maxWidth,
  width,
  height,
  maxHeight,
}));
