/**
 * Builds a conversation's route, escaping characters such as slashes in the id.
 */
export const conversationPath = (id: string) => `/chat/conversation/${encodeURIComponent(id)}`;
