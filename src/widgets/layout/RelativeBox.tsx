/*
 * A positioned box, so that absolutely placed descendants take their offsets from it.
 */
import { styled } from '~/theme/styled';

export const RelativeBox = styled('div')({ position: 'relative' });
