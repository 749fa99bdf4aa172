/*
 * Tests both sides of the cut-off 72 hours before a sail date of 1 July 2024, once for excursions
 * and once for buying before the cruise.
 */
import { expect, test } from 'vitest';
import { shipClockAt, stateWith } from '../testing';
import type { ShipTime } from '../types/root';
import { shorex72HoursWindow, userIsInPreBookingWindow } from './purchaseWindows';

const guestWithCruise = (time: ShipTime, flag = true) =>
  stateWith({
    account: { cruiseBookings: [{ sailDate: '20240701' }], user: { token: 't' } },
    app: { network: 'CLOUD', featureFlags: { SHOREX_72_HOURS: flag } },
    device: { dayStart: Date.parse('2024-06-28') },
    ship: { time },
  });

// On the west coast, seven hours behind UTC in summer, the sail date starts at 07:00 UTC.
test.each([
  ['2024-06-28T06:59:59', false],
  ['2024-06-28T07:00:00', true],
  ['2024-07-01T06:59:59', true],
  ['2024-07-01T09:59:59', true],
  ['2024-07-01T10:00:00', false],
  ['2024-06-20T08:00:00', false],
  ['2024-07-02T08:00:00', false],
])('at %s on the ship the cut-off for excursions holds: %s', (clock, isInside) => {
  // The cut-off begins at 07:00 UTC on 28 June, that moment included. From 07:00 on the sail date
  // only the rule for the sailing morning still holds, until 10:00.
  expect(shorex72HoursWindow(guestWithCruise(shipClockAt(clock)))).toBe(isInside);
  expect(shorex72HoursWindow(guestWithCruise(shipClockAt(clock), false))).toBe(false);
});

// A known ship clock opens the window at once, so noon on 30 June passes although it lies within
// the 72 hours. The other rows give only milliseconds and are compared with the cut-off.
test.each([
  ['with the ship clock at any time before the cruise', shipClockAt('2024-06-30T12:00'), true],
  ['until 72 hours before sailing', { shipTimeMillis: Date.parse('2024-06-28T06:59:59Z') }, true],
  ['not within the last 72 hours', { shipTimeMillis: Date.parse('2024-06-28T07:00:00Z') }, false],
])('a guest can buy before the cruise %s', (_, time, isOpen) => {
  expect(userIsInPreBookingWindow(guestWithCruise(time))).toBe(isOpen);
});
