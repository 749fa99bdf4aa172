/*
 * Checks the request for the passkey provider's data and what a later failure leaves behind in the
 * state.
 */
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { getPostLoginEnrollment } from '~/core/actions/passkey';
import { postLoginEnrollmentSelector } from '~/state/account/account';

const ENROLLMENT = '/authentication/v2.0.0/companyCode/QEL/ownId';

test('fetches what the passkey provider needs, and keeps it when asking again fails', () => {
  const { dispatch, request, read } = startStore();
  dispatch(getPostLoginEnrollment('t1'));
  // The token in the header is the one from the action, as this store has no signed-in guest.
  expect(request(ENROLLMENT).options.headers).toEqual({ 'Client-Id': 'mobile', authToken: 't1' });
  request(ENROLLMENT).reply({ email: 'ann@example.com', token: 'e1' });
  vi.advanceTimersByTime(5000);
  dispatch(getPostLoginEnrollment('t1'));
  request(ENROLLMENT).fail({ message: 'Oops', status: 500 });
  // The error is added beside the e-mail address of the first reply and does not replace it.
  expect(read(postLoginEnrollmentSelector)).toMatchObject({
    email: 'ann@example.com',
    error: { status: 500 },
  });
});
