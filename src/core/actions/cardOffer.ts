import { createAction } from '@reduxjs/toolkit';

/** The id of the card offer that the guest chose. */
export const startInstantCredit = createAction<string>('startInstantCredit');
export const submitInstantCredit = createAction<{ session: unknown; offer: unknown }>('submitInstantCredit');
export const creditEncryptionSuccess = createAction('creditEncryptionSuccess');
