import { createAction } from '@reduxjs/toolkit';
import type { CardOfferSession } from '~/state/types/app';

/** The id of the card offer that the guest chose. */
export const startInstantCredit = createAction<string>('startInstantCredit');
export const creditEncryptionSuccess = createAction('creditEncryptionSuccess');

/** In both of these the secret is named `session`, which keeps it out of logs and error reports. */
export const submitInstantCredit = createAction<{ session: string; offer: string }>('submitInstantCredit');
export const submitInstantCreditForm = createAction<{ session: CardOfferSession; offerId: string }>(
  'submitInstantCreditForm',
);

/** A guest who wants the offer but has to sign in or link a booking first is led there afterwards. */
export const barclaysRerouteActions = {
  setReRouting: createAction<boolean>('app/barclays/setReRouting'),
  setOffer: createAction<string | null>('app/barclays/setOffer'),
  setRedirect: createAction<{ offer: string | null; redirect: boolean }>('app/barclays/setRedirect'),
  reset: createAction('app/barclays/reset'),
};

export const barclaysApplicationActions = {
  setError: createAction<boolean>('app/application/setError'),
  /** The address to open in the phone's browser. */
  setRedirectStatus: createAction<string>('app/application/setRedirectStatus'),
  /** The request for the guest's contact details has ended, with or without them. */
  setFetchedContact: createAction<boolean>('app/application/setFetchedContact'),
  /** Also gives up a request of the card offer that is still waiting or running. */
  reset: createAction('app/application/reset'),
};
