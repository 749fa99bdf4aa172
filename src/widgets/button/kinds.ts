/** What a button looks like; a button without a kind looks like PRIMARY. */
export const BUTTON_KINDS = {
  PRIMARY_CTA: 'PRIMARY_CTA',
  SECONDARY_CTA: 'SECONDARY_CTA',
  TERTIARY_CTA: 'TERTIARY_CTA',
  GUIDED_PAGE: 'GUIDED_PAGE',
  SECONDARY_SUBDUED: 'secondary_subdued',
  REMOVE: 'remove',
  LOGIN: 'login',
  MODEST: 'modest',
  ICON: 'icon',
  TEXT: 'text',
  TEXT_LINK: 'text_link',
  SECONDARY_TEXT: 'secondary_text',
  CHAT_DIALOG: 'chat-dialog',
  CHAT_CONTACT: 'chat-contact',
  FLIP: 'FLIP',
  SELECTABLE: 'selectable',
  DAY_SELECT: 'day_select',
  PRIMARY: 'primary',
  SUBMIT: 'submit',
} as const;

export type ButtonKind = (typeof BUTTON_KINDS)[keyof typeof BUTTON_KINDS];
