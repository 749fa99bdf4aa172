import type { ChatContact } from './types/chat';

/** Servers join the parts of a name so: "Ann | Lee". */
const PART_SEPARATOR = ' | ';

type Name = string | null | undefined;

/** The first letter of each part. */
export const getInitials = (name: Name): readonly string[] =>
  (name ?? '')
    .split(PART_SEPARATOR)
    .map(part => part.charAt(0))
    .filter(Boolean);

export const prettify = (name: Name) => (name ?? '').replace(/\s*\|\s*/, ' ');

/** The one whom the guest talks to. */
export const findOther = (participants: readonly string[], principal: string) =>
  participants.find(participant => participant !== principal);

export const findContact = (contacts: readonly ChatContact[] | null | undefined, principal: string | null) =>
  contacts?.find(({ fidelioId }) => fidelioId === principal);
