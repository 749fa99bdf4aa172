/*
 * Styles an amount in the theme's book font at the mobile body size, with a separate colour for a
 * refund.
 */
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { size, letterSpacing, lineHeight } = theme.typography.mobile.body1;

export const StatementAmount = styled(
  'span',
  styleProps('refund'),
)<{ refund?: boolean }>(({ refund }) => ({
  color: refund ? theme.statementRefund : theme.textColorBody,
  fontFamily: theme.typography.bookFontFamily,
  fontSize: size,
  letterSpacing,
  lineHeight,
}));
