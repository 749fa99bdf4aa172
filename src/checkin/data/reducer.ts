import { createReducer } from '@reduxjs/toolkit';
import { getOlciDataSuccess } from '~/core/actions/checkin';
import type { AccountState } from '~/state/types/account';

/** What a reply leaves out stays as it was, unless the reply brings the document of another booking. */
export const olci = createReducer<AccountState['olci']>({}, builder =>
  builder.addCase(getOlciDataSuccess, (state, { olciData }) => {
    const { checkin } = olciData;
    const isOtherBooking = checkin && checkin.bookingNumber !== state.checkin?.bookingNumber;
    return isOtherBooking ? olciData : { ...state, ...olciData };
  }),
);
