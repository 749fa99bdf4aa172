/** Kinds of app dialogs: one button, two buttons, and those that ask for a text. */
export const DIALOG_ALERT = 'ALERT';
export const DIALOG_CONFIRM = 'CONFIRM';
export const DIALOG_PROMPT = 'PROMPT';
export const DIALOG_PASSWORD = 'PASSWORD';
export type DialogType =
  typeof DIALOG_ALERT | typeof DIALOG_CONFIRM | typeof DIALOG_PROMPT | typeof DIALOG_PASSWORD;
