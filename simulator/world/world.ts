import { createAccounts } from './accounts';
import { createBookings } from './bookings';
import { createChat } from './chat';
import { createCheckins } from './checkin';
import { isoDate, ShipClock } from './clock';
import { createContent } from './content';
import { createExcursions } from './excursions/departures';
import { createFlags } from './flags';
import { createGuests } from './guests';
import { createInbox } from './inbox';
import { createOrdering } from './ordering';
import { createPastBookings } from './pastCruises';
import { createPlans } from './plans';
import { createProgramme } from './programme';
import { createSchedule } from './schedule';
import { createShop } from './shop';
import { createCharges } from './statement';
import { createTickets } from './tickets';
import { createVoyages, type Voyage } from './voyages';

/** Where the phone is: on the ship's network, on the internet, or on neither. */
export const PLACES = ['aboard', 'ashore', 'offline'] as const;
export type Place = (typeof PLACES)[number];

/** Creates the in-memory state of all simulated servers, with the ship's clock at a time of today, such as "10:00". */
export const createWorld = (time?: string) => {
  const clock = new ShipClock();
  if (time) clock.set(`${isoDate(clock.now())}T${time}`);
  const today = clock.now().startOf('day');
  const guests = createGuests();
  const voyages = createVoyages(today);
  const bookings = [...createBookings(voyages, guests), ...createPastBookings(today, voyages, guests)];
  const programme = createProgramme(voyages);
  return {
    place: 'ashore' as Place,
    clock,
    voyages,
    guests,
    bookings,
    charges: createCharges(bookings),
    accounts: createAccounts(guests),
    checkins: createCheckins(),
    signedOutTokens: new Set<string>(),
    programme,
    schedule: [...createSchedule(today, guests), ...createPlans(programme, voyages, guests)],
    /** The voyage for which each guest has boarded last, by their id. */
    boarded: new Map<string, Voyage>(),
    tickets: createTickets(),
    ordering: createOrdering(clock.now(), guests),
    shop: createShop(guests),
    excursions: createExcursions(voyages),
    /** Who has applied for the credit card, by session. */
    cardSessions: new Map<string, { name: string; corvelId: string }>(),
    chat: createChat(today, guests),
    inbox: createInbox(clock.now()),
    /** The e-mails to Guest Services. */
    feedback: [] as { name: string; stateroom: string; feedback: string }[],
    /** The amount that each guest has chosen, by their id. */
    crewAppreciation: new Map<string, number>(),
    flags: createFlags(),
    content: createContent([voyages.current, voyages.next]),
  };
};

export type World = ReturnType<typeof createWorld>;
