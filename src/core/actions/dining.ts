import { createAction } from '@reduxjs/toolkit';
import type { Message } from '~/messages/types';
import type { ContentRecord } from '~/state/types/content';
import type { DiningReservation, DiningSelections, DiningSubmission } from '~/state/types/dining';
import { defineAction } from './define';
import type { TicketOutcome } from './tickets';
import { ACTION_TYPES } from './types';

type Refresh = { force?: boolean } | undefined;

/**
 * Loads the ship's restaurants with their menus. With `noCruise`, no voyage is known and the whole fleet's are
 * loaded.
 */
export const refreshRestaurants = createAction<Refresh>('dining/refreshRestaurants');
/** Reads the restaurants again, with their prices, for an open reservation form. */
export const rereadRestaurants = createAction('dining/rereadRestaurants', () => ({
  payload: { force: true },
}));
export const populateRestaurants = defineAction(
  ACTION_TYPES.POPULATE_RESTAURANTS,
  (restaurants: unknown, noCruise?: boolean) => ({ restaurants, noCruise }),
);
export const populateMenus = defineAction(ACTION_TYPES.POPULATE_MENUS, (menus: readonly ContentRecord[]) => ({
  menus,
}));

/** The other ships that have a restaurant too. */
export const updateShipsForRestaurant = createAction(
  'dining/updateShipsForRestaurant',
  (restaurant: string, additionalCodes: readonly string[]) => ({ payload: { restaurant, additionalCodes } }),
);
export const populateShipsForRestaurant = defineAction(
  ACTION_TYPES.POPULATE_SHIPS_FOR_RESTAURANT,
  (restaurant: string, data: readonly ContentRecord[]) => ({ restaurant, data }),
);

/** The layout of the "Dining and Drinks" page. */
export const diningAndDrinksActions = {
  fetchDiningAndDrinks: createAction<Refresh>('diningAndDrinks/fetchDiningAndDrinks'),
  fetchDiningAndDrinksSuccess: createAction<readonly ContentRecord[]>(
    'diningAndDrinks/fetchDiningAndDrinksSuccess',
  ),
};

export const openingHoursActions = {
  getOpeningHours: createAction('getOpeningHours'),
  getOpeningHoursSuccess: createAction<readonly ContentRecord[]>('openingHours/getOpeningHoursSuccess'),
};

export const getWineList = createAction<Refresh>('getWineList');
export const updateWineList = createAction<readonly ContentRecord[]>('winelist/updateWineList');

/**
 * Loads the available sittings: from the ship's classic or ticketed reservation system, or from the shop before
 * sailing.
 */
export const refreshRestaurantAvailability = createAction<Refresh>('dining/refreshRestaurantAvailability');
/** Reads the shop's sittings again, with their prices, for an open reservation form. */
export const rereadTablePrices = createAction('dining/rereadTablePrices');
export const updateRestaurantAvailability = defineAction(
  ACTION_TYPES.UPDATE_RESTAURANT_AVAILABILITY,
  (availability: unknown) => ({ availability }),
);
export const refreshRestaurantAvailabilityFailure = createAction(
  'dining/refreshRestaurantAvailabilityFailure',
);
export const getXDiningAvailability = createAction(
  'dining/getXDiningAvailability',
  ({ startDate, endDate }: { startDate: string; endDate: string }) => ({ payload: { endDate, startDate } }),
);
export const getXDiningAvailabilitySuccess = createAction<unknown>('dining/getXDiningAvailabilitySuccess');
export const updateRestaurantAvailabilityPreCruiseSuccess = createAction(
  'dining/updateRestaurantAvailabilityPreCruiseSuccess',
  (availability: unknown) => ({ payload: { availability } }),
);

/** What the guest has chosen so far in the reservation form. */
export const diningReservationSelections = defineAction(
  ACTION_TYPES.DINING_RESERVATION_SELECTIONS,
  (data: Partial<DiningSelections>) => ({ data }),
);
export const diningReservationError = defineAction(
  ACTION_TYPES.DINING_RESERVATION_ERROR,
  (error: Message) => ({ error }),
);
/** Clears one error. Without an argument, it clears all errors and the guest's choice. */
export const diningReservationClear = defineAction(
  ACTION_TYPES.DINING_RESERVATION_CLEAR,
  (error?: Message) => ({ error }),
);
export const diningClearErrors = defineAction(ACTION_TYPES.DINING_CLEAR_ERRORS);
export const clearLastReservationSubmission = defineAction(ACTION_TYPES.CLEAR_LAST_RESERVATION_SUBMISSION);

export const startDiningReservation = defineAction(
  ACTION_TYPES.START_DINING_RESERVATION,
  (reservation: DiningReservation) => ({
    date: reservation.date,
    form: reservation.form,
    mealPeriod: reservation.mealPeriod,
    restaurantCode: reservation.restaurantCode,
    restaurantKey: reservation.restaurantKey,
    selectedGuests: reservation.selectedGuests,
    selectedParty: reservation.selectedParty,
    time: reservation.time,
    wheelchairs: reservation.wheelchairs,
  }),
);

interface ConfirmedReservation {
  date?: DiningSubmission['date'];
  mealPeriod?: string;
  reservationID?: string | number;
  restaurantCode?: string;
  restaurantKey?: string;
  selectedGuests?: readonly unknown[];
  time?: DiningSubmission['time'];
}
/** The ship confirmed in its reply. */
export const diningReservationSuccessOnShip = defineAction(
  ACTION_TYPES.DINING_RESERVATION_SUCCESS_ONSHIP,
  (confirmed: ConfirmedReservation) => ({
    date: confirmed.date,
    mealPeriod: confirmed.mealPeriod,
    reservationID: confirmed.reservationID,
    restaurantCode: confirmed.restaurantCode,
    restaurantKey: confirmed.restaurantKey,
    selectedGuests: confirmed.selectedGuests,
    time: confirmed.time,
  }),
);
/** The ship confirmed later, through a ticket. */
export const diningReservationSuccessOffShip = defineAction(
  ACTION_TYPES.DINING_RESERVATION_SUCCESS_OFFSHIP,
  (confirmed: Omit<ConfirmedReservation, 'restaurantKey'> & TicketOutcome) => confirmed,
);
export const diningReservationFailure = defineAction(
  ACTION_TYPES.DINING_RESERVATION_FAILURE,
  ({
    error,
    restaurantCode,
    restaurantKey,
    ticketId,
  }: {
    error: unknown;
    restaurantCode?: string;
    restaurantKey?: string;
    ticketId?: string;
  }) => ({ error, restaurantCode, restaurantKey, ticketId }),
);

export const cancelXDiningReservation = createAction<{ bookingId: string | number }>(
  'dining/cancelXDiningReservation',
);
