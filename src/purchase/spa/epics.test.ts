/*
 * Runs the spa epics against a store: a test dispatches actions, looks at the requests they cause,
 * answers these by hand and reads the outcome through selectors. The actions given to startStore
 * as its past set the scene first. The groups follow the data from the content document through
 * the lists read before sailing to the slots of a week. The table at the end checks the overlap of
 * two appointments and needs no store.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { Settings } from 'luxon';
import { describe, expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { updateUserData } from '~/core/actions/account';
import { applicationResume, applicationStart, updateNetworkState } from '~/core/actions/app';
import { loginSuccess } from '~/core/actions/session';
import { populateSpas, refreshSpaData, spaActions } from '~/core/actions/spa';
import { anchorSearch } from '~/core/epics/anchorSearch';
import { selectedAvailability, spaIsBookable, spaServices } from '~/state/purchase/spa';
import { spaAppointmentsOverlap } from './booking/bookingForm';
import { isLoadingAvailability } from './selectors';

/**
 * The ref names an entry in the document's files, which is where the path of the picture comes
 * from.
 */
const picture = { ref: 'stones' };
const item = (id: string, duration: string) => ({
  id,
  treatmentTitle: `Treatment ${id}`,
  duration,
  price: '120',
  howToBook: 'Call us.',
  treatmentImage: picture,
});
/**
 * Each category brings its own case: durations on both sides of the limit for short ones, a
 * programme whose prices are hidden, and a category without items.
 */
const categories = [
  {
    categoryId: 'massage',
    categoryTitle: 'Massage',
    categoryImage: picture,
    items: [item('1', '15'), item('2', '16')],
  },
  {
    categoryId: 'programme',
    categoryTitle: 'Dr. Osric Dravik',
    categoryImage: picture,
    items: [item('3', '50')],
  },
  { categoryId: 'nails', categoryTitle: 'Nails', categoryImage: picture },
];
const document = {
  id: 'spa',
  name: 'spa',
  data: { headerImage: picture, categories },
  files: { stones: { path: 'files/stones.jpg' } },
};

/**
 * The sail date lies centuries ahead, so the guest is still before sailing whenever the tests run.
 * A test that needs a guest aboard moves the clock instead.
 */
const details = {
  userName: 'dora@example.com',
  bookings: [{ bookingNumber: 'B1', shipCode: 'EL', sailDate: '29990504', disembarkationDate: '29990511' }],
};
/**
 * A guest signed in on CLOUD with a coming voyage passes the pre-cruise filter of the epics that
 * read the lists.
 */
const signedIn = [updateNetworkState('CLOUD'), loginSuccess({ token: 't', principal: '1003', details })];
const beforeSailing = () => startStore({ past: [...signedIn, populateSpas(document)] });

const documentPath = anchorSearch({ type: 'spa' });
/**
 * Written out in full, so that a change to the paths of the epics fails here.
 */
const categoriesPath = '/spa/v1.0.0/categories/companyCode/QEL/shipCode/EL/booking/B1';
const treatmentsPath = (key: string) => `/spa/v1.0.0/treatments/companyCode/QEL/booking/B1/categoryId/${key}`;

describe('the content document', () => {
  test('gives the catalog, without short durations and without the prices of the programme', () => {
    const { dispatch, request, read } = startStore();
    dispatch(refreshSpaData());
    request(documentPath).reply({ results: [document] });
    const shown = read(spaServices)?.map(({ serviceGroup, treatments }) => [
      serviceGroup,
      treatments.map(({ duration, price }) => `${duration} ${price}`),
    ]);
    // A duration of 15 is dropped and one of 16 stays. The programme's item shows neither its 50
    // nor its 120, and its category gets a key of its own. A category without items gives an empty
    // list, not undefined.
    expect(shown).toEqual([
      ['massage', ['undefined 120', '16 120']],
      ['drdravik', ['undefined undefined']],
      ['nails', []],
    ]);
  });

  // The last case keeps the files of the intact document, which have no entry for the picture
  // 'lost'.
  test.each([
    ['is missing', undefined],
    ['has no categories', { ...document, data: { headerImage: picture } }],
    ['has no header picture', { ...document, data: { categories: [] } }],
    [
      'lacks a file that it names',
      {
        ...document,
        data: {
          headerImage: picture,
          categories: [{ categoryId: 'x', items: [{ id: '9', treatmentImage: { ref: 'lost' } }] }],
        },
      },
    ],
  ])('changes nothing when it %s', (_case, broken) => {
    const { dispatch, read } = beforeSailing();
    const before = read(spaServices);
    dispatch(populateSpas(broken));
    // toBe asks for the same object, not just equal contents, so a rejected document must not even
    // rebuild the services.
    expect(read(spaServices)).toBe(before);
  });
});

describe('before sailing', () => {
  test("the API's lists replace the content's, and keep its pictures and booking hints", () => {
    const { dispatch, request, read } = beforeSailing();
    dispatch(spaActions.getPreCruiseSpaCategories());
    request(categoriesPath).reply([
      { categoryId: 'teeth', categoryName: 'Teeth' },
      { categoryId: 'massage', categoryName: 'Massages' },
    ]);
    dispatch(spaActions.getPreCruiseSpaTreatments('massage'));
    request(treatmentsPath('massage')).reply([
      { treatmentId: 2, guestDuration: 50, lowestPriceAvailable: 99, shipCode: 'EL' },
      { treatmentId: 7, guestDuration: 15, lowestPriceAvailable: null },
    ]);
    // The API decides what is listed and in which order, so 'nails' and the programme are gone.
    // Treatment 2 matches the content's '2' although the API sends a number: it takes the new
    // duration and price, and keeps its booking hint. The content does not know treatment 7, so
    // its hint and picture are null, its null price becomes undefined and its 15 minutes are
    // dropped as too short.
    expect(read(spaServices)).toMatchObject([
      { serviceGroup: 'teeth', serviceImageUrl: null, treatments: [] },
      {
        title: 'Massages',
        serviceImageUrl: 'files/stones.jpg',
        treatments: [
          { id: '2', duration: '50', price: '99', shipCodeSF: 'EL', howToBook: 'Call us.' },
          { id: '7', duration: undefined, price: undefined, howToBook: null, treatmentImageUrl: null },
        ],
      },
    ]);
    expect(read(spaIsBookable)).toBe(true);
  });

  test('the lists load after a check of the network', () => {
    const { dispatch, requests } = beforeSailing();
    dispatch(updateNetworkState('PENDING'));
    dispatch(spaActions.getPreCruiseSpaCategories());
    dispatch(spaActions.getPreCruiseSpaTreatments('massage'));
    // While the network is PENDING, both requests are held back but not lost. They go out on CLOUD
    // without a new dispatch.
    expect(requests).toEqual([]);
    dispatch(updateNetworkState('CLOUD'));
    expect(requests.map(({ path }) => path)).toEqual(
      expect.arrayContaining([categoriesPath, treatmentsPath('massage')]),
    );
  });

  test('each category is throttled alone, until it fails', () => {
    const { dispatch, request, requests, read } = beforeSailing();
    const sent = () => requests.map(({ path }) => path.split('/').at(-1));
    for (const key of ['massage', 'nails', 'massage']) dispatch(spaActions.getPreCruiseSpaTreatments(key));
    // The second 'massage' sends nothing, while 'nails' is not held up by the request before it.
    expect(sent()).toEqual(['massage', 'nails']);

    request(treatmentsPath('nails')).fail({ status: 500, message: 'Down' });
    expect(read(spaIsBookable)).toBe(false);
    for (const key of ['nails', 'massage']) dispatch(spaActions.getPreCruiseSpaTreatments(key));
    // The failure frees 'nails' for another try at once. The request for 'massage' has not failed,
    // so its throttle still holds.
    expect(sent()).toEqual(['massage', 'nails', 'nails']);
  });

  describe("the shop's list", () => {
    const offered = [
      { categoryId: 'teeth', categoryName: 'Teeth' },
      { categoryId: 'massage', categoryName: 'Massages' },
    ];
    // The shop's replies come after the given past. Only one treatment is offered, at 99, so
    // 'massage 99' in a result means the shop's list and 'massage 120 120' means the document's.
    const withOffer = (...past: UnknownAction[]) =>
      startStore({
        past: [
          ...past,
          spaActions.getPreCruiseSpaCategoriesSuccess(offered),
          spaActions.getPreCruiseSpaTreatmentsSuccess(
            [{ treatmentId: 2, lowestPriceAvailable: 99 }],
            'massage',
          ),
        ],
      });
    // Puts each category into one text, its key followed by its prices. An undefined price joins
    // as nothing, so a treatment without a price leaves a trailing space, and a category without
    // treatments leaves none.
    const pricesOf = (services: ReturnType<typeof spaServices>) =>
      services?.map(({ serviceGroup, treatments }) =>
        [serviceGroup, ...treatments.map(({ price }) => price)].join(' '),
      );

    test('outlasts the document, which brings the pictures on a return if it failed at the start', () => {
      // This past has no document. The start requests it in vain, the resume requests it again,
      // and the prices stay those of the shop all along.
      const { dispatch, request, read } = withOffer(...signedIn);
      dispatch(applicationStart());
      request(documentPath).fail({ status: 500, message: 'Down' });
      dispatch(applicationResume());
      request(documentPath).reply({ results: [document] });
      expect(pricesOf(read(spaServices))).toEqual(['teeth', 'massage 99']);
      expect(read(spaServices)?.[1]?.treatments[0]?.treatmentImageUrl).toBe('files/stones.jpg');
    });

    test('stays without a network, and gives way to the prices on board', () => {
      const { dispatch, read } = withOffer(...signedIn, populateSpas(document));
      dispatch(updateNetworkState('OFFLINE'));
      expect(pricesOf(read(spaServices))).toEqual(['teeth', 'massage 99']);
      dispatch(updateNetworkState('SHIP'));
      expect(pricesOf(read(spaServices))).toEqual(['massage 120 120', 'drdravik ', 'nails']);
    });

    test('stays hidden from a guest who loses the network aboard before the party has loaded', () => {
      // Sets the clock two days after the sail date, within the voyage. Before sailing, the shop's
      // list would outlast the loss of the network, as in the test above.
      vi.useFakeTimers({ now: Date.parse('2999-05-06') });
      const { dispatch, read } = withOffer(...signedIn, populateSpas(document));
      dispatch(updateNetworkState('SHIP'));
      dispatch(updateNetworkState('OFFLINE'));
      expect(pricesOf(read(spaServices))).toEqual(['massage 120 120', 'drdravik ', 'nails']);
    });

    test('leaves the document in view while it is empty', () => {
      const { dispatch, request, read } = beforeSailing();
      dispatch(spaActions.getPreCruiseSpaCategories());
      // An empty reply is a success, yet it must not blank the catalog.
      request(categoriesPath).reply([]);
      expect(pricesOf(read(spaServices))).toEqual(['massage 120 120', 'drdravik ', 'nails']);
    });

    test('is read again for another booking', () => {
      const { dispatch, request, read } = withOffer(...signedIn, populateSpas(document));
      dispatch(spaActions.getPreCruiseSpaCategories());
      // Keeps hold of the request for B1, so that its reply can arrive after the booking has
      // changed.
      const former = request(categoriesPath);
      const [booking] = details.bookings;
      dispatch(updateUserData({ details: { ...details, bookings: [{ ...booking, bookingNumber: 'B2' }] } }));
      former.reply(offered);
      request(categoriesPath.replace('B1', 'B2')).reply([{ categoryId: 'nails', categoryName: 'Nails' }]);
      // Only the reply for B2 counts, though the one for B1 arrived first. The change of booking
      // sent the second request by itself.
      expect(pricesOf(read(spaServices))).toEqual(['nails']);
    });
  });
});

describe('availability', () => {
  const week = (startDate: string, endDate: string) =>
    spaActions.getPreCruiseSpaTreatmentAvailability({
      treatmentId: '2',
      shipCodeSF: 'EL',
      startDate,
      endDate,
    });
  const slot = { resHoldId: 5, startTime: 930, price: '99' };

  test('weeks arrive in any order, and are filed by their UTC date without unsellable slots', () => {
    // In a zone west of UTC, midnight UTC on the 3rd is still the evening of the 2nd, so filing by
    // the local date would give the wrong key.
    Settings.defaultZone = 'America/New_York';
    const { dispatch, requests, read } = beforeSailing();
    dispatch(week('20240803', '20240809'));
    dispatch(week('20240810', '20240811'));
    // The second week is answered first, and the later reply for the first week must add to its
    // days, not replace them.
    requests[1]?.reply([
      {
        date: '2024-08-10',
        timeSlots: [
          { ...slot, price: null },
          { ...slot, resHoldId: null },
        ],
      },
    ]);
    requests[0]?.reply([{ date: '2024-08-03T00:00:00Z', timeSlots: [slot] }]);
    // One slot of the 10th lacks a price and the other an id, so both go, but the day stays with
    // an empty list.
    expect(read(selectedAvailability)).toEqual({
      '2024-08-03': { date: '2024-08-03T00:00:00Z', timeSlots: [slot] },
      '2024-08-10': { date: '2024-08-10', timeSlots: [] },
    });

    dispatch(week('20240803', '20240809'));
    dispatch(week('20240809', '20240803'));
    // Neither dispatch sends anything: the first repeats a request that is still throttled, and
    // the second ends before it starts.
    expect(requests).toHaveLength(2);
  });

  test('a reply that arrives after the screen has closed is dropped', () => {
    const { dispatch, requests, read } = beforeSailing();
    dispatch(week('20240803', '20240809'));
    expect(read(isLoadingAvailability)).toBe(true);
    dispatch(spaActions.clearTreatmentAvailability());
    requests[0]?.reply([{ date: '2024-08-03', timeSlots: [slot] }]);
    expect(read(selectedAvailability)).toEqual({});
    // The cancelled request brings neither a success nor a failure, so the clearing itself has to
    // end the loading state.
    expect(read(isLoadingAvailability)).toBe(false);
  });
});

// The booked treatment runs from 10:00 to 10:50. One from 09:10 ends as it begins and one from
// 10:50 begins as it ends, and touching is no overlap. One from 09:15 runs five minutes into it.
// Without a time there is nothing to overlap.
test.each([
  ['09:10:00.000Z', false],
  ['09:15:00.000Z', true],
  ['10:30:00.000Z', true],
  ['10:50:00.000Z', false],
  [undefined, false],
])('fifty minutes from %s overlap fifty minutes from 10:00: %s', (serviceTime, overlaps) => {
  const booked = { serviceDate: '2024-08-03', serviceTime: '10:00', duration: 50 };
  expect(spaAppointmentsOverlap(booked, { ...booked, serviceTime })).toBe(overlaps);
});
