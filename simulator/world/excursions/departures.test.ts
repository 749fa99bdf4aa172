/*
 * Builds the excursions from a fixed date and collects the departures that break a rule, so a
 * failure names the tours and times. Times are compared as text, where "24:00" comes after any
 * time of day.
 */
import { DateTime } from 'luxon';
import { expect, test } from 'vitest';
import { createVoyages, itinerary } from '../voyages';
import { createExcursions } from './departures';

test('every tour leaves after the ship has arrived, is back by all aboard, and has no time twice', () => {
  const { departures } = createExcursions(createVoyages(DateTime.utc(2031, 5, 4)));
  const misfits = departures.filter(({ voyage, date, time, tour }) => {
    const { arrivalTime = '00:00', allAboardTime = '24:00' } =
      itinerary(voyage).find(day => day.date === date) ?? {};
    const end = DateTime.fromISO(time, { zone: 'utc' }).plus({ hours: tour.hours }).toFormat('HH:mm');
    const isInPort = tour.hours === 0 || (arrivalTime < time && end <= allAboardTime);
    return !isInPort || new Set(tour.times).size < tour.times.length;
  });
  // Without any departures, the next check would pass and prove nothing.
  expect(departures).not.toEqual([]);
  expect(misfits.map(({ tour, time }) => `${tour.name} at ${time}`)).toEqual([]);
});
