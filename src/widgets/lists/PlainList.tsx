/*
 * A list without bullets, margin or padding.
 */
import { styled } from '~/theme/styled';

export const PlainList = styled('ul')({ listStyle: 'none', margin: 0, padding: 0 });
