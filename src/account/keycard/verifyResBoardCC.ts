import { createAsyncThunk } from '@reduxjs/toolkit';
import { logEvent } from '~/core/analytics/report';
import { flattenFailure } from '~/core/api/failures';
import { getNetworkApi } from '~/core/api/networkApi';
import type { RequestFailure } from '~/core/api/types';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { checkedOwner, type KeycardOwner, keycardPath } from './keycardPath';

/**
 * Looks up a scanned keycard. Call `unwrap()` on the result: it rejects with a failure that the form can
 * show.
 */
export const verifyResBoardCC = createAsyncThunk<KeycardOwner, string, { rejectValue: RequestFailure }>(
  'verifyResBoardCC',
  async (resBoardCC, { rejectWithValue }) => {
    try {
      return checkedOwner(await getNetworkApi().getJson<KeycardOwner>(keycardPath(resBoardCC)));
    } catch (error) {
      const failure = error as RequestFailure;
      logEvent(ANALYTICS_EVENTS.SIMPLE_LOGIN_ERROR, flattenFailure(failure));
      return rejectWithValue(failure);
    }
  },
);
