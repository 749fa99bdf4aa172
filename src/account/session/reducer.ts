import { createReducer } from '@reduxjs/toolkit';
import { updateNetworkState } from '~/core/actions/app';
import { loginSuccess } from '~/core/actions/session';
import { NETWORK_STATES } from '~/core/constants/states';

/** Whether the guest has been aboard: the phone has joined the ship's network, or the ship knows the guest. */
export const hasConnectedToShip = createReducer(false, builder =>
  builder
    .addCase(updateNetworkState, (state, { payload }) => state || payload === NETWORK_STATES.SHIP)
    .addCase(loginSuccess, (state, { user }) => state || Boolean(user.shipCode)),
);
