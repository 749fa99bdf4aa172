/*
 * Makes the conversation in the path the current one and shows its messages. Nothing is drawn
 * until that id has been put into the state, because the loads of the inner components refer to
 * the current conversation. If the state has no partner for the id, a fresh list of conversations
 * is loaded, and the guest goes back to the chat page if that does not help.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  setActiveConversation,
  startGetAllConversations,
  startGetAllMessagesInCurrentConversation,
  startGetContacts,
} from '~/core/actions/chat';
import { Redirect } from '~/frame/routes/Redirect';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userFeatureState } from '~/state/featureState';
import {
  chatConvoList,
  chatCurrentConversationId,
  chatFailures,
  chatMessages,
  contacts,
} from '~/state/messaging/chat';
import {
  chatConversationPartner,
  chatConversationPartnerName,
  chatCurrentConversationIsPaging,
  chatCurrentConversationOpened,
} from '~/state/messaging/conversations';
import { useOnResume } from '~/widgets/hooks/useOnResume';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { PageBody } from '~/widgets/page/PageBody';
import { ChatLoadFailed, ChatLoading } from '../ChatNotices';
import { areContactsLoading, useChatLoad } from '../useChatLoad';
import { MessageList } from './MessageList';

/**
 * Messages are loaded only in this feature state, and without it an unlisted conversation
 * redirects at once.
 */
const useIsAboard = () => useSelector(userFeatureState) === 'ON_SHIP_AUTH';

/** A link may name a conversation that began after the last load. Only a fresh list shows that there is none. */
const UnlistedConversation = () => {
  const dispatch = useDispatch();
  const isAboard = useIsAboard();
  const list = useSelector(chatConvoList);
  // Keeps the list of the first render, so that a different one shows that a load has finished
  // since.
  const [listAtFirst] = useState(list);
  const hasFailed = useSelector(chatFailures).conversations;
  const load = () => dispatch(startGetAllConversations());
  useChatLoad(load);

  // The lists are compared by identity, so a new list with the same content also ends the wait. If
  // it had brought a partner for this id, the parent would show the conversation instead.
  if (!isAboard || list !== listAtFirst) return <Redirect to="/chat" />;
  return hasFailed ? <ChatLoadFailed onRetry={load} /> : <ChatLoading />;
};

const ListedConversation = ({ id }: { id: string }) => {
  const dispatch = useDispatch();
  const isAboard = useIsAboard();
  const name = useSelector(chatConversationPartnerName);
  const hasContacts = Boolean(useSelector(contacts));
  const isLoadingContacts = useSelector(areContactsLoading);
  const isPaging = useSelector(chatCurrentConversationIsPaging);
  const wasOpened = useSelector(chatCurrentConversationOpened);
  const hasMessages = Boolean(useSelector(chatMessages)[id]?.length);
  const hasFailed = useSelector(chatFailures).paging;
  usePageTitle(formatMessage(messages.conversationWithUser, { user: name }), messages.chat);

  // Runs at the start, on resume, on a pull to refresh and on retry. Contacts are requested only
  // while the partner has no name.
  const load = () => {
    if (!name) dispatch(startGetContacts());
    if (isAboard) dispatch(startGetAllMessagesInCurrentConversation());
  };
  useChatLoad(load);
  useOnResume(load);
  usePullRefresh('onRefresh', load);

  // Loading has to be checked before failure, or contacts that are still on their way would look
  // like a failed load. Paging in a conversation that was already opened does not hide its
  // messages.
  if ((isPaging && !wasOpened) || (!hasContacts && isLoadingContacts)) return <ChatLoading />;
  // A failed load of messages shows the notice only if there are none yet; earlier messages stay
  // visible.
  if (!hasContacts || (hasFailed && !hasMessages)) return <ChatLoadFailed onRetry={load} />;
  return <MessageList />;
};

/** The conversation that the path names. It is the current one for as long as this screen shows it. */
export const ConversationMessages = () => {
  const dispatch = useDispatch();
  const id = useScreenRoute().params?.conversationId ?? '';
  const isCurrent = useSelector(chatCurrentConversationId) === id;
  const hasPartner = useSelector(chatConversationPartner) !== null;

  // When the path changes from a to b, the cleanup first sets null and then the effect sets b.
  // Leaving the screen also ends with null.
  useLayoutEffect(() => {
    dispatch(setActiveConversation(id));
    return () => {
      dispatch(setActiveConversation(null));
    };
  }, [dispatch, id]);

  // The children load in their own layout effects, which would run before the one above.
  const [activatedId, setActivatedId] = useState<string>();
  // Effects of one component run in order, so the id is already in the state when this one marks
  // it as activated. The render that follows mounts the children, and their loads find the right
  // conversation.
  useLayoutEffect(() => setActivatedId(id), [id]);
  // After a change of the path the old id is still stored here, so the children are taken away and
  // mounted afresh for the new conversation.
  if (activatedId !== id) return null;

  return (
    <PageBody>{isCurrent && hasPartner ? <ListedConversation id={id} /> : <UnlistedConversation />}</PageBody>
  );
};
