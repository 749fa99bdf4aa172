import { styled } from '~/theme/styled';
import { FormGrid } from '~/widgets/layout/FormGrid';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';

/** The buttons below a form. They stand side by side from tablet width up. */
export const FormButtons = styled(FormGrid)({ alignItems: 'center', marginTop: '1.5rem' });

/** The buttons below a form, stacked and centred at every width. */
export const CenteredButtons = styled(CenteredColumn)({ marginTop: '1.5rem' });
