import { createReducer } from '@reduxjs/toolkit';
import { clearInvoice, statementError, updateInvoice } from '~/core/actions/account';
import type { AccountState } from '~/state/types/account';

export const invoice = createReducer<AccountState['invoice']>(null, builder =>
  builder
    .addCase(clearInvoice, () => null)
    .addCase(updateInvoice, (_state, { statement, bookingId }) => ({ invoice: statement, bookingId }))
    // A statement that is on view outlasts a failure to read it again.
    .addCase(statementError, (state, { bookingId }) =>
      state?.invoice ? state : { error: true as const, bookingId },
    ),
);
