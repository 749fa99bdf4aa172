/*
 * A flex column that centres its children along both axes.
 */
import { styled } from '~/theme/styled';

export const CenteredColumn = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
});
