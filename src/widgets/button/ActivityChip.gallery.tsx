/*
 * Lays out three chips in one row: filled, outlined, and outlined but disabled, the last without a
 * handler.
 */
import { ActivityChip } from './ActivityChip';
import { ButtonRow } from './ButtonRow';

export const Variants = () => (
  <ButtonRow>
    <ActivityChip label="Excursions" onClick={() => {}} />
    <ActivityChip label="Spa" variant="secondary" onClick={() => {}} />
    <ActivityChip label="Dining" variant="secondary" disabled />
  </ButtonRow>
);
