/*
 * Reports the position, speed and weather of ships in the shape of the fleet-status service. Ships
 * on the demo's voyages are placed by time: the itinerary becomes a list of port stops, the ship's
 * clock picks the leg between two of them, and the share of the leg's time that has passed sets
 * the point on the route. The other ships keep a fixed position, with calls dated around today.
 * Both sorts become a `ShipReport` first, and `toStatus` alone knows the outgoing format.
 */
import { DateTime } from 'luxon';
import { getShipName } from '~/data/ships';
import { isoDate, type ShipClock } from './clock';
import { FLEETS, type Position, SHIPS_AT_SEA } from './ships';
import { itinerary, type Voyage, type Voyages, voyageUnderWay } from './voyages';

/** The ports of the demo's voyages: the code that the fleet-status service uses, and where the ship lies. */
const HARBOURS: Readonly<Record<string, { id: string; position: Position; celsius: number } | undefined>> = {
  FLL: { id: 'USFLL', position: [26.09, -80.12], celsius: 26 },
  NAS: { id: 'BSNAS', position: [25.08, -77.34], celsius: 26.5 },
  SJU: { id: 'PRSJU', position: [18.46, -66.11], celsius: 27.4 },
  STT: { id: 'VISTT', position: [18.33, -64.93], celsius: 28 },
  POP: { id: 'DOABC', position: [19.83, -70.73], celsius: 29 },
  SEA: { id: 'USSEA', position: [47.63, -122.38], celsius: 15 },
  JNU: { id: 'USJNU', position: [58.3, -134.41], celsius: 9 },
  SIT: { id: 'USSIT', position: [57.05, -135.34], celsius: 10 },
  KTN: { id: 'USKTN', position: [55.34, -131.65], celsius: 11 },
  VIC: { id: 'CAVIC', position: [48.41, -123.39], celsius: 14 },
};

/** Points on the way, for the legs whose straight line would cross land. */
const WAYPOINTS: Readonly<Record<string, readonly Position[] | undefined>> = {
  'USSEA-USJNU': [
    [48.4, -124.9],
    [50.5, -130],
    [55.5, -135.2],
  ],
  'USKTN-CAVIC': [
    [50.6, -129.4],
    [48.5, -125.2],
  ],
};

/**
 * In `last` the time is the departure from that port, in `next` the arrival there.
 */
interface Call {
  id: string;
  name: string;
  /** The ship's wall clock: "2031-05-04 17:00:00". */
  time: string;
}

interface ShipReport {
  code: string;
  position: Position;
  speed: number;
  celsius: number;
  last: Call;
  next: Call;
}

/**
 * The wall clocks carry no zone. Reading them all as UTC keeps differences between them exact,
 * with no jumps for daylight saving.
 */
const millis = (time: string) => DateTime.fromSQL(time, { zone: 'utc' }).toMillis();

/** The point that lies at `share`, from 0 to 1, of the way along a route. */
const pointAlong = (route: readonly Position[], share: number): Position => {
  // Every section of the route takes an equal share of the time, whatever its length. From SEA to
  // JNU there are five points, so a share of 0.625 gives place 2.5: halfway between [50.5, -130]
  // and [55.5, -135.2], which is [53, -132.6]. At share 1 only the last point is left, so `to`
  // falls back to `from`.
  const place = share * (route.length - 1);
  const [from = [0, 0], to = from] = route.slice(Math.floor(place));
  const between = (start: number, end: number) => start + (end - start) * (place % 1);
  return [between(from[0], to[0]), between(from[1], to[1])];
};

/** Where a ship is on its itinerary. Before and after the voyage it lies in its home port. */
const followItinerary = (voyage: Voyage, now: DateTime): ShipReport[] => {
  // Days without a known harbour, such as days at sea, drop out, so neighbouring stops are the two
  // ends of a leg.
  const stops = itinerary(voyage).flatMap(
    ({ portCode, portDescription, date, arrivalTime, departureTime }) => {
      const harbour = HARBOURS[portCode];
      const [arrives, leaves] = [arrivalTime ?? '00:00', departureTime ?? '23:59'].map(
        time => `${date} ${time}:00`,
      );
      return harbour && arrives && leaves ? [{ ...harbour, name: portDescription, arrives, leaves }] : [];
    },
  );
  // Has the same fixed-width form as `arrives` and `leaves`, so comparing the strings compares the
  // times.
  const wallClock = now.toFormat('yyyy-MM-dd HH:mm:ss');
  const lastLeft = stops.findLastIndex(({ leaves }) => leaves <= wallClock);
  // Before the first departure the index -1 becomes 0, and after the last it is held at the last
  // pair. A ship lying in a port has not left it yet, so that port is still `to`.
  const [from, to] = stops.slice(Math.min(Math.max(lastLeft, 0), stops.length - 2));
  // Fewer than two stops make no leg, and the ship is left out.
  if (!from || !to) return [];

  // Below 0 before departure and above 1 while lying in `to`; the position is clamped and the
  // speed is 0 then. Leaving at 17:00 and arriving at 07:00, the ship has a share of 0.5 at
  // midnight.
  const share = (millis(wallClock) - millis(from.leaves)) / (millis(to.arrives) - millis(from.leaves));
  // The key has a direction, so waypoints for a leg don't serve the way back.
  const route = [from.position, ...(WAYPOINTS[`${from.id}-${to.id}`] ?? []), to.position];
  return [
    {
      code: voyage.shipCode,
      position: pointAlong(route, Math.min(Math.max(share, 0), 1)),
      speed: share > 0 && share < 1 ? 17.5 : 0,
      celsius: (share < 0.5 ? from : to).celsius,
      last: { id: from.id, name: from.name, time: from.leaves },
      next: { id: to.id, name: to.name, time: to.arrives },
    },
  ];
};

/**
 * Rounds to four decimals and drops trailing zeros: 17.5 becomes "17.5", not "17.5000".
 */
const reading = (amount: number) => ({ Value: String(Number(amount.toFixed(4))) });

const toStatus = (companyCode: string, { code, position, speed, celsius, last, next }: ShipReport) => ({
  CompanyCode: companyCode,
  FidelioCode: code,
  ShipName: getShipName(code),
  NauticalInfo: {
    Position: { Latitude: reading(position[0]), Longitude: reading(position[1]) },
    Speed: reading(speed),
  },
  CruiseInfo: {
    Ports: [
      { Id: last.id, Name: last.name, DepartureTimeLT: last.time },
      { Id: next.id, Name: next.name, ArrivalTimeLT: next.time },
    ],
  },
  MeteoInfo: {
    WindSpeed: reading(11),
    WindDirection: reading(95),
    Temperature: { ...reading(celsius), Unit: 'Celsius' },
  },
});

/** Where the ships are, and the weather there. The ships of the demo's voyages sail for every fleet. */
export const fleetStatus = (world: { voyages: Voyages; clock: ShipClock }) => {
  const now = world.clock.now();
  // Replaces the entry of the same ship below, so that the ship is reported once, on the voyage it
  // is sailing now.
  const underWay = voyageUnderWay(world);
  const demoShips = [world.voyages.current, world.voyages.next]
    .map(voyage => (voyage.shipCode === underWay.shipCode ? underWay : voyage))
    .flatMap(voyage => followItinerary(voyage, now));

  // Counts days from now, so these ships always left yesterday and arrive tomorrow.
  const call = ([id, name]: readonly [string, string], days: number, time: string) => ({
    id,
    name,
    time: `${isoDate(now.plus({ days }))} ${time}`,
  });
  return {
    Content: [
      ...Object.values(FLEETS).flatMap(({ companyCode }) =>
        demoShips.map(ship => toStatus(companyCode, ship)),
      ),
      ...SHIPS_AT_SEA.map(({ fleet, from, to, ...ship }) =>
        toStatus(FLEETS[fleet].companyCode, {
          ...ship,
          speed: 16,
          last: call(from, -1, '17:00:00'),
          next: call(to, 1, '12:30:00'),
        }),
      ),
    ],
  };
};
