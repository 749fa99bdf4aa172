/*
 * Shows a count between a minus and a plus button. It keeps no state: a press only calls the
 * parent's handler, and the number changes once the parent passes a new value. The limits are kept
 * by disabling the buttons, not by correcting the value.
 */
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';

/**
 * The columns have fixed widths, so the buttons stay in place when the number gets longer.
 */
const Group = styled('div')({
  display: 'inline-grid',
  gridTemplateColumns: '48px 56px 48px',
  height: '40px',
  border: `1px solid ${theme.borderColor}`,
  borderRadius: '5px',
  background: theme.white,
  '& > *': { display: 'flex', alignItems: 'center', justifyContent: 'center' },
});

const Step = styled('button')({
  ...bareButton,
  color: theme.primary,
  '&:disabled': { color: theme.disabledColor, cursor: 'not-allowed' },
});

/**
 * An `output` is a polite live region, so a screen reader can announce the new number without the
 * focus moving to it.
 */
const Count = styled('output')({
  borderLeft: `1px solid ${theme.borderColor}`,
  borderRight: `1px solid ${theme.borderColor}`,
  color: theme.textColorBody,
  fontFamily: theme.typography.defaultFontFamily,
  fontSize: theme.typography.mobile.body1.size,
});

interface SeatStepperProps {
  /** What is counted, for screen readers. */
  label: string;
  /** Replaces the group's usual name, which is the label and the value. */
  groupLabel?: string;
  /**
   * Shown as it is, even beyond the limits. With a value of 5 and a maximum of 4, plus is disabled
   * and minus still leads back.
   */
  value: number;
  /**
   * With a maximum of 1 and a value of 1, both buttons are disabled.
   */
  maxSeats: number;
  onDecrement(): void;
  onIncrement(): void;
}

/** A stepper with minus and plus buttons, for a count from 1 to `maxSeats`. */
export const SeatStepper = ({
  label,
  groupLabel,
  value,
  maxSeats,
  onDecrement,
  onIncrement,
}: SeatStepperProps) => (
  <Group role="group" aria-label={groupLabel ?? `${label} ${value}`}>
    <Step
      type="button"
      aria-label={formatMessage(labels.decrease)}
      disabled={value <= 1}
      onClick={onDecrement}
    >
      <Icons.Minimize width={18} />
    </Step>
    <Count>{value}</Count>
    <Step
      type="button"
      aria-label={formatMessage(labels.increase)}
      disabled={value >= maxSeats}
      onClick={onIncrement}
    >
      <Icons.Plus width={18} />
    </Step>
  </Group>
);
