/*
 * Checks the itinerary selectors and the day picker against small hand-built states. The builders
 * below turn short strings into raw itinerary days, `voyage` places those in a root state, and the
 * selectors read them back as date-times. A voyage without a clock stands for a ship whose time is
 * not yet known. Tests that compare with `toBe` depend on memoization, so their second state
 * reuses the slices that did not change.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { DatedItineraryDay, ItineraryDay } from '../types/itinerary';
import { eventDatePickerOptions } from './dayPicker';
import {
  cruiseItinerary,
  cruiseItineraryFromToday,
  cruiseItineraryFull,
  cruiseItineraryFullShipOnly,
  cruiseItineraryReduced,
  userCruiseItinerary,
} from './itinerary';

interface Voyage {
  ship?: ItineraryDay[];
  guest?: ItineraryDay[];
  clock?: string;
  tab?: number;
  cruiseBookings?: { sailDate: string; disembarkationDate: string }[];
}

/**
 * `tab` is an index into `options`: 0 selects the events, and 1, the default, the itinerary.
 * Without `clock` the ship slice stays empty.
 */
const voyage = ({ ship = [], guest = [], clock, tab = 1, cruiseBookings = [] }: Voyage) =>
  stateWith({
    account: { itinerary: guest, cruiseBookings },
    app: { itinerary: { activeToggle: tab, options: ['events', 'itinerary'] } },
    cruise: { itinerary: ship },
    ship: clock ? { time: shipClockAt(clock) } : {},
  });

const days = (...dates: string[]): ItineraryDay[] => dates.map(date => ({ date }));
/**
 * `shipDays` leaves out a day only when `shipDay` is exactly false, so the entries from `days`,
 * which lack the field, count as days on the ship.
 */
const ashore = (...dates: string[]) => days(...dates).map(day => ({ ...day, shipDay: false }));
const dates = (list: readonly DatedItineraryDay[]) => list.map(day => day.date.toFormat('d'));

// Date and time are joined and parsed as UTC, so 08:30 stays hour 8 in whatever time zone the test
// runs.
test('reads the times of a day as the ship shows them, and a missing one as null', () => {
  const guest = [{ date: '2024-03-05', arrivalTime: '08:30' }];
  expect(userCruiseItinerary(voyage({ guest }))?.[0]).toMatchObject({
    arrivalTime: { isValid: true, hour: 8, minute: 30 },
    departureTime: null,
  });
});

/**
 * `fields` is spread last, so a case can replace the date, port or arrival. With the default
 * arrival, an all-aboard time up to 08:00 counts as the night after the call.
 */
const call = (allAboardTime?: string | null, fields: Partial<ItineraryDay> = {}): ItineraryDay => ({
  date: '2024-03-05',
  portCode: 'SJU',
  arrivalTime: '08:00',
  allAboardTime,
  ...fields,
});
const evening = { arrivalTime: '19:00' };
const firstDay = { arrivalTime: null, embarkDay: true };
/**
 * It has the same port as the call on 5 March, which makes `startInPort` begin that day at
 * midnight instead of 06:00.
 */
const dayBefore = call('23:30', { date: '2024-03-04' });

// Each row gives the guest's days, the ship's days and the times expected in the guest's list. A
// time not later than the start in port is compared as one of the next day: after an arrival at
// 08:00, 00:30 loses to 21:30. With no usable arrival the start is 06:00, or midnight after a
// night in the same port, where 03:30 beats 17:00. Two calls on one date match each other's times,
// and the arrival keeps them apart: for the one from 19:00, 12:00 counts as tomorrow.
test.each<[string, ItineraryDay[], ItineraryDay[], (string | undefined)[]]>([
  ['the ship’s is earlier', [call('21:30')], [call('18:30')], ['18:30']],
  ['the guest’s is earlier', [call('18:30')], [call('21:30')], ['18:30']],
  ['the ship has none', [call('21:30')], [call(null)], ['21:30']],
  ['the guest has none', [call('')], [call('18:30')], ['18:30']],
  ['one is after midnight', [call('00:30')], [call('21:30')], ['21:30']],
  ['both are after midnight', [call('01:30')], [call('00:30')], ['00:30']],
  [
    'one is after midnight, on the first day',
    [call('00:30', firstDay)],
    [call('23:00', firstDay)],
    ['23:00'],
  ],
  [
    'one is after midnight, and nobody entered the arrival',
    [call('23:00', { arrivalTime: '00:00' })],
    [call('00:30')],
    ['23:00'],
  ],
  ['the ship stayed overnight', [call('05:30', { arrivalTime: null })], [call('04:30')], ['04:30']],
  [
    'the ship stayed overnight, and one is in the afternoon',
    [dayBefore, call('17:00', { arrivalTime: null })],
    [call('03:30')],
    ['23:30', '03:30'],
  ],
  ['the other port of the day is earlier', [call('21:30')], [call('16:30', { portCode: 'MCR' })], ['21:30']],
  ['another day is earlier', [call('21:30')], [call('16:30', { date: '2024-03-06' })], ['21:30']],
  [
    'the ship calls at a port twice',
    [call('12:30'), call('22:30', evening)],
    [call('12:00'), call('22:00', evening)],
    ['12:00', '22:00'],
  ],
  [
    'the ship already lists its next voyage',
    [call(undefined, { disembarkDay: true })],
    [call('16:30', { embarkDay: true })],
    [undefined],
  ],
])('of two all-aboard times the earlier one counts when %s', (_case, guest, ship, expected) => {
  const times = (list: readonly DatedItineraryDay[] | null) =>
    list?.map(day => day.allAboardTime?.toFormat('HH:mm'));
  expect(times(userCruiseItinerary(voyage({ guest, ship })))).toEqual(expected);
});

test('the ship’s own days take the earlier all-aboard time too', () => {
  const state = voyage({ guest: [call('18:30')], ship: [call('21:30')] });
  expect(cruiseItinerary(state)[0]?.allAboardTime?.hour).toBe(18);
});

test('the guest’s days stay as they are while the ship’s bring nothing new', () => {
  const state = voyage({ guest: [call('18:30')], ship: [call('21:30')] });
  // The new array makes the ship's days be converted again, but 18:30 is still the earliest, so
  // each guest day is returned as the same object. `STEADY_RESULT` then lets the selector hand
  // back its earlier list.
  const reread = { ...state, cruise: { ...state.cruise, itinerary: [call('21:30')] } };
  expect(userCruiseItinerary(reread)).toBe(userCruiseItinerary(state));
});

test('shows the guest’s own days where there are any, else the ship’s', () => {
  const ship = days('2024-03-01', '2024-03-02', '2024-03-03');
  const state = (guest: ItineraryDay[]) => voyage({ ship, guest, clock: '2024-03-02T15:00' });
  expect(dates(cruiseItineraryFull(state([])))).toEqual(['1', '2', '3']);
  expect(dates(cruiseItineraryFromToday(state([])))).toEqual(['2', '3']);
  const landTour = [...ashore('2024-03-04'), ...days('2024-03-05')];
  expect(dates(cruiseItineraryFull(state(landTour)))).toEqual(['4', '5']);
  expect(dates(cruiseItineraryFullShipOnly(state(landTour)))).toEqual(['5']);
  // Without its land days the guest's list is empty, and an empty list gives way to the ship's.
  expect(dates(cruiseItineraryFullShipOnly(state(ashore('2024-03-04'))))).toEqual(['1', '2', '3']);
});

test('counts a port call that is split in two as one day', () => {
  const ship = [
    { date: '2024-03-01', portCode: 'A' },
    { date: '2024-03-01', portCode: 'B' },
    { date: '2024-03-02', portCode: 'C' },
  ];
  // The filter looks at the date alone, so B is dropped although its port differs from A.
  expect(cruiseItineraryReduced(voyage({ ship })).map(day => day.portCode)).toEqual(['A', 'C']);
});

const ship = days('2024-03-01', '2024-03-02', '2024-03-03', '2024-03-04');
const cruiseBookings = [{ sailDate: '20240301', disembarkationDate: '20240303' }];

// At 00:30 on 2 March the first day is already past, which matters for events but not for the
// itinerary tab. The booking that ends on 3 March cuts off the ship's fourth day.
test.each([
  ['nothing before the ship has told its time', { ship }, []],
  ['the whole voyage', { ship, clock: '2024-03-02T00:30' }, ['1', '2', '3', '4']],
  ['no past days for events', { ship, clock: '2024-03-02T00:30', tab: 0 }, ['2', '3', '4']],
  ['no days after the cruise', { ship, clock: '2024-03-02T00:30', cruiseBookings }, ['1', '2', '3']],
])('the day picker offers %s', (_, situation, offered) => {
  expect(dates(eventDatePickerOptions(voyage(situation)))).toEqual(offered);
});

test('the day picker’s list stays as it is while the clock ticks', () => {
  const state = voyage({ ship, clock: '2024-03-02T00:30' });
  const aMinuteLater = { ...state, ship: { ...state.ship, time: shipClockAt('2024-03-02T00:31') } };
  const options = eventDatePickerOptions(state);
  expect(options.find(option => option.isToday)?.date.day).toBe(2);
  expect(eventDatePickerOptions(aMinuteLater)).toBe(options);
});
