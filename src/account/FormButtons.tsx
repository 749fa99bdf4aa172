import { styled } from '~/theme/styled';
import { FormGrid } from '~/widgets/layout/FormGrid';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';

/** What sends a form, and the way around it. */
export const FormButtons = styled(FormGrid)({ alignItems: 'center', marginTop: '1.5rem' });

/** Below each other, also on wide screens. */
export const CenteredButtons = styled(CenteredColumn)({ marginTop: '1.5rem' });
