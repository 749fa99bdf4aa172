/*
 * Turns the fleet-status reply into flat positions for the map. `positionsOfOwnFleet` picks the
 * ships of this build's company, and `toPosition` lifts their nested readings to one level, with
 * `toNumber` parsing the numeric ones.
 */
import { asText, entriesOf } from '~/core/helpers/contentRecords';
import { fleet } from '~/data/fleet';
import type { FleetPosition } from '~/state/types/fleet';

interface Reading {
  Value?: string;
  Unit?: string;
}

/**
 * Only the code is required, because it identifies the ship. Each other group may be absent and is
 * read with optional chaining.
 */
interface ShipStatus {
  CompanyCode?: string;
  FidelioCode: string;
  ShipName?: string;
  NauticalInfo?: { Position?: { Latitude?: Reading; Longitude?: Reading }; Speed?: Reading };
  /** The last port, then the next one. */
  CruiseInfo?: {
    Ports?: readonly { Id?: string; Name?: string; DepartureTimeLT?: string; ArrivalTimeLT?: string }[];
  };
  MeteoInfo?: { WindSpeed?: Reading; WindDirection?: Reading; Temperature?: Reading };
}

/** The reply of the fleet-status service, which reports the ships of all fleets. */
export interface FleetStatus {
  Content?: readonly ShipStatus[];
}

/**
 * A missing reading gives undefined and an unreadable one null: '47.6' becomes 47.6, and '' or
 * 'n/a' becomes null. Zero is a valid result, so test for a number and not for truthiness.
 */
const toNumber = (reading?: Reading) => {
  if (reading?.Value === undefined) return undefined;
  const number = Number.parseFloat(reading.Value);
  return Number.isFinite(number) ? number : null;
};

/**
 * The temperature keeps its text and unit, unlike the other readings. A missing one becomes a pair
 * of empty texts, so `Value` can be read without a check.
 */
const toPosition = ({
  FidelioCode,
  ShipName,
  NauticalInfo,
  CruiseInfo,
  MeteoInfo,
}: ShipStatus): FleetPosition => {
  // A single port counts as the last one and leaves the arrival without a time.
  const [last, next] = [CruiseInfo?.Ports?.[0], CruiseInfo?.Ports?.[1]];
  return {
    shipCode: FidelioCode,
    shipName: asText(ShipName),
    latitude: toNumber(NauticalInfo?.Position?.Latitude),
    longitude: toNumber(NauticalInfo?.Position?.Longitude),
    speed: toNumber(NauticalInfo?.Speed),
    departurePort: { id: asText(last?.Id), name: asText(last?.Name), departureTime: last?.DepartureTimeLT },
    arrivalPort: { id: asText(next?.Id), name: asText(next?.Name), arrivalTime: next?.ArrivalTimeLT },
    windSpeed: toNumber(MeteoInfo?.WindSpeed),
    windDirection: toNumber(MeteoInfo?.WindDirection),
    temperature: MeteoInfo?.Temperature ?? { Value: '', Unit: '' },
  };
};

export const positionsOfOwnFleet = ({ Content }: FleetStatus): readonly FleetPosition[] =>
  entriesOf(Content)
    .filter(({ CompanyCode }) => CompanyCode === fleet.companyCode)
    .map(toPosition);
