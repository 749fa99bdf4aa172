/*
 * Drives each write of the app through a started store and checks where its failure is shown. A
 * row of WRITES pairs a triggering action with the form that sends it and the path it must reach;
 * `start` puts the form in its submitted state and dispatches the action, and the test then fails
 * the request itself. A failure without an answer has to appear in the form that is still open,
 * and a refusal that comes after the form has closed has to appear as a toast.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { describe, expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { startDiningReservation } from '~/core/actions/dining';
import { reserveXDiningEvent } from '~/core/actions/events';
import { feedbackSubmit } from '~/core/actions/feedback';
import { destroyForm, formSucceeded, initializeForm } from '~/core/actions/forms';
import { createVenueOrder, requestAmenities } from '~/core/actions/ordering';
import { startShorexReservation } from '~/core/actions/shorex';
import { openErrorToast } from '~/core/actions/toasts';
import type { FormName } from '~/core/constants/forms';
import { aboard, ann, flags, party } from '~/dining/testing/fixtures';
import { messages } from '~/messages/messages';
import { lastOrderFailure } from '~/state/ordering/ordering';
import { isScheduleOutdated } from '~/state/voyage/schedule';

const evening = '2031-06-02T18:30:00.000Z';

/**
 * Two rows send this same action; their X_DINING flag alone decides whether it goes to the v1 or
 * the v2 path.
 */
const table = startDiningReservation({
  date: evening,
  time: evening,
  form: 'RESERVE_DINING',
  mealPeriod: 'DINNER',
  restaurantCode: 'GR',
  restaurantKey: 'grill',
  selectedGuests: [ann.userID],
  selectedParty: [ann],
});
const seats = reserveXDiningEvent({
  eventId: 'E1',
  partySize: 1,
  wheelchairs: false,
  guestInfo: [ann],
} as unknown as Parameters<typeof reserveXDiningEvent>[0]);

const { orderOutcomeUnknown, reservationOutcomeUnknown } = messages;

const WRITES: {
  write: string;
  form: FormName;
  send: UnknownAction;
  path: string;
  /**
   * Rows that leave this out run with the flag on.
   */
  X_DINING?: boolean;
  /**
   * The message that the open form must show when no answer came.
   */
  lost: object;
  /**
   * True for reservations: one that went through unseen would be missing from the schedule the
   * guest has loaded. Orders and feedback leave it false.
   */
  mayBeBooked?: boolean;
}[] = [
  {
    write: 'a classic reservation',
    form: 'RESERVE_DINING',
    send: table,
    path: '/dining/v1.0.0/user/1001/reservation',
    X_DINING: false,
    lost: reservationOutcomeUnknown,
    mayBeBooked: true,
  },
  {
    write: 'an extra-dining reservation',
    form: 'RESERVE_DINING',
    send: table,
    path: '/dining/v2.0.0/reservation?fidelioId=1001',
    X_DINING: true,
    lost: reservationOutcomeUnknown,
    mayBeBooked: true,
  },
  {
    write: 'event seats',
    form: 'RESERVE_EVENT',
    send: seats,
    path: '/myEvents/v1.0.0/xdining/event?fidelioId=1001',
    lost: reservationOutcomeUnknown,
    mayBeBooked: true,
  },
  {
    write: 'an excursion aboard',
    form: 'BOOK_NOW',
    send: startShorexReservation({ departureID: 7, selectedGuests: [] }),
    path: '/excursions/v1.0.0/user/1001/tour/7',
    lost: reservationOutcomeUnknown,
    mayBeBooked: true,
  },
  {
    write: 'a venue order',
    form: 'VENUE_ORDER_DETAILS',
    send: createVenueOrder(
      { deptId: 'grill' },
      { items: [], totalPrice: 0 },
      '/content/main/venues/grill/order/confirmation',
    ),
    path: '/order/v1.0.0/companyCode/QEL/create',
    lost: orderOutcomeUnknown,
  },
  {
    write: 'a stateroom request',
    form: 'ORDERING',
    send: requestAmenities('Pick up:\nRobe', '/inRoomOrdering/confirmation', {
      deliveryBool: false,
      pickupBool: true,
      serviceRequestBool: false,
    }),
    path: '/servicerequest/v1.0.0/order',
    lost: orderOutcomeUnknown,
  },
  {
    write: 'feedback',
    form: 'FEEDBACK',
    send: feedbackSubmit({ feedback: 'Hello', name: '', suite: '', contactUser: false }),
    path: '/comms/v1.0.0/email/companyCode/QEL',
    lost: messages.feedbackSubmissionError,
  },
];

describe.each(WRITES)('$write', ({ form, send, path, X_DINING = true, lost, mayBeBooked = false }) => {
  const start = () => {
    // `formSucceeded` gives the form the submit mark that `isSenderOpen` looks for. Without it the
    // form would count as closed, and the first test would find a toast instead of a form error.
    const store = startStore({
      past: [...aboard, party, ...flags({ X_DINING, EVENT_TICKETING: true }), formSucceeded(form)],
    });
    store.dispatch(send);
    return {
      ...store,
      // Returns the form's whole entry, so the tests look for an `error` property inside it.
      errorOf: () => store.read(state => state.form[form]),
      toasts: () => store.actions.filter(openErrorToast.match),
    };
  };

  test('a lost answer says where to look, and the next try goes out', () => {
    const { dispatch, request, requests, errorOf, toasts, read } = start();
    // There is no status here, so the server may or may not have acted.
    request(path).fail({ message: 'Failed to fetch' });
    expect(errorOf()).toMatchObject({ error: lost });
    expect(toasts()).toEqual([]);
    expect(read(isScheduleOutdated)).toBe(mayBeBooked);
    dispatch(send);
    // One request comes from `start` and one from the retry; a count of 1 would mean that the
    // retry was dropped. The path filter leaves out whatever else the store requests.
    expect(requests.filter(sent => sent.path === path)).toHaveLength(2);
  });

  test('a refusal after the guest has left is a toast, also when the form is open again for something else', () => {
    const { dispatch, request, errorOf, toasts, read } = start();
    dispatch(destroyForm(form));
    // The form has an entry under its name again, but a fresh one without a submit mark. This
    // catches a check that only asks whether the form exists.
    dispatch(initializeForm(form, {}));
    // A status and a code mean that the server did answer, so the outcome is known and the `lost`
    // message does not apply.
    request(path).fail({ message: '', status: 409, data: { secondaryStatusCode: 'CM-7008' } });
    // The reopened form is for something else and must not show the earlier refusal.
    expect(errorOf()).not.toHaveProperty('error');
    expect(toasts()).toHaveLength(1);
    expect(read(lastOrderFailure)).toBeUndefined();
  });
});
