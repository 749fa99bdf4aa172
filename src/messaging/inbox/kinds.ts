import {
  INBOX_TYPE_ANNOUNCEMENT,
  INBOX_TYPE_CREW_APPRECIATION,
  INBOX_TYPE_INVITATION,
  INBOX_TYPE_MARKETING_OFFER,
  INBOX_TYPE_MESSAGE,
  INBOX_TYPE_OFFER,
  INBOX_TYPE_REMINDER,
  INBOX_TYPE_SHIP,
} from '~/core/constants/inbox';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { IconKey } from '~/widgets/icons/Icons';

/** The icon of each kind of message, with its text for screen readers. */
export const INBOX_KINDS: Readonly<Record<string, { icon: IconKey; label: Message | undefined }>> = {
  [INBOX_TYPE_ANNOUNCEMENT]: { icon: 'News', label: messages.inboxAnnouncement },
  [INBOX_TYPE_INVITATION]: { icon: 'Inbox', label: messages.inboxInvitation },
  [INBOX_TYPE_OFFER]: { icon: 'Price', label: messages.inboxOffer },
  [INBOX_TYPE_MARKETING_OFFER]: { icon: 'Gift', label: messages.inboxOffer },
  [INBOX_TYPE_REMINDER]: { icon: 'Bell', label: messages.inboxReminder },
  [INBOX_TYPE_SHIP]: { icon: 'Ship', label: messages.inboxShipnotice },
  [INBOX_TYPE_MESSAGE]: { icon: 'Bell', label: messages.inboxReminder },
  [INBOX_TYPE_CREW_APPRECIATION]: { icon: 'Heart', label: messages.crewAppreciation },
};
