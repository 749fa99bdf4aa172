/** The kinds of app dialog: an alert, a confirmation, and those with a text field. */
export const DIALOG_ALERT = 'ALERT';
export const DIALOG_CONFIRM = 'CONFIRM';
export const DIALOG_PROMPT = 'PROMPT';
export const DIALOG_PASSWORD = 'PASSWORD';
export type DialogType =
  typeof DIALOG_ALERT | typeof DIALOG_CONFIRM | typeof DIALOG_PROMPT | typeof DIALOG_PASSWORD;

/** How the guest answered a dialog or a drawer. The numbers are those of the phone's own dialogs. */
export const DIALOG_ANSWERS = {
  /** The guest left without pressing a button. */
  DISMISSED: 0,
  /** The first button. */
  OK: 1,
  /** The second button. */
  CANCEL: 2,
} as const;
