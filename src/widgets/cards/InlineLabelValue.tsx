import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { H3, Label } from '../typography/Typography';

const Line = styled('div')({ margin: '5px 0' });

/** A label and its large value on one line. */
export const InlineLabelValue = ({ label, value }: { label: ReactNode; value: ReactNode }) => (
  <Line>
    <Label component="span" display="inline">
      {label}:{' '}
    </Label>
    <H3 component="span">{value}</H3>
  </Line>
);
