/*
 * Merges fetched dress codes into a map keyed by date, leaving the dates that a reply does not
 * mention untouched.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchDresscodeSuccess } from '~/core/actions/dresscode';
import { asText } from '~/core/helpers/contentRecords';
import type { AppState } from '~/state/types/app';
import type { ContentRecord } from '~/state/types/content';

interface DressCodeData {
  active?: boolean;
  date: string;
  dresscodeType: string;
  manual?: string;
}

export const dresscode = createReducer<AppState['dresscode']>({}, builder =>
  builder.addCase(fetchDresscodeSuccess, (state, { dresscode: records }) => {
    // Returning the same object spares subscribers a needless update.
    if (records.length === 0) return state;
    const days = { ...state };
    // Records apply in order, so the last one for a date decides: an active record followed by an
    // inactive one leaves that date without an entry.
    for (const { data } of records as readonly ContentRecord<DressCodeData>[]) {
      if (data.active) days[data.date] = { dresscode: data.dresscodeType, manual: asText(data.manual) };
      else delete days[data.date];
    }
    return days;
  }),
);
