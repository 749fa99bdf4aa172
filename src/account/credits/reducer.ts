/*
 * Keeps the three credit lists and replaces them together with each successful reply.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchFccSuccess } from '~/core/actions/account';
import type { AccountState } from '~/state/types/account';

/**
 * Has no loaded flag, which tells "nothing fetched yet" from a reply with empty lists.
 */
const noCredits: AccountState['futureCruiseCreditDeposit'] = {
  futureCruiseCredits: [],
  futureCruiseDeposits: [],
  onboardCredits: [],
};

export const futureCruiseCreditDeposit = createReducer(noCredits, builder =>
  builder.addCase(fetchFccSuccess, (_state, { result }) => ({ ...result, loaded: true as const })),
);
