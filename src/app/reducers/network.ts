import { createReducer } from '@reduxjs/toolkit';
import { updateNetworkState } from '~/core/actions/app';
import { NETWORK_STATES, type NetworkState } from '~/core/constants/states';

export const network = createReducer<NetworkState | null>(null, builder =>
  builder.addCase(updateNetworkState, (_state, { payload }) => payload),
);

export const settledNetwork = createReducer<NetworkState | null>(null, builder =>
  builder.addCase(updateNetworkState, (state, { payload }) =>
    payload === NETWORK_STATES.PENDING ? state : payload,
  ),
);
