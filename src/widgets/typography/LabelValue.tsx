/*
 * Puts a label, a colon and a value on one row, with the value in the secondary colour. Other div
 * props go to the row.
 */
import type { ComponentProps, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { Body2, Label } from './Typography';

const Row = styled('div')<{ $spaced?: boolean }>(({ $spaced }) => ({ marginBottom: $spaced ? '5px' : 0 }));

interface LabelValueProps extends ComponentProps<'div'> {
  label: ReactNode;
  value: ReactNode;
  bold?: boolean;
  /**
   * A switch, not a length: true leaves 5px below the row, otherwise 0.
   */
  marginBottom?: boolean;
}

export const LabelValue = ({ label, value, bold = false, marginBottom, ...rowProps }: LabelValueProps) => (
  <Row $spaced={marginBottom} {...rowProps}>
    <Label component="span">{label}: </Label>
    <Body2 component="span" color="secondary" bold={bold}>
      {value}
    </Body2>
  </Row>
);
