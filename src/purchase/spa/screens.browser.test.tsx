/*
 * Runs the treatment and booking screens in a browser against a store that has been filled by real
 * actions. The shared fixtures put a signed-in guest before a voyage in May 2999, and each test
 * adds the treatments, ship clock or itinerary days that its case needs. The tests then look at
 * the visible text, or count the load actions that the screens dispatched.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Route } from 'wouter';
import { showInApp } from '~/app/testing/showInApp';
import { updateNetworkState } from '~/core/actions/app';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { loginSuccess } from '~/core/actions/session';
import { updateCruiseItinerary, updateShipTime } from '~/core/actions/ship';
import { populateSpas, spaActions } from '~/core/actions/spa';
import { shipClockAt } from '~/state/testing';
import type { OfferedSpaTreatment } from '~/state/types/spa';
import { SpaBookingRoute } from './booking/SpaBookingRoute';
import { SpaTreatmentDetailScreen } from './detail/SpaTreatmentDetailScreen';

const items = ['1', '2'].map(id => ({ id, treatmentTitle: `Massage ${id}`, howToBook: `Call ${id}.` }));
/**
 * The header image has to resolve through `files`, because the reducer ignores a document without
 * one. The categories name no pictures, so nothing else has to resolve.
 */
const document = {
  id: 'spa',
  name: 'spa',
  data: {
    headerImage: { ref: 'stones' },
    categories: [{ categoryId: 'massage', categoryTitle: 'Massage', items }],
  },
  files: { stones: { path: 'files/stones.jpg' } },
};

/**
 * The far-off year keeps the voyage ahead of the real date on which the tests run.
 */
const bookings = [
  { bookingNumber: 'B1', shipCode: 'EL', sailDate: '29990504', disembarkationDate: '29990511' },
];
const beforeSailing = [
  updateNetworkState('CLOUD'),
  loginSuccess({ token: 't', principal: '1003', details: { userName: 'dora@example.com', bookings } }),
  populateSpas(document),
];
/**
 * The second argument becomes the action's `meta`, under which the reducer files the treatments.
 * It has to equal the `categoryId` above and the group in the tested paths.
 */
const offer = (treatments: readonly OfferedSpaTreatment[]) =>
  spaActions.getPreCruiseSpaTreatmentsSuccess(treatments, 'massage');

// Treatment 2 exists in the content document with booking advice but no terms. The third case
// shows that document alone; the first two add an offer, and with it the terms tab, which also
// appears when the terms are empty.
test.each([
  [
    'has terms',
    [offer([{ treatmentId: 2, contractTerms: 'Adults only.' }])],
    'Contract Terms',
    'Adults only.',
  ],
  ['has no terms', [offer([{ treatmentId: 2 }])], 'Contract Terms', 'No Details.'],
  ['has yet to load', [], 'How To Book', 'Call 2.'],
])('before sailing, a treatment that %s', async (_case, loaded, title, text) => {
  showInApp(
    <div style={{ height: '100vh' }}>
      <Route path="/spa/:serviceGroup/:treatmentID" component={SpaTreatmentDetailScreen} />
    </div>,
    { path: '/spa/massage/2', past: [...beforeSailing, ...loaded, updateNetworkState('OFFLINE')] },
  );
  await page.getByRole('tab', { name: title }).click();
  await expect.element(page.getByRole('tabpanel')).toHaveTextContent(text);
});

// The first offer has a ship code, so opening the form loads nothing. Both later replies lack the
// code: the first causes one load, and the second must not cause another, or a server that never
// sends the code would be asked in an endless loop.
test('a booking form loads the treatments only when it has no ship code, and once', () => {
  const { actions, dispatch } = showInApp(
    <Route path="/spa/:serviceGroup/:treatmentID/book" component={SpaBookingRoute} />,
    { path: '/spa/massage/2/book', past: [...beforeSailing, offer([{ treatmentId: 2, shipCode: 'EL' }])] },
  );
  const loads = () => actions.filter(spaActions.getPreCruiseSpaTreatments.match).length;
  expect(loads()).toBe(0);
  for (const _reply of ['first', 'second']) {
    dispatch(offer([{ treatmentId: 2 }]));
    expect(loads()).toBe(1);
  }
});

/**
 * `shipDay` is left undefined unless a case passes it. Only the cruise-tour case does, with false
 * for its second day.
 */
const voyageFrom = (firstDay: string, secondDay: string, shipDay?: boolean) =>
  updateCruiseItinerary([{ date: firstDay }, { date: secondDay, shipDay }]);

/** The booking form on 2 May, with the days that the app has stored. */
const openWithDays = (days: ReturnType<typeof voyageFrom>) => {
  // The clock is set on the ship, so 2 May decides which of the stored days are over.
  const clock = updateShipTime(shipClockAt('2999-05-02T01:00'));
  const treatment = offer([{ treatmentId: 2, shipCode: 'EL' }]);
  const app = showInApp(
    <div style={{ height: '100vh' }}>
      <Route path="/spa/:serviceGroup/:treatmentID/book" component={SpaBookingRoute} />
    </div>,
    { path: '/spa/massage/2/book', past: [...beforeSailing, clock, days, treatment] },
  );
  return { ...app, loads: () => app.actions.filter(getPreCruiseItineraryAction.match).length };
};

test('a booking form loads the days of the next voyage in place of those of the last', async () => {
  // Both days lie before 2 May, so the stored voyage is over and the form asks for new days as it
  // opens.
  const { dispatch, loads } = openWithDays(voyageFrom('2999-04-30', '2999-05-01'));
  expect(loads()).toBe(1);
  // The retry asks once more, which makes two loads. The new days then arrive by a dispatch, as no
  // reply is awaited here.
  await page.getByRole('button', { name: 'Try Again' }).click();
  expect(loads()).toBe(2);
  dispatch(voyageFrom('2999-05-04', '2999-05-05'));
  await expect.element(page.getByText('Day 1, May 4')).toBeVisible();
});

test.each([
  ['a voyage that has yet to begin', voyageFrom('2999-05-04', '2999-05-05'), 'Day 1, May 4'],
  ['a voyage on its last day', voyageFrom('2999-05-01', '2999-05-02'), 'Day 1, May 1'],
  ['a cruise-tour that goes on ashore', voyageFrom('2999-05-01', '2999-05-02', false), 'Day 1, May 1'],
])('a booking form offers all days of %s at once', async (_voyage, days, firstDay) => {
  const { loads } = openWithDays(days);
  await expect.element(page.getByText(firstDay)).toBeVisible();
  // Days that are still to come, or that end today, are enough for the form, so it must not ask
  // for them again.
  expect(loads()).toBe(0);
});

test('the booking form shows no arrival at midnight, which nobody entered', async () => {
  openWithDays(
    updateCruiseItinerary([
      { date: '2999-05-04', dayDescription: 'Nassau', arrivalTime: '00:00', departureTime: '16:00' },
    ]),
  );
  // The pattern is anchored at both ends, so an arrival time in the same element would fail the
  // test. `\s` also accepts the special space that some browsers put before "PM".
  await expect.element(page.getByText(/Departure: /)).toHaveTextContent(/^Departure: 4:00\sPM$/);
});
