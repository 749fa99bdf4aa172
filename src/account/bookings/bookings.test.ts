import { DateTime } from 'luxon';
import { expect, onTestFinished, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { fetchBookingVoyageAction, getSurveyUrlAction, getSurveyUrlSuccess } from '~/core/actions/bookings';
import { bookingVoyage, surveyURLs } from '~/state/account/account';
import { annSignedIn, bookingOf } from '../testing/guest';
import { cruiseCountdown, mayHaveStatement, mayHaveSurvey } from './bookingRules';

const CRUISE = bookingOf('QX1', '20240601', '20240608');

const setNow = (now: DateTime) => {
  vi.useFakeTimers({ now: now.toMillis() });
  onTestFinished(() => void vi.useRealTimers());
};

test.each([
  ['2024-05-30T23:30', { days: 1, hours: 0, minutes: 30 }],
  ['2024-06-01T05:00', { days: 0, hours: 0, minutes: 0 }],
])('the countdown at %s by the phone', (now, left) => {
  setNow(DateTime.fromISO(now));
  expect(cruiseCountdown(CRUISE)).toEqual(left);
});

test.each([
  ['2024-06-19T23:00Z', true],
  ['2024-06-20T00:00Z', false],
])('at %s the survey may be open: %s', (now, isOpen) => {
  setNow(DateTime.fromISO(now));
  expect(mayHaveSurvey(CRUISE)).toBe(isOpen);
});

test('statements begin after 1 January 2012', () => {
  expect(
    ['20120101', '20120102'].map(disembarkationDate => mayHaveStatement({ disembarkationDate })),
  ).toEqual([false, true]);
});

test('surveys load side by side; only a 404 or an unsafe address removes a stored link', () => {
  const bookings = ['new', 'closed', 'down', 'unsafe'];
  const stored = bookings.map(booking => getSurveyUrlSuccess('https://old.example', booking));
  const { dispatch, request, read } = startStore({ past: [...annSignedIn(), ...stored] });
  for (const booking of bookings) dispatch(getSurveyUrlAction('55', 'V1', booking));
  const survey = (booking: string) =>
    request(`/guest/v1.0.0/survey/corvelId/55/voyageId/V1/bookingNumber/${booking}`);
  survey('new').reply({ url: 'https://new.example' });
  survey('closed').fail({ message: 'Not Found', status: 404 });
  survey('down').fail({ message: 'Bad Gateway', status: 502 });
  survey('unsafe').reply({ url: 'javascript:alert(1)' });
  expect(read(surveyURLs)).toEqual({ new: 'https://new.example', down: 'https://old.example' });
});

test.each([
  ['CLOUD', 1],
  ['SHIP', 0],
] as const)("the next booking's party on %s has %i guests", (network, count) => {
  const { dispatch, requests, read } = startStore({ past: annSignedIn({ network, bookings: [CRUISE] }) });
  dispatch(fetchBookingVoyageAction());
  requests.find(({ path }) => path === '/guest/v1.0.0/QX1/V-QX1/bookingVoyage')?.reply([{ userID: '1001' }]);
  expect(read(bookingVoyage)).toHaveLength(count);
});
