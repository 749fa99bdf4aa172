import type { DateTime } from 'luxon';
import { isoDate, wallClock } from './clock';
import { DAILY_EVENTS, FEATURED_EVENTS, type Listing, SIGN_UP_EVENT, VENUES } from './listings';
import type { Voyage, Voyages } from './voyages';

/** An event of the ship's programme, as the server sends it. Its times are the ship's wall clock. */
export interface ShipEvent {
  id: string;
  title: string;
  description?: string;
  location: string;
  deck?: string;
  startTime: string;
  endTime: string;
  duration: number;
  inhouseCode: string;
  cost?: number;
  extraCost: boolean;
  /** False once the ship has cancelled it: it leaves the programme, but stays in the guests' plans. */
  active: boolean;
}

/** A dinner that is sold by the seat. */
export interface TicketedDinner {
  id: string;
  title: string;
  description: string;
  location: string;
  start: DateTime;
  /** The capacity, from which the reservations in the schedule are subtracted. */
  seats: number;
  accessibleSeats: number;
}

const at = (day: DateTime, time: string) => {
  const [hour, minute] = time.split(':').map(Number);
  return day.set({ hour, minute });
};

const toEvent = (id: string, day: DateTime, listing: Listing): ShipEvent => {
  const [time, duration, inhouseCode, venue, title, description, cost] = listing;
  const start = at(day, time);
  return {
    id,
    title,
    description,
    ...VENUES[venue],
    startTime: wallClock(start),
    endTime: wallClock(start.plus({ minutes: duration })),
    duration,
    inhouseCode,
    cost,
    extraCost: cost !== undefined,
    active: true,
  };
};

const GUESTS_BOARD_AT = '12:00';
const GUESTS_HAVE_LEFT_AT = '09:00';

/** Every day has the daily events and half of the featured ones, so that two days in a row differ. */
const eventsOf = (voyage: Voyage) =>
  voyage.calls.flatMap((_call, day) => {
    const isGuestAboard = ([time]: Listing) =>
      (day > 0 || time >= GUESTS_BOARD_AT) && (day < voyage.calls.length - 1 || time < GUESTS_HAVE_LEFT_AT);
    return [
      ...DAILY_EVENTS,
      SIGN_UP_EVENT,
      ...FEATURED_EVENTS.filter((_listing, index) => index % 2 === day % 2),
    ]
      .filter(isGuestAboard)
      .map((listing, index) =>
        toEvent(`${voyage.id}-${day + 1}-${index + 1}`, voyage.firstDay.plus({ days: day }), listing),
      );
  });

const DINNERS = [
  {
    day: 4,
    title: 'Dinner under the Lanterns',
    description: 'Five courses on the open aft deck, with a string trio.',
    location: 'Aft Terrace',
    seats: 24,
    accessibleSeats: 1,
  },
  {
    day: 5,
    title: 'The Galley Table',
    description: 'Eat at the pass while the head chef cooks and explains.',
    location: 'Main Galley',
    seats: 0,
    accessibleSeats: 0,
  },
  {
    day: 5,
    title: 'Cocoa and Spice Supper',
    description: 'Every course is built around cocoa from the islands. One seat is left.',
    location: 'Copper Grill',
    seats: 1,
    accessibleSeats: 0,
  },
  {
    day: 7,
    title: 'Winemaker’s Farewell Dinner',
    description: 'Six wines, six plates and the stories behind them.',
    location: 'Trattoria Velmo',
    seats: 30,
    accessibleSeats: 4,
  },
];

const dinnersOf = (voyage: Voyage): TicketedDinner[] =>
  DINNERS.map(({ day, ...dinner }, index) => ({
    ...dinner,
    id: `${voyage.id}-X${index + 1}`,
    start: at(voyage.firstDay.plus({ days: day - 1 }), '19:00'),
  }));

export const createProgramme = ({ current, next }: Voyages) => ({
  events: [current, next].flatMap(eventsOf),
  dinners: [current, next].flatMap(dinnersOf),
});

export type Programme = ReturnType<typeof createProgramme>;

export const dateOf = ({ startTime }: ShipEvent) => startTime.slice(0, 10);

/** A guest's entry for an event: a copy of it as it was when they added it, and in `event` what it is now. */
export const plannedEvent = (id: string, event: ShipEvent, userID: string) => {
  const { title, description, location, deck, startTime, endTime, duration, cost } = event;
  return {
    type: 'EVENT' as const,
    date: dateOf(event),
    guests: [userID],
    data: {
      id,
      title,
      description,
      location,
      deck,
      startTime,
      endTime,
      duration,
      cost,
      users: [userID],
      event,
    },
  };
};

export const DINNER_LENGTH = { hours: 2, minutes: 30 };

export const reservedDinner = (
  id: string,
  dinner: TicketedDinner,
  guests: readonly string[],
  wheelchairs = 0,
) => {
  const { title, location, start } = dinner;
  const times = { startTime: wallClock(start), endTime: wallClock(start.plus(DINNER_LENGTH)) };
  return {
    type: 'XDINING_EVENT' as const,
    date: isoDate(start),
    guests,
    data: {
      id,
      title,
      location,
      ...times,
      users: guests,
      wheelchairs,
      inventoryIds: [`${10 + (dinner.seats % 7)}`],
      event: { id: dinner.id, title, location, ...times },
    },
  };
};
