/*
 * Combines two feature flags and two unread counts into one header link. A feature that is
 * switched off adds nothing to the number, and without either feature there is no link.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { appFeatureFlags } from '~/state/app';
import { chatUnreadCountMapSum } from '~/state/messaging/chat';
import { unreadInboxCount } from '~/state/messaging/inbox';
import { Icons } from '~/widgets/icons/Icons';
import { CountBadge } from '~/widgets/info/CountBadge';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { nameWithUnread } from './nameWithUnread';

/** Leads to the chat or the inbox, with the number of unread messages. */
export const MessagesLink = () => {
  const dispatch = useDispatch();
  // Missing flags count as switched off.
  const { CHAT = false, INBOX = false } = useSelector(appFeatureFlags) ?? {};
  const unreadInbox = useSelector(unreadInboxCount);
  const unreadChat = useSelector(chatUnreadCountMapSum);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!CHAT && !INBOX) return null;

  // With both features on, 2 unread in the inbox and 3 in the chat give 5.
  const count = (INBOX ? unreadInbox : 0) + (CHAT ? unreadChat : 0);
  const Drawing = INBOX ? Icons.Bell : Icons.Chat;
  return (
    <AccessibleLink
      aria-label={nameWithUnread(CHAT ? messages.chat : messages.inbox, count)}
      callback={() => dispatch(navigatePush(CHAT ? '/chat' : '/inbox'))}
    >
      <CountBadge count={count}>
        <Drawing width={28} height={28} color="white" />
      </CountBadge>
    </AccessibleLink>
  );
};
