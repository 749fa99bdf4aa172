import MuiDivider from '@mui/material/Divider';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** A divider in the fleet's blue. It is horizontal unless `orientation` says otherwise. */
export const BlueDivider = styled(MuiDivider)(({ variant }) => ({
  borderColor: theme.dividerColorBlue,
  ...(variant === 'middle' && { marginLeft: '0.75rem', marginRight: '0.75rem' }),
}));
