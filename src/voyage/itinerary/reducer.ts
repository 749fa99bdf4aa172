import { createReducer } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import {
  setItineraryOptions,
  toggleItinerary,
  toggleItineraryView,
  updateSelectedDate,
} from '~/core/actions/schedule';
import { updateShipTime } from '~/core/actions/ship';
import type { ItineraryScreenState } from '~/state/types/app';
import type { ShipTime } from '~/state/types/root';

const initialState: ItineraryScreenState = {
  activeToggle: 0,
  isDefaultView: true,
  options: ['events', 'itinerary'],
};

const shipDate = ({ shipTimeMillis, shipTimeZoneOffset }: ShipTime) =>
  shipTimeMillis
    ? (DateTime.fromMillis(shipTimeMillis + (shipTimeZoneOffset ?? 0), { zone: 'utc' }).toISODate() ??
      undefined)
    : undefined;

/** What the itinerary screen shows: its tab, its view and its day. */
export const itinerary = createReducer<ItineraryScreenState>(initialState, builder =>
  builder
    .addCase(updateShipTime, (state, { payload }) =>
      state.selectedDate ? state : { ...state, selectedDate: shipDate(payload) },
    )
    .addCase(toggleItinerary, (state, { toggleIndex }) => ({ ...state, activeToggle: toggleIndex }))
    .addCase(updateSelectedDate, (state, { date }) => ({ ...state, selectedDate: date }))
    .addCase(setItineraryOptions, (state, { payload }) => ({ ...state, options: payload }))
    .addCase(toggleItineraryView, state => ({ ...state, isDefaultView: !state.isDefaultView })),
);
