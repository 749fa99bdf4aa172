/*
 * Holds the venue orders of the latest successful reply, which replaces the earlier list entirely.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchOrdersSuccess } from '~/core/actions/ordering';
import type { OrderingState } from '~/state/types/ordering';

export const orders = createReducer<OrderingState['orders']>([], builder =>
  builder.addCase(fetchOrdersSuccess, (_state, { payload }) => payload),
);
