/*
 * Fetches a gift offer when the screen asks for it and turns the outcome into an action for the
 * stored list. The offer's id is the triggering action's payload and serves as key, as path
 * segment and as the id of both outcomes.
 */
import { fetchOfferData, fetchOfferFailure, fetchOfferSuccess } from '~/core/actions/offers';
import { path } from '~/core/api/path';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { withTexts } from '~/core/helpers/shape';
import { offerDetails } from '~/state/account/account';
import type { OfferDetails } from '~/state/types/account';

const TEXTS = ['offerTitle', 'offerMessage', 'offer', 'firstName', 'lastName', 'location', 'terms'] as const;

const getOffer = createRequestEpic({
  name: 'getOfferData',
  triggeringActions: [fetchOfferData],
  key: ({ payload }) => payload,
  apiPath: ({ payload }) => path`/guest/v1.0.0/offer/${payload}`,
  options: {
    // Only an entry with a title counts as loaded. A failed one holds just an id and an error, so
    // it can be requested again.
    filter: ({ payload }, state) =>
      !offerDetails(state)?.some(({ offerId, offerTitle }) => offerId === payload && offerTitle),
    // The screen asks again after each failure.
    throttle: { keepsAfterFailure: true },
  },
  // The id comes after the spread, so the one that was asked for overrides any in the reply. The
  // reducer recognises a loaded entry by its undefined `error`.
  successActionCreator: (reply: OfferDetails, _state, { payload: offerId }) =>
    fetchOfferSuccess({ ...withTexts(reply, TEXTS), offerId, error: undefined }),
  failureActionCreator: (error, _state, { payload: offerId }) => fetchOfferFailure({ error, offerId }),
});

export const offerEpics = [getOffer];
