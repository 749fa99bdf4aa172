/*
 * Holds the party's photos and the error of the last failed upload side by side: a load replaces
 * the whole list but leaves the error, and a failure leaves the photos.
 */
import { createReducer } from '@reduxjs/toolkit';
import { securityPhotosActions as actions } from '~/core/actions/checkin';
import type { AccountState } from '~/state/types/account';

export const securityPhotos = createReducer<AccountState['securityPhotos']>(
  { photos: [], error: null },
  builder =>
    builder
      .addCase(actions.fetchSecurityPhotoActionSuccess, (state, { payload }) => ({
        ...state,
        photos: payload,
      }))
      .addCase(actions.setSecurityPhotoActionFailure, (state, { payload }) => ({ ...state, error: payload }))
      .addCase(actions.resetError, state => ({ ...state, error: null })),
);
