import type { ChatContact } from '../types/chat';

/** The chat server sends names in this form: "Ann | Lee". */
const PART_SEPARATOR = ' | ';

type Name = string | null | undefined;

/** The first letter of each part. */
export const getInitials = (name: Name): readonly string[] =>
  (name ?? '')
    .split(PART_SEPARATOR)
    .map(part => part.charAt(0))
    .filter(Boolean);

export const prettify = (name: Name) => (name ?? '').replace(/\s*\|\s*/, ' ');

/** The participant who is not the given principal. */
export const findOther = (participants: readonly string[], principal: string) =>
  participants.find(participant => participant !== principal);

export const findContact = (contacts: readonly ChatContact[] | null | undefined, principal: string | null) =>
  contacts?.find(({ fidelioId }) => fidelioId === principal);
