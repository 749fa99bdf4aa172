import { styled } from '~/theme/styled';

/** Two rows as high as their content; the third takes the rest. */
export const ThreeRowGrid = styled('div')({ display: 'grid', gridTemplateRows: 'auto auto 1fr' });
