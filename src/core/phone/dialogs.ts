import {
  DIALOG_ALERT,
  DIALOG_ANSWERS,
  DIALOG_CONFIRM,
  DIALOG_PASSWORD,
  DIALOG_PROMPT,
  type DialogType,
} from '../constants/dialogs';
import type { DialogsPlugin, PasswordDialogPlugin } from './bridge';
import { plugin } from './device';

export interface DialogTexts {
  title: string;
  message: string;
  /** The labels of the buttons, in order. */
  buttons: readonly string[];
}

/** What the guest typed, or why the dialog could not ask. */
export interface DialogInput {
  value?: string;
  error?: unknown;
}

/** `button` is one of `DIALOG_ANSWERS`. */
export type DialogReport = (button: number, input?: DialogInput) => void;

type Show = (dialogs: DialogsPlugin, texts: DialogTexts, report: DialogReport) => void;

const showAs: Record<Exclude<DialogType, typeof DIALOG_PASSWORD>, Show> = {
  [DIALOG_ALERT]: (dialogs, { title, message, buttons: [label = ''] }, report) =>
    dialogs.alert(message, () => report(DIALOG_ANSWERS.OK), title, label),
  [DIALOG_CONFIRM]: (dialogs, { title, message, buttons }, report) =>
    dialogs.confirm(message, button => report(button), title, buttons),
  [DIALOG_PROMPT]: (dialogs, { title, message, buttons }, report) =>
    dialogs.prompt(message, answer => report(answer.buttonIndex, { value: answer.input1 }), title, buttons),
};

const askPassword = (dialog: PasswordDialogPlugin, { title, message }: DialogTexts, report: DialogReport) =>
  dialog.enterPassword(
    { title, message },
    ({ cancelled, password }) =>
      cancelled ? report(DIALOG_ANSWERS.DISMISSED) : report(DIALOG_ANSWERS.OK, { value: password }),
    error => report(DIALOG_ANSWERS.DISMISSED, { error }),
  );

/**
 * Returns the function that shows a native dialog of this type. It is undefined where there is none, and the app
 * then renders its own.
 */
export const phoneDialog = (type: DialogType) => {
  if (type === DIALOG_PASSWORD) {
    const dialog = plugin('passwordDialog');
    return dialog && ((texts: DialogTexts, report: DialogReport) => askPassword(dialog, texts, report));
  }
  const dialogs = plugin('dialogs');
  return dialogs && ((texts: DialogTexts, report: DialogReport) => showAs[type](dialogs, texts, report));
};
