import { createAction } from '@reduxjs/toolkit';

/** The id of the card offer that the guest chose. */
export const startInstantCredit = createAction<string>('startInstantCredit');
export const submitInstantCredit = createAction<{ session: unknown; offer: unknown }>('submitInstantCredit');
export const creditEncryptionSuccess = createAction('creditEncryptionSuccess');

/** A guest who wants the offer but has to sign in or link a booking first is led there afterwards. */
export const barclaysRerouteActions = { reset: createAction('app/barclays/reset') };

export const barclaysApplicationActions = {
  /** The request for the guest's contact details has ended, with or without them. */
  setFetchedContact: createAction<boolean>('app/application/setFetchedContact'),
};
