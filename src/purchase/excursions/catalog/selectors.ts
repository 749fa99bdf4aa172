import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createSelector } from '~/state/createSelector';
import { cruise } from '~/state/cruise';
import { userFeatureState, userIsPreCruise } from '~/state/featureState';
import { userIsInPreBookingWindow } from '~/state/purchase/purchaseWindows';
import {
  areCurrentExcursionsFetched,
  augmentedUserShorex,
  shorexCurrentDate,
} from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import type { DatedShorex } from '~/state/types/shorex';
import { userShorex } from '~/state/voyage/schedule';
import { appWaitingV2 } from '~/state/waiting';
import { closedDay, departsOn } from '../departures';

interface CatalogEntry {
  excursion: DatedShorex;
  bookable: boolean;
}

const descending =
  (of: (entry: CatalogEntry) => number | undefined) => (one: CatalogEntry, other: CatalogEntry) =>
    (of(other) ?? 0) - (of(one) ?? 0);

const SHOREX_SORT_COMPARATORS = {
  bookable: descending(({ bookable }) => Number(bookable)),
  adultPrice: descending(({ excursion }) => excursion.departure.adultPrice),
  duration: descending(({ excursion }) => excursion.departure.nbrDuration),
};

const compareEntries = (one: CatalogEntry, other: CatalogEntry) =>
  Object.values(SHOREX_SORT_COMPARATORS).reduce((order, compare) => order || compare(one, other), 0);

const isAwayFromVoyage = (state: RootState) => userFeatureState(state) === 'AUTHENTICATED';

/** Whether a bookable tour gets its "Book Now". */
export const isBookingOffered = (state: RootState) =>
  !isAwayFromVoyage(state) || userIsInPreBookingWindow(state);

/** One entry for each tour of the shown day, by its earliest departure. Bookable and expensive tours come first. */
export const catalogEntries = createSelector(
  [augmentedUserShorex, userShorex, closedDay, state => !isAwayFromVoyage(state) || userIsPreCruise(state)],
  (departures, bookings, lastDay, hasVoyage): readonly CatalogEntry[] => {
    const held = new Set(bookings.map(({ idTourDprt }) => String(idTourDprt)));
    const hasFreeDeparture = ({ excursionDepartures }: DatedShorex) =>
      excursionDepartures.some(({ okToBook, idTourDprt }) => okToBook && !held.has(String(idTourDprt)));
    return departures
      .filter(
        (excursion, index) => departures.findIndex(({ nbrTour }) => nbrTour === excursion.nbrTour) === index,
      )
      .map(excursion => ({
        excursion,
        bookable: hasVoyage && hasFreeDeparture(excursion) && !departsOn(excursion, lastDay),
      }))
      .sort(compareEntries);
  },
);

/** The day is not known before the itinerary is, so that counts as loading too. */
export const isDayLoading = (state: RootState) =>
  !areCurrentExcursionsFetched(state) &&
  Boolean(
    appWaitingV2(state, [
      WAITING_KEYS.SHOREX_REFRESH,
      WAITING_KEYS.GET_USER_ITINERARY,
      WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY,
      getPreCruiseItineraryAction.type,
    ]),
  );

/** Whether there is no day to show because the itinerary has not loaded. The server may also answer with no days. */
export const isItineraryMissing = (state: RootState) =>
  !shorexCurrentDate(state) && !cruise(state)?.hasLoadedItinerary;
