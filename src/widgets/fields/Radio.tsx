/*
 * Gives MUI's radio button its own spacing and the primary colour, checked or not.
 */
import { Radio as MuiRadio } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const Radio = styled(MuiRadio)({
  margin: '0 10px',
  padding: '0 5px',
  '&, &.Mui-checked': { color: theme.primary },
});
