import { createReducer } from '@reduxjs/toolkit';
import { clearInvoice, fetchFccSuccess, statementError, updateInvoice } from '~/core/actions/account';
import type { AccountState } from '~/state/types/account';

export const invoice = createReducer<AccountState['invoice']>(null, builder =>
  builder
    .addCase(clearInvoice, () => null)
    .addCase(updateInvoice, (_state, { statement }) => ({ invoice: statement }))
    .addCase(statementError, () => ({ error: true as const })),
);

const noCredits: AccountState['futureCruiseCreditDeposit'] = {
  futureCruiseCredits: [],
  futureCruiseDeposits: [],
  onboardCredits: [],
};

export const futureCruiseCreditDeposit = createReducer(noCredits, builder =>
  builder.addCase(fetchFccSuccess, (_state, { result }) => result),
);
