/*
 * Shows two labelled values, when and where the refund goes. Its white section has no padding at
 * the top, so it joins a white card above it without a double gap.
 */
import type { ReactNode } from 'react';
import { LabelValue } from '../typography/LabelValue';
import { DetailsColumn } from './DetailsColumn';
import { WhiteSection } from './WhiteSection';

interface RefundDetailsProps {
  dateLabel: ReactNode;
  date: ReactNode;
  refundLabel: ReactNode;
  refund: ReactNode;
}

export const RefundDetails = ({ dateLabel, date, refundLabel, refund }: RefundDetailsProps) => (
  <WhiteSection>
    <DetailsColumn>
      <LabelValue label={dateLabel} value={date} />
      <LabelValue label={refundLabel} value={refund} />
    </DetailsColumn>
  </WhiteSection>
);
