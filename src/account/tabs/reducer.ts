import { createReducer } from '@reduxjs/toolkit';
import { updateAccountPath } from '~/core/actions/account';
import type { AppState } from '~/state/types/app';

/** The index of the account tab that was open last. */
export const accountPath = createReducer<AppState['accountPath']>(0, builder =>
  builder.addCase(updateAccountPath, (_state, { path }) => path),
);
