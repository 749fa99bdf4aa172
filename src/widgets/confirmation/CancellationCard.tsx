/*
 * Fills the shared outcome card with the `Times` icon, a small grey label in capitals and, as the
 * heading below it, the title of what is being cancelled.
 */
import type { ReactNode } from 'react';
import { Icons } from '../icons/Icons';
import { Body1, H1 } from '../typography/Typography';
import { OutcomeCard } from './OutcomeCard';

interface CancellationCardProps {
  label: ReactNode;
  /** What is being cancelled. */
  title: ReactNode;
}

export const CancellationCard = ({ label, title }: CancellationCardProps) => (
  <OutcomeCard icon={<Icons.Times />}>
    <Body1 color="grey" textTransform="uppercase" align="center">
      {label}
    </Body1>
    <H1 align="center">{title}</H1>
  </OutcomeCard>
);
