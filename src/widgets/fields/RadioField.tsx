/*
 * Connects a group of radio buttons to redux-form: the stored value decides which button is
 * checked, and a click reports back through `onChange`. The group and its buttons compare their
 * values as strings.
 */
import type { ReactNode } from 'react';
import type { WrappedFieldProps } from 'redux-form';
import { styled } from '~/theme/styled';
import { Body2 } from '../typography/Typography';
import { ControlLabel } from './ControlLabel';
import { formField } from './formField';
import { Radio } from './Radio';
import { RadioGroup } from './RadioGroup';

const Choices = styled(RadioGroup)({ gap: '1rem' });

export interface Choice {
  value: string | number;
  label: ReactNode;
}

interface RadioControlProps {
  /** The group's accessible name. */
  label: string;
  choices: readonly Choice[];
}

/**
 * `String` lets a stored 2 and a stored `'2'` check the same button, so two choices must not
 * differ by type alone. An empty value checks none, unless a choice has an empty value too.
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

/** A form field with a group of radio buttons. */
export const RadioField = formField(RadioControl);
