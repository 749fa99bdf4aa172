import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** A text input without a form around it, as in a dialog. */
export const PlainTextInput = styled('input')({
  width: '100%',
  height: '55px',
  marginTop: '7px',
  padding: '0 15px',
  border: `1px solid ${theme.borderColor}`,
  borderRadius: '4px',
  fontFamily: theme.typography.lightFontFamily,
  fontSize: theme.typography.mobile.body1.size,
});
