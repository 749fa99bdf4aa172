/*
 * Puts events and dinners into a guest's plan and takes them out again. The schedule is the only
 * record: sign-ups, seats taken and double bookings are all worked out from its items, so adding
 * or removing an item is enough to change the free seats. Event sign-ups may go through a ticket
 * when not on the ship, while dinners are booked at once.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { SIGN_UP_EVENT } from '../../world/listings';
import { dateOf, plannedEvent, reservedDinner, type TicketedDinner } from '../../world/programme';
import { removeFromSchedule, type ScheduleItem } from '../../world/schedule';
import type { World } from '../../world/world';
import { createFamily, ownPrincipal, Refusal, type SimulatorEnv } from '../family';
import { issueTicket } from './ticket';

/**
 * The fifth entry of SIGN_UP_EVENT is the title of the event whose list is treated as full.
 */
const [, , , , FULL_EVENT_TITLE] = SIGN_UP_EVENT;

const newId = (prefix: string) => prefix + randomUUID().slice(0, 8);

/**
 * Not every schedule item carries an event in its data, hence the optional access; those without
 * one do not match.
 */
const itemsFor = ({ schedule }: World, eventId: string) =>
  schedule.filter(({ data }) => (data.event as { id?: string } | undefined)?.id === eventId);

/**
 * Subtracts every reservation from the dinner's capacity. With 20 seats and two items for 2 and 4
 * guests, 14 are left. Each item's wheelchairs count against the accessible seats separately.
 */
export const seatsLeft = (world: World, { id, seats, accessibleSeats }: TicketedDinner) =>
  itemsFor(world, id).reduce(
    (left, { guests, data }) => ({
      seats: left.seats - guests.length,
      accessibleSeats: left.accessibleSeats - Number(data.wheelchairs),
    }),
    { seats, accessibleSeats },
  );

/**
 * Serves both delete routes. Type, id and guest must all match, so an event's route cannot remove
 * a dinner; any guest on the item matches, not only the one who reserved it.
 */
const remove = (c: Context<SimulatorEnv>, type: ScheduleItem['type']) => {
  const userID = ownPrincipal(c, c.req.param('userID'));
  const removed = removeFromSchedule(
    c.var.world.schedule,
    item => item.type === type && item.data.id === c.req.param('id') && item.guests.includes(userID),
  );
  if (removed.length === 0) throw new Refusal(404, 'PORTA-9998', 'This is not in your plan.');
  return c.json({});
};

interface Reservation {
  eventId: string;
  guests: readonly string[];
  wheelchairs: number | false;
}

export const myEvents = createFamily()
  .post('/user/:userID/myEvent', async c => {
    const { world, deployment } = c.var;
    const userID = ownPrincipal(c, c.req.param('userID'));
    const request: { eventId: string } = await c.req.json();
    const event = world.programme.events.find(({ id, active }) => active && id === request.eventId);
    if (!event) throw new Refusal(404, 'PORTA-9998', 'There is no such event.');

    // An unknown event is refused at once, but the full list is tested in here, at the moment the
    // sign-up is carried out.
    const book = () => {
      if (event.title === FULL_EVENT_TITLE)
        throw new Refusal(409, 'V3000', 'The list for this event is full.');
      // Signing up twice gives back the item already held, so a repeated request adds no second
      // entry.
      const held = itemsFor(world, event.id).find(({ guests }) => guests.includes(userID));
      const item = held ?? plannedEvent(newId('U'), event, userID);
      if (!held) world.schedule.push(item);
      return item.data;
    };
    const ticket = { type: 'MYEVENTS', request, userList: [userID], date: dateOf(event), book } as const;
    return c.json(deployment === 'ship' ? book() : issueTicket(c, ticket));
  })
  .delete('/user/:userID/myEvent/:id', c => remove(c, 'EVENT'))

  .post('/xdining/event', async c => {
    const { world } = c.var;
    const userID = ownPrincipal(c, c.req.query('fidelioId'));
    const { eventId, wheelchairs, ...request }: Reservation = await c.req.json();
    // An empty guest list means that the guest reserves for themselves alone.
    const guests = request.guests.length > 0 ? request.guests : [userID];
    const dinner = world.programme.dinners.find(({ id }) => id === eventId);
    if (!dinner) throw new Refusal(404, 'PORTA-9998', 'There is no such event.');
    // One guest with a seat refuses the whole party, so no guest is counted twice for the same
    // dinner.
    if (itemsFor(world, eventId).some(held => held.guests.some(id => guests.includes(id)))) {
      throw new Refusal(409, 'R10037', 'A guest of this party already has a seat.');
    }
    const left = seatsLeft(world, dinner);
    // Seats and accessible seats are checked separately. Without wheelchairs the field is false,
    // which Number turns into 0.
    if (guests.length > left.seats || Number(wheelchairs) > left.accessibleSeats) {
      throw new Refusal(409, 'V3000', 'There are not enough seats.');
    }
    const item = reservedDinner(newId('XE'), dinner, guests, Number(wheelchairs));
    world.schedule.push(item);
    return c.json({ bookingId: item.data.id, tableNumbers: item.data.inventoryIds });
  })
  .delete('/xdining/event/user/:userID/bookingId/:id/', c => remove(c, 'XDINING_EVENT'));
