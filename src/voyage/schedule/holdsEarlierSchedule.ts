import { parseIsoUtc } from '~/core/helpers/dates';
import { account } from '~/state/account/account';
import { nextBookingsPCF } from '~/state/account/bookings';
import { createSelector } from '~/state/createSelector';
import type { RootState } from '~/state/types/root';
import { hasScheduleAboard } from '~/state/voyage/schedule';

/** A server may add a time to a date. */
const dayOf = (date: unknown) => parseIsoUtc(String(date)).startOf('day').toMillis();

/**
 * Whether something was booked or planned for an earlier voyage, and nothing is booked for this one. What is booked for
 * its first day does not count, because an earlier voyage may have ended on that day. Neither do planned events, which
 * the guest may have just added, or items without a date.
 */
const isOfEarlierVoyage = createSelector(
  [(state: RootState) => state.account.schedule, state => nextBookingsPCF(state).current[0]?.sailDate],
  ({ DINING, DINING_EVENT, EVENT, SHOREX, SPA, XDINING, XDINING_EVENT }, sailDate) => {
    const firstDay = dayOf(sailDate);
    const booked = [
      ...[...DINING, ...DINING_EVENT, ...XDINING].map(({ date }) => date),
      ...SHOREX.map(({ dateDprt }) => dateDprt),
      ...SPA.map(({ serviceDate }) => serviceDate),
      ...XDINING_EVENT.map(({ startTime }) => startTime),
    ];
    const planned = EVENT.map(({ startTime }) => startTime);
    return (
      [...booked, ...planned].some(date => dayOf(date) < firstDay) &&
      !booked.some(date => dayOf(date) > firstDay)
    );
  },
);

/** Whether the app still holds the ship's schedule of an earlier voyage, because it has been closed since. */
export const holdsEarlierSchedule = (state: RootState) =>
  Boolean(account(state)?.isShipSchedule) && hasScheduleAboard(state) && isOfEarlierVoyage(state);
