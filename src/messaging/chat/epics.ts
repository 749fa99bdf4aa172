/*
 * Builds the epics that load the conversation list, create a conversation and leave one, and joins
 * them with the contact, message and websocket epics into the array for the app. Each request here
 * starts from an action, takes the account's principal or path from the state, and ends in a
 * success or a failure action that the chat reducer handles. A separate epic watches the same
 * action stream and turns chosen failures into toasts.
 */
import { filter, map } from 'rxjs';
import { applicationStart } from '~/core/actions/app';
import * as actions from '~/core/actions/chat';
import { loginSuccess } from '~/core/actions/session';
import { refreshShip } from '~/core/actions/ship';
import { openErrorToast } from '~/core/actions/toasts';
import { path } from '~/core/api/path';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { principalOf } from '~/state/account/account';
import type { ChatConversations } from '~/state/types/chat';
import { withAnnouncedCounts } from './announcedCounts';
import { contactEpics } from './contactEpics';
import { messageEpics } from './messageEpics';
import { checkConversationIsLeft, readConversation, readConversations } from './replies';
import { CHAT_PATH, canLoadLists, conversationsPath } from './requests';
import { chatWebsocketEpic } from './socketEpic';

/**
 * The reply replaces the whole list in the reducer, unread counts and user map included, so a
 * trigger needs no regard to what is stored.
 */
const getAllConversationsEpic = createRequestEpic({
  name: 'getAllConversations',
  triggeringActions: [
    loginSuccess,
    applicationStart,
    refreshShip,
    actions.startGetAllConversations,
    actions.blockContactSuccess,
    actions.chatRegisterSuccess,
  ],
  // A list that was asked for before the deletion would bring the conversation back.
  cancellingActions: [actions.leaveConversationSuccess],
  apiPath: (_action, state) => conversationsPath(state),
  options: {
    filter: canLoadLists,
    throttle: { time: TIME_CONSTANTS.TWO_SECONDS_MS, trailing: true },
  },
  successActionCreator: (reply: ChatConversations) =>
    actions.getAllConversationsSuccess(readConversations(reply)),
  failureActionCreator: error => actions.getAllConversationsFailure(error),
  waitingIdentifier: WAITING_KEYS.GET_ALL_CONVERSATIONS,
});

const createConversationEpic = createRequestEpic({
  name: 'createConversation',
  triggeringActions: [actions.startCreateConversation],
  apiPath: ({ recipientId }, state) =>
    CHAT_PATH + path`/conversation/from/${principalOf(state)}/to/${recipientId}`,
  options: { throttle: { time: 0 } },
  // The reducer opens this conversation only while its `creating` flag is set, so a reply that
  // arrives after the guest has moved on opens nothing.
  successActionCreator: reply => actions.createConversationSuccess(readConversation(reply)),
  failureActionCreator: error => actions.createConversationFailure(error),
  waitingIdentifier: WAITING_KEYS.CREATE_CONVERSATION,
});

const leaveConversationEpic = createWriteEpic({
  name: 'leaveConversation',
  triggeringActions: [actions.startLeaveConversation],
  key: ({ id }) => id,
  type: 'putJson',
  apiPath: ({ id }, state) =>
    CHAT_PATH + path`/conversationId/${id}/recipientId/${principalOf(state)}/remove`,
  // The id comes from the action, because the reply may be null. The result of the check is not
  // used, so only an exception from it can hold back the success action, which makes the reducer
  // drop the conversation and its stored messages.
  successActionCreator: (reply: Partial<ChatConversations> | null, _state, { id }) => {
    checkConversationIsLeft(reply);
    return actions.leaveConversationSuccess(id);
  },
  failureActionCreator: error => actions.leaveConversationFailure(error),
  waitingIdentifier: WAITING_KEYS.LEAVE_CONVERSATION,
});

/**
 * Failures of the list load and of leaving a conversation have no entry: the reducer keeps them as
 * flags in its `failed` branch instead.
 */
const ERROR_TOASTS: Readonly<Record<string, Message>> = {
  [actions.createConversationFailure.type]: messages.createConversationError,
  [actions.addContactFailure.type]: messages.addContactError,
  [actions.blockContactFailure.type]: messages.blockContactError,
  [actions.unblockContactFailure.type]: messages.unblockContactError,
  [actions.sendMessageFailure.type]: messages.sendMessageError,
  [actions.searchUsersFailure.type]: messages.searchUsersError,
};

const chatErrorEpic: AppEpic = action$ =>
  action$.pipe(
    filter(action => action.type in ERROR_TOASTS),
    map(({ type }) => openErrorToast(ERROR_TOASTS[type])),
  );

/**
 * The list load here and the paging run in `messageEpics` both emit `getAllConversationsSuccess`,
 * and both are wrapped in `withAnnouncedCounts`.
 */
export const chatEpics: readonly AppEpic[] = [
  withAnnouncedCounts(getAllConversationsEpic),
  createConversationEpic,
  leaveConversationEpic,
  ...contactEpics,
  ...messageEpics,
  chatErrorEpic,
  chatWebsocketEpic,
];
