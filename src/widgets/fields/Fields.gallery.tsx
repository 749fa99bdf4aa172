/*
 * Shows the field widgets in their various states with fixed sample data and no form store. The
 * text and select specimens are repeated for each key of `fieldLooks`, so a look added there
 * appears in both without a change here. Only `Ticks` keeps React state.
 */
import { useState } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { FormGrid } from '../layout/FormGrid';
import { AutoSizeTextArea } from './AutoSizeTextArea';
import { Checkbox } from './Checkbox';
import { CheckboxLabel } from './CheckboxLabel';
import { ControlGroup } from './ControlGroup';
import { ControlLabel } from './ControlLabel';
import { DropdownField } from './DropdownField';
import { FieldLabel } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import { Fieldset } from './Fieldset';
import { type FieldLook, fieldLooks } from './fieldLooks';
import { InputField } from './InputField';
import { PlainPasswordInput } from './PlainPasswordInput';
import { PlainTextInput } from './PlainTextInput';
import { Radio } from './Radio';
import { RadioGroup } from './RadioGroup';
import { Select } from './Select';
import { Switch } from './Switch';
import { TextArea } from './TextArea';

/**
 * The disabled first entry acts as a placeholder: it shows while the value is empty, but cannot be
 * picked again. Option values become strings in the DOM, so `defaultValue="8"` selects the entry
 * with the number 8.
 */
const decks = [
  { value: '', title: 'Choose a deck', disabled: true },
  { value: 3, title: 'Promenade deck' },
  { value: 8, title: 'Veranda deck, forward of the grand staircase' },
];

/**
 * `Object.keys` is typed as `string[]`, hence the cast.
 */
const looks = Object.keys(fieldLooks) as FieldLook[];

/**
 * The first field of each grid carries the name of the look as its label, which tells the grids
 * apart. The error field sets both `error` and `helperText`, because Field colours the label by
 * the one and shows the message by the other.
 */
export const TextFields = () =>
  looks.map(look => (
    <FormGrid key={look}>
      <InputField look={look} label={look} placeholder="As in your passport" />
      <InputField look={look} label="Surname" defaultValue="Lindqvist" required />
      <InputField
        look={look}
        label="E-mail"
        defaultValue="rosa@"
        error
        helperText="Enter a valid e-mail address"
      />
      <InputField look={look} label="Loyalty number" defaultValue="70014421" disabled />
      <InputField look={look} label="Date of birth" type="date" defaultValue="1961-04-30" />
    </FormGrid>
  ));

/**
 * The last select hides its label, so Field reports `$bare` and the control takes the
 * `withoutLabel` style.
 */
export const SelectFields = () =>
  looks.map(look => (
    <FormGrid key={look}>
      <DropdownField look={look} label={look} options={decks} defaultValue="8" />
      <DropdownField
        look={look}
        label="Deck"
        options={decks}
        defaultValue=""
        error
        helperText="Choose a deck"
        required
      />
      <DropdownField look={look} label="Deck" options={decks} defaultValue="3" disabled />
      <DropdownField look={look} label="Deck" showLabel={false} options={decks} defaultValue="3" />
    </FormGrid>
  ));

const Picture = styled('div')({ background: theme.backgroundOverlay, padding: '1rem' });

/**
 * The label is hidden, but is still passed so that screen readers can name the select.
 */
export const SelectOnAPicture = () => (
  <Picture>
    <Select label="Deck" showLabel={false} transparent options={decks} defaultValue="8" />
  </Picture>
);

/**
 * The first checkbox and the first switch share one state, so a click on either moves both. The
 * radio buttons are left to their group, which starts at "double" and takes its name from the
 * label with the id `bed`.
 */
export function Ticks() {
  const [on, setOn] = useState(true);
  return (
    <>
      <ControlGroup>
        <ControlLabel
          control={<Checkbox checked={on} onChange={() => setOn(!on)} />}
          label="Keep me signed in"
        />
        <ControlLabel control={<Checkbox color="secondary" defaultChecked />} label="Wake-up call" />
        <ControlLabel control={<Checkbox checked disabled />} label="Included" />
      </ControlGroup>
      <ControlGroup minHeight>
        <ControlLabel control={<Switch checked={on} onChange={() => setOn(!on)} />} label="Reminders" />
        <ControlLabel control={<Switch disabled />} label="Off" />
      </ControlGroup>
      <FieldLabel id="bed">Bed</FieldLabel>
      <RadioGroup aria-labelledby="bed" defaultValue="double" row>
        <ControlLabel control={<Radio />} value="double" label="One double" />
        <ControlLabel control={<Radio />} value="twin" label="Two single" />
      </RadioGroup>
      <FieldMessage error>Choose a bed</FieldMessage>
    </>
  );
}

/**
 * The label element wraps its radio input, so the two are linked without an id. The text areas and
 * the text input have no visible label and get their names from `aria-label`.
 */
export const PlainControls = () => (
  <Fieldset>
    <CheckboxLabel>
      <input type="radio" /> Conversation with Rosa
    </CheckboxLabel>
    <TextArea aria-label="Your message" resizable="vertical" defaultValue="The orchestra was wonderful." />
    <AutoSizeTextArea aria-label="Message" />
    <PlainTextInput aria-label="Name" defaultValue="Rosa" />
    <PlainPasswordInput passwordAlt="Password" defaultValue="secret" />
  </Fieldset>
);
