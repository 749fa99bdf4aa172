/*
 * A column with even gaps, in which long unbroken text wraps instead of widening it.
 */
import { styled } from '~/theme/styled';

export const Stack = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  gap: '0.75rem',
  minWidth: 0,
  overflowWrap: 'anywhere',
});
