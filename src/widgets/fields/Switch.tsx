/*
 * Colours MUI's switch while it is on: the thumb, and the track that follows it.
 */
import { Switch as MuiSwitch } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const Switch = styled(MuiSwitch)({
  '& .MuiSwitch-switchBase.Mui-checked': {
    color: theme.primary,
    '& + .MuiSwitch-track': { backgroundColor: theme.primary },
  },
});
