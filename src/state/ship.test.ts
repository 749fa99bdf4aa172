/*
 * Checks the ship's clock, its date and the temperature at the ship, including input that must
 * give no value.
 */
import { expect, test } from 'vitest';
import { shipDate, shipDateTime, shipTemperature, shipTemperatureC, shipTemperatureF } from './ship';
import { shipClockAt, stateWith } from './testing';
import type { ShipTime } from './types/root';

const at = (time: ShipTime) => stateWith({ ship: { time } });
const HOUR = 3_600_000;

// The offset is added to the time: 24 h - 2 h is 22:00 on the first day. A null offset counts as
// zero, but an absent one gives no clock. The text '-0200' would be joined to the number as a
// string, which is not finite, so it gives none either.
test.each([
  [{ shipTimeMillis: 24 * HOUR, shipTimeZoneOffset: -2 * HOUR }, '1970-01-01T22:00:00.000Z'],
  [{ shipTimeMillis: 24 * HOUR, shipTimeZoneOffset: null }, '1970-01-02T00:00:00.000Z'],
  [{ shipTimeMillis: 24 * HOUR }, undefined],
  [{ shipTimeZoneOffset: HOUR }, undefined],
  [{ shipTimeMillis: 24 * HOUR, shipTimeZoneOffset: '-0200' as never }, undefined],
])('reads the wall clock on board from %o', (time, iso) => {
  expect(shipDateTime(at(time))?.toISO()).toBe(iso);
});

test('the date stays the same value while the clock ticks, until midnight', () => {
  // The first two clocks share one midnight, the only input of the date selector, so it need not
  // build a new date.
  const [morning, evening, nextDay] = ['2024-03-05T08:00', '2024-03-05T23:59', '2024-03-06T00:00'].map(
    clock => shipDate(at(shipClockAt(clock))),
  );
  expect(evening).toBe(morning);
  expect(morning?.toISODate()).toBe('2024-03-05');
  expect(nextDay?.toISODate()).toBe('2024-03-06');
});

// 21.6 °C is 70.88 °F, rounded to 71; 71 °F is 21.67 °C, rounded to 22.
test.each([
  [{ Value: '21.6', Unit: 'Celsius' }, 71, 22],
  [{ Value: '71', Unit: 'Fahrenheit' }, 71, 22],
  [{ Value: '300', Unit: 'Kelvin' }, Number.NaN, Number.NaN],
  [undefined, Number.NaN, Number.NaN],
])('shows %o in both scales', (temperature, fahrenheit, celsius) => {
  const state = stateWith({
    ship: { code: 'AV' },
    fleet: {
      map: {
        fleetData: [
          { shipCode: 'BM', temperature: { Value: '1', Unit: 'Celsius' } },
          { shipCode: 'AV', temperature },
        ],
      },
    },
  });
  expect(shipTemperatureF(state)).toBe(fahrenheit);
  expect(shipTemperatureC(state)).toBe(celsius);
  expect(shipTemperature(state)).toEqual(Number.isNaN(celsius) ? undefined : { celsius, fahrenheit });
  expect(shipTemperature({ ...state })).toBe(shipTemperature(state));
});
