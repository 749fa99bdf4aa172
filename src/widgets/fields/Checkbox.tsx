/*
 * Styles MUI's checkbox so that its checked colour follows `color`; a disabled colour is added
 * only when that isn't 'secondary'.
 */
import { Checkbox as MuiCheckbox } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const Checkbox = styled(MuiCheckbox)(({ color }) => ({
  margin: '0 10px',
  padding: '0 5px',
  '&.Mui-checked': { color: color === 'secondary' ? theme.secondary : theme.primary },
  ...(color !== 'secondary' && { '&.Mui-checked.Mui-disabled': { color: theme.disabledColor } }),
}));
