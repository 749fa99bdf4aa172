/*
 * Shapes bookings and schedule items into the replies for the wallet. Both routes require a
 * sign-in and start from `bookingOf`, which refuses a guest without a cruise. `keycardOf` joins
 * the guest's party entry to the ends of the itinerary, while `ticketOf` turns one schedule item
 * into a ticket for the guests of this booking.
 */
import { getShipName } from '~/data/ships';
import { type Booking, partyMembers } from '../../world/bookings';
import type { ScheduleItem } from '../../world/schedule';
import { bookedGuests, scheduleDuring } from '../../world/statement';
import { itinerary } from '../../world/voyages';
import { bookingOf, createFamily, signedIn } from '../family';

/** The tier code on a keycard, by loyalty level. */
export const TIER_CODES: Readonly<Record<string, string>> = {
  ONE_STAR_CORVEL: '1S',
  TWO_STAR_CORVEL: '2S',
  FOUR_STAR_CORVEL: '4S',
  OBERANS_CLUB: 'P1',
  CLUB: 'CM',
  SILVER: 'SM',
  PLATINUM: 'PM',
  DIAMONDELITE: 'DE',
};

/**
 * The age itself counts as adult: 17 makes a guest a minor, 18 does not.
 */
const ADULT_AGE = 18;

const keycardOf = (booking: Booking, userID: string, fleet: string, clubVantor: boolean) => {
  const guest = partyMembers(booking).find(member => member.userID === userID);
  // The first and last days supply the ports and dates of embarking and disembarking. With an
  // empty itinerary those fields are left out of the reply.
  const days = itinerary(booking.voyage);
  // A missing level, or one that is not in the table, gives no tier, and both loyalty fields then
  // drop out of the JSON.
  const tier = TIER_CODES[guest?.loyaltyLevel ?? ''];
  return (
    guest && {
      firstName: guest.firstName.toUpperCase(),
      lastName: guest.lastName.toUpperCase(),
      shipName: getShipName(guest.shipCode),
      shipPhone: '1-617-555-0190',
      voyageId: guest.voyageId,
      resBoardCC: guest.resBoardCC,
      cabin: guest.cabin,
      dining: 'Late seating, table 42',
      embarkPortName: days[0]?.portDescription,
      embarkDate: days[0]?.date,
      disembarkPortName: days.at(-1)?.portDescription,
      disembarkDate: days.at(-1)?.date,
      musterId: 'C',
      musterStation: 'Deck 3 forward',
      lifeboat: '12',
      loyaltyLevel: tier,
      loyaltyCode: tier,
      vip: fleet === 'JEX' && guest.cabinIsSuite,
      minor: guest.age < ADULT_AGE,
      suite: guest.cabinIsSuite,
      clubVantor,
      packages: guest.cabinIsSuite ? [['', 'BEV'], 'NET'] : [],
      serviceStaffName: 'Your steward: Tomas',
    }
  );
};

/** "09:30" becomes "0930". */
const compactTime = (time: unknown) => (time ? String(time).replace(/^(\d\d):(\d\d).*/, '$1$2') : undefined);

/**
 * A ticket without a departure time reads "At your leisure", whereas a missing meeting time is
 * simply left out.
 */
const ticketOf = (item: ScheduleItem, booking: Booking) => {
  const { data, date } = item;
  // An excursion can have guests from several bookings. Only those of this booking are named and
  // counted, so the count can be 0.
  const holders = booking.guests.filter(({ userID }) => bookedGuests(item).includes(userID));
  return {
    idTourDprt: data.idBlockMgmt ?? data.idTourDprt,
    tourName: data.name,
    portName: itinerary(booking.voyage).find(day => day.date === date)?.portDescription,
    departDate: date,
    departDateString: date.replaceAll('-', ''),
    departTimeString: compactTime(data.timeDprt) ?? 'At your leisure',
    meetingTimeString: compactTime(data.meetingTime),
    meetingPoint: data.meetingPoint,
    duration: data.duration,
    shipName: getShipName(booking.voyage.shipCode),
    notes: data.notes,
    countGuests: holders.length,
    guests: holders.map(({ firstName, lastName, resBoardCC }) => ({
      firstName,
      lastName,
      cabin: booking.cabin,
      resBoardCC,
    })),
  };
};

/** What the wallet shows: the keycard, and a ticket for each excursion in the schedule. */
export const wallet = createFamily()
  .get('/guest/v1.0.0/keyCard/companyCode/:fleet/userId/:userID', c => {
    signedIn(c);
    const { world } = c.var;
    const { userID, fleet } = c.req.param();
    // The club flag is true for one guest of the world, `ben`, and false for everyone else.
    return c.json(keycardOf(bookingOf(world, userID), userID, fleet, userID === world.guests.ben.userID));
  })

  .get('/excursions/v1.0.0/user/:userID/tickets', c => {
    signedIn(c);
    const booking = bookingOf(c.var.world, c.req.param('userID'));
    const tickets = scheduleDuring(c.var.world.schedule, booking)
      .filter(({ type }) => type === 'SHOREX')
      .map(item => ticketOf(item, booking));
    // Drops the excursions that nobody in this booking holds, which `ticketOf` returns with a
    // count of 0.
    return c.json(tickets.filter(({ countGuests }) => countGuests > 0));
  });
