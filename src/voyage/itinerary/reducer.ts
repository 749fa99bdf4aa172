import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { getUserItinerarySuccess, nextBookingChanged } from '~/core/actions/bookings';
import {
  setItineraryOptions,
  startVoyageDay,
  toggleItinerary,
  toggleItineraryView,
  updateSelectedDate,
} from '~/core/actions/schedule';
import { logoutSuccess } from '~/core/actions/session';
import { cruiseItineraryFailure, updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import type { AccountState } from '~/state/types/account';
import type { ItineraryScreenState } from '~/state/types/app';
import type { CruiseState } from '~/state/types/cruise';
import type { ShipTime } from '~/state/types/root';

/** The days of the ship, or of the guest's booking. */
export const cruiseItinerary = createReducer<CruiseState['itinerary']>([], builder =>
  builder.addCase(updateCruiseItinerary, (_state, { itinerary }) => itinerary),
);

/**
 * Whether the last request for these days was answered. It tells an empty itinerary from a missing one, and the days of
 * the next voyage from those of a former one.
 */
export const hasLoadedItinerary = createReducer(false, builder =>
  builder
    .addCase(updateCruiseItinerary, () => true)
    .addMatcher(isAnyOf(cruiseItineraryFailure, nextBookingChanged), () => false),
);

/** The guest's own itinerary, which includes the days of a land tour. */
export const userItinerary = createReducer<AccountState['itinerary']>([], builder =>
  builder
    .addCase(getUserItinerarySuccess, (_state, { itinerary }) => itinerary)
    .addCase(logoutSuccess, () => []),
);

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

/** What the itinerary screen shows: the active tab, the view mode and the selected day. */
export const itineraryScreen = createReducer<ItineraryScreenState>(initialState, builder =>
  builder
    .addCase(updateShipTime, (state, { payload }) =>
      state.selectedDate ? state : { ...state, selectedDate: shipDate(payload) },
    )
    .addCase(toggleItinerary, (state, { toggleIndex }) => ({ ...state, activeToggle: toggleIndex }))
    .addCase(updateSelectedDate, (state, { date, portIndex }) => ({
      ...state,
      selectedDate: date,
      selectedPortIndex: portIndex,
    }))
    .addCase(startVoyageDay, (state, { payload: today }) => ({
      ...state,
      selectedDate: today,
      selectedPortIndex: 0,
      startedDay: today,
    }))
    .addCase(setItineraryOptions, (state, { payload }) => ({ ...state, options: payload }))
    .addCase(toggleItineraryView, state => ({ ...state, isDefaultView: !state.isDefaultView })),
);
