import { asText, entriesOf } from '~/core/helpers/contentRecords';
import { formatTime, isAtLeisure, parseIsoUtc } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import type {
  ServerTour,
  Shorex,
  ShorexByDate,
  ShorexDeparture,
  ShorexDepartureSummary,
} from '~/state/types/shorex';

const departureTimeInfo = (timeDprt = '') => {
  const time = parseIsoUtc(`2000-01-01T${timeDprt}`);
  return isAtLeisure(time) || !time.isValid
    ? { atYourLeisure: true, uiTextTime: messages.atYourLeisure }
    : { atYourLeisure: false, uiTextTime: formatTime(time) };
};

/** Servers write an absent value as null too, which the price rules must not take for an answer or for 0. */
const withoutNulls = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null)) as Fields;

/** The ISO date of a departure, or null when it has none that can be read. */
export const dayOf = ({ dateDprt }: ShorexDeparture) => parseIsoUtc(asText(dateDprt) ?? '').toISODate();

const departuresOf = ({ excursionDepartures }: ServerTour): ShorexDeparture[] =>
  entriesOf(excursionDepartures)
    .map(departure => ({
      ...withoutNulls(departure),
      idTourDprt: Number(departure.idBlockMgmt || departure.idTourDprt),
      timeDprt: asText(departure.timeDprt),
      meetingPoint: asText(departure.meetingPoint),
      ...departureTimeInfo(asText(departure.timeDprt)),
    }))
    .filter(departure => departure.idTourDprt > 0 && dayOf(departure));

const summaryOf = (departure: ShorexDeparture): ShorexDepartureSummary => {
  const { dateDprt, idTourDprt, okToBook, timeDprt, atYourLeisure, uiTextTime } = departure;
  const { paxWaitlisted, countForSale } = departure;
  return { dateDprt, idTourDprt, okToBook, timeDprt, atYourLeisure, uiTextTime, paxWaitlisted, countForSale };
};

/** Moves the numbered selling points into a list, which the first missing or empty one ends. */
const withSellingPoints = (tour: ServerTour) => {
  const fields = withoutNulls(tour);
  const sellingPoints: string[] = [];
  for (let number = 1; ; number++) {
    const point = asText(fields[`topSellingPoint${number}`]);
    if (!point) return { ...fields, sellingPoints };
    sellingPoints.push(point);
    delete fields[`topSellingPoint${number}`];
  }
};

/** One entry for each departure, under the day of its tour's first departure and under its own id. */
export function normaliseShorexTours(tours: readonly ServerTour[]): ShorexByDate {
  const days: Record<string, Record<string, Shorex>> = {};
  for (const tour of tours) {
    const departures = departuresOf(tour);
    const day = departures[0] && dayOf(departures[0]);
    if (!day) continue;
    const shared = {
      ...withSellingPoints(tour),
      nbrTour: String(tour.nbrTour ?? ''),
      nameExcursion: asText(tour.nameExcursion),
      description: asText(tour.description),
      excursionDepartures: departures.map(summaryOf),
    };
    days[day] ??= {};
    for (const departure of departures) {
      const context = { purchase: departure.okToBook, details: true, remove: false };
      days[day][departure.idTourDprt] = { ...shared, departure, context };
    }
  }
  return days;
}
