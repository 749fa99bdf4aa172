/*
 * A flex row that stays 20px high, even when it is empty.
 */
import { styled } from '~/theme/styled';

export const FieldLabelRow = styled('div')({ display: 'flex', height: '20px' });
