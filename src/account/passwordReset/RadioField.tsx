/*
 * Draws a redux-form field as a group of radios. The field supplies the stored value and the
 * change handler, and `RadioControl` turns the choices into labelled radios around them.
 */
import type { ReactNode } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { styled } from '~/theme/styled';
import { ControlLabel } from '~/widgets/fields/ControlLabel';
import { formField } from '~/widgets/fields/formField';
import { Radio } from '~/widgets/fields/Radio';
import { RadioGroup } from '~/widgets/fields/RadioGroup';
import { Body2 } from '~/widgets/typography/Typography';

const Choices = styled(RadioGroup)({ gap: '1rem' });

export interface Choice {
  /**
   * Must be unique within a field, even as text, because it also serves as the React key.
   */
  value: string | number;
  label: ReactNode;
}

interface RadioControlProps {
  /** What the choice is about, for screen readers. */
  label: string;
  choices: readonly Choice[];
}

/**
 * The stored value and the values of the choices both become strings, so a form that starts with
 * the number 0 and later holds '0' marks the same radio.
 */
const RadioControl = ({
  input: { name, value, onChange },
  label,
  choices,
}: RadioControlProps & WrappedFieldProps) => (
  <Choices aria-label={label} name={name} value={String(value)} onChange={onChange}>
    {choices.map(choice => (
      <ControlLabel
        key={choice.value}
        value={String(choice.value)}
        control={<Radio />}
        label={<Body2 component="span">{choice.label}</Body2>}
      />
    ))}
  </Choices>
);

/** One of several choices, all in sight. */
export const RadioField = formField(RadioControl);
