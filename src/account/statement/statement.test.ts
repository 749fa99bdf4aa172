/*
 * Tests statements through a real store, from the dispatched action to what the selectors read,
 * with requests that each test answers by hand. That makes the order of replies controllable,
 * which matters for the cases of late, cancelled and failed replies. The last two tests cover the
 * choice of bookings for the list and the HTML behind the PDF.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { clearInvoice, loadInvoice, loadPastInvoice } from '~/core/actions/account';
import { userInvoice } from '~/state/account/account';
import { pastStatementBookings } from '~/state/account/bookings';
import { annSignedIn, bookingOf } from '../testing/guest';
import { finalStatementHtml } from './finalStatementHtml';

/**
 * The 55 at the end is the loyalty number, so tests that use this path must dispatch with '55'.
 */
const finalStatement = (booking: string) => `/guest/v1.0.0/fms/finalStatement/${booking}/55`;

test('only the statement that was asked for last is stored, under its booking', () => {
  const { dispatch, request, read } = startStore({ past: annSignedIn() });
  dispatch(loadPastInvoice('QX1', '55'));
  vi.advanceTimersByTime(1);
  dispatch(loadPastInvoice('QX2', '55'));
  request(finalStatement('QX2')).reply({ balanceDue: 2 });
  // The reply to the older request comes last on purpose: if it were still heard, it would
  // overwrite QX2. The empty transactions in the expected value are added when the reply is
  // checked.
  request(finalStatement('QX1')).reply({ balanceDue: 1 });
  expect(read(userInvoice)).toEqual({ bookingId: 'QX2', invoice: { balanceDue: 2, transactions: [] } });
});

test('leaving the statement cancels both requests', () => {
  const { dispatch, requests, read } = startStore({ past: annSignedIn({ principal: '1001' }) });
  dispatch(loadInvoice({ force: true }));
  dispatch(loadPastInvoice('QX1', '55'));
  dispatch(clearInvoice());
  expect(requests).toHaveLength(2);
  // Both requests had been sent before the clearing, so these replies arrive late and must change
  // nothing.
  for (const { reply } of requests) reply({ balanceDue: 1 });
  expect(read(userInvoice)).toBeNull();
});

test('a statement that is on view outlasts a failure to read it again', () => {
  const { dispatch, request, read } = startStore({ past: annSignedIn({ principal: '1001' }) });
  const answer = () => {
    dispatch(loadInvoice({ force: true }));
    vi.advanceTimersByTime(1);
    return request('/guest/v1.0.0/user/1001/invoice');
  };
  answer().fail({ message: 'Down', status: 503 });
  // With no statement in the store, the failure itself is stored. After the first success, the
  // next failure leaves the balance at 1, and a further success still replaces it with 2.
  expect(read(userInvoice)).toEqual({ error: true });
  answer().reply({ balanceDue: 1 });
  answer().fail({ message: 'Down', status: 503 });
  expect(read(userInvoice)?.invoice?.balanceDue).toBe(1);
  answer().reply({ balanceDue: 2 });
  expect(read(userInvoice)?.invoice?.balanceDue).toBe(2);
});

// Each case breaks one condition for a past statement: the first is not on the cloud, the second
// has no loyalty number. The error must be stored under the booking, or the screen would keep
// waiting.
test.each([
  ['OFFLINE', '55'],
  ['CLOUD', ''],
] as const)('a past statement on %s for the loyalty number "%s" fails at once', (network, corvelId) => {
  const { dispatch, requests, read } = startStore({ past: annSignedIn({ network }) });
  dispatch(loadPastInvoice('QX1', corvelId));
  expect(requests).toEqual([]);
  expect(read(userInvoice)).toEqual({ bookingId: 'QX1', error: true });
});

test('the list holds the past cruises of nine years, newest first, once their land tour is over', () => {
  // The first two cruises sail one day apart, on either side of the limit. The last one left the
  // ship on 1 March, but its itinerary runs until 6 March, which keeps it off the list. The input
  // is oldest first, so the expected order also proves the sorting.
  const bookings = [
    bookingOf('nine years ago', '20150304', '20150311'),
    bookingOf('just under nine', '20150305', '20150312'),
    bookingOf('last year', '20230601', '20230608'),
    { ...bookingOf('on its land tour', '20240220', '20240301'), itineraryEndDate: '20240306' },
  ];
  const { read } = startStore({ past: annSignedIn({ bookings }) });
  expect(read(pastStatementBookings).map(({ bookingNumber }) => bookingNumber)).toEqual([
    'last year',
    'just under nine',
  ]);
});

test('the PDF formats positive and negative amounts, and escapes text from the server', () => {
  // The same markup is placed in the ship's name, a date, a location, a buyer's name and the
  // guest's name, so one unescaped field is enough to fail the test.
  const markup = '<img src=x onerror="steal()">';
  const html = finalStatementHtml(
    { ...bookingOf('QX1', '20230601', '20230608'), shipName: markup },
    {
      balanceDue: -5,
      transactions: [
        { date: markup, location: markup, buyerFirstName: markup, debit: 10 },
        { debit: 5, credit: 20 },
      ],
    },
    { firstName: markup },
  );
  expect(html).not.toContain('<img');
  expect(html).toContain('Jun 1, 2023 - Jun 8, 2023');
  // The pattern takes the text of the last cell in each row, and the filter drops the empty
  // matches that it also yields. The second line is 5 - 20 = -15, shown in brackets.
  expect(html.match(/[^>]*(?=<\/td><\/tr>)/g)?.filter(Boolean)).toEqual(['10.00', '(15.00)', '$-5.00']);
});
