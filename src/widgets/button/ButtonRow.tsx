/*
 * Lays out its children in one vertically centred row, with even space around them.
 */
import { styled } from '~/theme/styled';

export const ButtonRow = styled('div')({
  display: 'flex',
  justifyContent: 'space-around',
  alignItems: 'center',
  padding: '10px 0',
});
