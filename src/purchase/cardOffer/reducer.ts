/*
 * Holds the state of the card offer in two slices that do not touch each other: where the guest is
 * rerouted, and how far the application has come. Actions replace a single field or a whole slice,
 * and a reset puts back the slice's initial object.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { barclaysApplicationActions, barclaysRerouteActions } from '~/core/actions/cardOffer';
import type { CardOfferState } from '~/state/types/app';

const noReroute: CardOfferState['reroute'] = { redirect: false, offer: null };

/**
 * setReRouting changes just the redirect flag and keeps the offer. The payload of setRedirect
 * becomes the whole slice, so it has to carry both fields.
 */
const reroute = createReducer(noReroute, builder =>
  builder
    .addCase(barclaysRerouteActions.setReRouting, (state, { payload }) => ({ ...state, redirect: payload }))
    .addCase(barclaysRerouteActions.setOffer, (state, { payload }) => ({ ...state, offer: payload }))
    .addCase(barclaysRerouteActions.setRedirect, (_state, { payload }) => payload)
    .addCase(barclaysRerouteActions.reset, () => noReroute),
);

const { setError, setFetchedContact, setRedirectStatus, reset } = barclaysApplicationActions;
const noApplication: CardOfferState['application'] = {
  error: false,
  redirectStatus: false,
  fetchedContact: false,
};

const application = createReducer(noApplication, builder =>
  builder
    .addCase(setError, (state, { payload }) => ({ ...state, error: payload }))
    .addCase(setRedirectStatus, (state, { payload }) => ({ ...state, redirectStatus: payload }))
    .addCase(setFetchedContact, (state, { payload }) => ({ ...state, fetchedContact: payload }))
    .addCase(reset, () => noApplication),
);

export const barclays = combineReducers({ reroute, application });
