import { isRecord } from '~/core/helpers/records';
import type { GuestExcursion, GuestExcursions } from '~/state/types/crew';
import type { ShorexItem } from '~/state/types/schedule';

const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** Only the first group of excursions counts for a day. */
const toursOfDay = (day: unknown) => {
  const groups = listOf(isRecord(day) && day.schedule).filter(isRecord);
  return listOf(groups.find(({ type }) => type === 'SHOREX')?.data).filter(isRecord) as Partial<ShorexItem>[];
};

/** Sorts the excursions of a schedule reply by guest, in the order in which the guests first appear. */
export const guestExcursionsOf = (schedule: unknown): GuestExcursions[] => {
  const byGuest = new Map<string, GuestExcursion[]>();
  for (const tour of Object.values(schedule ?? {}).flatMap(toursOfDay)) {
    const { name, dateDprt, timeDprt, idTourDprt } = tour;
    for (const [type, guests] of [
      ['waiting', tour.waitingUsers],
      ['booked', tour.bookedUsers],
    ] as const) {
      for (const userID of listOf(guests).map(String)) {
        byGuest.set(userID, [...(byGuest.get(userID) ?? []), { name, dateDprt, timeDprt, idTourDprt, type }]);
      }
    }
  }
  return [...byGuest].map(([userID, excursions]) => {
    const booked = excursions.filter(({ type }) => type === 'booked').length;
    return { userID, booked, waiting: excursions.length - booked, excursions };
  });
};
