import { expect, test } from 'vitest';
import { createRecordedStore } from '~/app/testing/recordedStore';
import { getShorexTicketSuccess } from '~/core/actions/shorex';
import { walletContents } from '~/state/account/wallet';
import { annSignedIn, bookingOf } from '../testing/guest';
import { firstPackage, keycardBackgroundType } from './keycardLook';

const TICKETS = getShorexTicketSuccess([
  { idTourDprt: 3, tourName: 'last day', departDateString: '20240308', departTimeString: '0700' },
  { idTourDprt: 2, tourName: 'morning', departDateString: '20240304', departTimeString: '0930' },
  { idTourDprt: 1, tourName: 'leisure', departDateString: '20240304', departTimeString: 'At your leisure' },
]);

const walletAt = (now: string) => {
  const past = [...annSignedIn({ now, bookings: [bookingOf('QX1', '20240301', '20240308')] }), TICKETS];
  return walletContents(createRecordedStore({ past }).store.getState());
};

test.each([
  ['2024-02-29T23:59', true, false, []],
  ['2024-03-01T00:00', true, true, ['leisure', 'morning', 'last day']],
  ['2024-03-04T23:00', false, true, ['leisure', 'morning', 'last day']],
  ['2024-03-08T09:00', false, false, ['last day']],
  ['2024-03-09T00:00', false, false, []],
])('at %s: boarding pass %s, cruise pass %s, tickets %j', (now, hasBoardingPass, hasCruisePass, titles) => {
  const { tickets, ...passes } = walletAt(now);
  expect(passes).toEqual({ hasBoardingPass, hasCruisePass });
  expect(tickets.map(({ title }) => title)).toEqual(titles);
});

test('a ticket names its time, or the note that stands in its place', () => {
  expect(
    walletAt('2024-03-04T08:00')
      .tickets.slice(0, 2)
      .map(({ when }) => when),
  ).toEqual(['Monday, Mar 4, 2024, At your leisure', 'Monday, Mar 4, 2024, 9:30 AM']);
});

test.each([
  ['QEL', { loyaltyCode: 'P1', clubVantor: true, suite: true }, 'oberans'],
  ['QEL', { clubVantor: true, suite: true }, 'clubVantor'],
  ['QEL', { suite: true }, 'suite'],
  ['QEL', {}, 'standard'],
  ['VOQ', { suite: true }, 'voq'],
  ['JEX', { minor: true }, 'child'],
  ['JEX', { suite: true }, 'adult'],
] as const)('in %s the keycard %o is "%s"', (fleet, keycard, background) => {
  expect(keycardBackgroundType(keycard, fleet)).toBe(background);
});

test('the keycard shows the first package that has a name', () => {
  expect(firstPackage({ packages: [['', 'Drinks'], 'Wifi'] })).toBe('Drinks');
  expect(firstPackage({})).toBeUndefined();
});
