/*
 * Keeps the error flag that `submitContributionFailure` sets to its payload, so dispatching it
 * with `false` clears an error, while `reset` returns to the initial `null`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import type { AccountState } from '~/state/types/account';

const noError: AccountState['crewAppreciation'] = { error: null };

export const crewAppreciation = createReducer(noError, builder =>
  builder
    .addCase(crewAppreciationSubmitActions.submitContributionFailure, (_state, { payload }) => ({
      error: payload,
    }))
    .addCase(crewAppreciationModalActions.reset, () => noError),
);
