/*
 * Grows with a weight of 2 in a flex row, and keeps its text left-to-right inside a right-to-left
 * parent.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const GrowingTextBox = styled('div')({
  flexGrow: 2,
  fontSize: theme.typography.mobile.body1.size,
  fontFamily: theme.typography.lightFontFamily,
  direction: 'ltr',
});
