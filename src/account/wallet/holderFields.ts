import { plainName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { PassField } from '~/widgets/cards/PassFields';

/** The first two fields of every ticket: the holder's name, and the ticket's number out of the total. */
export const holderFields = (
  guest: { firstName?: string; lastName?: string },
  index: number,
  total: number,
): PassField[] => [
  { label: messages.guestName, value: plainName(guest) },
  { label: messages.ticket, value: formatMessage(messages.countTicket, { index: index + 1, total }) },
];
