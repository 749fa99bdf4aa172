/*
 * Renders the content of one conversation row, with initials, name, time and a one-line preview,
 * and builds the matching label for screen readers. Both take the preview from the same helper, so
 * a text hidden on screen is not read aloud either. The list and the delete screen share these
 * parts.
 */
import { formatTime } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { NamedConversation } from '~/state/types/chat';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CutText } from '~/widgets/typography/CutText';
import { Body2, Body3, Body4 } from '~/widgets/typography/Typography';
import { ChatListItem } from '../ChatListItem';

/**
 * The name and the time share the first line, and the last child spans both columns below, so the
 * preview has to stay last. The repeated `&&&` raises the specificity so that the unread style
 * wins over the colour and weight of the text components.
 */
const Lines = styled('span')<{ $isUnread: boolean }>(({ $isUnread }) => ({
  display: 'grid',
  gridTemplateColumns: '1fr auto',
  alignItems: 'baseline',
  gap: '2px 0.75rem',
  '& > :last-child': { gridColumn: '1 / -1' },
  ...($isUnread && { '&&& > *': { color: theme.primary, fontWeight: 700 } }),
}));

/** What a stranger has written stays hidden until the guest adds them. */
const previewOf = ({ blocked, isContact, lastMessage }: NamedConversation) => {
  // Blocking is checked first, so a blocked contact shows the notice and not their last message.
  if (blocked) return formatMessage(messages.blocked);
  return isContact ? lastMessage?.encryptedMessage : formatMessage(messages.newContactAlert);
};

/** A row's label for screen readers. */
export const describeConversation = (message: Message, conversation: NamedConversation) =>
  formatMessage(message, {
    fullName: conversation.fullName,
    encryptedMessage: previewOf(conversation),
    formattedTime: conversation.lastMessage?.formattedTime.toFormat('h:mm'),
  });

export const ConversationListItem = ({ conversation }: { conversation: NamedConversation }) => (
  <ChatListItem chatHead={conversation.initials.join('')}>
    <Lines $isUnread={Boolean(conversation.unread)}>
      <Body2 component="span" color="black">
        {conversation.fullName}
      </Body2>
      <Body4 component="time">{formatTime(conversation.lastMessage?.formattedTime)}</Body4>
      <Body3 component="span">
        <CutText>{previewOf(conversation)}</CutText>
      </Body3>
    </Lines>
  </ChatListItem>
);
