import { DateTime } from 'luxon';
import { createSelector } from './createSelector';
import { NO_ENTRIES } from './empty';
import { fleet, shipData } from './fleet';
import type { RootState, ShipState } from './types/root';

export const ship = (state: RootState): Partial<ShipState> | undefined => state.ship;
export const shipCode = (state: RootState) => ship(state)?.code;
export const shipName = (state: RootState) => ship(state)?.name;
export const shipTimeObject = (state: RootState) => ship(state)?.time;
export const shipTimeMillis = (state: RootState) => shipTimeObject(state)?.shipTimeMillis;
export const shipTimeZoneOffset = (state: RootState) => shipTimeObject(state)?.shipTimeZoneOffset;

/**
 * The wall clock on board, in milliseconds: read as UTC, it shows the ship's date and hour. Null before the ship
 * has told its time. Every "today" and "already over" of the app goes by this clock, never by the phone's.
 */
export const shipTime = (state: RootState) => {
  const [utc, offset] = [shipTimeMillis(state), shipTimeZoneOffset(state)];
  // An older version of the app may have stored a clock that is no number.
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

/** The ship's day at midnight. It stays the same value until the day changes: depend on it where the hour is of no account. */
export const shipDate = createSelector([startOfShipDay], utcDateTime);

type Degrees = 'Celsius' | 'Fahrenheit';

/** What the weather service says about the ship, in whole degrees; NaN when it says nothing. */
const temperatureIn = (state: RootState, wanted: Degrees) => {
  const positions = fleet(state)?.map?.fleetData;
  const { Value, Unit } =
    positions?.find(({ shipCode: code }) => code === shipCode(state))?.temperature ?? {};
  const degrees = Number.parseFloat(Value ?? '');
  if (Unit === wanted) return Math.round(degrees);
  if (Unit === 'Celsius') return Math.round(1.8 * degrees + 32);
  if (Unit === 'Fahrenheit') return Math.round(((degrees - 32) * 5) / 9);
  return Number.NaN;
};

export const shipTemperatureF = (state: RootState) => temperatureIn(state, 'Fahrenheit');
export const shipTemperatureC = (state: RootState) => temperatureIn(state, 'Celsius');

/** Both scales, or nothing without a reading. Screens use this one, because NaN would render them at every action. */
export const shipTemperature = createSelector([shipTemperatureC, shipTemperatureF], (celsius, fahrenheit) =>
  Number.isNaN(celsius) ? undefined : { celsius, fahrenheit },
);

/** The ships that have a name, in its order. */
export const shipCodeName = createSelector([shipData], ships =>
  Object.entries(ships ?? NO_ENTRIES)
    .flatMap(([code, { fullName }]) => (fullName ? [{ shipCode: code, shipName: fullName }] : []))
    .sort((first, second) => first.shipName.localeCompare(second.shipName)),
);
