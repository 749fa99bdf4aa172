import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** Continues the white block above it. */
export const WhiteSection = styled('div')({ background: theme.white, padding: '0 1.5rem 1.5rem' });
