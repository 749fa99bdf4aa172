import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** The first block at the top, the last at the bottom: buttons of neighbouring cards stand level. */
export const SpacedColumn = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr',
  alignContent: 'space-between',
  height: '100%',
  fontFamily: theme.typography.bookFontFamily,
});
