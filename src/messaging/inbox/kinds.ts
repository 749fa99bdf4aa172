import type { InboxType } from '~/core/constants/inbox';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { IconKey } from '~/widgets/icons/Icons';

/** The icon of each kind of message, with its text for screen readers. */
export const INBOX_KINDS: Readonly<Record<InboxType, { icon: IconKey; label: Message }>> = {
  announcement: { icon: 'News', label: messages.inboxAnnouncement },
  invitation: { icon: 'Inbox', label: messages.inboxInvitation },
  offer: { icon: 'Price', label: messages.inboxOffer },
  marketing_offer: { icon: 'Gift', label: messages.inboxOffer },
  reminder: { icon: 'Bell', label: messages.inboxReminder },
  ship: { icon: 'Ship', label: messages.inboxShipnotice },
  message: { icon: 'Bell', label: messages.inboxReminder },
  eu_crew_appreciation: { icon: 'Heart', label: messages.crewAppreciation },
};
