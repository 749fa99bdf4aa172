export const CHAT_MODES = {
  SELECT: 'select',
  EDIT: 'edit',
  SEARCH: 'search',
  SEARCH_FAILURE: 'search_failure',
  BLOCK_CONTACT_FAILURE: 'blockContactFailure',
} as const;

/** A page with fewer messages than this is the last one. */
export const CHAT_PAGE_SIZE = 25;

/** A conversation is not loaded further back than this. */
export const CHAT_MESSAGES_MAX = 200;
