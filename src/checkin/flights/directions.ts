import type { CheckInFlight } from '~/state/types/checkIn';

export const FLIGHT_DIRECTIONS = {
  before: { directionCode: 'O', position: 0 },
  after: { directionCode: 'T', position: 1 },
} as const;

export type FlightDirection = keyof typeof FLIGHT_DIRECTIONS;

/** An entry's `directionCode` decides. Only an entry without one is read by its position. */
export const findFlight = (flights: readonly CheckInFlight[] | undefined, direction: FlightDirection) => {
  const { directionCode, position } = FLIGHT_DIRECTIONS[direction];
  const atPosition = flights?.[position];
  return (
    flights?.find(flight => flight.directionCode?.toUpperCase() === directionCode) ??
    (atPosition?.directionCode ? undefined : atPosition)
  );
};
