import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** Holds a radio input followed by the content of its row. */
export const CheckboxLabel = styled('label')({
  display: 'flex',
  alignItems: 'center',
  paddingLeft: '10px',
  minHeight: '44px',
  width: '100%',
  fontSize: theme.typography.mobile.label3.size,
});
