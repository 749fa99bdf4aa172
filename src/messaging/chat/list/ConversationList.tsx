/*
 * Shows the conversations as rows under a fixed link to the chat information, or a notice when
 * there are no rows. Contacts get a row that opens the conversation, while strangers get buttons
 * to add, delete or block them first. The buttons and links only dispatch actions; the epics and
 * the reducer do the rest, and the list changes through the selector. `onRetry` is passed down to
 * the failure notice, so a retry runs the same load as the page.
 */
import { useDispatch, useSelector } from 'react-redux';
import { startAddContact, startBlockContact, startLeaveConversation } from '~/core/actions/chat';
import { navigatePush } from '~/core/actions/navigation';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { messages } from '~/messages/messages';
import { byFleetCode } from '~/settings';
import { chatFailures } from '~/state/messaging/chat';
import { convoListWithName } from '~/state/messaging/conversations';
import type { NamedConversation } from '~/state/types/chat';
import { isWaitingFor } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { ButtonRow } from '~/widgets/button/ButtonRow';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { BRAND_NAMES, ChatHelpText } from '../ChatHelpText';
import { ChatList, ChatListItem, RowButton } from '../ChatListItem';
import { ChatLoadFailed, ChatLoading, LeaveFailed } from '../ChatNotices';
import { conversationPath } from '../conversationPath';
import { areContactsLoading } from '../useChatLoad';
import { ConversationListItem, describeConversation } from './ConversationListItem';

const BrandLogo = byFleetCode({ QEL: Icons.QELLogoSolid, VOQ: Icons.VOQLogoSolid, JEX: Icons.JEXLogoSolid });

const RowLink = styled(AccessibleLink)({ display: 'block', cursor: 'pointer' });
const Actions = styled(ButtonRow)({ padding: '0 0.75rem 1rem 4rem' });

const NewContactActions = ({
  conversation: { id, otherUserPrincipal },
}: {
  conversation: NamedConversation;
}) => {
  const dispatch = useDispatch();
  // Adding and blocking act on the other user, so they take the principal, while deleting acts on
  // the conversation and takes its id. The actions are built during render and dispatched on a
  // press.
  const choices = [
    { text: messages.add, action: startAddContact({ contactId: otherUserPrincipal, allowBlocked: true }) },
    { text: messages.delete, action: startLeaveConversation(id) },
    { text: messages.block, action: startBlockContact(otherUserPrincipal) },
  ];
  return (
    <Actions>
      {choices.map(({ text, action }) => (
        <Button key={text.id} type="button" kind={BUTTON_KINDS.CHAT_DIALOG} onClick={() => dispatch(action)}>
          <Text message={text} />
        </Button>
      ))}
    </Actions>
  );
};

/**
 * A stranger's row is no link, so the list offers no way into the conversation until the guest has
 * added them. Once `isContact` is true, the same conversation renders as a link and the buttons
 * go.
 */
const ConversationRow = ({ conversation }: { conversation: NamedConversation }) => {
  const dispatch = useDispatch();
  const item = <ConversationListItem conversation={conversation} />;
  // A count of 0 or a missing count gives the label for read conversations.
  const label = conversation.unread ? messages.unreadConvoAria : messages.readConvoAria;
  return conversation.isContact ? (
    <li>
      <RowLink
        aria-label={describeConversation(label, conversation)}
        aria-live="polite"
        callback={() => dispatch(navigatePush(conversationPath(conversation.id)))}
      >
        {item}
      </RowLink>
    </li>
  ) : (
    <li>
      {item}
      <NewContactActions conversation={conversation} />
    </li>
  );
};

/**
 * The link to the chat information is a list item of its own before the conversations, so the list
 * has one item more than there are conversations: 3 conversations give 4 items.
 */
const Rows = ({ conversations }: { conversations: readonly NamedConversation[] }) => {
  const dispatch = useDispatch();
  return (
    <PaddingBox bottom={PAGE_END}>
      <LeaveFailed />
      <ChatList>
        <li>
          <RowButton type="button" onClick={() => dispatch(navigatePush('/chat/info'))}>
            <ChatListItem chatHead={<BrandLogo width={24} height={24} />}>
              <Body2 component="span" color="secondary">
                <Text message={messages.learnAboutChat} values={BRAND_NAMES} />
              </Body2>
            </ChatListItem>
          </RowButton>
        </li>
        {conversations.map(conversation => (
          <ConversationRow key={conversation.id} conversation={conversation} />
        ))}
      </ChatList>
    </PaddingBox>
  );
};

/** Shown in place of the rows: the spinner, the failure, or the help for a guest without conversations. */
const NoRows = ({ hasContacts, onRetry }: { hasContacts: boolean; onRetry(): void }) => {
  const isLoadingContacts = useSelector(areContactsLoading);
  const isLoadingList = useSelector(isWaitingFor(WAITING_KEYS.GET_ALL_CONVERSATIONS));
  const hasListFailed = useSelector(chatFailures).conversations;
  // Contacts come first: without them the list cannot be shown, so their loading decides on the
  // spinner. Once they are there, only the list request counts.
  if (hasContacts ? isLoadingList : isLoadingContacts) return <ChatLoading />;
  // At this point nothing relevant is loading. Missing contacts therefore count as a failure even
  // when the list request itself went well, and the help below is left for a list that loaded and
  // is empty.
  if (hasListFailed || !hasContacts) return <ChatLoadFailed onRetry={onRetry} />;
  return (
    <PagePadding>
      <ContentColumn>
        <ChatHelpText message={messages.chatHelp} />
      </ContentColumn>
    </PagePadding>
  );
};

export const ConversationList = ({ onRetry }: { onRetry(): void }) => {
  usePageTitle(messages.messages, messages.chat);
  // Null means that the contacts are not there yet, an empty array that there are no
  // conversations. Both lead to `NoRows`, which tells them apart by `hasContacts`. Stored rows
  // stay visible during a reload or after a failed one, because neither flag is looked at while
  // the list has entries.
  const conversations = useSelector(convoListWithName);
  return (
    <PageBody>
      {conversations?.length ? (
        <Rows conversations={conversations} />
      ) : (
        <NoRows hasContacts={conversations !== null} onRetry={onRetry} />
      )}
    </PageBody>
  );
};
