import { createReducer } from '@reduxjs/toolkit';
import { olciDefaultGuestSelection, olciGuestSelection } from '~/core/actions/checkin';
import type { AppState } from '~/state/types/app';

const firstGuest: AppState['olci'] = { selectedGuest: 0 };

/** The member of the party who is being checked in. */
export const olci = createReducer(firstGuest, builder =>
  builder
    .addCase(olciGuestSelection, (_state, { guestIndex }) => ({ selectedGuest: Number(guestIndex) }))
    .addCase(olciDefaultGuestSelection, () => firstGuest),
);
