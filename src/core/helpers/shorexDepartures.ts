import type { DateTime } from 'luxon';
import type { ShorexItem } from '~/state/types/schedule';
import type { Shorex, ShorexByDate, ShorexDepartureSummary } from '~/state/types/shorex';
import { isAtLeisure, parseIsoUtc, toDateTime } from './dates';

type Moment = DateTime | string;

/** Converts a departure's date and time to Luxon date-times, if they are still strings. */
export const normalizeDeparture = <Departure extends { dateDprt?: Moment; timeDprt?: Moment }>(
  departure: Departure,
) => {
  const dateDprt = toDateTime(departure.dateDprt ?? '');
  const { timeDprt } = departure;
  return {
    ...departure,
    dateDprt,
    timeDprt: typeof timeDprt === 'string' ? parseIsoUtc(`${dateDprt.toISODate()}T${timeDprt}`) : timeDprt,
  };
};

/** `userIds` are the ids of one guest, whom the servers know under different ones. */
const isFor = (userIds: readonly string[], { bookedUsers }: ShorexItem<Moment>) =>
  bookedUsers?.some(id => userIds.includes(String(id))) ?? false;

export const isGuestBookedOnDeparture = (
  departureId: string | number,
  userIds: readonly string[],
  bookings: readonly ShorexItem<Moment>[],
) => bookings.some(booking => String(booking.idTourDprt) === String(departureId) && isFor(userIds, booking));

interface ShorexChoice {
  excursion: Pick<Shorex<Moment>, 'departure'> & {
    excursionDepartures?: readonly ShorexDepartureSummary[];
  };
  /** The departure that the guest has chosen, if it differs from the excursion's own. */
  departureId?: string | number;
  userIds: readonly string[];
  bookings: readonly ShorexItem<Moment>[];
  /** The loaded tours, which give the duration of a booking that has none of its own. */
  toursByDate: ShorexByDate<Moment>;
  minutesBefore?: number;
  minutesAfter?: number;
}

/**
 * Whether the guest has booked another excursion at that time, or too close to it to be back. A tour at leisure
 * conflicts with none.
 */
export const hasShorexConflict = ({
  excursion: { departure, excursionDepartures = [] },
  departureId = departure.idTourDprt,
  userIds,
  bookings,
  toursByDate,
  minutesBefore = 45,
  minutesAfter = 45,
}: ShorexChoice): boolean => {
  const isChosen = ({ idTourDprt }: { idTourDprt: number | string }) =>
    String(idTourDprt) === String(departureId);
  const chosen = isChosen(departure) ? departure : excursionDepartures.find(isChosen);
  if (!chosen) return false;
  const { timeDprt: start } = normalizeDeparture(chosen);
  if (!start || isAtLeisure(start) || !departure.nbrDuration) return false;

  const windowStart = start.minus({ minutes: minutesBefore });
  const windowEnd = start.plus({ hours: departure.nbrDuration, minutes: minutesAfter });
  return bookings.some(booking => {
    const { dateDprt, timeDprt: bookedStart } = normalizeDeparture(booking);
    if (!isFor(userIds, booking) || !bookedStart || isAtLeisure(bookedStart)) return false;
    const tour = toursByDate[dateDprt.toISODate() ?? '']?.[booking.idBlockMgmt ?? ''];
    const bookedEnd = bookedStart.plus({ hours: booking.duration ?? tour?.departure.nbrDuration ?? 0 });
    return bookedEnd > bookedStart && bookedStart < windowEnd && bookedEnd > windowStart;
  });
};
