import { createReducer } from '@reduxjs/toolkit';
import { getOlciDataSuccess } from '~/core/actions/checkin';
import type { AccountState } from '~/state/types/account';

export const olci = createReducer<AccountState['olci']>({}, builder =>
  builder.addCase(getOlciDataSuccess, (state, { olciData }) => ({ ...state, ...olciData })),
);
