/*
 * Draws one contact as a row of a chat list, both for the guest's own contacts and for search
 * results.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { ListedContact } from '~/state/types/chat';
import { IconPrimary } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { ChatListItem } from '../ChatListItem';

interface ContactRowProps {
  contact: ListedContact;
  /** A search result, which a press adds to the contacts. */
  isFound?: boolean;
}

/**
 * The row handles no press itself; the list around it does. The plus icon is therefore only a
 * picture, and the hidden text tells screen reader users that the row is a new contact.
 */
export const ContactRow = ({ contact: { blocked, fullName, initials }, isFound }: ContactRowProps) => (
  <ChatListItem
    chatHead={initials.join('')}
    button={
      isFound && (
        <IconPrimary IconComponent={<Icons.Plus />} background="gray" width={32} height={32} padding={7} />
      )
    }
  >
    <Body2 component="span" color="black">
      {blocked ? `${fullName} (${formatMessage(messages.blocked)})` : fullName}
    </Body2>
    {isFound && (
      <ScreenReaderOnly component="span">
        <Text message={messages.newContact} />
      </ScreenReaderOnly>
    )}
  </ChatListItem>
);
