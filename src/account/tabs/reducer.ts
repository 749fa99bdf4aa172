import { createReducer } from '@reduxjs/toolkit';
import { updateAccountPath } from '~/core/actions/account';
import type { AppState } from '~/state/types/app';

/** The part of the account section that was open last. */
export const accountPath = createReducer<AppState['accountPath']>(0, builder =>
  builder.addCase(updateAccountPath, (_state, { path }) => path),
);
