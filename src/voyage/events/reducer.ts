import { createReducer } from '@reduxjs/toolkit';
import { refreshAllEventsSuccess, refreshEventsSuccess } from '~/core/actions/events';
import type { CruiseState } from '~/state/types/cruise';

/** The ship's programme, as the two lists and the wallet read it. */
export const allCruiseEvents = createReducer<CruiseState['allCruiseEvents']>([], builder =>
  builder.addCase(refreshAllEventsSuccess, (_state, { events }) => events),
);

/** The ship's programme, as the daily planner reads it. */
export const eventActivities = createReducer<CruiseState['eventActivities']>([], builder =>
  builder.addCase(refreshEventsSuccess, (_state, { payload }) => payload),
);

/** Distinguishes an empty programme from one that has never loaded. */
export const hasLoadedEvents = createReducer(false, builder =>
  builder.addCase(refreshAllEventsSuccess, () => true),
);
