import { createAction } from '@reduxjs/toolkit';
import type { CardOfferSession } from '~/state/types/app';

/** The id of the card offer that the guest chose. */
export const startInstantCredit = createAction<string>('startInstantCredit');
export const creditEncryptionSuccess = createAction('creditEncryptionSuccess');

/** These two actions name the secret `session`, because that name is masked in logs and error reports. */
export const submitInstantCredit = createAction<{ session: string; offer: string }>('submitInstantCredit');
export const submitInstantCreditForm = createAction<{ session: CardOfferSession; offerId: string }>(
  'submitInstantCreditForm',
);

/** Remembers the offer while the guest signs in or links a booking, so that it opens afterwards. */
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
  /** Also cancels a request of the card offer that is still waiting or running. */
  reset: createAction('app/application/reset'),
};
