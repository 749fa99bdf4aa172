/*
 * Tests the search for a missing booking, the link that the guest confirms, and the link that runs
 * by itself for the next booking. Each test starts a store with a signed-in guest, dispatches
 * actions, answers the recorded requests by hand and then looks at the state, the route or the
 * list of requests. Time is moved by hand too, which lets the half-hour and hourly rules run at
 * once.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume } from '~/core/actions/app';
import { connectMissingBookingAction, findMissingBookingAction } from '~/core/actions/bookings';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { missingBookingsLikelyUser } from '~/state/app';
import { ANN_DETAILS, annSignedIn, bookingOf } from '../testing/guest';

const LINK = '/registration/v2.0.0/companyCode/QEL/mycruise/linkBooking';
const NEXT = bookingOf('QX1', '20240601', '20240608');
/**
 * The principal is new to the signed-in guest, which is what makes a successful link load the
 * party.
 */
const LINKED = { principal: '1001', details: { bookings: [NEXT] } };

test.each([
  ['SHIP', messages.noBookingFoundOnShip],
  ['CLOUD', messages.noBookingFoundOffShip],
] as const)('a failed search on %s says so, and the next one goes out at once', (network, error) => {
  const { dispatch, request, read, history } = startStore({ past: annSignedIn({ network }) });
  const search = (bookingID: string) =>
    dispatch(
      findMissingBookingAction({ bookingID, form: 'MISSING_BOOKING', year: '1970', month: '03', day: '05' }),
    );
  // The number is put in capitals and its slash is encoded, so 'qx/2' stays a single path segment,
  // QX%2F2.
  search('qx/2');
  request('/guest/v1.0.0/companyCode/QEL/booking/QX%2F2/birthdate/19700305').fail({
    message: 'Gone',
    status: 404,
  });
  expect(read(state => state.form.MISSING_BOOKING)).toMatchObject({ error });
  // The spaces are trimmed before the request. An empty reply is no failure: it still opens the
  // connect page, which then says that nobody was found.
  search(' qx1 ');
  request('/guest/v1.0.0/companyCode/QEL/booking/QX1/birthdate/19700305').reply([]);
  expect(history.location.pathname).toBe('/account/bookings/missing/connect');
});

// The first three dates all reduce to digits that begin with 19700305. In the fourth, day and
// month are swapped, giving 19700503, and a null date matches nobody instead of breaking the
// search.
test.each([
  ['19700305', 'daughter'],
  ['1970-03-05', 'daughter'],
  ['1970-03-05T00:00:00Z', 'daughter'],
  ['1970-05-03', undefined],
  [null, undefined],
])('the guest born on %s counts as the one who searched: %s', (birthDate, likelyUser) => {
  const { dispatch, request, read } = startStore({ past: annSignedIn() });
  const search = { bookingID: 'QX1', form: 'MISSING_BOOKING', year: '1970', month: '03', day: '05' } as const;
  dispatch(findMissingBookingAction(search));
  // The mother shares only the day and month. The twin shares the full date and comes first in the
  // list, so only the name, compared without regard to capitals, can lead to the daughter.
  request('/guest/v1.0.0/companyCode/QEL/booking/QX1/birthdate/19700305').reply([
    { userID: 'mother', birthDate: '1945-03-05' },
    { userID: 'twin', firstName: 'EVE', birthDate },
    { userID: 'daughter', firstName: 'ANN', birthDate },
  ]);
  expect(read(missingBookingsLikelyUser)).toBe(likelyUser);
});

test('"This is me" links once, under the address of the account, and loads the new party', () => {
  const { dispatch, request, requests, read, history } = startStore({ past: annSignedIn() });
  // The address on the booking differs from the account's, to show which of the two is sent.
  const chosen = {
    userID: '1001',
    firstName: 'Anna',
    lastName: 'Lee',
    bookingNumber: 'QX1',
    email: 'agent@example.com',
  };
  dispatch(connectMissingBookingAction(chosen));
  // The second tap comes while the first request is still open and must not send another.
  dispatch(connectMissingBookingAction(chosen));
  expect(requests).toHaveLength(1);
  expect(JSON.parse(request(LINK).options.body ?? '')).toEqual({
    authenticationToken: 't1',
    bookingNumber: 'QX1',
    email: 'ann@example.com',
    firstName: 'Anna',
    lastName: 'Lee',
  });
  request(LINK).reply(LINKED);
  expect(history.location.pathname).toBe('/account/bookings/');
  expect(read(nextUpcomingBooking)).toMatchObject(NEXT);
  expect(requests.map(({ path }) => path)).toContain('/guest/v1.0.0/user/1001/party');
});

test('the next booking is linked at most every half hour, and again each hour', () => {
  const { dispatch, request, requests, read } = startStore({ past: annSignedIn({ bookings: [NEXT] }) });
  const links = () => requests.filter(({ path }) => path === LINK);
  dispatch(applicationResume());
  request(LINK).reply({});
  expect(read(nextUpcomingBooking), 'a reply without bookings removes none').toMatchObject(NEXT);
  // The first link failed for want of bookings, yet it still counts for the half hour, so a resume
  // after 29 minutes sends nothing. That resume also starts the hour anew.
  vi.advanceTimersByTime(29 * 60_000);
  dispatch(applicationResume());
  expect(links()).toHaveLength(1);
  // The hourly tick now comes 89 minutes after the first link, well past the half hour, and goes
  // through.
  vi.advanceTimersByTime(60 * 60_000);
  expect(links()).toHaveLength(2);
  request(LINK).reply(LINKED);
  expect(read(userInfoPrincipal)).toBe('1001');
});

// Each case breaks one condition of the automatic link and leaves the others alone.
test.each([
  ['aboard', { network: 'SHIP', bookings: [NEXT] }],
  ['without a booking', {}],
  ['without a postal code', { details: { ...ANN_DETAILS, postalCode: '', bookings: [NEXT] } }],
] as const)('nothing is linked %s', (_case, situation) => {
  const { dispatch, requests } = startStore({ past: annSignedIn(situation) });
  dispatch(applicationResume());
  expect(requests.map(({ path }) => path)).not.toContain(LINK);
});
