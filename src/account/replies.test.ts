/*
 * Sends malformed replies through the store and checks what reaches the state. A reply that is no
 * record at all must leave the stored data alone, while a single broken field costs only itself.
 * Each test signs a guest in, dispatches the action that asks, answers the request by its path and
 * reads the state.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { fetchDigitalKeycard, fetchFcc, refreshContactInfo, refreshUserData } from '~/core/actions/account';
import { getParty } from '~/core/actions/bookings';
import { getPostLoginEnrollment } from '~/core/actions/passkey';
import { refreshRegisteredGuestTokenAction, verifyToken } from '~/core/actions/session';
import { getShorexTicket } from '~/core/actions/shorex';
import { userContactInfo, userInfoParty } from '~/state/account/account';
import { creditBalances } from '~/state/account/credits';
import { shorexTicketData } from '~/state/purchase/shorex';
import { annSignedIn, bookingOf } from './testing/guest';

const AUTHENTICATION = '/authentication/v2.0.0/companyCode/QEL';
const REGISTRATION = '/registration/v2.0.0/companyCode/QEL';
const KEYCARD = '/guest/v1.0.0/keyCard/companyCode/QEL/userId/1001';
const BOOKING = bookingOf('QX1', '20990301', '20990308');

/**
 * The tests rely on the token t1 and the corvelId 55 of this guest, which appear in the request
 * paths below.
 */
const signedIn = () =>
  startStore({
    past: annSignedIn({ principal: '1001', roles: ['MOBILE_GUEST_LOGGED_IN'], bookings: [BOOKING] }),
  });

test.each([
  [verifyToken(), `${AUTHENTICATION}/t1`],
  [refreshUserData(), `${REGISTRATION}/syncUserData/corvelId/55`],
  [refreshRegisteredGuestTokenAction({ password: 'x' }), `${AUTHENTICATION}/myCruiseRefresh`],
])('$type keeps the stored guest when the reply is no user record', (action, path) => {
  // The last two replies are records, but their details are text or their bookings are no list.
  // Each reply gets a new store, so one cannot hide the effect of another.
  for (const reply of [null, 204, 'text', [], { details: 'text' }, { details: { bookings: {} } }]) {
    const { dispatch, request, read } = signedIn();
    const before = read(state => state.account);
    dispatch(action);
    request(path).reply(reply);
    expect(read(state => state.account)).toEqual(before);
  }
});

test('a broken field of the user record costs only that field', () => {
  const { dispatch, request, read } = signedIn();
  dispatch(refreshUserData());
  // A null token and roles that are no array are left out by checkedUser, so the merge keeps the
  // stored ones. The number 55 becomes text, the null booking is dropped, and the other booking
  // loses only its voyage name.
  request(`${REGISTRATION}/syncUserData/corvelId/55`).reply({
    token: null,
    roles: {},
    details: { firstName: {}, corvelId: 55, bookings: [null, { ...BOOKING, voyageName: {} }] },
  });
  const { user, cruiseBookings } = read(state => state.account);
  expect(user).toMatchObject({ token: 't1', roles: ['MOBILE_GUEST_LOGGED_IN'] });
  expect(user.details).toEqual({ corvelId: '55' });
  expect(cruiseBookings).toEqual([{ ...BOOKING, voyageName: undefined }]);
});

test('what the account pages render is stored as text, or not at all', () => {
  const { dispatch, request, read } = signedIn();
  for (const ask of [refreshContactInfo, fetchFcc, getShorexTicket, getParty]) dispatch(ask());

  // The title and the city are neither text nor number and disappear, while the number 98101 is
  // stored as text.
  request(`${REGISTRATION}/contact`).reply({ userInformation: { title: true, city: {}, zip: 98101 } });
  expect(read(userContactInfo)).toEqual({ zip: '98101' });

  request('/guest/v1.0.0/fcc/companyCode/QEL/corvelId/55').reply({
    futureCruiseCredits: [{ status: 'O', statusDescription: 7, currency: {}, unusedAmount: 5 }],
  });
  // The currency was no text and was dropped, so the balance is shown in USD.
  expect(read(creditBalances)).toEqual([['USD', 5]]);

  // A null guest is dropped from the list, and guests that are no list at all become an empty one,
  // so a page can go through them without a check.
  request('/excursions/v1.0.0/user/1001/tickets').reply([
    { tourName: {}, guests: [null, { resBoardCC: 7042 }] },
    { countGuests: {}, guests: 'text' },
  ]);
  expect(read(shorexTicketData)).toEqual([{ guests: [{ resBoardCC: '7042' }] }, { guests: [] }]);

  request('/guest/v1.0.0/user/1001/party').reply([{ userID: 1001, firstName: {} }]);
  expect(read(userInfoParty)).toEqual([{ userID: '1001' }]);
});

test('an empty reply does not replace the stored keycard', () => {
  const { dispatch, request, read } = signedIn();
  dispatch(fetchDigitalKeycard());
  request(KEYCARD).reply({ resBoardCC: '7042', cabin: {} });
  vi.advanceTimersByTime(5000);
  dispatch(fetchDigitalKeycard());
  // The reply is a valid record without any field, so it is its emptiness that must keep it from
  // replacing the keycard.
  request(KEYCARD).reply({});
  expect(read(state => state.account.digitalKeycard)).toEqual({ resBoardCC: '7042' });
});

test('passkey enrolment data that is no record is not stored', () => {
  const { dispatch, request, read } = signedIn();
  dispatch(getPostLoginEnrollment('t1'));
  request(`${AUTHENTICATION}/ownId`).reply(null);
  // The failure itself is stored in place of the data, so a reader can tell it from an enrolment
  // that has not been asked for.
  expect(read(state => state.account.ownid.postLoginEnrollment)).toHaveProperty('error');
});
