/*
 * Renders the survey screen in a browser with a fixed Redux state and a fake survey kit, then
 * checks what the kit receives and where the guest is led. The helper show() sets up both and
 * returns the kit's mocks, a spy on dispatch and a way to leave the screen. A test finishes the
 * form by calling the callback that showForm was given.
 */
import { configureStore } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Route } from 'wouter';
import { showInApp } from '~/app/testing/showInApp';
import { navigateReplace } from '~/core/actions/navigation';
import type { Done, PhoneBridge } from '~/core/phone/bridge';
import { shipClockAt, stateWith } from '~/state/testing';
import { ExcursionSurveyScreen } from './ExcursionSurveyScreen';

const departure = { idTourDprt: 7, dateDprt: '2031-05-04', timeDprt: '14:30:00', adultPrice: 80 };
/**
 * The values are chosen for what the parameters make of them: glacenId loses its first nine
 * characters and becomes V42, and the last day has no port, so the disembarkation port is an empty
 * string.
 */
const voyage = stateWith({
  account: {
    user: {
      principal: 'me',
      details: { countryCode: 'US' },
      party: [{ userID: 'me', firstName: 'Ann', lastName: 'Lee', glacenId: '123456789V42' }],
    },
    cruiseBookings: [{ sailDate: '20310501', disembarkationDate: '20310508', itineraryEndDate: '20310508' }],
    itinerary: [{ date: '2031-05-01', portDescription: 'Lisbon' }, { date: '2031-05-08' }],
  },
  cruise: {
    allCruiseShorex: { '2031-05-04': { 7: { nbrTour: '4100', departure, excursionDepartures: [] } } },
  },
  ship: { code: 'AV', time: shipClockAt('2031-05-04T18:00') },
});

/** The screen for a departure, on a phone whose survey form stays open until the test closes it. */
const show = (departureId: number) => {
  const surveyKit = { setCustomParameters: vi.fn(), showForm: vi.fn<(id: string, done: Done) => void>() };
  window.phone = { isReady: true, device: { platform: 'Android' }, surveyKit } as unknown as PhoneBridge;
  // The fake phone hangs on the global window and would otherwise be there for the next test.
  onTestFinished(() => {
    delete window.phone;
  });
  const state = { ...voyage, router: { location: { pathname: `/shorex/${departureId}/survey` } } };
  // The reducer gives back the same state for every action, so a navigation shows only in the spy
  // on dispatch.
  const store = configureStore({ reducer: () => state });
  const dispatch = vi.spyOn(store, 'dispatch');
  const { leave } = showInApp(
    <Provider store={store}>
      <Route path="/shorex/:departureID/survey" component={ExcursionSurveyScreen} />
    </Provider>,
  );
  return { ...surveyKit, dispatch, leave };
};

test('shows the form once with the tour and the guest, and leads home when it is done', async () => {
  const { dispatch, setCustomParameters, showForm } = show(7);
  expect(setCustomParameters.mock.calls[0]?.[0]).toMatchObject({
    ExcursionDate: '5/4/2031',
    tourDepartureTime: '14:30',
    glacenVoyageId: 'V42',
    embarkationPort: 'Lisbon',
    disembarkationPort: '',
    shipCode: 'AV',
  });
  expect(showForm.mock.calls.map(([id]) => id)).toEqual(['29148']);
  // Calls the done callback by hand, as the kit would when the form closes.
  showForm.mock.calls[0]?.[1]();
  await expect.poll(() => dispatch.mock.calls).toEqual([[navigateReplace('/')]]);
});

test('a late answer of the kit moves nobody who has left', async () => {
  const { dispatch, leave, showForm } = show(7);
  expect(showForm).toHaveBeenCalledOnce();
  leave();
  showForm.mock.calls[0]?.[1]();
  // The screen reacts to the callback through promises. Without this wait the check would pass
  // even if a navigation came a moment later.
  await new Promise(requestAnimationFrame);
  expect(dispatch).not.toHaveBeenCalled();
});

test('an unknown tour leads home without a form', async () => {
  // The state knows departure 7 only, so no parameters can be built for 8.
  const { dispatch, showForm } = show(8);
  await expect.poll(() => dispatch.mock.calls).toEqual([[navigateReplace('/')]]);
  expect(showForm).not.toHaveBeenCalled();
});
