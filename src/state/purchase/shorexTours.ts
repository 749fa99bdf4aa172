import type { DateTime } from 'luxon';
import { compareBy } from '~/core/helpers/compareBy';
import { normalizeDeparture } from '~/core/helpers/shorexDepartures';
import { lookupTable } from '~/data/lookupTable';
import { isTaxedPort } from '~/data/taxedPorts';
import { peopleAboard } from '../account/people';
import { createSelector } from '../createSelector';
import { cruise } from '../cruise';
import { NO_ENTRIES } from '../empty';
import { routeParam, routeStateAt, type ScreenRoute } from '../router';
import type { RootState } from '../types/root';
import type { DatedShorex, Shorex, ShorexByDate } from '../types/shorex';
import { cruiseItineraryFromToday } from '../voyage/itinerary';
import { userShorex } from '../voyage/schedule';
import { shorexSelectedIndex } from './shorex';

const storedTours = (state: RootState) => cruise(state)?.allCruiseShorex;

type Tours<Moment> = Readonly<Record<string, Shorex<Moment>>>;

/** Each stored day is converted once, so that loading one day does not cost as much as the whole voyage. */
const datedDays = new WeakMap<Tours<string>, Tours<DateTime>>();

const withDateTimes = (tours: Tours<string>): Tours<DateTime> => {
  const dated =
    datedDays.get(tours) ??
    lookupTable(
      Object.fromEntries(
        Object.entries(tours).map(([id, tour]) => [
          id,
          { ...tour, departure: normalizeDeparture(tour.departure) },
        ]),
      ),
    );
  datedDays.set(tours, dated);
  return dated;
};

/** Every tour that is loaded, by ISO date and departure id. */
export const cruiseAllShorex = createSelector(
  [storedTours],
  (days): ShorexByDate<DateTime> =>
    Object.fromEntries(
      Object.entries(days ?? NO_ENTRIES).map(([date, tours]) => [date, withDateTimes(tours)]),
    ),
);

/** The day that the excursion list shows: the chosen one, else the first. */
const chosenDay = (state: RootState) => cruiseItineraryFromToday(state)[shorexSelectedIndex(state) ?? -1];

export const shorexCurrentDate = (state: RootState) =>
  (chosenDay(state) ?? cruiseItineraryFromToday(state)[0])?.date.toISODate() ?? null;

/** Whether the excursions of the chosen day carry port taxes. */
export const portIsTaxed = (state: RootState) => isTaxedPort(chosenDay(state)?.portCode);

export const currentExcursions = (state: RootState): Tours<DateTime> =>
  cruiseAllShorex(state)[shorexCurrentDate(state) ?? ''] ?? NO_ENTRIES;

/** False until the server has answered for that day. An empty answer counts. */
export const areCurrentExcursionsFetched = (state: RootState) =>
  Boolean(storedTours(state)?.[shorexCurrentDate(state) ?? '']);

const departureId = routeParam('departureID');

/** The date that the screen was opened with, if any. */
const routeDate = (state: RootState) =>
  (routeStateAt(state, '/shorex/:departureID') ?? routeStateAt(state, '/shorex/:departureID/book'))?.date;

/** The tour of the departure that the open screen is about. */
export const cruiseGetExcursion = createSelector(
  [cruiseAllShorex, departureId, routeDate],
  (days, id = '', date = ''): DatedShorex | undefined =>
    days[date]?.[id] ?? Object.values(days).findLast(tours => tours[id])?.[id],
);

/** Whether the guest has booked that departure or is on its waiting list. */
export const userShorexBooked = (state: RootState, route?: ScreenRoute) =>
  userShorex(state).some(({ idTourDprt }) => String(idTourDprt) === departureId(state, route));

const departureTime = ({ departure }: DatedShorex) => departure.timeDprt?.toMillis() ?? Number.NaN;

/** The chosen day's tours in order of departure. Those that the whole party has booked can only be cancelled. */
export const augmentedUserShorex = createSelector(
  [currentExcursions, userShorex, peopleAboard],
  (tours, bookings, party): readonly DatedShorex[] => {
    const isHeldByAll = ({ departure }: DatedShorex) =>
      party.length > 0 &&
      bookings.some(
        ({ idTourDprt, bookedUsers }) =>
          String(idTourDprt) === String(departure.idTourDprt) && bookedUsers?.length === party.length,
      );
    return Object.values(tours)
      .map(tour =>
        isHeldByAll(tour) ? { ...tour, context: { ...tour.context, remove: true, purchase: false } } : tour,
      )
      .sort(compareBy(departureTime));
  },
);
