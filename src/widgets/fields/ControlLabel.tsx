import { FormControlLabel } from '@mui/material';
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

/** Puts a checkbox, radio button or switch beside its label. */
export const ControlLabel = styled(
  FormControlLabel,
  styleProps('alignItems'),
)<{
  alignItems?: CSSProperties['alignItems'];
}>(({ alignItems = 'center' }) => ({ alignItems }));
