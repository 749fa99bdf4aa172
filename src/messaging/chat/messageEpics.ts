import { isAnyOf } from '@reduxjs/toolkit';
import {
  catchError,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  switchMap,
  take,
  takeUntil,
  throttleTime,
} from 'rxjs';
import * as actions from '~/core/actions/chat';
import { chatWebsocketRecovered, updateUnreadMessageCount } from '~/core/actions/chatSocket';
import { epicError } from '~/core/actions/errors';
import { navigateReplace } from '~/core/actions/navigation';
import { path } from '~/core/api/path';
import { CHAT_MESSAGES_MAX, CHAT_PAGE_SIZE } from '~/core/constants/chat';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { principalOf } from '~/state/account/account';
import { chatCurrentConversationId, chatMessagesRetrieved } from '~/state/messaging/chat';
import {
  chatConversationPartner,
  chatCurrentConversationCompleteUntil,
  chatCurrentConversationIsPaging,
  chatCurrentConversationLastReceivedSentAt,
  chatCurrentConversationOpened,
  chatCurrentConvoUnreadCount,
} from '~/state/messaging/conversations';
import type { ChatConversations, ChatMessage } from '~/state/types/chat';
import type { RootState } from '~/state/types/root';
import { withAnnouncedCounts } from './announcedCounts';
import { conversationPath } from './conversationPath';
import { readConversations, readMessage, readMessages } from './replies';
import { CHAT_PATH, conversationsPath } from './requests';

const sendMessageEpic = createWriteEpic({
  name: 'sendMessage',
  triggeringActions: [actions.startSendMessage],
  key: ({ conversationPartner }) => conversationPartner,
  type: 'postJson',
  apiPath: `${CHAT_PATH}/send`,
  apiOptions: ({ conversationPartner, messageBody }, state) => {
    const message = {
      conversationId: chatCurrentConversationId(state) ?? undefined,
      encryptedMessage: messageBody,
      recipients: [principalOf(state), conversationPartner],
      senderId: principalOf(state),
    };
    return { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(message, null, 2) };
  },
  successActionCreator: (reply, state, { conversationPartner }) => {
    const message = readMessage(reply);
    // The server may file the first message of a conversation under another id than the one that is open.
    const hasMoved =
      chatConversationPartner(state) === conversationPartner &&
      chatCurrentConversationId(state) !== message.conversationId;
    return [
      actions.sendMessageSuccess(message, conversationPartner),
      hasMoved && navigateReplace(conversationPath(message.conversationId)),
    ];
  },
  failureActionCreator: (error, _state, { conversationPartner }) =>
    actions.sendMessageFailure(error, conversationPartner),
  waitingIdentifier: WAITING_KEYS.SEND_MESSAGE,
});

const getMessagesInConversationEpic = createRequestEpic({
  name: 'getMessagesInConversation',
  triggeringActions: [actions.startGetMessagesInConversation],
  // New messages and old pages load side by side.
  key: ({ conversationId, direction }) => `${direction === 'after' ? 'new' : 'old'} ${conversationId}`,
  apiPath: ({ conversationId, direction, offsetTime }, state) => {
    const query = offsetTime === undefined ? '' : `?${direction ?? 'before'}=${offsetTime}`;
    return (
      CHAT_PATH + path`/messagesIn/conversationId/${conversationId}/recipientId/${principalOf(state)}` + query
    );
  },
  options: { throttle: { throttleUrlTime: true } },
  successActionCreator: (
    reply: { messages: readonly ChatMessage[] },
    _state,
    { conversationId, direction, offsetTime },
  ) =>
    actions.getMessagesInConversationSuccess({
      id: conversationId,
      direction,
      offsetTime,
      messages: readMessages(reply),
    }),
  failureActionCreator: (error, _state, action) => actions.getMessagesInConversationFailure(error, action),
  waitingIdentifier: WAITING_KEYS.GET_MESSAGES_IN_CONVERSATION,
});

const getNewMessages = (conversationId: string, state: RootState) =>
  actions.startGetMessagesInConversation({
    conversationId,
    offsetTime: chatCurrentConversationLastReceivedSentAt(state),
    direction: 'after',
    force: true,
  });

/** Fetches what the websocket announces for the open conversation. */
const conditionallyGetMessagesEpic: AppEpic = (action$, state$) => {
  const isOpen = (id: string | undefined): id is string => id === chatCurrentConversationId(state$.value);
  return action$.pipe(
    filter(updateUnreadMessageCount.match),
    map(({ payload }) => payload.conversationId),
    filter(isOpen),
    throttleTime(TIME_CONSTANTS.ONE_SECOND_MS, undefined, { leading: true, trailing: true }),
    filter(isOpen),
    map(conversationId => getNewMessages(conversationId, state$.value)),
  );
};

/**
 * Fetches what was announced while no websocket was open. A paging run is left to end first, because on weak Wi-Fi
 * the guest waits long enough for it.
 */
const getMissedMessagesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(chatWebsocketRecovered.match),
    switchMap(() =>
      state$.pipe(
        filter(state => !chatCurrentConversationIsPaging(state)),
        take(1),
      ),
    ),
    map(state => {
      const id = chatCurrentConversationId(state);
      return id === null ? actions.startGetAllConversations() : getNewMessages(id, state);
    }),
  );

/** Reloads the unread counts after new messages. A full page may not be the last, so it starts a paging run. */
const afterNewMessagesEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(actions.getMessagesInConversationSuccess.match),
    filter(({ conversation }) => conversation.direction === 'after'),
    map(({ conversation: { id, messages } }) =>
      messages.length >= CHAT_PAGE_SIZE && id === chatCurrentConversationId(state$.value)
        ? actions.startGetAllMessagesInCurrentConversation()
        : actions.startGetAllConversations(),
    ),
  );

/**
 * The paging run. A conversation that opens for the first time is read back to a short page or to
 * `CHAT_MESSAGES_MAX`. Later it is read only while the server counts unread messages in it, or when the list names a
 * newer message than the phone has, which the guest has read or written on another device. It is then read back to
 * the messages that the phone had before.
 */
const getAllMessagesInCurrentConversationEpic: AppEpic = (action$, state$, { getJson }) => {
  const ended = (id: string) => [actions.setAtEndOfMessages(id, true), actions.openConversation(id)];
  const failed = (id: string) => [actions.setAtEndOfMessages(id, true), actions.pagingFailed(id)];

  /** The next page of this conversation, or undefined when its request has failed. */
  const nextPage = (id: string) =>
    action$.pipe(
      filter(isAnyOf(actions.getMessagesInConversationSuccess, actions.getMessagesInConversationFailure)),
      map(action => ('conversation' in action ? action.conversation : { ...action, messages: undefined })),
      filter(page => page.id === id && page.direction !== 'after'),
      take(1),
      map(page => page.messages),
    );

  const askForPage = (id: string, offsetTime: number | undefined, list?: ChatConversations) =>
    merge(
      nextPage(id).pipe(mergeMap(page => (page ? step(id, page) : failed(id)))),
      of(
        actions.startGetMessagesInConversation({
          conversationId: id,
          offsetTime,
          direction: offsetTime === undefined ? undefined : 'before',
          force: true,
        }),
        ...(list ? [actions.getAllConversationsSuccess(list)] : []),
      ),
    );

  const step = (id: string, lastPage?: readonly ChatMessage[]): Observable<AppAction> => {
    const state = state$.value;
    const wasOpened = chatCurrentConversationOpened(state);
    const completeUntil = chatCurrentConversationCompleteUntil(state);
    const isNewer = (message?: ChatMessage) => message !== undefined && message.sentAt > completeUntil;
    const isMissingOlder = !wasOpened || isNewer(lastPage?.at(-1));
    // Before the first page the stored count may be out of date, so the run goes by the fresh list.
    const isComplete =
      lastPage &&
      (lastPage.length < CHAT_PAGE_SIZE ||
        chatMessagesRetrieved(state) >= CHAT_MESSAGES_MAX ||
        (!isMissingOlder && chatCurrentConvoUnreadCount(state) === 0));
    if (isComplete) return of(...ended(id), actions.startGetAllConversations());
    // The list cannot tell whether older messages are missing, and the guest waits for them.
    if (lastPage && isMissingOlder) return askForPage(id, lastPage.at(-1)?.sentAt);

    return merge(
      of(actions.setAtEndOfMessages(id, false)),
      getJson<ChatConversations>(conversationsPath(state)).pipe(
        map(readConversations),
        mergeMap(list => {
          const isBehind = !lastPage && isNewer(list.convoList.find(one => one.id === id)?.lastMessage);
          return !wasOpened || isBehind || list.unreadCountMap[id]
            ? askForPage(id, lastPage?.at(-1)?.sentAt, list)
            : [...ended(id), actions.getAllConversationsSuccess(list)];
        }),
        catchError(error => [epicError('getAllMessagesInCurrentConversation', { error }), ...failed(id)]),
      ),
    );
  };

  return action$.pipe(
    filter(actions.startGetAllMessagesInCurrentConversation.match),
    switchMap(() => {
      const id = chatCurrentConversationId(state$.value);
      const closed$ = state$.pipe(filter(state => chatCurrentConversationId(state) !== id));
      return id ? step(id).pipe(takeUntil(closed$)) : EMPTY;
    }),
  );
};

export const messageEpics: readonly AppEpic[] = [
  sendMessageEpic,
  getMessagesInConversationEpic,
  conditionallyGetMessagesEpic,
  getMissedMessagesEpic,
  afterNewMessagesEpic,
  withAnnouncedCounts(getAllMessagesInCurrentConversationEpic),
];
