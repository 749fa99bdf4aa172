import KitDivider from '@mui/material/Divider';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** A rule in the fleet's blue, across its container or, with `orientation`, beside what stands in a row. */
export const BlueDivider = styled(KitDivider)(({ variant }) => ({
  borderColor: theme.dividerColorBlue,
  ...(variant === 'middle' && { marginLeft: '0.75rem', marginRight: '0.75rem' }),
}));
