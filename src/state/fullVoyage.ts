/*
 * Builds one large, fixed state that readers of the itinerary can be run against. The lists come
 * from spread, which turns an index into an id, a date and an hour, so the same index gives
 * matching keys across lists. The cruise part holds what is on offer and the schedule holds what
 * is booked, and both are derived from the same programme, tours and restaurants. stateWith then
 * joins them with the account, the app settings and a ship clock at noon on the fourth day.
 */
import { shipClockAt, stateWith } from './testing';
import type { CruiseState } from './types/cruise';
import type { Schedule } from './types/schedule';

/**
 * The first and last day match the sail and disembarkation dates of the booking and the party
 * below, so change them together.
 */
const DAYS = ['01', '02', '03', '04', '05', '06', '07', '08'].map(day => `2024-03-${day}`);
const PARTY = ['ann', 'bob'];

/** Spreads a number of items over the days and hours of the voyage. */
const spread = <Thing>(count: number, make: (id: string, date: string, time: string) => Thing) =>
  Array.from({ length: count }, (_, index) => {
    // Eight items share an hour before the next hour begins: item 20 falls on the fifth day at
    // 10:00. Hours run from 08:00 to 21:00, so item 112 is back at 08:00 on the first day, and the
    // start stays before the 23:00 end of an event.
    const hour = 8 + (Math.floor(index / DAYS.length) % 14);
    return make(String(index), DAYS[index % DAYS.length] ?? '', `${String(hour).padStart(2, '0')}:00`);
  });

/**
 * The number in the key returns in the location code, so R3 owns CODE3. The availability list
 * below relies on this when it pairs each key with its index.
 */
const restaurants = Object.fromEntries(
  spread(15, id => [
    `R${id}`,
    {
      restaurantKey: `R${id}`,
      name: `Restaurant ${id}`,
      display: true,
      additionalLocationCodes: [`CODE${id}`],
    },
  ]),
);

const programme = spread(200, (id, date, time) => ({
  id,
  title: `Event ${id}`,
  startTime: `${date}T${time}`,
  endTime: `${date}T23:00`,
}));

/**
 * Sixty tours over eight days give the first four days eight tours and the others seven. The
 * departure is one object used twice, and the schedule copies its fields into the booking.
 */
const tours = spread(60, (id, date, time) => {
  const departure = { idTourDprt: Number(id), dateDprt: date, timeDprt: time, okToBook: true };
  return { nbrTour: id, sellingPoints: [], departure, excursionDepartures: [departure], context: {} };
});

const cruise: Partial<CruiseState> = {
  allCruiseEvents: programme,
  allCruiseShorex: Object.fromEntries(
    DAYS.map(date => [
      date,
      Object.fromEntries(
        tours.filter(tour => tour.departure.dateDprt === date).map(tour => [tour.nbrTour, tour]),
      ),
    ]),
  ),
  eventActivities: programme,
  itinerary: DAYS.map(date => ({ date, arrivalTime: '08:00', departureTime: '17:00', portCode: 'NAS' })),
  restaurantAvailability: Object.keys(restaurants).map((restaurantCode, index) => ({
    restaurantCode,
    eventCode: `CODE${index}`,
    okToDisplay: true,
    diningDays: Object.fromEntries(
      DAYS.map(diningDate => [
        diningDate,
        {
          diningDate,
          available: true,
          diningAvailabilityList: ['18:00', '19:00', '20:00'].map(diningTime => ({
            diningTime,
            mealPeriod: 'DINNER',
            numberAvailable: 4,
          })),
        },
      ]),
    ),
  })),
  restaurants,
};

/** The schedule of two guests with bookings of every type. */
const schedule: Partial<Schedule> = {
  DINING: spread(15, (id, date, time) => ({
    type: 'DINING',
    id: `D${id}`,
    date,
    time,
    restaurantKey: `R${id}`,
    passengers: PARTY,
  })),
  EVENT: programme.map(event => ({ ...event, type: 'EVENT', id: `E${event.id}`, event })),
  SHOREX: tours.map(({ departure }) => ({ ...departure, type: 'SHOREX', bookedUsers: PARTY })),
};

/** A state in the middle of a voyage with a full schedule, for tests and benchmarks of all selectors. */
export const fullVoyage = stateWith({
  account: {
    cruiseBookings: [{ bookingNumber: 'B1', sailDate: '20240301', disembarkationDate: '20240308' }],
    schedule,
    user: {
      principal: 'ann',
      token: 'token',
      roles: ['MOBILE_GUEST_LOGGED_IN'],
      party: PARTY.map(userID => ({
        userID,
        firstName: userID,
        lastName: 'Lee',
        estimatedEmbarkationDate: '2024-03-01',
        estimatedDisembarkationDate: '2024-03-08',
      })),
    },
  },
  app: {
    featureFlags: { DAILY_PLANNER: true, X_DINING: false },
    itinerary: {
      activeToggle: 0,
      isDefaultView: true,
      options: ['events', 'itinerary'],
      selectedDate: '2024-03-04',
    },
    network: 'SHIP',
    shorex: { selectedIndex: 0 },
  },
  cruise,
  ship: { code: 'AV', name: 'ms Averyn', time: shipClockAt('2024-03-04T12:10') },
});
