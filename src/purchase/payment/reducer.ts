import { createReducer } from '@reduxjs/toolkit';
import { saveGatewayInformation } from '~/core/actions/purchase';
import type { AppState } from '~/state/types/app';

export const purchasing = createReducer<AppState['purchasing']>({ info: {} }, builder =>
  builder.addCase(saveGatewayInformation, (_state, { info }) => ({ info })),
);
