export const CHAT_MODES = {
  SELECT: 'select',
  EDIT: 'edit',
  SEARCH: 'search',
  SEARCH_FAILURE: 'search_failure',
  BLOCK_CONTACT_FAILURE: 'blockContactFailure',
} as const;

/** A conversation is not loaded further back than this. */
export const CHAT_MESSAGES_MAX = 200;
