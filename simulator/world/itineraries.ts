/** The itineraries as the servers send them. `itinerary` of `voyages.ts` has one entry for each day; these can have more. */
import type { Booking } from './bookings';
import { isoDate } from './clock';
import { itinerary, lastDay, type Voyage } from './voyages';

/** After Puerto Plata the ship anchors for the evening further along the coast: a date with two ports. */
const EVENING_CALL = {
  after: 'POP',
  port: 'MCR',
  name: 'Monte Cristi, Dominican Republic',
  times: { arrivalTime: '19:00', allAboardTime: '22:30', departureTime: '23:00' },
};

/** Dora and Emil stay on for two days after their voyage. */
export const LAND_TOUR = {
  bookingNumber: 'QX5318',
  days: [
    {
      port: 'MRN',
      name: 'MOUNT RAINIER',
      steps: [
        {
          type: 'TRANSFER',
          name: 'COACH TO THE MOUNTAIN',
          description: 'Meet in the hotel lobby at <b>8:30</b>.<br/>The drive takes two hours.',
        },
        { type: 'SHIP_ACTIVITY', name: 'WILDFLOWER MEADOW WALK', description: 'An easy loop with a ranger.' },
        { type: 'OTHER', name: '*' },
        { type: 'HOTEL', name: 'NIGHT AT HEMLOCK HOLLOW LODGE' },
      ],
    },
    {
      port: 'SEA',
      name: 'SEATTLE',
      steps: [
        {
          type: 'FLIGHT',
          description: 'Seattle to Denver',
          flightDepartureTime: '3:05 PM',
          flightArrivalTime: '6:45 PM',
          flightCarrierName: 'Larkspur Air',
          flightNumber: '418',
          flightAirlineReservation: 'K7PLQ2',
        },
      ],
    },
  ],
};

const named = (portCode: string, name: string) => ({ portCode, dayDescription: name, portDescription: name });

export const shipItinerary = (voyage: Voyage) =>
  itinerary(voyage).flatMap(day =>
    day.portCode === EVENING_CALL.after
      ? [day, { ...day, ...named(EVENING_CALL.port, EVENING_CALL.name), ...EVENING_CALL.times }]
      : [day],
  );

export const bookingItinerary = ({ bookingNumber, voyage }: Booking) => [
  ...shipItinerary(voyage),
  ...(bookingNumber === LAND_TOUR.bookingNumber ? LAND_TOUR.days : []).map(({ port, name }, index) => ({
    ...named(port, name),
    date: isoDate(lastDay(voyage).plus({ days: index + 1 })),
    shipDay: false,
  })),
];
