import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * A column with its first child at the top and its last at the bottom, so that the buttons of neighbouring cards
 * align.
 */
export const SpacedColumn = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr',
  alignContent: 'space-between',
  height: '100%',
  fontFamily: theme.typography.bookFontFamily,
});
