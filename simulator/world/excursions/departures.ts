import { Duration } from 'luxon';
import type { ServerTour, ShorexDeparture } from '~/state/types/shorex';
import type { ShopCredit } from '../shop';
import { itinerary, type Voyage, type Voyages } from '../voyages';
import { type Tour, toursOf } from './tours';

type PortCall = ReturnType<typeof itinerary>[number];

export interface Departure {
  /** The id that the app uses: the block's id if the departure has a block. */
  id: number;
  hasBlock: boolean;
  tour: Tour;
  voyage: Voyage;
  date: string;
  time: string;
  placesLeft: number;
}

/** One guest's place that was bought before sailing, with what a refund gives back. */
interface Sale {
  itemId: string;
  bookingNumber: string;
  departure: Departure;
  userID: string;
  price: number;
  credits: readonly { credit: ShopCredit; amount: number }[];
}

/** Ann and Ben hold this departure from the start. */
const ANNS_TOUR = { nbrTour: '4100', id: 8101 };

const minutesOf = (time: string) => Duration.fromISOTime(time).as('minutes');

/** The first tour leaves no sooner than this after the ship's arrival. */
const MINUTES_TO_GO_ASHORE = 30;

/** A port's tours at times that fit the call: a late arrival delays all, and each is back by all aboard. */
function toursDuring({ portCode, arrivalTime = '00:00', allAboardTime = '24:00' }: PortCall): Tour[] {
  const tours = toursOf(portCode);
  const first = Math.min(...tours.flatMap(({ hours, times }) => (hours ? times.map(minutesOf) : [])));
  const delay = Math.max(0, minutesOf(arrivalTime) + MINUTES_TO_GO_ASHORE - first);
  const fitted = (time: string, hours: number) =>
    Duration.fromObject({
      minutes: Math.min(minutesOf(time) + delay, minutesOf(allAboardTime) - hours * 60),
    }).toFormat('hh:mm');
  // A tour without a duration is taken at leisure.
  return tours.map(tour =>
    tour.hours ? { ...tour, times: tour.times.map(time => fitted(time, tour.hours)) } : tour,
  );
}

/**
 * Tours that are sold before sailing have blocks. Of the others, every second one has. The app suggests two departures
 * that follow each other by id, so a day's first departures come before all second ones.
 */
export const createExcursions = (voyages: Voyages) => ({
  departures: Object.values(voyages).flatMap((voyage, voyageIndex) =>
    itinerary(voyage).flatMap((call, day) =>
      toursDuring(call).flatMap((tour, tourIndex) =>
        tour.times.map(
          (time, index): Departure => ({
            id:
              tour.nbrTour === ANNS_TOUR.nbrTour
                ? ANNS_TOUR.id
                : (voyageIndex + 1) * 10_000 + day * 1000 + index * 200 + tourIndex * 10,
            hasBlock: voyage === voyages.next || tourIndex % 2 === 0,
            tour,
            voyage,
            date: call.date,
            time,
            placesLeft: tour.places?.[index] ?? 24,
          }),
        ),
      ),
    ),
  ),
  sales: [] as Sale[],
});

export const MEETING_POINT = 'On the pier';

export const departureRecord = (departure: Departure, isOnSale = true): ShorexDeparture => ({
  ...(departure.hasBlock
    ? { idTourDprt: departure.id + 500_000, idBlockMgmt: departure.id }
    : { idTourDprt: departure.id }),
  dateDprt: departure.date,
  timeDprt: departure.time,
  nbrDuration: departure.tour.hours,
  okToBook: isOnSale && departure.placesLeft > 0,
  countForSale: departure.placesLeft,
  paxWaitlisted: departure.placesLeft > 0 ? 0 : 4,
  meetingPoint: MEETING_POINT,
  ...departure.tour.prices,
});

/** One record for each tour and day, as the excursion system sends them. */
export const tourRecords = (departures: readonly Departure[], isOnSale = true): ServerTour[] =>
  departures
    .filter(({ tour, time }) => time === tour.times[0])
    .map(({ tour, date }) => ({
      nbrTour: tour.nbrTour,
      idTour: Number(tour.nbrTour),
      nameExcursion: tour.name,
      description: `<p>${tour.summary}</p><p>You meet your guide on the pier and are back well before the ship sails. Wear comfortable shoes, and bring your keycard, a hat and a bottle of water.</p>`,
      codeActivityLevel: tour.level,
      maxWeightAllowed: tour.maxWeightAllowed,
      limitedAvailability: tour.limitedAvailability,
      pricingImpactors: tour.impactors,
      topSellingPoint1: 'A small group with a local guide',
      topSellingPoint2: 'Pick-up and return at the pier',
      topSellingPoint3: tour.hours >= 3 ? 'Snacks and drinks included' : undefined,
      excursionDepartures: departures
        .filter(other => other.tour.nbrTour === tour.nbrTour && other.date === date)
        .map(departure => departureRecord(departure, isOnSale)),
    }));
