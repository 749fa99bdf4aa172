/*
 * Checks that a booking's purchases and its party are loaded together, and that treatments show
 * only when both are there. Each test dispatches actions on a started store, answers the requests
 * by their path and reads the itinerary right after. The order of the calls is the scenario
 * itself, since a reply takes effect before the next line runs.
 */
import { expect, test, vi } from 'vitest';
import { ANN_DETAILS, annSignedIn, bookingOf } from '~/account/testing/guest';
import { startStore } from '~/app/testing/startStore';
import { connectMissingBookingAction } from '~/core/actions/bookings';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { userSpa } from '~/state/voyage/schedule';
import { isScheduleMissing } from '~/voyage/itinerary/useVoyageDayLoad';
import { dayRecord } from '~/voyage/testing/voyageDay';

const ann = { firstName: 'Ann', lastName: 'Lee', corvelId: '55' };
const later = bookingOf('QX2', '20240501', '20240508');

const start = () => {
  const app = startStore({ past: annSignedIn({ bookings: [later] }) });
  return {
    ...app,
    purchasesOf: (booking: string) =>
      app.request(`/shopping/v1.0.0/companyCode/QEL/purchases/bookingNumber/${booking}`),
    partyOf: (booking: string) => app.request(`/guest/v1.0.0/companyCode/QEL/bookingNumber/${booking}`),
    /** The treatments in the itinerary, or null while it may lack some. */
    treatments: () => (app.read(isScheduleMissing) ? null : app.read(userSpa).map(({ name }) => name)),
  };
};

/**
 * One day with a single treatment, booked for user 901. The tests vary the `userID` of the party
 * around this id.
 */
const bought = (name: string) => ({ userSchedule: [dayRecord({ SPA: [{ name, bookedUsers: ['901'] }] })] });

test('the booking’s party comes with the purchases, which show nobody’s bookings without it', () => {
  const { dispatch, requests, purchasesOf, partyOf, treatments } = start();
  dispatch(fetchPurchasesAction());
  purchasesOf('QX2').reply(bought('Massage'));
  partyOf('QX2').fail({ message: 'Down', status: 503 });
  // The purchases have arrived but the party has not, so the result is null, "not known yet", and
  // not an empty list.
  expect(treatments()).toBeNull();

  // Two fetches in a row, of which the second finds the party's load still running and must not
  // start another.
  dispatch(fetchPurchasesAction());
  dispatch(fetchPurchasesAction());
  // The id is a number here, while `bookedUsers` holds it as text, so this also covers ids that
  // differ in type.
  partyOf('QX2').reply([{ ...ann, userID: 901, bookingNumber: 'QX2' }]);
  expect(treatments()).toEqual(['Massage']);
  dispatch(fetchPurchasesAction());
  // The three are one request for the purchases and two for the party, the failed one and its
  // repeat. The last fetch adds none, as the party is known by then.
  expect(requests.filter(({ path }) => path.endsWith('/QX2'))).toHaveLength(3);
});

test('a guest who adds an earlier booking gets what was bought for that one', () => {
  const { dispatch, request, purchasesOf, partyOf, treatments } = start();
  dispatch(fetchPurchasesAction());
  purchasesOf('QX2').reply(bought('Massage'));
  partyOf('QX2').reply([{ ...ann, userID: '902', bookingNumber: 'QX2' }]);

  // QX1 sails before QX2, so linking it changes which booking is next, and the fetch below asks
  // for the purchases and the party of QX1.
  dispatch(connectMissingBookingAction({ ...ann, userID: '1001', bookingNumber: 'QX1' }));
  request('/registration/v2.0.0/companyCode/QEL/mycruise/linkBooking').reply({
    details: { ...ANN_DETAILS, bookings: [bookingOf('QX1', '20240401', '20240408'), later] },
  });
  vi.advanceTimersByTime(1);
  dispatch(fetchPurchasesAction());
  purchasesOf('QX1').reply(bought('Facial'));
  partyOf('QX1').reply([{ ...ann, userID: '901', bookingNumber: 'QX1' }]);
  // The massage must be gone, because it came with QX2, which is no longer the next booking.
  expect(treatments()).toEqual(['Facial']);
});
