import { styled } from '~/theme/styled';

/** A control in line with a field's label, at the right edge. */
export const FieldLabelCompanion = styled('div')({
  display: 'flex',
  position: 'absolute',
  top: '10px',
  right: 0,
  zIndex: 1,
});
