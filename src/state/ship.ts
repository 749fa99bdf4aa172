import { DateTime } from 'luxon';
import { createSelector } from './createSelector';
import { NO_ENTRIES } from './empty';
import type { RootState, ShipState } from './types/root';
import { fleet, shipData } from './voyage/fleet';

export const ship = (state: RootState): Partial<ShipState> | undefined => state.ship;
export const shipCode = (state: RootState) => ship(state)?.code;
export const shipName = (state: RootState) => ship(state)?.name;
export const shipTimeObject = (state: RootState) => ship(state)?.time;
export const shipTimeMillis = (state: RootState) => shipTimeObject(state)?.shipTimeMillis;
export const shipTimeZoneOffset = (state: RootState) => shipTimeObject(state)?.shipTimeZoneOffset;

/**
 * The ship's wall clock in milliseconds: read as UTC, it gives the ship's date and hour. It is null until the ship
 * has sent its time. The app decides what is today or over by this clock, never by the phone's.
 */
export const shipTime = (state: RootState) => {
  const [utc, offset] = [shipTimeMillis(state), shipTimeZoneOffset(state)];
  // An older version of the app may have stored a clock that is not a number.
  const sum = utc && offset !== undefined ? utc + (offset ?? 0) : null;
  return Number.isFinite(sum) ? sum : null;
};

const utcDateTime = (milliseconds: number | null) =>
  milliseconds === null ? null : DateTime.fromMillis(milliseconds, { zone: 'utc' });

export const shipDateTime = createSelector([shipTime], utcDateTime);

const startOfShipDay = createSelector(
  [shipDateTime],
  dateTime => dateTime?.startOf('day').toMillis() ?? null,
);

/** The ship's date at midnight. Its identity changes only once a day, so prefer it where the hour does not matter. */
export const shipDate = createSelector([startOfShipDay], utcDateTime);

const temperatureReading = (state: RootState) =>
  fleet(state)?.map?.fleetData?.find(({ shipCode: code }) => code === shipCode(state))?.temperature;

/** The temperature at the ship in whole degrees, or nothing without a reading. */
export const shipTemperature = createSelector([temperatureReading], reading => {
  const degrees = Number.parseFloat(reading?.Value ?? '');
  if (Number.isNaN(degrees)) return undefined;
  const rounded = (celsius: number, fahrenheit: number) => ({
    celsius: Math.round(celsius),
    fahrenheit: Math.round(fahrenheit),
  });
  if (reading?.Unit === 'Celsius') return rounded(degrees, 1.8 * degrees + 32);
  return reading?.Unit === 'Fahrenheit' ? rounded(((degrees - 32) * 5) / 9, degrees) : undefined;
});

/** These are NaN without a reading, which `useSelector` takes for a change. Screens use `shipTemperature`. */
export const shipTemperatureF = (state: RootState) => shipTemperature(state)?.fahrenheit ?? Number.NaN;
export const shipTemperatureC = (state: RootState) => shipTemperature(state)?.celsius ?? Number.NaN;

/** The ships that have a name, sorted by name. */
export const shipCodeName = createSelector([shipData], ships =>
  Object.entries(ships ?? NO_ENTRIES)
    .flatMap(([code, { fullName }]) => (fullName ? [{ shipCode: code, shipName: fullName }] : []))
    .sort((first, second) => first.shipName.localeCompare(second.shipName)),
);
