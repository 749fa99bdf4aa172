import { styled } from '~/theme/styled';

export const PagePadding = styled('div')({ padding: '1.5rem 1.5rem 2rem' });
