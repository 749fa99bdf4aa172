/*
 * Shows the guest's contacts or the results of a guest search, depending on the chat mode. Both
 * lists come from the same selector, so only the heading, the plus icon and the effect of a press
 * differ. A press on a contact opens the conversation, while a press on a search result adds that
 * guest to the contacts.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setActiveConversation, startAddContact, startCreateConversation } from '~/core/actions/chat';
import { navigatePush } from '~/core/actions/navigation';
import { CHAT_MODES } from '~/core/constants/chat';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { messages } from '~/messages/messages';
import { chatCurrentConversationCreatedId, chatMode } from '~/state/messaging/chat';
import { contactsWithInitials, convoListWithName } from '~/state/messaging/conversations';
import type { ListedContact } from '~/state/types/chat';
import { isWaitingFor } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { Text } from '~/widgets/Text';
import { Body2, Body3Bold, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { ChatList, RowButton } from '../ChatListItem';
import { conversationPath } from '../conversationPath';
import { ContactRow } from './ContactRow';

/** Opens the conversation with a contact; where there is none yet, as soon as the server has created it. */
const useOpenConversation = () => {
  const dispatch = useDispatch();
  const conversations = useSelector(convoListWithName);
  const createdId = useSelector(chatCurrentConversationCreatedId);

  // A press can only ask for a new conversation; its id arrives later through the state. The
  // effect depends on that id, so drawing the list again with the same id does not navigate twice.
  useEffect(() => {
    if (!createdId) return;
    dispatch(setActiveConversation(createdId));
    dispatch(navigatePush(conversationPath(createdId)));
  }, [dispatch, createdId]);

  return ({ fidelioId }: ListedContact) => {
    // While the conversations are not loaded there is nothing to search, and the press asks for a
    // new conversation.
    const existing = conversations?.find(({ otherUserPrincipal }) => otherUserPrincipal === fidelioId);
    dispatch(existing ? navigatePush(conversationPath(existing.id)) : startCreateConversation(fidelioId));
  };
};

const Contacts = ({ isSearch }: { isSearch: boolean }) => {
  const dispatch = useDispatch();
  const listed = useSelector(contactsWithInitials);
  // Called in search mode too, where its result goes unused, because React needs the same hooks on
  // every render.
  const openConversation = useOpenConversation();
  // With allowBlocked, the request also permits adding a guest who is blocked.
  const add = ({ fidelioId }: ListedContact) =>
    dispatch(startAddContact({ contactId: fidelioId, allowBlocked: true }));
  const choose = isSearch ? add : openConversation;
  return (
    <>
      {isSearch ? (
        <ScreenReaderOnly>
          <Text message={messages.searchResults} values={{ count: listed.length }} />
        </ScreenReaderOnly>
      ) : (
        <Body3Bold component="h2" color="secondary" margin="1rem 1rem 0.25rem">
          <Text message={messages.myContacts} />:
        </Body3Bold>
      )}
      <ChatList>
        {listed.map(contact => (
          <li key={contact.fidelioId}>
            <RowButton type="button" onClick={() => choose(contact)}>
              <ContactRow contact={contact} isFound={isSearch} />
            </RowButton>
          </li>
        ))}
      </ChatList>
    </>
  );
};

export const ContactResults = () => {
  const mode = useSelector(chatMode);
  const isSearching = useSelector(isWaitingFor(WAITING_KEYS.SEARCH_CHAT_USERS));
  // Every mode other than the two search modes shows the guest's own contacts.
  const content =
    mode === CHAT_MODES.SEARCH_FAILURE ? (
      <Body2 align="center" margin="1.5rem">
        <Text message={messages.noContactsFound} />
      </Body2>
    ) : (
      <Contacts isSearch={mode === CHAT_MODES.SEARCH} />
    );
  // The live region stays in place during a search and only its content goes away, so a screen
  // reader can announce the results when they appear.
  return (
    <PaddingBox bottom={PAGE_END} aria-live="polite">
      <CenteredMaxWidthBox maxWidth="720px">{!isSearching && content}</CenteredMaxWidthBox>
    </PaddingBox>
  );
};
