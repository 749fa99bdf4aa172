/*
 * Shows a label above a row of numbers, each with its unit's name below it. It keeps no timer: the
 * countdown moves when the caller passes new values.
 */
import { memo, type ReactNode } from 'react';
import type { TimeUnit } from '~/core/constants/time';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BodyDisplay, CTA } from '../typography/Typography';

const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-around',
  marginTop: '0.5rem',
});

const Unit = styled('div')({ padding: '0 0.5rem', textAlign: 'center' });

/** Small enough for three units side by side on a phone. */
const unitSize = theme.typography.mobile.label3.size;

interface CountdownDisplayProps {
  label: ReactNode;
  /**
   * Shown in this order. The unit is also the React key, so it may occur once in the list.
   */
  timeUnits: readonly {
    unit: TimeUnit;
    value: number;
    /** Replaces the unit's name. */
    label?: string;
  }[];
}

/**
 * The memo compares props by identity, so a `timeUnits` array built anew during the parent's
 * render makes this render again too.
 */
export const CountdownDisplay = memo(({ label, timeUnits }: CountdownDisplayProps) => (
  <div>
    <CTA color="secondary" margin="0">
      {label}
    </CTA>
    <Row>
      {timeUnits.map(({ unit, value, label: unitLabel }) => (
        <Unit key={unit}>
          <BodyDisplay margin="0 0 0.5rem">{value}</BodyDisplay>
          <CTA color="secondary" margin="0" fontSize={unitSize}>
            {unitLabel ?? unit.toUpperCase()}
          </CTA>
        </Unit>
      ))}
    </Row>
  </div>
));
