/*
 * A MUI form label that stays in the text flow; the 1.5px shift is a transform and moves no
 * neighbours.
 */
import { FormLabel } from '@mui/material';
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';

export const FieldLabel = styled(
  FormLabel,
  styleProps('alignItems'),
)<{
  alignItems?: CSSProperties['alignItems'];
}>(({ alignItems = 'center' }) => ({
  display: 'inline-block',
  position: 'static',
  transform: 'translate(0, 1.5px)',
  alignItems,
}));
