/*
 * Turns the chat actions about contacts, the guest's own chat user and the guest search into
 * requests to the chat server, and the replies into success or failure actions. A reply that holds
 * a whole contact list goes through readContacts before it reaches an action. The success actions
 * of blocking, unblocking and registering carry no list, so they trigger a second load of the
 * contacts. A 404 on the first load leads to a registration, and its success starts that same
 * reload.
 */
import { filter, map } from 'rxjs';
import { locationChanged } from '~/core/actions/app';
import * as actions from '~/core/actions/chat';
import { openSuccessToast } from '~/core/actions/toasts';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import type { RequestFailure } from '~/core/api/types';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { NO_CONTENT } from '~/core/helpers/records';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { principalOf, userInfoPrincipal } from '~/state/account/account';
import { isCrew } from '~/state/account/crew';
import { contacts } from '~/state/messaging/chat';
import { findContact, prettify } from '~/state/messaging/chatNames';
import type { ChatContact } from '~/state/types/chat';
import type { RootState } from '~/state/types/root';
import { readContacts } from './replies';
import { CHAT_PATH, canLoadLists, chatUserPath } from './requests';

type Contacts = readonly ChatContact[];

/**
 * Two actions for the same contact get the same key, and actions for different contacts get
 * different ones.
 */
const byContact = ({ contactId }: { contactId: string }) => contactId;
/**
 * Adding and deleting share this path. Adding appends a query to it, so it must not end in one of
 * its own.
 */
const contactPath = ({ contactId }: { contactId: string }, state: RootState) =>
  chatUserPath(state) + path`/contacts/${contactId}`;
/**
 * The guest is always the blocker here and the contact the blockee. The callers append /block or
 * /unblock.
 */
const blockingPath = (contactId: string, state: RootState) =>
  CHAT_PATH + path`/blockerId/${principalOf(state)}/blockeeId/${contactId}`;

/**
 * Shared by the first load and the reload, so whatever waits for GET_CONTACTS cannot tell them
 * apart, and both report a failure with the same action.
 */
const contactsRequest = {
  name: 'getContacts',
  apiPath: (_action: AppAction, state: RootState) => `${chatUserPath(state)}/contacts`,
  successActionCreator: (reply: Contacts) => actions.getContactsSuccess(readContacts(reply)),
  failureActionCreator: (error: RequestFailure) => actions.getContactsFailure(error),
  waitingIdentifier: WAITING_KEYS.GET_CONTACTS,
};

/** The replies to these actions hold the whole list, so a load that began earlier would bring back an old one. */
const LIST_REPLIES = [actions.addContactSuccess, actions.deleteContactSuccess];
/**
 * None of these actions carries a contact list, so the state can only catch up through another
 * load. They also cancel a first load that is under way, as it may have been answered before the
 * change.
 */
const LIST_CHANGES = [
  actions.chatRegisterSuccess,
  actions.blockContactSuccess,
  actions.unblockContactSuccess,
];

/**
 * This epic has no emptyReply, so a 404 ends in getContactsFailure, which the registration below
 * waits for. With an empty reply here, an unknown guest would never be registered.
 */
const getContactsEpic = createRequestEpic({
  ...contactsRequest,
  triggeringActions: [actions.startGetContacts],
  cancellingActions: [...LIST_REPLIES, ...LIST_CHANGES],
  options: { filter: canLoadLists },
});

/** These changes need a registered guest, so here a 404 means that the guest has no contacts. */
const reloadContactsEpic = createRequestEpic({
  ...contactsRequest,
  emptyReply: [],
  triggeringActions: LIST_CHANGES,
  cancellingActions: LIST_REPLIES,
  options: { filter: canLoadLists, throttle: { time: 0 } },
});

/** The chat server answers 404 for a guest whom it does not know yet. */
const registerChatUserOnContactFailureEpic = createWriteEpic({
  name: 'registerChatUserOnContactFailureEpic',
  triggeringActions: [actions.getContactsFailure],
  type: 'postJson',
  apiPath: `${CHAT_PATH}/register`,
  apiOptions: (_action, state) => jsonBody('mobile', { fidelioId: principalOf(state) }),
  options: {
    // Crew and sessions without a user principal are not registered, and other failures, such as a
    // 500, stay plain failures. A 404 in the reload becomes an empty list and does not get here,
    // so a registration cannot lead to another one in a loop.
    filter: ({ error }, state) => error.status === 404 && !isCrew(state) && Boolean(userInfoPrincipal(state)),
  },
  // This action is one of LIST_CHANGES, so it also starts the reload of the contacts.
  successActionCreator: () => actions.chatRegisterSuccess(),
  // The contacts stay unloaded, which the screens show as a failure.
  failureActionCreator: () => null,
  waitingIdentifier: WAITING_KEYS.REGISTER_CHAT_USER,
});

/**
 * A failure here does not register the guest; only a failed load of the contacts does.
 */
const getChatUserEpic = createRequestEpic({
  name: 'getChatUser',
  triggeringActions: [actions.startGetChatUser],
  apiPath: (_action, state) => chatUserPath(state),
  options: { filter: canLoadLists },
  successActionCreator: user => actions.getChatUserSuccess(user),
  failureActionCreator: error => actions.getChatUserFailure(error),
  waitingIdentifier: WAITING_KEYS.GET_CHAT_USER,
});

/**
 * A search that the server answers with 404 counts as a success with an empty list, because of
 * emptyReply.
 */
const searchChatUsersEpic = createRequestEpic({
  name: 'searchChatUsers',
  triggeringActions: [actions.startSearchChatUsers],
  // Late results would change the mode of whatever the guest has gone on to.
  cancellingActions: [locationChanged, actions.clearChatSearch, actions.toggleChatMode],
  // The encoding keeps the typed text inside the one parameter: "a&b" goes out as match=a%26b and
  // does not begin a second parameter.
  apiPath: ({ payload }) => `${CHAT_PATH}/users?match=${encodeURIComponent(payload)}`,
  options: { throttle: { time: 0 } },
  emptyReply: [],
  successActionCreator: (reply: Contacts) => actions.searchUsersSuccess(readContacts(reply)),
  failureActionCreator: error => actions.searchUsersFailure(error),
  waitingIdentifier: WAITING_KEYS.SEARCH_CHAT_USERS,
});

const addContactEpic = createWriteEpic({
  name: 'addContact',
  triggeringActions: [actions.startAddContact],
  key: byContact,
  type: 'putJson',
  // A missing allowBlocked is sent as false, not as the word undefined.
  apiPath: (action, state) => `${contactPath(action, state)}?allowBlocked=${Boolean(action.allowBlocked)}`,
  successActionCreator: (reply: Contacts | typeof NO_CONTENT, _state, { contactId }) => {
    // Deleting can do without a list in the reply, but adding cannot: the request knows the new
    // contact only by its id, which is not enough to build an entry.
    if (reply === NO_CONTENT) throw new TypeError('The server has sent no contacts');
    return actions.addContactSuccess(readContacts(reply), contactId);
  },
  failureActionCreator: error => actions.addContactFailure(error),
  waitingIdentifier: WAITING_KEYS.ADD_CONTACT,
});

/**
 * Looks the new contact up in the list that the action carries, not in the state. If the list
 * lacks it, addContactFailure follows the success, so one request can lead to both actions.
 */
const addSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    filter(actions.addContactSuccess.match),
    map(({ contacts, newContactId }) => {
      const contact = findContact(contacts, newContactId);
      return contact
        ? openSuccessToast(formatMessage(messages.addContactSuccess, { name: prettify(contact.name) }))
        : actions.addContactFailure(new Error('Failed to find new contact name'));
    }),
  );

/**
 * With contacts a, b and c in the state, a reply without a body to the deletion of b leaves a and
 * c. Contacts that have not been loaded count as an empty list.
 */
const deleteContactEpic = createWriteEpic({
  name: 'deleteContact',
  triggeringActions: [actions.startDeleteContact],
  key: byContact,
  type: 'deleteJson',
  apiPath: contactPath,
  // A reply without a body does not tell which contacts are left.
  successActionCreator: (reply: Contacts | typeof NO_CONTENT, state, { contactId }) =>
    actions.deleteContactSuccess(
      reply === NO_CONTENT
        ? (contacts(state) ?? []).filter(({ fidelioId }) => fidelioId !== contactId)
        : readContacts(reply),
    ),
  failureActionCreator: error => actions.deleteContactFailure(error),
  waitingIdentifier: WAITING_KEYS.DELETE_CONTACT,
});

/**
 * The reply is ignored. The list gets its new blocked mark from the reload that
 * blockContactSuccess triggers.
 */
const blockContactEpic = createWriteEpic({
  name: 'blockContact',
  triggeringActions: [actions.startBlockContact],
  key: byContact,
  type: 'putJson',
  apiPath: ({ contactId }, state) => `${blockingPath(contactId, state)}/block`,
  successActionCreator: () => actions.blockContactSuccess(),
  failureActionCreator: error => actions.blockContactFailure(error),
  waitingIdentifier: WAITING_KEYS.BLOCK_CONTACT,
});

/**
 * Works like blocking, including the reload after the success.
 */
const unblockContactEpic = createWriteEpic({
  name: 'unblockContact',
  triggeringActions: [actions.startUnblockContact],
  key: byContact,
  type: 'putJson',
  apiPath: ({ contactId }, state) => `${blockingPath(contactId, state)}/unblock`,
  successActionCreator: () => actions.unblockContactSuccess(),
  failureActionCreator: error => actions.unblockContactFailure(error),
  waitingIdentifier: WAITING_KEYS.UNBLOCK_CONTACT,
});

/**
 * The epics depend on each other only through actions. Without reloadContactsEpic in this list,
 * for example, blocking would still succeed but the contacts would not be loaded again.
 */
export const contactEpics: readonly AppEpic[] = [
  getContactsEpic,
  reloadContactsEpic,
  registerChatUserOnContactFailureEpic,
  getChatUserEpic,
  searchChatUsersEpic,
  addContactEpic,
  addSuccessEpic,
  deleteContactEpic,
  blockContactEpic,
  unblockContactEpic,
];
