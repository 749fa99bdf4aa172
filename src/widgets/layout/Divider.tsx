/*
 * Draws a line with a background one pixel high, and hides it from assistive technology.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface DividerProps {
  color?: string;
  width?: CSSProperties['width'];
  margin?: CSSProperties['margin'];
}

/**
 * Without `flexShrink: 0` a flex column that is short of room could squeeze the line away. The
 * browser's own border is removed, so `color` alone decides how it looks.
 */
const Rule = styled(
  'hr',
  styleProps('color', 'width', 'margin'),
)<DividerProps>(({ color = theme.dividerColor, width = '100%', margin = '1px 0 0' }) => ({
  background: color,
  border: 'none',
  flexShrink: 0,
  height: '1px',
  margin,
  transform: 'translate3d(0, 0, 0)',
  width,
}));

/** A thin rule across its container. */
export const Divider = (props: DividerProps) => <Rule aria-hidden {...props} />;
