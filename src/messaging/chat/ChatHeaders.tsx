/*
 * Builds the headers of the conversation list, the contacts and a single conversation on one
 * shared bar. The two list headers read the same edit flag from the store, and the button they
 * share toggles it. That flag decides the button's text and which other controls are shown, so a
 * header and the list below it can follow one mode without passing props.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toggleChatMode } from '~/core/actions/chat';
import { navigatePush } from '~/core/actions/navigation';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatIsEditing, contacts } from '~/state/messaging/chat';
import { chatConversationPartnerName, convoListWithName } from '~/state/messaging/conversations';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Icons } from '~/widgets/icons/Icons';
import { HeaderBar } from '~/widgets/layout/HeaderBar';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { H3 } from '~/widgets/typography/Typography';
import { ContactSearchForm } from './contacts/ContactSearchForm';

/** The bar is lower than the app's own, so that the keyboard leaves room for the messages. */
const Panel = styled('div')({
  background: theme.white,
  borderBottom: `1px solid ${theme.dividerColor}`,
  '& > div:first-of-type': { height: '56px', maxWidth: '720px', margin: '0 auto' },
});

interface ChatHeaderProps {
  title: string;
  left?: ReactNode;
  right?: ReactNode;
  children?: ReactNode;
}

/**
 * The children go below the bar but inside the panel, so they share its background and lie above
 * its bottom border.
 */
const ChatHeader = ({ title, left, right, children }: ChatHeaderProps) => (
  <Panel>
    <HeaderBar
      chat
      variant="subheader"
      left={left}
      center={title && <H3 component="h1">{title}</H3>}
      right={right}
    />
    {children}
  </Panel>
);

const EditButton = styled(Button)({ justifyContent: 'center', marginLeft: '0.25rem' });

/**
 * Names the mode change that a press brings: Cancel while editing, Edit otherwise. Without
 * `label`, screen readers get this visible text.
 */
const ModeButton = ({ label }: { label?: string }) => {
  const dispatch = useDispatch();
  const text = useSelector(chatIsEditing) ? messages.cancel : messages.edit;
  return (
    <EditButton
      type="button"
      kind={BUTTON_KINDS.MODEST}
      buttonWidth="65px"
      normalCase
      aria-label={label}
      onClick={() => dispatch(toggleChatMode())}
    >
      {titleCase(formatMessage(text))}
    </EditButton>
  );
};

const ContactsLink = styled(AccessibleLink)({ marginRight: '1rem' });
const PlusSign = styled(Icons.Plus)({ margin: '0 0 10px -5px' });

export const ConversationListHeader = () => {
  const dispatch = useDispatch();
  const isEditing = useSelector(chatIsEditing);
  // A list that is null or undefined counts as empty. The button below also shows while editing,
  // because otherwise deleting the last conversation would take away the way out of edit mode.
  const hasConversations = Boolean(useSelector(convoListWithName)?.length);
  const modes = [formatMessage(messages.select), formatMessage(messages.edit)];
  // The first entry is the mode in force: select and edit normally, edit and select while editing.
  // `reverse` changes the array in place, which is harmless because `modes` is built anew on each
  // render.
  const [currentMode, otherMode] = isEditing ? modes.reverse() : modes;
  return (
    <ChatHeader
      title={formatMessage(messages.messages)}
      left={
        (hasConversations || isEditing) && (
          <ModeButton label={formatMessage(messages.editButtonAria, { currentMode, otherMode })} />
        )
      }
      right={
        !isEditing && (
          <ContactsLink
            aria-label={formatMessage(messages.searchGuests)}
            callback={() => dispatch(navigatePush('/chat/contacts'))}
          >
            <Icons.User width={30} height={30} />
            <PlusSign width={16} height={16} />
          </ContactsLink>
        )
      }
    />
  );
};

/**
 * Editing swaps the title and removes the search form, leaving only the Cancel button. As in the
 * conversation list, that button outlives the last entry, so an emptied list can still leave edit
 * mode.
 */
export const ContactsHeader = () => {
  const isEditing = useSelector(chatIsEditing);
  const hasContacts = Boolean(useSelector(contacts)?.length);
  return (
    <ChatHeader
      title={formatMessage(isEditing ? messages.myContacts : messages.searchGuests)}
      left={(hasContacts || isEditing) && <ModeButton />}
    >
      {!isEditing && <ContactSearchForm />}
    </ChatHeader>
  );
};

/**
 * `title` must be a string, so a partner name that is null or undefined needs the fallback.
 */
export const ConversationHeader = () => <ChatHeader title={useSelector(chatConversationPartnerName) ?? ''} />;
