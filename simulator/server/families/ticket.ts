import type { Context, MiddlewareHandler } from 'hono';
import { scheduleForDay } from '../../world/schedule';
import type { Ticket } from '../../world/tickets';
import type { World } from '../../world/world';
import { board } from '../boarding';
import { createFamily, Refusal, type SimulatorEnv, signedIn } from '../family';

type Booking = Pick<Ticket, 'type' | 'request' | 'userList' | 'date' | 'book'>;

/**
 * What the cloud answers to a booking: a ticket, which the ship decides a little later by calling `book`. The
 * same function serves a request on board:
 *
 *     return c.json(c.var.deployment === 'ship' ? book() : issueTicket(c, { type, request, userList, date, book }));
 */
export const issueTicket = (c: Context<SimulatorEnv>, booking: Booking) => {
  const { issued } = c.var.world.tickets;
  const id = `T${Date.now().toString(36)}${issued.length}`;
  issued.push({ ...booking, id, path: c.req.path, issuedAt: Date.now() });
  return { id, type: booking.type, status: 'PENDING', request: booking.request };
};

/** Guests for whom the ship has booked something count as boarded, so that their schedule shows it. */
const decide = (world: World, { book, userList }: Ticket): Ticket['outcome'] => {
  try {
    const response = book();
    for (const userID of userList) board(world, userID);
    return { requestStatus: 'CONFIRMED', response };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return {
      requestStatus: 'DECLINED',
      response: { secondaryStatusCode: error.code, message: error.message },
    };
  }
};

/** Decides the tickets that are due before any request is answered, so that every family sees their bookings. */
export const decideTickets: MiddlewareHandler<SimulatorEnv> = (c, next) => {
  const { world } = c.var;
  const { issued, decideAfterMs } = world.tickets;
  for (const due of issued.filter(({ issuedAt }) => Date.now() - issuedAt >= decideAfterMs)) {
    due.outcome ??= decide(world, due);
  }
  return next();
};

export const ticket = createFamily().get('/v1.0.0/ticket/:id', c => {
  signedIn(c);
  const { schedule, tickets } = c.var.world;
  const found = tickets.issued.find(({ id }) => id === c.req.param('id'));
  if (!found) throw new Refusal(404, 'PORTA-9998', 'There is no such ticket.');
  const { id, type, request, path, userList, date, outcome } = found;
  const recorded = { id, type, request, path, userList };
  if (!outcome) return c.json({ ...recorded, status: 'PENDING' });
  return c.json({
    ...recorded,
    status: 'COMPLETE',
    responseStatus: { requestStatus: outcome.requestStatus },
    response: outcome.response,
    userScheduleForDay: scheduleForDay(schedule, userList, date),
  });
});
