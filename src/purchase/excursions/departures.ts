/** What the catalog, the detail screen, the tile and the booking form all say about a departure. */
import type { DateTime } from 'luxon';
import { isSameDay } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userEmbarkation } from '~/state/account/guest';
import { shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import type { DatedShorex, ShorexDepartureSummary } from '~/state/types/shorex';

/** With this many places or fewer, the exact number is shown. */
const FEW_PLACES = 5;

/** The number of places when there are few, else "limited" for a tour of limited capacity. */
export const getDepartureAvailability = (countForSale: number | undefined, limitedAvailability?: boolean) => {
  if (countForSale !== undefined && countForSale <= FEW_PLACES) return Math.max(0, countForSale);
  return limitedAvailability ? 'limited' : undefined;
};

export const availabilityText = (count: number | 'limited') =>
  formatMessage(messages.availabilityLabel, { count });

export const durationText = (duration: number | undefined) =>
  duration ? formatMessage(messages.durationValueHours, { duration }) : undefined;

export const byDepartureTime = (departures: readonly ShorexDepartureSummary[]) =>
  departures.toSorted((one, other) => (one.timeDprt ?? '').localeCompare(other.timeDprt ?? ''));

/** The day on which the guest leaves the ship, once that day has come. Its tours can no longer be booked. */
export const closedDay = (state: RootState): DateTime | undefined => {
  const disembarkDate = userEmbarkation(state)?.disembarkDate;
  return isSameDay(disembarkDate, shipDateTime(state)) ? disembarkDate : undefined;
};

export const departsOn = ({ departure }: DatedShorex, day: DateTime | undefined) =>
  day !== undefined && isSameDay(departure.dateDprt, day);
