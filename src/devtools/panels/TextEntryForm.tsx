/*
 * A controlled text field with a submit and a reset button. Submitting passes the text up through
 * `onAdd`, and the parent owns the list that receives it.
 */
import { type FormEvent, useState } from 'react';
import { TextInput } from '~/widgets/fields/TextInput';
import { Stack } from '../Stack';
import { ToolButton } from '../ToolButton';
import { WrappingRow } from './layout';

interface TextEntryFormProps {
  id: string;
  name: string;
  placeholder: string;
  submitLabel: string;
  resetLabel: string;
  /** Receives the trimmed text, unless it is empty. */
  onAdd(text: string): void;
}

/** A form that adds one text to a list, and then clears itself. */
export const TextEntryForm = ({
  id,
  name,
  placeholder,
  submitLabel,
  resetLabel,
  onAdd,
}: TextEntryFormProps) => {
  const [text, setText] = useState('');

  const submit = (event: FormEvent) => {
    event.preventDefault();
    // Text made of spaces alone is dropped, and ` abc ` arrives as `abc`.
    if (text.trim()) onAdd(text.trim());
    // The field is cleared even when nothing was passed on.
    setText('');
  };

  // A native reset does not touch React's state, so `onReset` has to clear the controlled value
  // itself.
  return (
    <form id={id} onSubmit={submit} onReset={() => setText('')}>
      <Stack>
        <TextInput
          name={name}
          aria-label={placeholder}
          placeholder={placeholder}
          autoCapitalize="none"
          value={text}
          onChange={event => setText(event.target.value)}
        />
        <WrappingRow>
          <ToolButton type="submit">{submitLabel}</ToolButton>
          <ToolButton type="reset">{resetLabel}</ToolButton>
        </WrappingRow>
      </Stack>
    </form>
  );
};
