import { Radio as KitRadio } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const Radio = styled(KitRadio)({
  margin: '0 10px',
  padding: '0 5px',
  '&, &.Mui-checked': { color: theme.primary },
});
