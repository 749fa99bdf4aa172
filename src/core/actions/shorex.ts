import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import type {
  PendingShorexReservation,
  ServerTour,
  ShorexCancellation,
  ShorexTicket,
} from '~/state/types/shorex';
import { defineAction, withError } from './define';
import type { TicketOutcome } from './tickets';
import { ACTION_TYPES } from './types';

type DepartureId = string | number;

/** The tours of one day. */
export const refreshShorexByDate = createAction<{ date: string; force?: boolean }>(
  'shorex/refreshShorexByDate',
);
/** Reads a day's prices again for an open booking form. */
export const rereadShorexPrices = createAction<{ date: string }>('shorex/rereadPrices');
export const refreshShorexByDateSuccess = defineAction(
  ACTION_TYPES.REFRESH_SHOREX_BY_DATE_SUCCESS,
  ({ shorex, date }: { shorex: readonly ServerTour[]; date: string }) => ({ shorex, date }),
);
export const refreshShorexSuccess = createAction<readonly ServerTour[]>('shorex/refreshSuccess');
export const refreshShorexFailureAction = createAction('shorex/refreshFailure');

const withoutDashes = (isoDate?: string) => isoDate?.replaceAll('-', '');

/** The tours between two ISO dates. */
export const fetchShorexByDateRange = createAction(
  'shorex/fetchByDateRange',
  ({ fromDate, toDate }: { fromDate?: string; toDate?: string }) => ({
    payload: { fromDate: withoutDashes(fromDate), toDate: withoutDashes(toDate) },
  }),
);
export const fetchShorexByDateRangeSuccess = createAction<readonly ServerTour[]>(
  'shorex/fetchByDateRangeSuccess',
);

/** The tours that the guest has booked. */
export const populateShorexFromScheduleAction = createAction<{ precruiseCheck?: boolean } | undefined>(
  'shorex/populateFromSchedule',
);
/** Finds a departure's day and loads it. With `force`, both requests pass their throttles. */
export const getShorexByDepartureId = defineAction(
  ACTION_TYPES.GET_SHOREX_BY_DEPARTURE_ID,
  (departureID: DepartureId, force?: boolean) => ({ departureID, force }),
);
export const getPreCruiseExcursionsAction = defineAction(ACTION_TYPES.GET_PRE_CRUISE_EXCURSIONS);

interface PageRequest {
  offset?: number;
  force?: boolean;
}

/** The pictures of tours, and the general ones that stand in for a missing picture. */
export const shorexImagesActions = {
  fetchShorexImageUrls: createAction<{ tourIds: readonly string[] } & PageRequest>(
    'shorex/images/fetchShorexImageUrls',
  ),
  fetchShorexImageUrlsSuccess: createAction<readonly ContentRecord[]>(
    'shorex/images/fetchShorexImageUrlsSuccess',
  ),
  fetchFallbackShorexImageUrls: createAction<PageRequest | undefined>(
    'shorex/images/fetchFallbackShorexImageUrls',
  ),
  fetchFallbackShorexImageUrlsSuccess: createAction<{
    results: readonly ContentRecord[];
    isFirstPage: boolean;
  }>('shorex/images/fetchFallbackShorexImageUrlsSuccess'),
};

export const setSelectedShorexIndex = defineAction(
  ACTION_TYPES.SET_SELECTED_SHOREX_INDEX,
  (index: number) => ({ index }),
);

export const startShorexReservation = defineAction(
  ACTION_TYPES.START_SHOREX_RESERVATION,
  (reservation: Omit<PendingShorexReservation, 'pending' | 'success' | 'ticketId'>) => reservation,
);
/** The ship confirmed in its reply. */
export const shorexReservationSuccessOnShip = defineAction(
  ACTION_TYPES.SHOREX_RESERVATION_SUCCESS_ONSHIP,
  (departureID?: DepartureId) => ({ departureID }),
);
/** The ship confirmed later, through a ticket. */
export const shorexReservationSuccessOffShip = defineAction(
  ACTION_TYPES.SHOREX_RESERVATION_SUCCESS_OFFSHIP,
  (confirmed: TicketOutcome & { departureID?: DepartureId; reservationID?: string | number }) => confirmed,
);
export const shorexReservationFailure = defineAction(
  ACTION_TYPES.SHOREX_RESERVATION_FAILURE,
  (failure: { departureID?: DepartureId; error: unknown; response?: unknown; ticketId?: string }) => failure,
);

export const shorexPendingClear = defineAction(ACTION_TYPES.SHOREX_PENDING_CLEAR);
export const shorexClearErrors = defineAction(ACTION_TYPES.SHOREX_CLEAR_ERRORS);
export const shorexBookingClear = defineAction(ACTION_TYPES.SHOREX_BOOKING_CLEAR);

export const startShorexBookingCancellation = defineAction(
  ACTION_TYPES.START_SHOREX_BOOKING_CANCELLATION,
  (cancellation: ShorexCancellation) => cancellation,
);
export const shorexBookingCancellationSuccess = defineAction(
  ACTION_TYPES.SHOREX_BOOKING_CANCELLATION_SUCCESS,
  (response: unknown) => ({ response }),
);
export const shorexBookingCancellationFailure = defineAction(
  ACTION_TYPES.SHOREX_BOOKING_CANCELLATION_FAILURE,
  withError,
);

/** The guest's tickets for the wallet. */
export const getShorexTicket = createAction('getShorexTicket');
export const getShorexTicketSuccess = createAction<readonly ShorexTicket[]>(
  'shorex/shorexTicket/getShorexTicketSuccess',
);
