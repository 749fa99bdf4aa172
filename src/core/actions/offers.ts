import { createAction } from '@reduxjs/toolkit';
import type { OfferDetails } from '~/state/types/account';
import type { RequestFailure } from '../api/types';

/** Loads the gift offer with this id. */
export const fetchOfferData = createAction<string>('account/offer/fetchOfferData');
export const fetchOfferSuccess = createAction<OfferDetails>('account/offers/fetchOfferSuccess');
export const fetchOfferFailure = createAction<{ error: RequestFailure; offerId: string }>(
  'account/offers/fetchOfferFailure',
);
export const resetOffer = createAction('account/offers/resetOffer');
