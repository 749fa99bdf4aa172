/*
 * Reads the inbox from the app state and turns its messages, stored by id, into a sorted list.
 * Missing state at any level ends in an empty list instead of an error.
 */
import { app } from './app';
import { createSelector } from './createSelector';
import { NO_ENTRIES } from './empty';
import type { InboxMessage, InboxState } from './types/inbox';
import type { RootState } from './types/root';

export const appInbox = (state: RootState): Partial<InboxState> => app(state)?.inbox ?? NO_ENTRIES;

const timeOf = (message: InboxMessage) => message.deliverTime ?? message.created;

/** Newest first. A message without any time is compared by its id, and the server's mistake is reported. */
const compareInboxMessages = (first: InboxMessage, second: InboxMessage) => {
  const [firstTime, secondTime] = [timeOf(first), timeOf(second)];
  // The operands are swapped to put the later time first. Comparing as text works while both times
  // share one ISO format.
  if (firstTime && secondTime) return secondTime.localeCompare(firstTime);
  const [firstText, secondText] = [first, second].map(message => JSON.stringify(message, null, 2));
  console.warn(
    `Error, "deliverTime" or "created" property not found at the moment to compare them in \n ${firstText} or ${secondText}. Please check the API response.\n`,
  );
  return (first.id ?? '').localeCompare(second.id ?? '');
};

/**
 * Object.values makes a new array, so the in-place sort leaves the state untouched.
 */
export const appInboxMessages = createSelector([appInbox], inbox =>
  Object.values<InboxMessage>(inbox.messages ?? NO_ENTRIES).sort(compareInboxMessages),
);
