/*
 * Loads the inbox and reports messages as read. The two form a loop: a successful report triggers
 * a new load, and that load brings the changed message into the store. Two further epics only
 * dispatch fetchMessages, one when the INBOX flag turns from off to on for a user with a token,
 * the other when the ship is reached after a failed load.
 */
import { filter, map, pairwise } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import { messagesActions } from '~/core/actions/inbox';
import { loginSuccess } from '~/core/actions/session';
import { path } from '~/core/api/path';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { isFailureOf, shipReachedAfter } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { userInfoPrincipal, userInfoToken } from '~/state/account/account';
import { isFeatureOn } from '~/state/app';
import { appInbox } from '~/state/messaging/inbox';
import type { InboxMessage } from '~/state/types/inbox';
import { INBOX_REQUEST } from './reducer';

const { fetchMessages, fetchMessagesSuccess, markMessageRead, markMessageReadSuccess } = messagesActions;

const TEXT_FIELDS = [
  'id',
  'title',
  'body',
  'created',
  'modified',
  'deliverTime',
  'sentShipDateTime',
  'attachment',
] as const;

const inboxMessagesEpic = createRequestEpic({
  name: INBOX_REQUEST,
  triggeringActions: [
    fetchMessages,
    markMessageReadSuccess,
    applicationStart,
    applicationResume,
    loginSuccess,
  ],
  // A load that began earlier may still bring the message as unread.
  outdatedBy: [markMessageReadSuccess],
  apiPath: (_action, state) => path`/messages?audienceList=${userInfoPrincipal(state) ?? ''}`,
  options: {
    // While the flag is off no load starts, which is why loadWhenSwitchedOn has to make up for it
    // later.
    filter: (_action, state) => isFeatureOn('INBOX')(state),
    delayWhen: (_action, state) => Boolean(userInfoPrincipal(state) && userInfoToken(state)),
  },
  // The reply is cleaned entry by entry, so one bad entry does not cost the whole list. A null is
  // dropped, a title that is an object becomes undefined, and an entry left without an id is
  // removed because the store files messages by id.
  successActionCreator: (reply: readonly InboxMessage[]) =>
    fetchMessagesSuccess(
      recordsOf(reply)
        .map(message => withTexts(message, TEXT_FIELDS))
        .filter(({ id }) => id),
    ),
  waitingIdentifier: fetchMessages.type,
});

/** The message shows as read once a load brings the server's newer copy; after a failure it stays unread. */
const messagesRead = createWriteEpic({
  name: 'messagesRead',
  triggeringActions: [markMessageRead],
  // Reports are told apart by message id, so a second tap on "a" during its report sends nothing
  // more, while "b" goes out alongside.
  key: ({ payload }) => payload,
  type: 'postJson',
  apiPath: ({ payload }) => path`/messages/read/${payload}`,
  options: { filter: ({ payload }) => Boolean(payload) },
  // This action starts the new load and also marks any load already under way as outdated.
  successActionCreator: () => markMessageReadSuccess(),
  failureActionCreator: () => null,
});

/** The first sign-in may come before the flags, and the inbox counts as off until they arrive. */
const loadWhenSwitchedOn: AppEpic = (_action$, state$) =>
  state$.pipe(
    map(isFeatureOn('INBOX')),
    pairwise(),
    filter(([wasOn, isOn]) => !wasOn && isOn && Boolean(userInfoToken(state$.value))),
    map(() => fetchMessages()),
  );

/** The load that follows a resume may find no network. */
const loadWhenShipIsReached: AppEpic = (action$, state$) =>
  shipReachedAfter(action$, isFailureOf(INBOX_REQUEST)).pipe(
    filter(() => appInbox(state$.value).hasFailed === true),
    map(() => fetchMessages()),
  );

export const inboxEpics: readonly AppEpic[] = [
  inboxMessagesEpic,
  messagesRead,
  loadWhenSwitchedOn,
  loadWhenShipIsReached,
];
