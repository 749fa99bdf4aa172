/** Kinds of messages in the inbox. */
export const INBOX_TYPE_OFFER = 'offer';
export const INBOX_TYPE_SHIP = 'ship';
export const INBOX_TYPE_MESSAGE = 'message';
export const INBOX_TYPE_ANNOUNCEMENT = 'announcement';
export const INBOX_TYPE_INVITATION = 'invitation';
export const INBOX_TYPE_REMINDER = 'reminder';
/** Its JSON attachment names the offer and the day on which it ends. */
export const INBOX_TYPE_MARKETING_OFFER = 'marketing_offer';
export const INBOX_TYPE_CREW_APPRECIATION = 'eu_crew_appreciation';
