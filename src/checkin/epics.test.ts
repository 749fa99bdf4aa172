/*
 * Runs the check-in epics in a store whose requests stay open until a test answers them with
 * `reply` or `fail`. A typical test starts from a restored document, dispatches a save, answers
 * the load that opens it and then inspects the next request. `last()` moves on with each new
 * request, so the order of the replies is part of what a test checks. The expectations cover when
 * requests are sent, what they hold, and what the store, the dialog and the route show afterwards.
 */
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { fetchBookingVoyageActionSuccess, getBoardingPassAction } from '~/core/actions/bookings';
import * as actions from '~/core/actions/checkin';
import { navigateReplace } from '~/core/actions/navigation';
import { loginSuccess, logout } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { boardingPasses, photosData, photosError, userOlci } from '~/state/account/account';
import { modalOlci } from '~/state/modals';
import type { CheckInData, CheckInGuest } from '~/state/types/checkIn';
import { appWaiting, isWaitingFor } from '~/state/waiting';
import { guestCheckins } from './guests/steps';

const BOOKING = '/checkin/v1.0.0/companyCode/QEL/booking/QX1';
const DOCUMENT = `${BOOKING}/country/CA`;
const STEP = '/checkin/1/guestInformation';
const passport = { documentType: 'P', documentNumber: 'X1234567', issueDate: '2020', serverNote: 'kept' };

/**
 * `synchronizationID` acts as the document's version, and `second` overrides fields of the guest
 * at index 1. Sequence numbers mix forms such as '1' and '02', so comparing them as plain text
 * would miss matches. The passengers' `idCheckin` is 70 plus their number: 71, 72 and 73. Payer 9
 * belongs to 71, and cover 4 names guest 03.
 */
const documentWith = (synchronizationID: number, second: CheckInGuest = {}): CheckInData => ({
  checkin: {
    bookingNumber: 'QX1',
    sailingId: 'S9',
    synchronizationID,
    checkinGuests: [
      { seqNumber: '1', firstName: 'ANN', immigrationDocInfos: [passport] },
      { seqNumber: '02', firstName: 'BEN', lastName: 'LEE', immigrationDocInfos: [passport], ...second },
      { seqNumber: '3', firstName: 'CY' },
    ],
    emergencyContacts: [{ sequenceNumber: '02', lastName: 'Ruth', relationship: 'Aunt' }],
  },
  onboardAccounts: {
    checkinPassengers: [1, 2, 3].map(number => ({
      bookingNumber: 'QX1',
      paxSequence: String(number),
      product: 'P5',
      idCheckin: 70 + number,
    })),
    checkinPayers: [{ idCheckinPayer: 8 }, { idCheckinPayer: 9, idCheckin: 71 }],
    coveredPassengers: [{ guestId: 'QX103P5  ', idCheckinCovered: 4, idCheckinPayer: 9 }],
  },
});

const booking = {
  bookingNumber: 'QX1',
  sailDate: '20990101',
  disembarkationDate: '20990108',
  itineraryEndDate: '20990108',
};
const signIn = loginSuccess({ token: 't', details: { countryCode: 'CA', bookings: [booking] } } as never);

/** The document is in the store as after a restart: this run of the app has not loaded it. */
const startRestored = (data = documentWith(1)) => {
  const store = startStore({ path: STEP, past: [signIn, actions.getOlciDataSuccess(data)] });
  const sent = (type?: string) =>
    store.requests.filter(request => request.path.startsWith('/checkin') && (!type || request.type === type));
  const last = () => {
    const request = sent().at(-1);
    if (!request) throw new Error('Nothing was sent');
    return request;
  };
  /** Dispatches a save and answers the load that it begins with, so that the save itself is the last request. */
  const save = (action: Parameters<typeof store.dispatch>[0], current = data) => {
    // The dispatch sends the load, so `last()` below is that load and not yet the save. This holds
    // only while no other save is running, since a second one would have to wait.
    store.dispatch(action);
    last().reply(current);
  };
  return { ...store, sent, last, save, body: () => JSON.parse(last().options.body ?? '') };
};

const saveEmail = (guestIndex = 1) =>
  actions.setGuestInfo(guestIndex, {
    checkinGuests: { eref: 'new@example.com' },
    successPath: '/checkin/1/next',
  });

describe('the order of loads and saves', () => {
  test('navigation loads once in five seconds, but every save loads before and after it', () => {
    const { dispatch, sent, last, save, history } = startRestored();
    dispatch(actions.refreshOlciData());
    last().reply(documentWith(1));
    dispatch(actions.refreshOlciData({ force: true }));
    expect(sent()).toMatchObject([
      { path: DOCUMENT, options: expect.not.objectContaining({ headers: expect.anything() }) },
    ]);
    save(saveEmail());
    last().reply({});
    // One load came from the first refresh, one before the save and one after it. The route
    // changes as soon as the save is answered, while the third load is still open.
    expect(sent('getJson')).toHaveLength(3);
    expect(history.location.pathname).toBe('/checkin/1/next');
  });

  test('a failed load fails the save, and the next try loads again', () => {
    const { dispatch, sent, last, save, body, read } = startRestored();
    dispatch(saveEmail());
    last().fail({ message: 'No Network' });
    expect(sent('putJson')).toEqual([]);
    expect(read(modalOlci)?.isOpen).toBe(true);
    expect(read(appWaiting)).toEqual([]);

    save(saveEmail(), documentWith(2));
    expect(body().synchronizationID).toBe(2);
  });

  test('another phone that saves between the load and the save costs one more try', () => {
    // The refusal leads to a reload. The version has gone from 1 to 2, so the document changed
    // under the save, which is then built again on the new one and sends 'BENNO'. The dialog stays
    // closed until the second refusal, and version 3 brings no third try.
    const { sent, last, save, body, read } = startRestored();
    const refuse = () => last().fail({ message: 'Refused', status: 400 });
    save(saveEmail());
    refuse();
    expect(read(modalOlci)?.isOpen).toBe(false);
    last().reply(documentWith(2, { firstName: 'BENNO' }));
    expect(body()).toMatchObject({ synchronizationID: 2, checkinGuests: [{}, { firstName: 'BENNO' }, {}] });
    refuse();
    expect(read(modalOlci)?.isOpen).toBe(true);
    last().reply(documentWith(3));
    expect(sent('putJson')).toHaveLength(2);
    expect(read(appWaiting)).toEqual([]);
  });

  // In the first case the version is still 1 after the refusal, so no other change explains it. In
  // the second there is no status, and version 2 may come from the lost save itself, so sending it
  // again could save twice.
  test.each([
    ['data that the server refuses', { message: 'Refused', status: 400 }, 1],
    ['a save whose answer was lost', { message: 'Timeout' }, 2],
  ])('%s is not sent again by itself', (_what, error, synchronizationID) => {
    const { sent, last, save, read } = startRestored();
    save(saveEmail());
    last().fail(error);
    last().reply(documentWith(synchronizationID));
    expect(sent('putJson')).toHaveLength(1);
    expect(read(modalOlci)?.isOpen).toBe(true);
  });

  test.each([
    ['holds no document', { message: 'Maintenance' }],
    ['belongs to another booking', { checkin: { ...documentWith(2).checkin, bookingNumber: 'QX2' } }],
  ])('nothing is sent after a reply that %s', (_case, reply) => {
    const { dispatch, sent, last, read } = startRestored();
    dispatch(saveEmail());
    last().reply(reply);
    expect(sent('putJson')).toEqual([]);
    expect(read(modalOlci)?.isOpen).toBe(true);
  });

  test('a second save waits for the first and its reload; a repeat is ignored', () => {
    const { dispatch, sent, last, save, body } = startRestored();
    save(saveEmail());
    // Held in a constant, because the refresh below becomes the last request while this save is
    // still open.
    const first = last();
    for (const guestIndex of [1, 0]) dispatch(saveEmail(guestIndex));
    // This load overtakes the save, so it does not hold its result.
    dispatch(actions.refreshOlciData());
    last().reply(documentWith(1));
    first.reply({});
    // The waiting save needs the reload that follows the first one. That reload also serves as its
    // own opening load, so the reply with version 2 leads straight to the second PUT.
    expect(sent('putJson')).toHaveLength(1);
    last().reply(documentWith(2, { eref: 'saved@example.com' }));
    expect(body().checkinGuests).toMatchObject([
      { eref: 'new@example.com' },
      { eref: 'saved@example.com' },
      {},
    ]);
    last().reply({});
    last().reply(documentWith(3));
    expect(sent('putJson')).toHaveLength(2);
  });

  test('a form counts as submitting from the tap until its save has ended, also while another one runs', () => {
    const { dispatch, last, save, read } = startRestored();
    const isSubmitting = () => read(isWaitingFor(actions.setGuestInfo.type));
    save(actions.setEmergencyContact(1, { emergencyContacts: {}, successPath: '' }));
    dispatch(saveEmail());
    expect(isSubmitting()).toBe(true);
    last().reply({});
    last().reply(documentWith(2));
    last().fail({ message: 'Refused', status: 400 });
    // The save was refused, but the reload that decides about another try is still open. Version 2
    // comes back unchanged, so the save then ends without being sent again.
    expect(isSubmitting()).toBe(true);
    last().reply(documentWith(2));
    expect(read(appWaiting)).toEqual([]);
  });

  test('nothing is sent for a missing guest, for an index that now names another guest, or after a sign-out', () => {
    const { dispatch, sent, last, read } = startRestored();
    dispatch(saveEmail(7));
    expect(sent()).toEqual([]);
    dispatch(saveEmail());
    // Index 1 meant guest '02' at the tap and means guest '5' after the load. Saving by index
    // alone would write one guest's data to another.
    last().reply(documentWith(2, { seqNumber: '5' }));
    expect(read(modalOlci)?.isOpen).toBe(true);
    expect(sent('putJson')).toEqual([]);

    dispatch(saveEmail(0));
    dispatch(saveEmail(2));
    dispatch(logout());
    // One load belongs to the save above and one to the guest at index 0. The save for index 2 was
    // still waiting, and the sign-out drops both.
    expect(sent()).toHaveLength(2);
    expect(read(isWaitingFor(actions.setGuestInfo.type))).toBe(false);
  });

  test('a late outcome does not navigate or change the open form once the guest has moved on', () => {
    const { dispatch, last, save, history, read } = startRestored();
    const saveContact = actions.setEmergencyContact(1, {
      emergencyContacts: {},
      successPath: './paymentMethod',
    });
    save(saveContact);
    // The success path is relative, so following it now would lead away from the page that the
    // guest has since opened.
    dispatch(navigateReplace('/checkin/select'));
    last().reply({});
    expect(history.location.pathname).toBe('/checkin/select');
    last().reply(documentWith(2));

    save(saveContact);
    // This page shows the same form for another guest. An error written into the form would appear
    // beside the wrong person, so only the dialog reports the failure.
    dispatch(navigateReplace('/checkin/0/emergencyContact'));
    last().fail({ message: 'Timeout' });
    expect(read(modalOlci)?.isOpen).toBe(true);
    expect(read(state => state.form[FORM_NAMES.OLCI_EMERGENCY_CONTACT]?.error)).toBeUndefined();
  });
});

test.each([
  null,
  { checkin: 'closed' },
  { checkin: { checkinGuests: [null] } },
  { checkin: { emergencyContacts: {} } },
  { onboardAccounts: { checkinPayers: [null] } },
  documentWith(2, { firstName: {} as never }),
  documentWith(2, { addresses: [{ phones: 'none' as never }] }),
])('a broken document is not stored: %j', reply => {
  const { dispatch, last, read } = startRestored();
  dispatch(actions.refreshOlciData());
  last().reply(reply);
  expect(read(userOlci)).toEqual(documentWith(1));
});

// Onboard accounts belong to one booking. The stored ones still fit QX1, but keeping them for QX2
// would mix two bookings.
test.each([
  ['keeps', 'QX1', documentWith(1).onboardAccounts],
  ["drops the last booking's", 'QX2', undefined],
])('a reply without onboard accounts %s, for %s', (_what, bookingNumber, onboardAccounts) => {
  const { dispatch, last, read } = startRestored();
  const checkin = { ...documentWith(2).checkin, bookingNumber };
  dispatch(actions.refreshOlciData());
  last().reply({ checkin });
  expect(read(userOlci)).toEqual({ checkin, onboardAccounts });
});

describe('the document that is sent', () => {
  // The form gives contact number 2 and the document holds '02', so they must be compared as
  // numbers: the name changes and the relationship stays. The first guest's passport is left out,
  // because the save is for the second guest.
  test('holds travel documents only for its guest, and finds the contact by number', () => {
    const { save, body, last } = startRestored();
    save(
      actions.setEmergencyContact(1, {
        emergencyContacts: { sequenceNumber: 2, lastName: 'Max' },
        successPath: '',
      }),
    );
    expect(last()).toMatchObject({
      path: DOCUMENT,
      options: { timeout: 60_000, headers: { 'Client-Id': 'mobile' } },
    });
    expect(body().checkinGuests).toEqual([
      { seqNumber: 1, firstName: 'ANN' },
      { seqNumber: 2, firstName: 'BEN', lastName: 'LEE', immigrationDocInfos: [passport] },
      { seqNumber: 3, firstName: 'CY' },
    ]);
    expect(body().emergencyContacts).toEqual([{ sequenceNumber: 2, lastName: 'Max', relationship: 'Aunt' }]);
  });

  // The type is compared without regard to case, so 'p' is still the passport and its number and
  // issue date stay. 'n' is a different document, to which they do not belong, and only
  // `serverNote` remains.
  test.each([
    ['p', { ...passport, documentType: 'p' }],
    ['n', { documentType: 'n', serverNote: 'kept' }],
  ])('a document "%s" over a passport keeps only what still belongs to it', (documentType, expected) => {
    const { save, body } = startRestored();
    save(
      actions.setTravelDocument(1, { immigrationDocInfos: { documentType }, placeOfBirth: 'Bath' }, [], {
        immigrationDocInfos: [passport],
      }),
    );
    expect(body().checkinGuests[1].immigrationDocInfos).toEqual([expected]);
    expect(body().checkinPassengers.map(({ placeOfBirth }: never) => placeOfBirth)).toEqual([
      undefined,
      'Bath',
      undefined,
    ]);
  });

  const flight = (flightNumber: string, directionCode?: string) => ({
    directionCode,
    flightSegmentDetail: { flightNumber },
  });
  const saved = (directionCode: string) => ({
    directionCode,
    flightSegmentDetail: { flightNumber: '9', flightClass: ' ', oldSequenceNum: '02' },
  });

  // Row by row: a flight before the cruise goes ahead of the stored 'T' flight; one after it
  // replaces the 'T' entry; entries without a code go by position, so the second is replaced; and
  // without a list a new one is made.
  test.each([
    ['before', [flight('1', 'T')], [saved('O'), flight('1', 'T')]],
    ['after', [flight('1', 'T')], [saved('T')]],
    ['after', [flight('1'), flight('2')], [flight('1'), saved('T')]],
    ['after', undefined, [saved('T')]],
  ])('a flight %s the cruise goes into %j', (direction, guestFlightDetails, expected) => {
    const { save, body, last } = startRestored(documentWith(1, { guestFlightDetails }));
    save(
      actions.setFlightDetailsAction(1, {
        guestFlightDetails: { [direction]: { flightNumber: '9' } },
        departByPlane: direction === 'before' ? 'Y' : 'N',
        departAfter12Hours: direction === 'after' ? 'Y' : 'N',
        successPath: '',
      }),
    );
    expect(body().checkinGuests[1].guestFlightDetails).toEqual(expected);
    expect(last().options.timeout).toBe(30_000);
  });
});

describe('payment', () => {
  test.each([
    [actions.setCoveredPassengerAction(1, 9), 'postJson', `${BOOKING}/countryCode/CA/covered`],
    [actions.removeCoveredPassengerAction(2, 4), 'deleteJson', `${BOOKING}/countryCode/CA/covered/4`],
    [actions.setPrepaidCashPaymentMethodAction(1), 'postJson', `${DOCUMENT}/payer`],
    [actions.removePaymentMethodAction(0, 9), 'deleteJson', `${DOCUMENT}/payer/9`],
  ])('$type finds its record, and a refusal opens the dialog', (action, type, path) => {
    const { save, last, read } = startRestored();
    save(action);
    expect(last()).toMatchObject({ type, path });
    last().fail({ message: 'Refused', status: 400, data: 'no' });
    expect(read(modalOlci)?.isOpen).toBe(true);
  });

  // The guest at index 0 has payer 9 and the one at index 2 has cover 4, so ids 8 and 3 do not
  // match. The removal ends quietly, with neither a request nor a dialog.
  test.each([actions.removePaymentMethodAction(0, 8), actions.removeCoveredPassengerAction(2, 3)])(
    '$type leaves alone what another phone has put in its place',
    action => {
      const { save, sent, read } = startRestored();
      save(action);
      expect(sent('deleteJson')).toEqual([]);
      expect(read(modalOlci)?.isOpen).toBe(false);
    },
  );

  test('a card whose answer was lost is not registered again', () => {
    const { save, last, body, sent } = startRestored();
    const pay = actions.setCardPaymentMethodAction(1, {
      currentSessionInfo: { session: { id: 'S1' } },
      billingInfoValues: { nameCity: 'Bath' },
    });
    save(pay);
    // `idCheckin` 72 is that of the second passenger. 'QX102S9' joins the booking 'QX1', the
    // two-digit number '02' and the sailing 'S9'.
    expect(body()).toEqual({
      bookingNumber: 'QX1',
      checkinPayer: {
        codeCo: 'QEL',
        firstName: 'BEN',
        lastName: 'LEE',
        guestId: 'QX102S9',
        idCheckin: 72,
        nameCity: 'Bath',
      },
      paxSequence: 2,
      sailingId: 'S9',
      masterCardSessionId: 'S1',
    });
    // The first failure ends the card's POST and the second ends the reload after it, so the app
    // cannot know yet whether the card was registered.
    last().fail({ message: 'Timeout' });
    last().fail({ message: 'Timeout' });
    const { checkin, onboardAccounts } = documentWith(2);
    // This load shows a payer with 72, the guest's own `idCheckin`. The first try did arrive, so
    // no second POST may follow.
    save(pay, { checkin, onboardAccounts: { ...onboardAccounts, checkinPayers: [{ idCheckin: 72 }] } });
    expect(sent('postJson')).toHaveLength(1);
  });
});

test('steps are complete by sequence number and guest id, not by position', () => {
  // The first guest pays through payer 9 with `idCheckin` 71, the third through the cover for
  // 'QX103P5', whose trailing spaces must not matter. The contact stands first in its list but has
  // number '02', so it counts for the second guest.
  const completed = startRestored()
    .read(guestCheckins)
    .map(({ complete }) => Object.entries(complete).flatMap(([step, isDone]) => (isDone ? [step] : [])));
  expect(completed).toEqual([
    ['travelDocs', 'paymentMethod'],
    ['travelDocs', 'emergencyContact'],
    ['paymentMethod'],
  ]);
});

test('only complete passes are stored, with fields that can be shown, and a reply that is no list keeps them', () => {
  const { dispatch, last, read } = startRestored();
  dispatch(getBoardingPassAction(' qx1 '));
  // The typed booking number is trimmed and put in capitals. Without a country argument the path
  // says US, although the account's country is CA.
  expect(last().path).toBe('/checkin/v1.0.0/boardingPass/companyCode/QEL/booking/QX1/country/US');
  last().reply([{ checkinComplete: true, stateroomDeck: 7, shipName: {} }, null, { checkinComplete: false }]);
  // The null entry and the incomplete pass are dropped, the deck number becomes text, and a ship
  // name that is an object is left out.
  const stored = [{ checkinComplete: true, stateroomDeck: '7', timeUpdated: Date.now() }];
  // Moves the clock on, so that a list stored again would have another `timeUpdated` and fail the
  // last comparison.
  vi.advanceTimersByTime(5000);
  dispatch(getBoardingPassAction('QX1', ' ca'));
  expect(last().path).toMatch(/country\/CA$/);
  last().reply({ message: 'Maintenance' });
  expect(read(boardingPasses)).toEqual(stored);
});

test('photos need a party, their ids may be numbers, and an upload has a minute and reloads them', () => {
  const { fetchSecurityPhotoAction, setSecurityPhotoAction } = actions.securityPhotosActions;
  const { dispatch, last, sent, read, logEvent } = startRestored();
  // No party is known yet, so there is no ship or booking to ask with. The failure is logged
  // instead.
  dispatch(fetchSecurityPhotoAction());
  expect(sent()).toEqual([]);
  expect(logEvent).toHaveBeenCalledWith('USER_PHOTO_FAILURE', expect.anything());

  dispatch(
    fetchBookingVoyageActionSuccess([
      { userID: '1', firstName: 'A', lastName: 'B', bookingNumber: 'QX1', shipCode: 'EL' },
    ]),
  );
  for (const fidelioId of ['1', '1', '2'])
    dispatch(setSecurityPhotoAction({ fidelioId, base64Image: 'x', fullName: '' }));
  vi.advanceTimersByTime(59_000);
  for (const upload of sent('postJson')) upload.reply({});
  expect(read(photosError)).toBeNull();
  // The party's user id '1' becomes `fidelioId` here. Id '2' is not in the party and appears in
  // neither load.
  const fetch = { options: { searchParams: { shipCode: 'EL', fidelioId: '1', booking: 'QX1' } } };
  expect(sent('getJson')).toMatchObject([fetch, fetch]);
  last().reply([{ fidelioId: 1, base64Image: 'x' }]);
  expect(read(photosData)).toEqual([{ fidelioId: '1', base64Image: 'x' }]);
});
