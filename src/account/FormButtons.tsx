import { styled } from '~/theme/styled';
import { FormGrid } from '~/widgets/layout/FormGrid';

/** What sends a form, and the way around it. */
export const FormButtons = styled(FormGrid)({ alignItems: 'center', marginTop: '1.5rem' });
