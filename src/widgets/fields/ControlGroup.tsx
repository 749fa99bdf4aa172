/*
 * Lays form controls out in a centred, wrapping row at least 35px high, or 55px with `minHeight`;
 * `noMargin` drops the 10px above and below.
 */
import { FormGroup } from '@mui/material';
import { styled, styleProps } from '~/theme/styled';

export const ControlGroup = styled(
  FormGroup,
  styleProps('noMargin', 'minHeight'),
)<{
  noMargin?: boolean;
  minHeight?: boolean;
}>(({ noMargin, minHeight }) => ({
  flexDirection: 'row',
  justifyContent: 'center',
  alignContent: 'center',
  margin: noMargin ? 0 : '10px 0',
  minHeight: minHeight ? '55px' : '35px',
}));
