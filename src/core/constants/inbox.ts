export const INBOX_TYPE_MESSAGE = 'message';
/** Its JSON attachment names the offer and the day on which it ends. */
export const INBOX_TYPE_MARKETING_OFFER = 'marketing_offer';

const INBOX_TYPES = [
  'announcement',
  'eu_crew_appreciation',
  'invitation',
  'offer',
  'reminder',
  'ship',
  INBOX_TYPE_MARKETING_OFFER,
  INBOX_TYPE_MESSAGE,
] as const;

export type InboxType = (typeof INBOX_TYPES)[number];

/** A message of any other kind is neither shown nor counted. */
export const isInboxMessageType = (type: unknown): type is InboxType =>
  INBOX_TYPES.some(known => known === type);
