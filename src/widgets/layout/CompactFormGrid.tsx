/*
 * A form grid with fixed columns in place of equal shares from tablet width up; phones keep the
 * single column of `FormGrid`.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { FormGrid } from './FormGrid';

export const CompactFormGrid = styled(FormGrid)({
  [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: '260px 260px' },
  [`@media ${theme.devices.laptop}`]: { gridTemplateColumns: '300px 300px' },
});
