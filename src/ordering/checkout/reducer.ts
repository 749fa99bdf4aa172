/*
 * Holds one order failure at a time: a new one replaces the last, and clearing leaves an empty
 * error object.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearError, saveError } from '~/core/actions/ordering';
import type { OrderingState } from '~/state/types/ordering';

export const orderError = createReducer<OrderingState['orderError']>({}, builder =>
  builder
    .addCase(saveError, (_state, { payload }) => ({ error: payload }))
    .addCase(clearError, () => ({ error: {} })),
);
