/*
 * A form that stacks its children and stretches or shrinks within a flex parent.
 */
import { styled } from '~/theme/styled';

export const FlexForm = styled('form')({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  flexShrink: '1 !important',
});
