/*
 * Pins a full-width column to the viewport, centred vertically whatever its height.
 */
import { styled } from '~/theme/styled';

export const FixedCenteredColumn = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  width: '100%',
  position: 'fixed',
  top: '50%',
  transform: 'translateY(-50%)',
});
