/*
 * Keeps the latest keycard and tour tickets: each successful reply replaces the former value as a
 * whole, and every other action, a failure included, leaves it as it was.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchDigitalKeycardSuccess } from '~/core/actions/account';
import { getShorexTicketSuccess } from '~/core/actions/shorex';
import type { AccountState } from '~/state/types/account';
import type { ShorexState } from '~/state/types/shorex';

export const digitalKeycard = createReducer<AccountState['digitalKeycard']>(null, builder =>
  builder.addCase(fetchDigitalKeycardSuccess, (_state, { payload }) => payload),
);

export const shorexTicket = createReducer<ShorexState['shorexTicket']>([], builder =>
  builder.addCase(getShorexTicketSuccess, (_state, { payload }) => payload),
);
