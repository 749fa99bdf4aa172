/*
 * Renders the tab selector that switches between the inbox and the chat, each with its unread
 * count as a badge. The current tab is derived from the route, and a press replaces the route, so
 * the component keeps no selection of its own.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useRoute } from 'wouter';
import { navigateReplace } from '~/core/actions/navigation';
import { nameWithUnread } from '~/frame/header/nameWithUnread';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { isFeatureOn } from '~/state/app';
import { chatUnreadCountMapSum } from '~/state/messaging/chat';
import { unreadInboxCount } from '~/state/messaging/inbox';
import { Text } from '~/widgets/Text';
import { BadgedTabSelector } from '~/widgets/tabs/BadgedTabSelector';

/**
 * Positions must match the indexes given to `tab` below: 0 is the inbox, 1 the chat.
 */
const PATHS = ['/inbox', '/chat'];

const tab = (index: number, name: Message, count: number) => ({
  index,
  tabProps: { tab: <Text message={name} />, 'aria-label': nameWithUnread(name, count) },
  badgeProps: { badgeContent: count },
});

export const InboxChatTabsSubHeader = () => {
  const dispatch = useDispatch();
  // The optional wildcard matches `/chat` itself as well as deeper paths such as `/chat/contacts`.
  const [isChat] = useRoute('/chat/*?');
  const hasChat = useSelector(isFeatureOn('CHAT'));
  const inbox = tab(0, messages.inbox, useSelector(unreadInboxCount));
  // Read even when the chat tab is hidden, because hooks must run on each render.
  const chat = tab(1, messages.chat, useSelector(chatUnreadCountMapSum));
  return (
    <BadgedTabSelector
      current={isChat ? 1 : 0}
      options={hasChat ? [inbox, chat] : [inbox]}
      toggle={index => dispatch(navigateReplace(PATHS[index] ?? '/inbox'))}
    />
  );
};
