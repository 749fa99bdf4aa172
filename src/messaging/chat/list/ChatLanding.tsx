/*
 * Chooses what the chat page shows from the guest's feature state: the conversations, a dialog,
 * the Wi-Fi instructions or a general page about chat. For signed-in guests the chat mode then
 * decides between the list and the delete screen. One load function, which asks for conversations
 * and contacts, serves the page refresh, the first load and the retry button. A change in the
 * unread sum reloads the conversations alone.
 */
import { type ComponentType, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { startGetAllConversations, startGetContacts } from '~/core/actions/chat';
import { CHAT_MODES } from '~/core/constants/chat';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { userFeatureState } from '~/state/featureState';
import { chatMode, chatUnreadCountMapSum } from '~/state/messaging/chat';
import { usePrevious } from '~/widgets/hooks/usePrevious';
import { useChatLoad } from '../useChatLoad';
import { ConversationList } from './ConversationList';
import { DeleteConversationsScreen } from './DeleteConversationsScreen';

const PAGE_ID = 'chat';

const useLoadLists = () => {
  const dispatch = useDispatch();
  return () => {
    dispatch(startGetAllConversations());
    dispatch(startGetContacts());
  };
};

const Conversations = () => {
  const load = useLoadLists();
  useChatLoad(load);
  // Any mode but SELECT leads to the delete screen. A block that fails from a row of the list sets
  // BLOCK_CONTACT_FAILURE, so the guest lands there too, with strangers listed.
  return useSelector(chatMode) === CHAT_MODES.SELECT ? (
    <ConversationList onRetry={load} />
  ) : (
    <DeleteConversationsScreen />
  );
};

const AboutChat = () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />;

/**
 * The Record type demands an entry for each feature state, so a new state does not compile until
 * its content is chosen here.
 */
const CONTENT: Record<FeatureState, ComponentType> = {
  ON_SHIP_AUTH: Conversations,
  OFF_SHIP_AUTH: Conversations,
  NO_NETWORK_AUTH: Conversations,
  ON_SHIP_UNAUTH: RedirectModal,
  ON_SHIP_NO_MATCH: AddBookingModal,
  PRE_BOARDING: WifiInstructions,
  AUTHENTICATED: AboutChat,
  UNAUTHENTICATED: AboutChat,
};

export const ChatLanding = () => {
  const dispatch = useDispatch();
  useFreshAnchorPage(pageRoot, PAGE_ID, useLoadLists());

  const unreadCount = useSelector(chatUnreadCountMapSum);
  // Without an earlier value the count is compared with itself, so the first render starts no
  // load. A later change from 2 to 3 does.
  const earlierCount = usePrevious(unreadCount) ?? unreadCount;
  useEffect(() => {
    if (unreadCount !== earlierCount) dispatch(startGetAllConversations());
  }, [dispatch, unreadCount, earlierCount]);

  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
