/*
 * Lays out one labelled switch for the tool panels. It keeps no state: the switch shows `checked`,
 * and the parent must pass the new value back after `onChange`.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { ControlLabel } from '~/widgets/fields/ControlLabel';
import { Switch } from '~/widgets/fields/Switch';
import { Body3 } from '~/widgets/typography/Typography';

/**
 * The fixed width of the label column lines up the switches of successive rows.
 */
const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '0.25rem',
  padding: '0.25rem 0',
  '& > label': { flex: '0 0 5.5rem', margin: 0 },
});

interface LabeledControlProps {
  /**
   * Used twice, as the visible text and as the input's accessible name, because the control's own
   * label holds the status.
   */
  label: string;
  checked: boolean;
  disabled?: boolean;
  /** The status text or icon below the switch. */
  status?: ReactNode;
  onChange(checked: boolean): void;
}

/** A row with a label, a switch and the switch's status. */
export const LabeledControl = ({
  label,
  checked,
  disabled,
  status = checked ? 'ENABLED' : 'DISABLED',
  onChange,
}: LabeledControlProps) => (
  <Row>
    <Body3>{label}</Body3>
    <ControlLabel
      disabled={disabled}
      labelPlacement="bottom"
      label={<Body3 component="span">{status}</Body3>}
      control={
        <Switch
          checked={checked}
          onChange={(_event, isChecked) => onChange(isChecked)}
          slotProps={{ input: { 'aria-label': label, role: 'switch' } }}
        />
      }
    />
  </Row>
);
