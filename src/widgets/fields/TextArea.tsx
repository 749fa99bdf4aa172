/*
 * Styles a text area of fixed height that scrolls when its text outgrows it. The guest cannot drag
 * it to another size unless `resizable` allows a direction, such as `vertical`.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const TextArea = styled(
  'textarea',
  styleProps('resizable'),
)<{ resizable?: CSSProperties['resize'] }>(({ resizable = 'none' }) => ({
  display: 'block',
  width: '100%',
  height: '200px',
  marginBottom: '40px',
  padding: '10px',
  overflow: 'auto',
  resize: resizable,
  border: `1px solid ${theme.borderColor}`,
  fontFamily: theme.typography.lightFontFamily,
  fontSize: theme.typography.mobile.body2.size,
  lineHeight: theme.typography.mobile.body2.lineHeight,
}));
