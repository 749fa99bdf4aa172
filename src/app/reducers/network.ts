import { createReducer } from '@reduxjs/toolkit';
import { updateNetworkState } from '~/core/actions/app';
import type { NetworkState } from '~/core/constants/states';

export const network = createReducer<NetworkState | null>(null, builder =>
  builder.addCase(updateNetworkState, (_state, { payload }) => payload),
);
