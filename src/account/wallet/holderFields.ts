import { joinTexts } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { PassField } from '~/widgets/cards/PassFields';

/** The first two fields of every ticket: whose it is, and which one of how many. */
export const holderFields = (
  guest: { firstName?: string; lastName?: string },
  index: number,
  total: number,
): PassField[] => [
  { label: messages.guestName, value: joinTexts(' ', guest.firstName, guest.lastName) },
  { label: messages.ticket, value: formatMessage(messages.countTicket, { index: index + 1, total }) },
];
