import { styled } from '~/theme/styled';
import { FormGrid } from '~/widgets/layout/FormGrid';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';

/** The buttons below a form, beside each other from the tablet on. */
export const FormButtons = styled(FormGrid)({ alignItems: 'center', marginTop: '1.5rem' });

/** The same, below each other on every screen. */
export const CenteredButtons = styled(CenteredColumn)({ marginTop: '1.5rem' });
