/*
 * Works out who sends the feedback from the account state, and checks the form's values before
 * they are sent.
 */
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { currentUser } from '~/state/account/guest';
import { userIsAuthenticated } from '~/state/account/session';
import { createSelector } from '~/state/createSelector';

export interface FeedbackValues {
  feedback?: string;
  contactUser?: boolean;
  name?: string;
  suite?: string;
}

/** Name and stateroom of the guest, where the app knows both. Otherwise the form asks for them. */
export const feedbackSender = createSelector([userIsAuthenticated, currentUser], (isSignedIn, member) => {
  // Without a member all four fields are undefined, so the selector yields undefined. A missing
  // title is simply left out of the name.
  const { title, firstName, lastName, cabin } = member ?? {};
  return isSignedIn && firstName && lastName && cabin
    ? { name: [title, firstName, lastName].filter(Boolean).join(' '), suite: cabin }
    : undefined;
});

/**
 * Text of spaces alone counts as missing. A suite is required only if contact is wanted, so blank
 * feedback with contactUser and no suite gives two errors.
 */
export const findFeedbackErrors = ({ feedback, contactUser, suite }: FeedbackValues): Message[] =>
  [
    !feedback?.trim() && messages.submitFeedbackRequired,
    contactUser && !suite?.trim() && messages.submitSuiteRequired,
  ].filter(error => typeof error === 'object');
