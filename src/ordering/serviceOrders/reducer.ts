/*
 * Stores a reversed copy of the latest stateroom requests; an action without a list empties it.
 */
import { createReducer } from '@reduxjs/toolkit';
import { updateOrderStatus } from '~/core/actions/ordering';
import type { AccountState } from '~/state/types/account';

export const serviceOrders = createReducer<AccountState['ordering']>([], builder =>
  builder.addCase(updateOrderStatus, (_state, { amenities = [] }) => [...amenities].reverse()),
);
