import type { DateTime } from 'luxon';
import { path } from '~/core/api/path';
import { compareBy } from '~/core/helpers/compareBy';
import { parseDateUtc, parseIsoUtc } from '~/core/helpers/dates';
import { formatTicketTime } from '~/core/helpers/shorexTexts';
import { createSelector } from '../createSelector';
import { shorexTicketData } from '../purchase/shorex';
import { shipDate } from '../ship';
import type { RootState } from '../types/root';
import type { ShorexTicket } from '../types/shorex';
import { userEventTickets } from '../voyage/eventTickets';
import { account, boardingPasses } from './account';
import { nextUpcomingBookingWallet } from './bookings';

/** One ticket of the wallet. */
export interface WalletTicket {
  start: DateTime;
  /** The route of the ticket's own screen. */
  destination: string;
  /** The formatted day and time. */
  when: string;
  title?: string;
  location?: string;
  ticketCount: number;
}

const SHORT_TIME = 'h:mm a';
const LONG_DAY = 'cccc, MMM d, yyyy';

/** A ticket with an unreadable time counts as starting at the beginning of its day. */
const departureOf = ({ departDateString, departTimeString, departDate }: ShorexTicket) =>
  [
    parseDateUtc(`${departDateString} ${departTimeString}`, 'yyyyMMdd HHmm'),
    parseDateUtc(String(departDateString)),
  ].find(moment => moment.isValid) ?? parseIsoUtc(departDate ?? '');

const excursionTickets = createSelector([shorexTicketData], (tickets = []) =>
  tickets.map((ticket): WalletTicket => {
    const start = departureOf(ticket);
    return {
      start,
      destination: path`/account/wallet/shorexticket/${ticket.idTourDprt ?? ''}`,
      when: [start.toFormat(LONG_DAY), formatTicketTime(ticket.departTimeString)].filter(Boolean).join(', '),
      title: ticket.tourName,
      location: ticket.portName,
      ticketCount: ticket.countGuests ?? ticket.guests?.length ?? 0,
    };
  }),
);

const eventTickets = createSelector([userEventTickets], tickets =>
  tickets.flatMap(({ id = '', startTime, endTime, title, location, guests }): WalletTicket[] => {
    if (!startTime) return [];
    const start = startTime.toFormat(`${LONG_DAY}, ${SHORT_TIME}`);
    const when = endTime?.isValid ? `${start} - ${endTime.toFormat(SHORT_TIME)}` : start;
    const destination = path`/account/wallet/eventticket/${id}`;
    return [{ start: startTime, destination, when, title, location, ticketCount: guests?.length ?? 0 }];
  }),
);

/**
 * What the wallet holds on the ship's day: the boarding pass until the sail day, the cruise pass from then until
 * the day before disembarkation, and during the voyage the tickets of today and later, earliest first.
 */
export const walletContents = createSelector(
  [nextUpcomingBookingWallet, shipDate, excursionTickets, eventTickets],
  (booking, today, excursions, events) => {
    if (!booking || !today) return { hasBoardingPass: false, hasCruisePass: false, tickets: [] };
    const sailDay = parseIsoUtc(booking.sailDate ?? '').startOf('day');
    const hasSailed = sailDay <= today;
    const upcoming = [...excursions, ...events].filter(({ start }) => hasSailed && start >= today);
    return {
      hasBoardingPass: sailDay >= today,
      hasCruisePass: hasSailed && !parseIsoUtc(booking.disembarkationDate ?? '').hasSame(today, 'day'),
      tickets: upcoming.sort(compareBy(({ start }) => start.toMillis())),
    };
  },
);

/** A failed load of the boarding passes does not mean that the guest still has to check in. */
export const areBoardingPassesUnknown = (state: RootState) =>
  !account(state)?.hasLoadedBoardingPass && !boardingPasses(state)?.length;
