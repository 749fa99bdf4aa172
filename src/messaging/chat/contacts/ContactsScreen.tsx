/*
 * Loads the contacts and shows them either as a plain list or as the list for editing. The first
 * load, a pull to refresh and the retry button share one function.
 */
import { useDispatch, useSelector } from 'react-redux';
import { startGetContacts, turnOffSearchMode } from '~/core/actions/chat';
import { messages } from '~/messages/messages';
import { chatIsEditing, contacts } from '~/state/messaging/chat';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { PageBody } from '~/widgets/page/PageBody';
import { ChatLoadFailed, ChatLoading } from '../ChatNotices';
import { areContactsLoading, useChatLoad } from '../useChatLoad';
import { ContactResults } from './ContactResults';
import { EditContactsList } from './EditContactsList';

export const ContactsScreen = () => {
  const dispatch = useDispatch();
  const isEditing = useSelector(chatIsEditing);
  // An empty list counts as loaded, so a guest without contacts does not see the failure notice.
  const isLoaded = Boolean(useSelector(contacts));
  const isLoading = useSelector(areContactsLoading);
  usePageTitle(isEditing ? messages.editContacts : messages.contacts, messages.chat);

  const load = () => dispatch(startGetContacts());
  useChatLoad(load);
  usePullRefresh('onRefresh', () => {
    load();
    dispatch(turnOffSearchMode());
  });

  // Both notices appear only while there is no list, so a later load that is slow or fails leaves
  // the contacts on the screen.
  if (!isLoaded)
    return <PageBody>{isLoading ? <ChatLoading /> : <ChatLoadFailed onRetry={load} />}</PageBody>;
  return <PageBody>{isEditing ? <EditContactsList /> : <ContactResults />}</PageBody>;
};
