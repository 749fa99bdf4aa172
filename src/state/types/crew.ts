import type { PartyMember } from './party';

export interface GuestExcursion {
  name?: string;
  dateDprt?: string;
  timeDprt?: string;
  idTourDprt?: string | number;
  type: 'waiting' | 'booked';
}

export interface GuestExcursions {
  userID: string;
  booked: number;
  waiting: number;
  excursions: readonly GuestExcursion[];
}

/** The state of crew mode, in which a crew member helps a guest. */
export interface CrewState {
  /** Every guest on board, to choose from. */
  users: readonly { label: string; userID: string }[];
  selectedUsers: {
    primaryUser?: readonly PartyMember[];
    additionalUsers: readonly PartyMember[];
    principal: string | null;
  };
  userSchedule: { guestExcursions: readonly GuestExcursions[]; loaded: boolean };
  /** Set while a crew member is signed in. */
  status: { status: string } | null;
  error: unknown;
}
