/*
 * Puts a label and a divider above any content. The inner column is centred on larger screens,
 * while the white around it keeps the full width.
 */
import type { ReactNode } from 'react';
import { Divider } from '../layout/Divider';
import { CTA } from '../typography/Typography';
import { DetailsColumn } from './DetailsColumn';
import { WhiteSection } from './WhiteSection';

export const LabeledSection = ({ label, children }: { label: ReactNode; children?: ReactNode }) => (
  <WhiteSection>
    <DetailsColumn>
      <CTA margin="0 0 0.25rem">{label}</CTA>
      <Divider />
      {children}
    </DetailsColumn>
  </WhiteSection>
);
