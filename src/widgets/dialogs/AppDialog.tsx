/*
 * Turns a dialog type into buttons and, for the two types that ask for a text, a form with one
 * field. The typed text is kept here and handed to `NativeDialog` as `input`. A press on a button
 * and a submit of the form both end in `answer`, which reports to the caller.
 */
import { type ChangeEvent, type ComponentProps, type SyntheticEvent, useState } from 'react';
import {
  DIALOG_ALERT,
  DIALOG_ANSWERS,
  DIALOG_PASSWORD,
  DIALOG_PROMPT,
  type DialogType,
} from '~/core/constants/dialogs';
import type { DialogInput } from '~/core/phone/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { PlainPasswordInput } from '../fields/PlainPasswordInput';
import { PlainTextInput } from '../fields/PlainTextInput';
import type { DialogButton } from './DrawerButtons';
import { NativeDialog } from './NativeDialog';

/**
 * The keys double as the `name` of the fields, by which `onChange` stores what is typed.
 */
const NOTHING_TYPED = { prompt: '', maskedPrompt: '' };

/** The field of the dialogs that ask for a text. */
const fieldNames: Partial<Record<DialogType, keyof typeof NOTHING_TYPED>> = {
  [DIALOG_PROMPT]: 'prompt',
  [DIALOG_PASSWORD]: 'maskedPrompt',
};

const buttonNamed = (message: Message): DialogButton => {
  const label = formatMessage(message);
  return { label, ariaLabel: label };
};

interface AppDialogProps extends Omit<ComponentProps<typeof NativeDialog>, 'buttons' | 'input' | 'type'> {
  type?: DialogType;
  /** Replaces the usual "OK" and "Cancel"; null leaves a button out. */
  buttons?: { ok?: DialogButton | null; cancel?: DialogButton | null };
}

/**
 * An alert, a confirmation, or a prompt for a text or the password. Typed input is reported as `value` together
 * with the button.
 */
export const AppDialog = ({ type, buttons, onButtonPress, children, ...dialogProps }: AppDialogProps) => {
  const [typed, setTyped] = useState(NOTHING_TYPED);
  // Undefined for an alert, a confirmation or a missing type, which leaves out both the input and
  // the form.
  const name = type && fieldNames[type];
  const input = name && { value: typed[name] };

  // A key that is present in `buttons` wins even when it is null: `{ cancel: null }` keeps the
  // usual OK, and the filter below drops Cancel.
  const { ok, cancel } = { ok: buttonNamed(messages.ok), cancel: buttonNamed(messages.cancel), ...buttons };
  const shownButtons = (type === DIALOG_ALERT ? [ok] : [ok, cancel]).filter(button => button != null);

  // Forgets the password after any answer, also after Cancel, while a plain text stays. `answered`
  // still holds the password, as it was built before the reset.
  const answer = (button: number, answered?: DialogInput) => {
    setTyped({ ...typed, maskedPrompt: '' });
    onButtonPress?.(button, answered);
  };
  // Keeps the browser from loading the page anew. React events also bubble out of portals, so a
  // form around the dialog would otherwise receive this submit too.
  const submit = (event: SyntheticEvent) => {
    event.preventDefault();
    event.stopPropagation();
    answer(DIALOG_ANSWERS.OK, input);
  };

  const question = dialogProps.message || dialogProps.title || '';
  const field = {
    ...input,
    name,
    autoFocus: true,
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) =>
      setTyped({ ...typed, [target.name]: target.value }),
  };

  return (
    <NativeDialog type={type} buttons={shownButtons} input={input} onButtonPress={answer} {...dialogProps}>
      {children}
      {name && (
        <form onSubmit={submit}>
          {type === DIALOG_PASSWORD ? (
            <PlainPasswordInput passwordAlt={question} {...field} />
          ) : (
            <PlainTextInput aria-label={question} {...field} />
          )}
        </form>
      )}
    </NativeDialog>
  );
};
