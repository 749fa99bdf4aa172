import { FormControlLabel } from '@mui/material';
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';

/** Puts a checkbox, radio button or switch beside its label. */
export const ControlLabel = styled(
  FormControlLabel,
  styleProps('alignItems'),
)<{
  alignItems?: CSSProperties['alignItems'];
}>(({ alignItems = 'center' }) => ({
  ...touchTarget,
  alignItems,
  // A link inside the label must stay tappable.
  '& a': { position: 'relative' },
  '& .MuiFormControlLabel-asterisk': { color: theme.systemColors.red },
  '& > .MuiFormControlLabel-label.Mui-disabled': { color: theme.disabledColor },
}));
