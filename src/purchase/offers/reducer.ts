import { createReducer } from '@reduxjs/toolkit';
import { fetchOfferFailure, fetchOfferSuccess, resetOffer } from '~/core/actions/offers';
import { errorReply } from '~/core/api/failures';
import type { OfferDetails } from '~/state/types/account';

type Offers = readonly OfferDetails[];

const withEntry = (entries: Offers, entry: OfferDetails): Offers => [
  ...entries.filter(({ offerId }) => offerId !== entry.offerId),
  entry,
];

/** The gift offers that the guest has opened. An entry with an `error`, even an empty one, could not be loaded. */
export const offers = createReducer<Offers>([], builder =>
  builder
    .addCase(resetOffer, () => [])
    .addCase(fetchOfferSuccess, (entries, { payload }) =>
      entries.some(({ offerId, error }) => offerId === payload.offerId && error === undefined)
        ? entries
        : withEntry(entries, payload),
    )
    .addCase(fetchOfferFailure, (entries, { payload: { error, offerId } }) =>
      withEntry(entries, { offerId, error: error.message || errorReply(error)?.message || '' }),
    ),
);
