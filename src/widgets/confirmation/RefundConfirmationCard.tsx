/*
 * Shows the refunded amount in display type under a check mark, followed by a label and, if there
 * is one, a note in italics.
 */
import type { ReactNode } from 'react';
import { Icons } from '../icons/Icons';
import { Body1, Body2, BodyDisplay } from '../typography/Typography';
import { OutcomeCard } from './OutcomeCard';

interface RefundConfirmationCardProps {
  /**
   * Shown as it is passed in, so it has to arrive formatted, like "$259.90".
   */
  refundAmount: ReactNode;
  label: ReactNode;
  confirmationNote?: ReactNode;
}

export const RefundConfirmationCard = ({
  refundAmount,
  label,
  confirmationNote,
}: RefundConfirmationCardProps) => (
  <OutcomeCard icon={<Icons.CheckmarkTiny />}>
    <BodyDisplay>{refundAmount}</BodyDisplay>
    <Body1 color="secondary" textTransform="uppercase" align="center">
      {label}
    </Body1>
    {confirmationNote && (
      <Body2 align="center" italic>
        {confirmationNote}
      </Body2>
    )}
  </OutcomeCard>
);
