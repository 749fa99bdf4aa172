import { createReducer } from '@reduxjs/toolkit';
import { updateNetworkState, waitForNetworkCheck } from '~/core/actions/app';
import { NETWORK_STATES, type NetworkState } from '~/core/constants/states';

export const network = createReducer<NetworkState | null>(null, builder =>
  builder.addCase(updateNetworkState, (_state, { payload }) => payload),
);

export const settledNetwork = createReducer<NetworkState | null>(null, builder =>
  builder.addCase(updateNetworkState, (state, { payload }) =>
    payload === NETWORK_STATES.PENDING ? state : payload,
  ),
);

/** The names of the requests that wait for the end of a check. Meanwhile no screen takes them for failed. */
export const waitingForCheck = createReducer<readonly string[]>([], builder =>
  builder
    .addCase(waitForNetworkCheck, (names, { payload }) => [...names, payload])
    .addCase(updateNetworkState, (names, { payload }) => (payload === NETWORK_STATES.PENDING ? names : [])),
);
